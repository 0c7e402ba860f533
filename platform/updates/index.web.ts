import type { Updates } from './types';

export type * from './types';

export const updates: Updates = {
  // A page is always loaded in its newest form.
  checkOnStart: async () => undefined,
  restartApp: async () => window.location.reload(),
};
