import { createAction } from '@reduxjs/toolkit';

import { apiEndpoints } from '@/core/endpoints';
import { requestList, withFailureText } from '@/core/requests';
import type { AppThunk } from '@/core/state';

import type { BannerData } from './types';

export const CLEAR_HOME_TRENDING_PRODUCTS = createAction('CLEAR_HOME_TRENDING_PRODUCTS');

/** Forgets the home screen's trending products, so that they are loaded anew. */
export const emptyHomeProductsCollection = () => CLEAR_HOME_TRENDING_PRODUCTS();

export const GET_RP_BANNERS = createAction<{ bannersData: BannerData[] }>('GET_RP_BANNERS');
export const UPDATE_RP_BANNER_CLICKS = createAction<{ resData: BannerData[] }>(
  'UPDATE_RP_BANNER_CLICKS',
);

/** Reads the banners that stand between the rows of lists. */
export const fetchRPPromotionalBannerApi =
  (signal?: AbortSignal): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    withFailureText('errorpromotionalbanners', async () => {
      const bannersData = await requestList<BannerData>(apiEndpoints.getRPPromotionalBannersUrl, {
        query: { userId: getState().auth.userId },
        language: true,
        signal,
      });
      dispatch(GET_RP_BANNERS({ bannersData }));
    });

/** Counts a press on a promotional banner. The answer is the list of banners as it is now. */
export const updateRPBannerClicksApi =
  (bannerId: string, type?: string): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    withFailureText('errorfailedtoupdatebannerclicks', async () => {
      const resData = await requestList<BannerData>(apiEndpoints.updateRPBannerClicksUrl, {
        method: 'POST',
        body: { userId: getState().auth.userId, bannerId, type },
        language: true,
      });
      dispatch(UPDATE_RP_BANNER_CLICKS({ resData }));
    });
