import { configureStore } from '@reduxjs/toolkit';
import { persistStore } from 'redux-persist';

import { appApi } from '@/core/api';
import { registerPersistencePause } from '@/core/crash';
import { setStoreAccess } from '@/core/state';

import { rootReducer } from './rootReducer';

export const rootStore = configureStore({
  reducer: rootReducer,
  middleware: (getDefaultMiddleware) =>
    getDefaultMiddleware({ immutableCheck: false, serializableCheck: false }).concat(
      appApi.middleware,
    ),
});
setStoreAccess(rootStore);

/** Reading the saved state back begins here. */
export const persistor = persistStore(rootStore);

registerPersistencePause(() => {
  persistor.pause();
  // What is still waiting is written now, so that nothing comes after the storage was emptied.
  return persistor.flush();
});
