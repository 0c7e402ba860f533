import type { RavkoBazaarState } from './types';

/** How the slice is saved, for the store's persistence. */
export const ravkoBazaarSaving = {
  key: 'ravkoBazaar',
  blacklist: ['isFilterApplied'] satisfies (keyof RavkoBazaarState)[],
  /** Milliseconds. An ad that is being written changes with each letter. */
  throttle: 400,
};
