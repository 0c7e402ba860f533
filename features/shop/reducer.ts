/*
 * Keeps two parts of the shop's state that answer different events. The products slice reacts to
 * the clearing of the trending products, while the store slice, with its cart, totals and
 * searches, goes back to its empty state when the user's data is cleared.
 */
import { createReducer } from '@reduxjs/toolkit';

import { USER_DATA_CLEARED } from '@/core/state/userData';

import { CLEAR_HOME_TRENDING_PRODUCTS } from './actions';
import type { NewVivuDavedState, ProductsState } from './types';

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
  // Immer turns this assignment on the draft into a new state, so the other lists keep their
  // references.
  builder.addCase(CLEAR_HOME_TRENDING_PRODUCTS, (state) => {
    state.homeTrendingProductsData = [];
  });
});

const emptyStore: NewVivuDavedState = {
  nativeStoreAppSettings: {},
  vivuDavedBanners: [],
  farmMachineryBanners: [],
  dynamicCollections: [],
  categories: [],
  brands: [],
  farmMachineryBrands: [],
  products: {
    otherProducts: {},
    recomndProducts: {},
    mostYieldProducts: {},
    homeScreenProducts: {},
    wishListProducts: {},
    topSearchProducts: {},
    similarProducts: {},
  },
  cart: {},
  total: 0,
  discount: 0,
  totalNetAmount: 0,
  totalNoOfItemsinCart: 0,
  totalShippingCharges: 0,
  discountName: '',
  showDiscountModel: false,
  appliedDiscount: {},
  availableDiscounts: {},
  recentSearches: [],
  eventCartItems: [],
  productFilters: {},
  seasonalSaleCategories: [],
};

export const newVivuDavedReducer = createReducer(emptyStore, (builder) => {
  // Returning a value replaces the whole slice, so banners, categories and brands go along with
  // the cart. `emptyStore` can be handed out repeatedly because reducers never change it in place.
  builder.addCase(USER_DATA_CLEARED, () => emptyStore);
});
