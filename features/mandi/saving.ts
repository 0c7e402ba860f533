import type { MandiState } from './types';

/** How the slice is saved, for the store's persistence. */
export const mandiSaving = {
  key: 'mandi',
  blacklist: ['refreshMandis'] satisfies (keyof MandiState)[],
};
