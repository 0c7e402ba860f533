import { apiEndpoints } from '@/core/endpoints';
import { routeNameRef } from '@/core/navigation';
import { request, wasWithdrawn } from '@/core/requests';
import { getInstalledVersion, hideSecrets, readTokenRecord } from '@/core/session';
import { appCenterCrashes } from '@/platform/appCenter';
import { crashlytics } from '@/platform/firebase';
import { uxcam } from '@/platform/uxcam';

/** An error's own message, else the value as JSON, which is easier to read in the log without ". */
function describeError(error: unknown): string {
  const message = (error as { message?: unknown } | null | undefined)?.message;
  if (message) return String(message);
  try {
    return (JSON.stringify(error ?? {}) ?? '{}').replace(/"/g, "'");
  } catch {
    // A record that refers to itself.
    return '{}';
  }
}

/** One line that tells what failed, where and for whom. */
async function getDetailedErrorMessage(error: unknown, context: string): Promise<string> {
  // Before the first wait: the farmer may be on another screen after it.
  const screen = routeNameRef.current || 'NoScreenFound';
  const [version, record] = await Promise.all([
    getInstalledVersion(),
    readTokenRecord().catch(() => null),
  ]);
  return hideSecrets(
    `AppVersion: ${version} Method: ${context} Screen: ${screen} UserId: ${record?.userId ?? ''}` +
      ` Error: ${describeError(error)}}`,
  );
}

/** Sends one line to the service's error log. Never rejects. */
export async function logErrorApi(text: string): Promise<void> {
  try {
    await request(apiEndpoints.errorLogUrl, {
      method: 'POST',
      credentials: 'apiKey',
      query: { message: text },
      headers: { 'Content-Type': 'application/json' },
    });
  } catch {
    // There is nowhere left to report it.
  }
}

async function report(error: unknown, context: string): Promise<void> {
  const text = await getDetailedErrorMessage(error, context);
  void logErrorApi(text);
  crashlytics.recordError(new Error(text));
  const uxcamSessionId = await uxcam.urlForCurrentSession();
  const uxcamUserId = await uxcam.urlForCurrentUser();
  await crashlytics.setAttributes({ uxcamUserId, uxcamSessionId });
  await appCenterCrashes.trackError(new Error(text));
}

/**
 * Reports a failure to the service's log and the crash reporters. It returns at once and never
 * fails. `context` names where it happened: the function, for a request also its address, for a
 * write its payload without secrets.
 */
export function recordErrorHandler(error: unknown, context: string): void {
  if (wasWithdrawn(error)) return;
  report(error, context).catch(() => undefined);
}

/** For a `catch` that reports the failure and passes it on. */
export const reportAs = (context: string) => (error: unknown) => {
  recordErrorHandler(error, context);
  throw error;
};
