import { createReducer } from '@reduxjs/toolkit';

import { USER_DATA_CLEARED } from '@/core/state/userData';

import { ravkoBytesApiSlice } from './api';
import type { RavkoBytesState, RavkoOmbrelState } from './types';

const initialState: RavkoOmbrelState = {
  latestVideos: [],
  blogs: [],
  latestNews: [],
  singleNewsData: null,
  tips: [],
  currentPlayVideoId: null,
  homeNews: [],
  homeVideos: [],
  tivoranLanguages: [],
};

/** News are the same for everybody and outlive a sign-out. */
export const ravkoOmbrelReducer = createReducer(initialState, () => undefined);

const noBytes: RavkoBytesState = { bytes: {} };

/** The entries carry the farmer's likes. */
export const ravkoBytesReducer = createReducer(noBytes, (builder) => {
  builder
    .addCase(USER_DATA_CLEARED, () => noBytes)
    // Whoever asked for a page, its videos join those that are there.
    .addMatcher(ravkoBytesApiSlice.endpoints.getRavkoBytes.matchFulfilled, (state, { payload }) => {
      for (const byte of payload ?? []) state.bytes[byte.id] = byte;
    });
});
