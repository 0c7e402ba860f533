import { apiEndpoints } from '@/core/endpoints';
import { recordErrorHandler } from '@/core/errors';
import { newestOnly, request, requestList, startAndForget, withFailureText } from '@/core/requests';
import type { AppThunk } from '@/core/state';
import { updatePageIndexFlagToStore } from '@/features/forum';

import {
  CREATE_FILTER_CRITERIA,
  INITIALIZE_FILTER_DATA_TO_STORE,
  UPDATE_FILTER_DATA_TO_STORE,
  UPDATE_FILTERED_CROPS_TO_STORE,
} from '../actionTypes';
import { toFilterData } from '../filterData';
import {
  updateFilterCriteriaInFilterRecord,
  updateFilteredCropsInFilterRecord,
  type FilterRecord,
} from '../filterRecord';
import { cropShape } from '../shapes';
import type { Crop, SortOrder } from '../types';
import { loadFirstPosts } from './firstPosts';

/** Keeps the forum's filter at the service too. */
export const createUserFilterCriteriaApi =
  (
    unSolved: boolean,
    mostViewedPosts: boolean,
    yourPosts: boolean,
    nearBy: boolean,
    filteredCropZud: string[],
    filteredLanguages: string[],
  ): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    withFailureText('errorcreatefiltercriteria', async () => {
      const { userId } = getState().auth;
      await request(apiEndpoints.createFilterCriteriaUrl, {
        method: 'POST',
        version: '2.0',
        body: {
          filterCreteria: {
            userId,
            unSolved,
            mostViewedPosts,
            yourPosts,
            nearBy,
            filteredCropZud,
            filteredLanguages,
          },
        },
      });
      dispatch(CREATE_FILTER_CRITERIA());
    });

const beginCropNames = newestOnly();

/** Reads the crops of the filter again, with their names in another language. */
export const fetchUserFilteredCropsByCropZudApi =
  (language: string): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    withFailureText('errorfetchfilteredcrops', async () => {
      const isLatestLanguage = beginCropNames();
      const { filteredCropZud } = getState().auth.filterData;
      const userFilteredCrops = await requestList<Crop>(apiEndpoints.getFilteredCropsWithZudUrl, {
        shape: cropShape,
        query: { filterCropZud: filteredCropZud },
        version: '2.0',
        language,
      });
      // She may have chosen other crops or another language meanwhile.
      const isSameChoice = getState().auth.filterData.filteredCropZud === filteredCropZud;
      if (!isSameChoice || !isLatestLanguage()) return;
      updateFilteredCropsInFilterRecord(userFilteredCrops);
      dispatch(UPDATE_FILTERED_CROPS_TO_STORE({ userFilteredCrops }));
    });

/**
 * Applies a filter to the forum's feed. It never rejects; it resolves to whether the feed was loaded,
 * because only then the filter is in force and kept. Nothing is to be told of one that another filter
 * or a search has overtaken: it resolves to undefined.
 */
export const updateFilteredDataToStore =
  (
    filteredCrops: Crop[],
    filteredCropZud: string[],
    yourPostsFlag: boolean,
    unSolvedFlag: boolean,
    sortByType: SortOrder,
    filteredLanguages: string[],
  ): AppThunk<Promise<boolean | undefined>> =>
  async (dispatch) => {
    try {
      const choice = {
        filteredCrops,
        filteredCropZud,
        yourPostsFlag,
        unSolvedFlag,
        sortByType,
        filteredLanguages,
      };
      const filter = toFilterData(choice);
      const isShown = await dispatch(
        loadFirstPosts(filter, { isUserPostsRequired: false, filterApplied: true }),
      );
      if (!isShown) return undefined;
      updateFilterCriteriaInFilterRecord(
        filteredCrops,
        filteredCropZud,
        yourPostsFlag,
        unSolvedFlag,
        sortByType,
        filteredLanguages,
      );
      startAndForget(
        dispatch(
          createUserFilterCriteriaApi(
            filter.unsolved,
            filter.mostViewedPosts,
            filter.yourPosts,
            filter.nearBy,
            filteredCropZud,
            filteredLanguages,
          ),
        ),
      );
      dispatch(updatePageIndexFlagToStore(true));
      dispatch(UPDATE_FILTER_DATA_TO_STORE(choice));
      return true;
    } catch (error) {
      recordErrorHandler(error, 'updateFilteredDataToStore');
      return false;
    }
  };

/** Puts the filter of the last run in force again. */
export const loadFilterDataFromFilterRecord = (record: FilterRecord) =>
  INITIALIZE_FILTER_DATA_TO_STORE({
    filteredCrops: record.cropsFilter ?? [],
    filteredCropZud: record.cropZudFilter ?? [],
    yourPostsFlag: record.myPosts ?? false,
    unSolvedFlag: record.unSolved ?? false,
    sortByType: record.sortBy ?? '',
    filteredLanguages: record.languagesFilter ?? [],
  });
