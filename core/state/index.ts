import { useDispatch, useSelector, type TypedUseSelectorHook } from 'react-redux';

import type { AppDispatch, RootState, StoreAccess } from './types';

export type { AppDispatch, AppThunk, RootState, StoreAccess } from './types';

export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
export const useAppSelector: TypedUseSelectorHook<RootState> = useSelector;

let access: StoreAccess | undefined;

/** Called once, when the app has built its store. */
export function setStoreAccess(store: StoreAccess) {
  access = store;
}

/** The store's state now, or undefined while there is no store yet. */
export const getStoreState = (): RootState | undefined => access?.getState();

export const dispatchToStore: AppDispatch = ((action: never) => {
  if (!access) throw new Error('The store is not built yet');
  return access.dispatch(action);
}) as AppDispatch;
