/*
 * Saves or reads the farmer's crops and opens the forum for her once they are known. The two
 * thunks for a farmer who has just come in take the same path: get her record through
 * `requestUser`, pass the crops to the outside services, note the choice in the token record,
 * start the forum in the background and put the record in the store. Saving a single crop's
 * details only sends them and then updates the store. All of them run inside `withFailureText`,
 * and nothing after a rejected call is carried out.
 */
import { apiEndpoints } from '@/core/endpoints';
import { request, startAndForget, withFailureText } from '@/core/requests';
import type { AppThunk } from '@/core/state';
import { updateInitialPostsLoadFlagToStore, updatePageIndexFlagToStore } from '@/features/forum';

import {
  UPDATE_CROP_PROFILE,
  UPDATE_SELECTED_CROPS,
  UPDATE_USER_SELECTED_FLAG,
} from '../actionTypes';
import { setSelectedCropsToExternalSource } from '../identity';
import { updateDataSelectionInTokenRecord } from '../sessionRecord';
import type { Crop } from '../types';
import { loadFirstPosts } from './firstPosts';
import { resetFilterAppliedFlagToStore } from './flags';
import { requestUser } from './requestUser';

/** Loads the forum for the farmer who has just come in. The feed shows that it is under way. */
const loadForum = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  dispatch(updateInitialPostsLoadFlagToStore(true));
  try {
    const filter = getState().auth.filterData;
    await dispatch(loadFirstPosts(filter, { isUserPostsRequired: true, filterApplied: false }));
  } finally {
    // Stands in `finally` so that a failed load also lowers the flag; otherwise the feed would go
    // on showing a load that has ended.
    dispatch(updateInitialPostsLoadFlagToStore(false));
  }
};

/** Saves the farmer's crops, also the first, empty choice of a new one. */
export const updateUserSelectedCropsApi =
  (
    selectedCropZud: string[],
    crops: Crop[],
    onboardingFlag: boolean,
    selectedLang: string,
    signal?: AbortSignal,
  ): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    withFailureText('errorupdatecrops', async () => {
      const { userId } = getState().auth;
      const userData = await requestUser(
        apiEndpoints.updateUserCropsUrl,
        { method: 'PUT', language: selectedLang, body: { userId, crops }, signal },
        { userCropsLookup: crops },
      );
      setSelectedCropsToExternalSource(crops);
      // Has to precede `loadForum`, which reads `filterData` from the store as soon as it is
      // dispatched.
      dispatch(resetFilterAppliedFlagToStore());
      dispatch(updatePageIndexFlagToStore(true));
      void updateDataSelectionInTokenRecord(selectedLang);
      // `loadForum` runs at once up to its first await, so it reads the filter before
      // UPDATE_SELECTED_CROPS is dispatched below. Nobody awaits the posts, so a slow feed doesn't
      // hold up the farmer.
      startAndForget(dispatch(loadForum()));
      dispatch(UPDATE_SELECTED_CROPS({ selectedCropZud, userData, onboardingFlag, selectedLang }));
    });

/** Reads the record of a known farmer who has just signed in. */
export const updateIsUserDataSelectedFlag =
  (onboardingFlag: boolean, selectedLang: string, signal?: AbortSignal): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    withFailureText('errorupdatecrops', async () => {
      const { userId } = getState().auth;
      const userData = await requestUser(apiEndpoints.getUserDataByIdUrl, {
        language: selectedLang,
        query: { Id: userId },
        signal,
      });
      // The crops come from the record just read, since this path has no choice of its own to pass
      // on.
      setSelectedCropsToExternalSource(userData.userCropsLookup);
      void updateDataSelectionInTokenRecord(selectedLang);
      startAndForget(dispatch(loadForum()));
      dispatch(UPDATE_USER_SELECTED_FLAG({ userData, onboardingFlag, selectedLang }));
    });

/** Saves what the farmer tells about one of her crops. */
export const updateCropProfileApi =
  (
    cropId: string,
    sowingDate: string,
    farmArea: number,
    farmAreaType: string,
    n: number,
    p: number,
    k: number,
  ): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    withFailureText('errorupdatecropprofile', async () => {
      const { userId } = getState().auth;
      await request(apiEndpoints.updateCropProfileUrl, {
        method: 'PUT',
        body: { userId, cropId, sowingDate, farmArea, farmAreaType, n, p, k },
      });
      // The service takes three separate fields, the store one array: n 10, p 20 and k 30 become
      // `[10, 20, 30]`.
      dispatch(UPDATE_CROP_PROFILE({ cropId, sowingDate, farmArea, farmAreaType, npk: [n, p, k] }));
    });
