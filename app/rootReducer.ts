import { combineReducers } from '@reduxjs/toolkit';
import type { Reducer } from 'redux';
import { persistReducer, type PersistConfig } from 'redux-persist';
import autoMergeLevel2 from 'redux-persist/es/stateReconciler/autoMergeLevel2';

import { appApi } from '@/core/api';
import type { RootState } from '@/core/state';
import { authReducer, authSaving } from '@/features/account';
import { cropAdvisoryReducer, weatherReducer } from '@/features/advisory';
import { addressInfoReducer, orderTrackingReducer } from '@/features/cart';
import { ravkoBazaarReducer, ravkoBazaarSaving } from '@/features/classifieds';
import { cropDoctorReducer } from '@/features/cropdoctor';
import { commentsReducer, communityReducer, communitySaving } from '@/features/forum';
import { mandiReducer, mandiSaving } from '@/features/mandi';
import { ravkoBytesReducer, ravkoOmbrelReducer } from '@/features/news';
import { alertsReducer } from '@/features/people';
import { newVivuDavedReducer, newVivuDavedSaving, productsReducer } from '@/features/shop';
import { storage } from '@/platform/storage';

const keyPrefix = 'persist:';
/** Keys of the records in which the state is saved. */
export const savedRecords: string[] = [];

type Saving = Omit<PersistConfig<unknown>, 'storage'>;

/**
 * Gives a reducer a record of its own in the storage. Saved fields replace those of the initial
 * state whole; what isn't saved starts anew.
 */
function saved<State>(saving: Saving, reducer: Reducer<State>): Reducer<State> {
  const config = {
    ...saving,
    keyPrefix,
    storage,
    // A slow phone needs its time. Giving up would write the empty state over the saved one.
    timeout: 0,
  } as PersistConfig<State>;
  savedRecords.push(keyPrefix + saving.key);
  return persistReducer(config, reducer) as unknown as Reducer<State>;
}

/** With what she may have paid for already. */
const orderTrackingSaving = { key: 'orderTracking' };

/**
 * Keys of the records that hold what the service can't give again: her open payment and her cart, and whose
 * they are.
 */
export const ownRecords = [orderTrackingSaving, newVivuDavedSaving, authSaving].map(
  ({ key }) => keyPrefix + key,
);

const slices = combineReducers({
  community: communityReducer,
  comments: commentsReducer,
  auth: saved(authSaving, authReducer),
  cropDoctor: cropDoctorReducer,
  cropAdvisory: cropAdvisoryReducer,
  weather: weatherReducer,
  ravkoOmbrel: ravkoOmbrelReducer,
  alerts: alertsReducer,
  products: productsReducer,
  orderTracking: saved(orderTrackingSaving, orderTrackingReducer),
  mandi: saved(mandiSaving, mandiReducer),
  ravkoBazaar: saved(ravkoBazaarSaving, ravkoBazaarReducer),
  appApi: appApi.reducer,
  newVivuDaved: saved(newVivuDavedSaving, newVivuDavedReducer),
  addressInfo: addressInfoReducer,
  ravkoBytes: ravkoBytesReducer,
} satisfies { [Slice in keyof RootState]: Reducer<RootState[Slice]> });

/**
 * The slices without a record of their own share one. There each saved field of a slice replaces
 * that field only, so a field that is new in this build keeps its initial value.
 */
export const rootReducer = saved<RootState>(
  {
    key: 'root',
    stateReconciler: autoMergeLevel2 as Saving['stateReconciler'],
    transforms: [communitySaving],
    blacklist: [
      'auth',
      'orderTracking',
      'mandi',
      'ravkoBazaar',
      'appApi',
      'newVivuDaved',
      'ravkoBytes',
    ] satisfies (keyof RootState)[],
  },
  slices as unknown as Reducer<RootState>,
);
