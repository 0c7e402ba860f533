import { reloadAppAsync, requireOptionalNativeModule } from 'expo';
import * as ExpoUpdates from 'expo-updates';
import type { Updates } from './types';

export type * from './types';

export const updates: Updates = {
  async checkOnStart() {
    // Off in development builds and where no update service is configured.
    if (!ExpoUpdates.isEnabled) {
      return;
    }
    try {
      const { isAvailable } = await ExpoUpdates.checkForUpdateAsync();
      if (isAvailable) {
        await ExpoUpdates.fetchUpdateAsync();
      }
    } catch {
      // The next start tries again.
    }
  },
  restartApp() {
    // The link that opened the app may be what it failed at: it must not be followed again.
    requireOptionalNativeModule<{ forget(): void }>('SharedIntents')?.forget();
    return reloadAppAsync('restartApp');
  },
};
