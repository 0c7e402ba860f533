import { createReducer } from '@reduxjs/toolkit';

import { CLEAR_HOME_TRENDING_PRODUCTS, GET_RP_BANNERS, UPDATE_RP_BANNER_CLICKS } from './actions';
import type { ProductsState } from './types';

const noProducts: ProductsState = {
  recommendedProducts: [],
  shopifyBanners: [],
  productsCollectionData: [],
  hasProductsCollectionData: true,
  promotionalBannersData: [],
  rpBannersData: [],
  homeProducts: [],
  mapBanners: [],
  vivuDavedBanner: null,
  cropDocBanner: null,
  notificationProductsCollectionData: [],
  hdfcBanners: [],
  homeTrendingProductsData: [],
};

/** The catalogue outlives a sign-out. */
export const productsReducer = createReducer(noProducts, (builder) => {
  builder
    .addCase(CLEAR_HOME_TRENDING_PRODUCTS, (state) => {
      state.homeTrendingProductsData = [];
    })
    .addCase(GET_RP_BANNERS, (state, { payload }) => {
      state.rpBannersData = payload.bannersData;
    })
    .addCase(UPDATE_RP_BANNER_CLICKS, (state, { payload }) => {
      state.rpBannersData = payload.resData;
    });
});
