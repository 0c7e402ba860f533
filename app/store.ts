import { configureStore, isAnyOf, type Middleware } from '@reduxjs/toolkit';
import { persistStore } from 'redux-persist';

import { appApi } from '@/core/api';
import { registerSavedState } from '@/core/crash';
import { saveDrafts } from '@/core/drafts';
import { startAndForget } from '@/core/requests';
import { setStoreAccess } from '@/core/state';
import { USER_DATA_CLEARED } from '@/core/state/userData';
import { END_OPEN_CHECKOUT, SET_OPEN_CHECKOUT, SET_UNSURE_GOODS } from '@/features/cart';
import { clearProductsInCart } from '@/features/shop';
import { appState } from '@/platform/appState';
import { storage } from '@/platform/storage';

import { ownRecords, rootReducer, savedRecords } from './rootReducer';

const isWrittenAtOnce = isAnyOf(
  USER_DATA_CLEARED,
  clearProductsInCart,
  SET_OPEN_CHECKOUT,
  SET_UNSURE_GOODS,
  END_OPEN_CHECKOUT,
);

/**
 * The state is saved bit by bit. A phone that closes the app in between must not bring back the cart of
 * a farmer who has signed out, or one that is paid for.
 */
const writeAtOnce: Middleware = () => (next) => (action) => {
  const result = next(action);
  // A phone without room can't write the emptied state over hers, but it can let go of hers.
  if (USER_DATA_CLEARED.match(action)) startAndForget(storage.removeMany(savedRecords));
  if (isWrittenAtOnce(action)) startAndForget(persistor.flush());
  return result;
};

export const rootStore = configureStore({
  reducer: rootReducer,
  middleware: (getDefaultMiddleware) =>
    getDefaultMiddleware({ immutableCheck: false, serializableCheck: false }).concat(
      appApi.middleware,
      writeAtOnce,
    ),
});
setStoreAccess(rootStore);

/** Reading the saved state back begins here. */
export const persistor = persistStore(rootStore);

// Android stops the app's timers, and soon the app, once another one is in front: its camera is enough.
appState.subscribe((state) => {
  if (state === 'active') return;
  startAndForget(persistor.flush());
  startAndForget(saveDrafts);
});

registerSavedState({
  records: savedRecords.filter((key) => !ownRecords.includes(key)),
  pause: () => {
    persistor.pause();
    // What is still waiting is written now, so that nothing comes after the storage was emptied.
    return persistor.flush();
  },
});
