import { apiEndpoints } from '@/core/endpoints';
import { requestList, requestRecord, withFailureText } from '@/core/requests';
import type { AppThunk } from '@/core/state';

import {
  freshCopyTypes,
  GET_ADS_BY_FILTER,
  GET_ALL_ADS,
  GET_CATEGORIES,
  GET_HOME_SCREEN_ADS,
  GET_MY_ADS,
  GET_RELATED_ADS,
  GET_SAVED_ADS,
  GET_SINGLE_AD,
  UPDATE_ADS_RELOAD_FLAG,
  UPDATE_RELOAD_TAB_ADS,
} from '../actionTypes';
import { adShape, categoryShape } from '../shapes';
import type { AdCategory, AdData, AdFilterCriteria, TabContext } from '../types';

/*
 * The reads store their answer; pages of ads are their answer too. They take a signal from the screen
 * that shows it: once that is aborted, because the farmer has moved on to another search or ad, the
 * answer isn't stored any more.
 */

const isFirst = (page?: number) => !page || page === 1;

export const fetchCategoriesApi =
  (signal?: AbortSignal): AppThunk<Promise<void>> =>
  (dispatch) =>
    withFailureText('errorcategories', async () => {
      const data = await requestList<AdCategory>(apiEndpoints.getCategoriesUrl, {
        shape: categoryShape,
        language: true,
        signal,
      });
      dispatch(GET_CATEGORIES({ data }));
    });

/** Reads a page of everybody's ads, of those that match a search text or of those of a category. */
export const fetchAllAdsApi =
  (
    pageNum: number | undefined,
    pageSize: number,
    searchText = '',
    categoryId = '',
    signal?: AbortSignal,
  ): AppThunk<Promise<AdData[]>> =>
  (dispatch) =>
    withFailureText('errorallads', async () => {
      const allAdsData = await requestList<AdData>(apiEndpoints.getAllAdsUrl, {
        shape: adShape,
        query: {
          pageNum,
          pageSize,
          searchCriteria: searchText || undefined,
          categoryId: categoryId || undefined,
        },
        language: true,
        sendUserId: true,
        signal,
      });
      dispatch(GET_ALL_ADS({ allAdsData, refresh: isFirst(pageNum) }));
      return allAdsData;
    });

/** A choice narrows the list only while it isn't "all" and names something. */
const narrow = (isAll: boolean, ids: string[]) => (isAll || !ids.length ? undefined : ids);

/** Reads a page of the ads that a filter lets through; without one, that of the last filter. */
export const fetchAdsByFilterApi =
  (
    pagenum: number | undefined,
    pagesize: number,
    criteria?: AdFilterCriteria,
    signal?: AbortSignal,
  ): AppThunk<Promise<AdData[]>> =>
  (dispatch, getState) =>
    withFailureText('errorfilterads', async () => {
      const filterData = criteria ?? getState().ravkoBazaar.filterCriteria;
      const allAdsData = await requestList<AdData>(apiEndpoints.getAdsByFilterUrl, {
        shape: adShape,
        query: {
          pagenum,
          pagesize,
          categories: narrow(filterData.allCategories, filterData.categoryZud),
          subCategories: narrow(filterData.allSubCategories, filterData.subCategoryZud),
          language: narrow(filterData.allLanguages, filterData.languageZud),
          isSold: filterData.excludeSold ? false : undefined,
        },
        language: true,
        sendUserId: true,
        signal,
      });
      dispatch(GET_ADS_BY_FILTER({ allAdsData, refresh: isFirst(pagenum), filterData }));
      return allAdsData;
    });

export const fetchSavedAdsApi =
  (
    pageNum: number | undefined,
    pageSize: number,
    signal?: AbortSignal,
  ): AppThunk<Promise<AdData[]>> =>
  (dispatch, getState) =>
    withFailureText('errorsavedads', async () => {
      const savedAdsData = await requestList<AdData>(apiEndpoints.getSavedAdsUrl, {
        shape: adShape,
        query: { pageNum, pageSize, userId: getState().auth.userId },
        language: true,
        signal,
      });
      dispatch(GET_SAVED_ADS({ savedAdsData, refresh: isFirst(pageNum) }));
      return savedAdsData;
    });

export const fetchMyAdsApi =
  (
    pageNum: number | undefined,
    pageSize: number,
    signal?: AbortSignal,
  ): AppThunk<Promise<AdData[]>> =>
  (dispatch, getState) =>
    withFailureText('errormyads', async () => {
      const myAdsData = await requestList<AdData>(apiEndpoints.getMyAdsUrl, {
        shape: adShape,
        query: { pageNum, pageSize, id: getState().auth.userId },
        language: true,
        signal,
      });
      dispatch(GET_MY_ADS({ myAdsData, refresh: isFirst(pageNum) }));
      return myAdsData;
    });

const readAd = async (id: string, signal?: AbortSignal): Promise<AdData> => {
  const ad = await requestRecord<AdData>(apiEndpoints.getAdByAdIdUrl, {
    shape: adShape,
    query: { id },
    signal,
  });
  if (!ad.id) throw new Error('The service has no such ad');
  return ad;
};

export const getAdByAdIdApi =
  (adId: string, signal?: AbortSignal): AppThunk<Promise<void>> =>
  (dispatch) =>
    withFailureText('errorsinglead', async () => {
      dispatch(GET_SINGLE_AD({ data: await readAd(adId, signal) }));
    });

/** Reads an ad again for the tab that shows it. */
export const getAdDataByAdIdToStoreApi =
  (adId: string, commentContext: TabContext): AppThunk<Promise<void>> =>
  (dispatch) =>
    withFailureText('errorsinglead', async () => {
      dispatch(freshCopyTypes[commentContext]({ adId, data: await readAd(adId) }));
    });

/** Reads further ads of the same kind. */
export const getRelatedAdsApi =
  (adId: string, subCatId: string, signal?: AbortSignal): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    withFailureText('errorrelatedads', async () => {
      const data = await requestList<AdData>(apiEndpoints.getRelatedAdsBySubCatIdUrl, {
        shape: adShape,
        query: { subCatId, postId: adId, userId: getState().auth.userId },
        language: true,
        signal,
      });
      dispatch(GET_RELATED_ADS({ data }));
    });

export const getHomeScreenLatestAdsApi = (): AppThunk<Promise<void>> => (dispatch, getState) =>
  withFailureText('errorhomescreenads', async () => {
    const data = await requestList<AdData>(apiEndpoints.getHomeScreensLatestAdsUrl, {
      shape: adShape,
      query: { userId: getState().auth.userId },
      language: true,
    });
    dispatch(GET_HOME_SCREEN_ADS({ data }));
  });

/** After a new ad: the list of all ads forgets its search and loads again. */
export const updateReloadAdsFlagToStore = (reloadFlag: boolean) =>
  UPDATE_ADS_RELOAD_FLAG({ reloadFlag });

/** Makes one tab load again. */
export const updateReloadTabAdsFlagToStore = (reloadFlag: boolean, reloadTab: TabContext) =>
  UPDATE_RELOAD_TAB_ADS({ reloadFlag, reloadTab });
