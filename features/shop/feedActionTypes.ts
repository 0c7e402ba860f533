/*
 * Ties each change to the shape of its payload, so that the thunks in feedActions and the cases in
 * productsReducer agree on it at compile time. A thunk builds the action once its reply is in, and
 * the reducer matches on the same creator. Whole lists take the place of what is held; pages say
 * by `refresh` whether they do.
 */
import { createAction } from '@reduxjs/toolkit';

import type { BannerData, ProductsCollectionEntry, StoreCategory, StoreProduct } from './types';

/** Every change of the `products` slice. Each name makes its action and is the text of its type. */

interface ProductsPage {
  products: StoreProduct[];
  /** Takes the place of what is held; else it comes behind. */
  refresh: boolean;
}

export const GET_SHOPIFY_PRODUCTS = createAction<{ products: StoreProduct[] }>(
  'GET_SHOPIFY_PRODUCTS',
);
export const GET_SHOPIFY_BANNERS = createAction<{ bannersData: BannerData[] }>(
  'GET_SHOPIFY_BANNERS',
);
export const GET_PRODUCTS_COLLECTION = createAction<{
  productsCollectionData: ProductsCollectionEntry[];
}>('GET_PRODUCTS_COLLECTION');
export const GET_HOME_TRENDING_PRODUCTS = createAction<ProductsPage>('GET_HOME_TRENDING_PRODUCTS');
export const CLEAR_HOME_TRENDING_PRODUCTS = createAction('CLEAR_HOME_TRENDING_PRODUCTS');
/**
 * `hasData` speaks of this page alone: an empty third page sends false while the products of the
 * first two stay in the list.
 */
export const GET_NOTIFICTION_PRODUCT_COLLECTION = createAction<ProductsPage & { hasData: boolean }>(
  'GET_NOTIFICTION_PRODUCT_COLLECTION',
);
export const EMPTY_GET_NOTIFICTION_PRODUCT_COLLECTION = createAction(
  'EMPTY_GET_NOTIFICTION_PRODUCT_COLLECTION',
);
export const GET_PROMOTIONAL_BANNERS = createAction<{ bannersData: BannerData[] }>(
  'GET_PROMOTIONAL_BANNERS',
);
export const GET_VIVUDAVED_BANNER = createAction<{ bannerData: BannerData }>(
  'GET_VIVUDAVED_BANNER',
);
export const GET_CROPDOC_BANNER = createAction<{ bannerData: BannerData }>('GET_CROPDOC_BANNER');
/** The click was counted; nothing that is shown changes. */
export const UPDATE_BANNER_CLICKS = createAction('UPDATE_BANNER_CLICKS');
export const GET_RP_BANNERS = createAction<{ bannersData: BannerData[] }>('GET_RP_BANNERS');
/**
 * `resData` is absent when the reply to the click is no array; the reducer then keeps the banners
 * it has.
 */
export const UPDATE_RP_BANNER_CLICKS = createAction<{ resData?: BannerData[] }>(
  'UPDATE_RP_BANNER_CLICKS',
);
export const GET_HOME_PRODUCTS = createAction<{ products: StoreCategory[] }>('GET_HOME_PRODUCTS');
export const GET_MAP_BANNERS = createAction<{ bannersData: BannerData[] }>('GET_MAP_BANNERS');
export const GET_HDFC_BANNERS = createAction<{ bannersData: BannerData[] }>('GET_HDFC_BANNERS');
