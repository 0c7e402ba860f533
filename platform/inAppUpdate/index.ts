import { checkForUpdate, startUpdate } from 'expo-in-app-updates';
import type { InAppUpdateModule } from './types';

export type * from './types';

export const InAppUpdate: InAppUpdateModule = {
  checkUpdate() {
    // Only the full-screen form: the other one restarts the app in the middle of its use.
    checkForUpdate()
      .then(({ updateAvailable, immediateAllowed }) =>
        updateAvailable && immediateAllowed ? startUpdate(true) : false,
      )
      // It fails on phones without Google Play, where there is nothing to update from.
      .catch(() => undefined);
  },
};
