import type { RavkoBazaarState } from './types';

/** How the slice is saved, for the store's persistence. */
export const ravkoBazaarSaving = {
  key: 'ravkoBazaar',
  blacklist: ['isFilterApplied'] satisfies (keyof RavkoBazaarState)[],
};
