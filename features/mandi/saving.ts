import type { MandiState } from './types';

/** How the slice is saved, for the store's persistence. */
export const mandiSaving = {
  key: 'mandi',
  blacklist: ['refreshMandis', 'chosenMarkets'] satisfies (keyof MandiState)[],
};
