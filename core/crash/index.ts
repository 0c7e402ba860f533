import { logEventsIntoExternalSource } from '@/core/analytics';
import { recordErrorHandler } from '@/core/errors';
import { startAndForget } from '@/core/requests';
import { removeTokenRecord } from '@/core/session';
import { storage } from '@/platform/storage';
import { updates } from '@/platform/updates';

let hasFailed = false;
let offerRestart = () => {};

/** Answers what fails where nothing else holds it, from the first moment of the app's code. */
export function errorHandler(error: unknown): void {
  // What fails after the screens have gone is told by the first report.
  if (hasFailed) return;
  hasFailed = true;
  recordErrorHandler(error, 'AppCrash');
  offerRestart();
}

/** `offer` puts a restart in place of the screens, at once where something has failed before them. */
export function onCrash(offer: () => void): void {
  offerRestart = offer;
  if (hasFailed) offer();
}

interface SavedState {
  /** The keys under which lies what the service can give again. */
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

/** How many restarts there were since the farmer could last use the app. */
const VAIN_RESTARTS = 'restarts';
let isInUse = false;

/** She has touched a screen: whatever fails from here on, the last restart has helped. */
export function noteUse(): void {
  if (!isInUse) startAndForget(storage.removeItem(VAIN_RESTARTS));
  isInUse = true;
}

async function countVainRestarts(): Promise<number> {
  const vain = (await storage.getJson<number>(VAIN_RESTARTS)) ?? 0;
  await storage.setJson(VAIN_RESTARTS, vain + 1);
  return vain;
}

/**
 * What may be the cause of the failure goes, and no more than it must: at first nothing, then what the
 * service can give again, and only then the farmer's own: an open payment, cart, writing and sign-in.
 */
async function clearAppData(vainRestarts: number): Promise<void> {
  if (vainRestarts === 1) await storage.removeMany(savedState.records);
  if (vainRestarts < 2) return;
  await Promise.all([storage.getAllKeys().then(storage.removeMany), removeTokenRecord()]);
}

/**
 * The way on after a failure. Restarts that don't help also empty the storage, the one way out of a saved
 * state that crashes. Rejects when the app can't be restarted.
 */
export async function clearAppDataAndRestart(): Promise<void> {
  try {
    await logEventsIntoExternalSource('mobile_app_crash_restart', null, 'app crash', 'restart');
    try {
      await savedState.pause();
    } catch (error) {
      // The storage may be what is broken: it's emptied all the same.
      recordErrorHandler(error, 'clearAppDataAndExit');
    }
    // A full phone can't count. Without the saved state there is room.
    await clearAppData(await countVainRestarts().catch(() => 1));
    await updates.restartApp();
  } catch (error) {
    recordErrorHandler(error, 'clearAppDataAndExit');
    throw error;
  }
}
