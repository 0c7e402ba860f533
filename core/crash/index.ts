import { logEventsIntoExternalSource } from '@/core/analytics';
import { recordErrorHandler } from '@/core/errors';
import { removeTokenRecord } from '@/core/session';
import { systemAlert } from '@/platform/alert';
import { storage } from '@/platform/storage';
import { updates } from '@/platform/updates';

let pausePersistence: () => unknown = () => undefined;

/**
 * The app hands over how to stop the saving of its state. What is still waiting to be written must
 * be written (or dropped) when the returned promise resolves: after it the storage is emptied, and a
 * late write would bring back the state that crashed.
 */
export function registerPersistencePause(pause: () => unknown): void {
  pausePersistence = pause;
}

async function clearAppDataAndRestart(): Promise<void> {
  try {
    await logEventsIntoExternalSource('mobile_app_crash_restart', null, 'app crash', 'restart');
    try {
      await pausePersistence();
    } catch (error) {
      // The storage may be what is broken: it's emptied all the same.
      recordErrorHandler(error, 'clearAppDataAndExit');
    }
    await Promise.all([storage.getAllKeys().then(storage.removeMany), removeTokenRecord()]);
    await updates.restartApp();
  } catch (error) {
    recordErrorHandler(error, 'clearAppDataAndExit');
  }
}

/**
 * Answers an uncaught failure of the app's logic, fatal or not: reports it and offers a restart from an empty storage, the one way out of a saved state that crashes.
 */
export function errorHandler(error?: unknown, _isFatal?: boolean): void {
  if (error) recordErrorHandler(error, 'AppCrash');
  systemAlert.show(
    'Whoops! Something went wrong',
    'We have reported this to our team, please restart the app. If you are still facing the issue, try reinstalling the app.',
    [{ text: 'Restart', onPress: () => void clearAppDataAndRestart() }],
  );
}
