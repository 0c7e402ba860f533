import { checkAndStartUpdate } from 'expo-in-app-updates';
import type { InAppUpdateModule } from './types';

export type * from './types';

export const InAppUpdate: InAppUpdateModule = {
  checkUpdate() {
    // The full-screen form: the other one restarts the app in the middle of its use.
    // It fails on phones without Google Play, where there is nothing to update from.
    checkAndStartUpdate(true).catch(() => undefined);
  },
};
