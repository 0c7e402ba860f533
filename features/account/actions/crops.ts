import { apiEndpoints } from '@/core/endpoints';
import { request, startAndForget, withFailureText } from '@/core/requests';
import type { AppThunk } from '@/core/state';
import {
  fetchPostsApi,
  updateInitialPostsLoadFlagToStore,
  updatePageIndexFlagToStore,
} from '@/features/forum';

import {
  UPDATE_CROP_PROFILE,
  UPDATE_SELECTED_CROPS,
  UPDATE_USER_SELECTED_FLAG,
} from '../actionTypes';
import { setSelectedCropsToExternalSource } from '../identity';
import { updateDataSelectionInTokenRecord } from '../sessionRecord';
import type { AuthState, Crop } from '../types';
import { resetFilterAppliedFlagToStore } from './flags';
import { requestUser } from './requestUser';

/** Loads the forum's first page for the farmer's crops. The feed shows that it is under way. */
const loadFirstPosts =
  ({ filterData, appSettings }: AuthState): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(updateInitialPostsLoadFlagToStore(true));
    try {
      await dispatch(
        fetchPostsApi(
          1,
          appSettings.ravkoPranelPageSize,
          filterData.filteredCropZud,
          filterData.yourPosts,
          filterData.mostViewedPosts,
          filterData.unsolved,
          filterData.nearBy,
          filterData.filteredLanguages,
          '',
          true,
          false,
        ),
      );
    } finally {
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
  ): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    withFailureText('errorupdatecrops', async () => {
      const { auth } = getState();
      const userData = await requestUser(apiEndpoints.updateUserCropsUrl, {
        method: 'PUT',
        language: selectedLang,
        body: { userId: auth.userId, crops },
      });
      setSelectedCropsToExternalSource(crops);
      dispatch(resetFilterAppliedFlagToStore());
      dispatch(updatePageIndexFlagToStore(true));
      void updateDataSelectionInTokenRecord(selectedLang);
      startAndForget(dispatch(loadFirstPosts(auth)));
      dispatch(UPDATE_SELECTED_CROPS({ selectedCropZud, userData, onboardingFlag, selectedLang }));
    });

/** Reads the record of a known farmer who has just signed in. */
export const updateIsUserDataSelectedFlag =
  (onboardingFlag: boolean, selectedLang: string): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    withFailureText('errorupdatecrops', async () => {
      const { auth } = getState();
      const userData = await requestUser(apiEndpoints.getUserDataByIdUrl, {
        language: selectedLang,
        query: { Id: auth.userId },
      });
      setSelectedCropsToExternalSource(userData.userCropsLookup);
      void updateDataSelectionInTokenRecord(selectedLang);
      startAndForget(dispatch(loadFirstPosts(auth)));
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
      dispatch(UPDATE_CROP_PROFILE({ cropId, sowingDate, farmArea, farmAreaType, npk: [n, p, k] }));
    });
