import { logEventsIntoExternalSource } from '@/core/analytics';
import { recordErrorHandler } from '@/core/errors';
import { removeTokenRecord } from '@/core/session';
import { systemAlert } from '@/platform/alert';
import { splash } from '@/platform/splash';
import { storage } from '@/platform/storage';
import { updates } from '@/platform/updates';

interface SavedState {
  /** The keys under which it lies. */
  records: readonly string[];
  /**
   * Stops the saving. What is still waiting to be written must be written (or dropped) when the returned
   * promise resolves: a late write would bring back the state that crashed.
   */
  pause: () => unknown;
}

let savedState: SavedState = { records: [], pause: () => undefined };

export function registerSavedState(state: SavedState): void {
  savedState = state;
}

const RESTARTS = 'restarts';
/** A failure so soon after a restart says that the restart was no help. */
const SOON_MS = 120_000;

/** How many restarts in a row were no help. */
async function countVainRestarts(failedAt: number): Promise<number> {
  const last = await storage.getJson<{ at: number; vain: number }>(RESTARTS);
  const vain = last && failedAt - last.at < SOON_MS ? last.vain + 1 : 0;
  await storage.setJson(RESTARTS, { at: Date.now(), vain });
  return vain;
}

/**
 * What may be the cause of the failure goes, and no more than it must: at first nothing, then what the
 * service can give again, and only then what the farmer has written and her sign-in.
 */
async function clearAppData(vainRestarts: number): Promise<void> {
  if (vainRestarts === 1) await storage.removeMany(savedState.records);
  if (vainRestarts < 2) return;
  await Promise.all([storage.getAllKeys().then(storage.removeMany), removeTokenRecord()]);
}

async function clearAppDataAndRestart(failedAt: number): Promise<void> {
  try {
    await logEventsIntoExternalSource('mobile_app_crash_restart', null, 'app crash', 'restart');
    try {
      await savedState.pause();
    } catch (error) {
      // The storage may be what is broken: it's emptied all the same.
      recordErrorHandler(error, 'clearAppDataAndExit');
    }
    // A full phone can't count. Without the saved state there is room.
    await clearAppData(await countVainRestarts(failedAt).catch(() => 1));
    await updates.restartApp();
  } catch (error) {
    recordErrorHandler(error, 'clearAppDataAndExit');
  }
}

/**
 * Answers an uncaught failure of the app's logic, fatal or not: reports it and offers a restart. Restarts
 * that don't help also empty the storage, the one way out of a saved state that crashes.
 */
export function errorHandler(error?: unknown, _isFatal?: boolean): void {
  const failedAt = Date.now();
  if (error) recordErrorHandler(error, 'AppCrash');
  // It may have failed before there was a first screen.
  splash.hide();
  systemAlert.show(
    'Whoops! Something went wrong',
    'We have reported this to our team, please restart the app. If you are still facing the issue, try reinstalling the app.',
    [{ text: 'Restart', onPress: () => void clearAppDataAndRestart(failedAt) }],
  );
}
