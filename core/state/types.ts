import type { ThunkDispatch, UnknownAction } from '@reduxjs/toolkit';

/**
 * The state of the central store. Each feature adds its slice where it defines it:
 *
 *     declare module '@/core/state/types' {
 *       interface RootState { mandi: MandiState }
 *     }
 *
 * so that `core/` and the features can read it without importing each other or the store.
 */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type
export interface RootState {}

export type AppDispatch = ThunkDispatch<RootState, undefined, UnknownAction>;

export type AppThunk<Result = void> = (dispatch: AppDispatch, getState: () => RootState) => Result;

/** What the rest of the app may do with the store outside of components and actions. */
export interface StoreAccess {
  getState: () => RootState;
  dispatch: AppDispatch;
}
