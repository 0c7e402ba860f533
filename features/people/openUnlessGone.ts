import { apiEndpoints } from '@/core/endpoints';
import { isGone, request } from '@/core/requests';
import { appStrings } from '@/core/strings';
import { showToaster } from '@/core/toasts';

const targets = {
  ad: { url: apiEndpoints.getAdByAdIdUrl, goneText: 'addeleted' },
} as const;

export type AlertTarget = keyof typeof targets;

/** On a slow network the screen opens after this, and tells by itself what it finds. */
const PATIENCE_MS = 2500;

async function isTargetGone(target: AlertTarget, id: string): Promise<boolean> {
  const call = new AbortController();
  const timer = setTimeout(() => call.abort(), PATIENCE_MS);
  try {
    const found = await request<{ id?: string; isDeleted?: boolean } | null>(targets[target].url, {
      query: { id },
      signal: call.signal,
    });
    return !found?.id || !!found.isDeleted;
  } catch (error) {
    return isGone(error);
  } finally {
    clearTimeout(timer);
  }
}

/**
 * Opens the ad that an alert or a push is about. When it was deleted meanwhile, the farmer is told so
 * and stays where she is. A question is opened at once: its screen tells that by itself.
 */
export async function openUnlessGone(
  target: AlertTarget,
  id: string,
  open: () => void,
): Promise<void> {
  if (await isTargetGone(target, id)) {
    showToaster(appStrings[targets[target].goneText], 'LONG', 'TOP', 'NOTE');
  } else open();
}
