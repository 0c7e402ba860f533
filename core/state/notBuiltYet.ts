import type { AppThunk } from './types';

/**
 * Stands in for an action of a feature that is still to be built, so that its callers are complete.
 * It does nothing. `npm run unbuilt` lists what is open.
 */
export const notBuiltYet =
  <Arguments extends unknown[] = []>(_action: string) =>
  (..._arguments: Arguments): AppThunk<Promise<void>> =>
  () =>
    Promise.resolve();
