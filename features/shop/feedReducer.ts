/*
 * Holds the banners, product lists and home categories that the thunks of feedActions load. Single
 * banners and whole lists are replaced by each new payload, while the two paged lists grow until a
 * page with `refresh` starts them again. Assigning to `state` is fine here, since createReducer
 * hands out an Immer draft and not the stored object.
 */
import { createReducer } from '@reduxjs/toolkit';

import { USER_DATA_CLEARED } from '@/core/state/userData';

import * as actions from './feedActionTypes';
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

/** The catalogue outlives a sign-out, but for the one list that isn't read again for the next farmer. */
export const productsReducer = createReducer(noProducts, (builder) => {
  builder
    .addCase(USER_DATA_CLEARED, (state) => {
      state.homeTrendingProductsData = [];
    })
    .addCase(actions.GET_SHOPIFY_PRODUCTS, (state, { payload }) => {
      state.recommendedProducts = payload.products;
    })
    .addCase(actions.GET_SHOPIFY_BANNERS, (state, { payload }) => {
      state.shopifyBanners = payload.bannersData;
    })
    .addCase(actions.GET_PRODUCTS_COLLECTION, (state, { payload }) => {
      // `hasProductsCollectionData` isn't touched here: it goes with
      // `notificationProductsCollectionData`.
      state.productsCollectionData = payload.productsCollectionData;
    })
    .addCase(actions.GET_HOME_TRENDING_PRODUCTS, (state, { payload: { products, refresh } }) => {
      // With ten products held, a page of ten gives twenty, or ten if `refresh` is set. Nothing is
      // matched by id, so a page that is sent twice without `refresh` stands in the list twice.
      const held = refresh ? [] : state.homeTrendingProductsData;
      state.homeTrendingProductsData = [...held, ...products];
    })
    .addCase(actions.CLEAR_HOME_TRENDING_PRODUCTS, (state) => {
      state.homeTrendingProductsData = [];
    })
    .addCase(actions.GET_NOTIFICTION_PRODUCT_COLLECTION, (state, { payload }) => {
      const held = payload.refresh ? [] : state.notificationProductsCollectionData;
      state.notificationProductsCollectionData = [...held, ...payload.products];
      // Follows the latest page, not the length of the list, so it can be false while products are
      // held.
      state.hasProductsCollectionData = payload.hasData;
    })
    .addCase(actions.EMPTY_GET_NOTIFICTION_PRODUCT_COLLECTION, (state) => {
      state.notificationProductsCollectionData = [];
      // Back to true as at the start: an emptied list has not yet been found to have no products.
      state.hasProductsCollectionData = true;
    })
    .addCase(actions.GET_PROMOTIONAL_BANNERS, (state, { payload }) => {
      state.promotionalBannersData = payload.bannersData;
    })
    .addCase(actions.GET_VIVUDAVED_BANNER, (state, { payload }) => {
      state.vivuDavedBanner = payload.bannerData;
    })
    .addCase(actions.GET_CROPDOC_BANNER, (state, { payload }) => {
      state.cropDocBanner = payload.bannerData;
    })
    .addCase(actions.GET_RP_BANNERS, (state, { payload }) => {
      state.rpBannersData = payload.bannersData;
    })
    .addCase(actions.UPDATE_RP_BANNER_CLICKS, (state, { payload: { resData } }) => {
      // An empty array still counts as an answer and clears the banners; only a missing one leaves
      // them.
      if (resData) state.rpBannersData = resData;
    })
    .addCase(actions.GET_HOME_PRODUCTS, (state, { payload }) => {
      state.homeProducts = payload.products;
    })
    .addCase(actions.GET_MAP_BANNERS, (state, { payload }) => {
      state.mapBanners = payload.bannersData;
    })
    .addCase(actions.GET_HDFC_BANNERS, (state, { payload }) => {
      state.hdfcBanners = payload.bannersData;
    });
});
