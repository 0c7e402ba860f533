import { stopFollowing } from '../hardwareBack/browserHistory';
import type { Updates } from './types';

export type * from './types';

export const updates: Updates = {
  // A page is always loaded in its newest form.
  checkOnStart: async () => undefined,
  async restartApp() {
    // The dialog that led here is just closing, which takes its entry from the history.
    stopFollowing();
    window.location.reload();
  },
};
