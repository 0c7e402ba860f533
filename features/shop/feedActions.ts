import type { UnknownAction } from '@reduxjs/toolkit';

import { apiEndpoints } from '@/core/endpoints';
import {
  fit,
  newestOnly,
  request,
  requestList,
  withFailureText,
  type RequestOptions,
} from '@/core/requests';
import type { AppThunk } from '@/core/state';
import { getSession } from '@/core/state/session';
import type { StringKey } from '@/core/strings';

import * as actions from './feedActionTypes';
import { getShopifyProductsWithHandle, readCollection } from './lookups';
import { bannerShape, categoryShape, homeCollectionShape } from './shapes';
import type { BannerData, ProductsCollectionEntry, StoreCategory, StoreProduct } from './types';

/** A read that takes the place of what is held. After a change of language an older one is late. */
function replacing(
  failure: StringKey,
  read: (signal: AbortSignal | undefined) => Promise<UnknownAction>,
) {
  const begin = newestOnly();
  return (signal?: AbortSignal): AppThunk<Promise<void>> =>
    (dispatch) =>
      withFailureText(failure, async () => {
        const isNewest = begin();
        const action = await read(signal);
        if (isNewest()) dispatch(action);
      });
}

const readBanners = (url: string, options?: RequestOptions) =>
  requestList<BannerData>(url, { language: true, shape: bannerShape, ...options });

export const fetchshopifyProductsApi = replacing('errorfetchproducts', async () =>
  actions.GET_SHOPIFY_PRODUCTS({
    products: await readCollection('frontpage', { pageNum: 1, pageSize: 5 }),
  }),
);

export const fetchshopifyBannersApi = replacing('errorloadbanners', async () =>
  actions.GET_SHOPIFY_BANNERS({ bannersData: await readBanners(apiEndpoints.getShopifyBannerUrl) }),
);

/** The home screen's collections, each with its first products. */
export const fetchShopifyProductsCollectionApi = replacing(
  'errorloadproductscollection',
  async () => {
    const collections = await requestList<Omit<ProductsCollectionEntry, 'productData'>>(
      apiEndpoints.getShopifyProductsCollectionUrl,
      {
        language: true,
        shape: homeCollectionShape,
      },
    );
    const productsCollectionData: ProductsCollectionEntry[] = [];
    // One after another: they share a poor connection with all else that the home screen loads.
    for (const collection of collections) {
      const productData = await getShopifyProductsWithHandle(collection.name);
      productsCollectionData.push({ ...collection, productData });
    }
    return actions.GET_PRODUCTS_COLLECTION({ productsCollectionData });
  },
);

export const fetchPromotionalBannerApi = replacing('errorpromotionalbanners', async () =>
  actions.GET_PROMOTIONAL_BANNERS({
    bannersData: await readBanners(apiEndpoints.getPromotionalBannerUrl),
  }),
);

/** The forum's banners, which also stand in other lists. */
export const fetchRPPromotionalBannerApi = replacing('errorpromotionalbanners', async (signal) =>
  actions.GET_RP_BANNERS({
    bannersData: await readBanners(apiEndpoints.getRPPromotionalBannersUrl, {
      query: { userId: getSession().userId },
      signal,
    }),
  }),
);

/** The home screen's product adverts, shown as categories. */
export const fetchHomeScreenProductsApi = replacing('errorhomescreenproducts', async () =>
  actions.GET_HOME_PRODUCTS({
    products: await requestList<StoreCategory>(apiEndpoints.getProductsUrl, {
      query: { showIn: 'home' },
      language: true,
      shape: categoryShape,
    }),
  }),
);

export const fetchMapBannersApi = replacing('errorpromotionalbanners', async () =>
  actions.GET_MAP_BANNERS({
    bannersData: await readBanners(apiEndpoints.getMapBannersUrl, {
      query: { userId: getSession().userId, type: 'map-banners' },
    }),
  }),
);

/** The banners of the loans hub exist in English only. */
export const fetchHdfcBannersApi = replacing('errorpromotionalbanners', async () =>
  actions.GET_HDFC_BANNERS({
    bannersData: await readBanners(apiEndpoints.getMapBannersUrl, {
      query: { userId: getSession().userId, type: 'hdfc-banners' },
      language: 'en',
    }),
  }),
);

const bannerActions = {
  vivuDaved: actions.GET_VIVUDAVED_BANNER,
  cropDoctor: actions.GET_CROPDOC_BANNER,
};

const beginBanner = { vivuDaved: newestOnly(), cropDoctor: newestOnly() };

/** One of the home screen's single banners. */
export const fetchBannerWithTypeApi =
  (bannerType: keyof typeof bannerActions): AppThunk<Promise<void>> =>
  (dispatch) =>
    withFailureText('errorpromotionalbanners', async () => {
      const isNewest = beginBanner[bannerType]();
      const bannerData = await request<BannerData>(apiEndpoints.getVivuDavedBannerUrl, {
        query: { bannerType },
        version: '2.0',
        language: true,
      });
      if (isNewest()) dispatch(bannerActions[bannerType]({ bannerData }));
    });

const countClick = (url: string, bannerId: string, type: string | undefined, language?: boolean) =>
  request(url, {
    method: 'POST',
    body: { userId: getSession().userId, bannerId, type },
    language,
  });

/** Counts a press on a banner. */
export const updateUserBannerClicksApi =
  (bannerId: string, type?: string): AppThunk<Promise<void>> =>
  (dispatch) =>
    withFailureText('errorfailedtoupdatebannerclicks', async () => {
      await countClick(apiEndpoints.updateUserBannerClicksUrl, bannerId, type);
      dispatch(actions.UPDATE_BANNER_CLICKS());
    });

/** Counts a press on one of the forum's banners; the answer brings them as they are then. */
export const updateRPBannerClicksApi =
  (bannerId: string, type?: string): AppThunk<Promise<void>> =>
  (dispatch) =>
    withFailureText('errorfailedtoupdatebannerclicks', async () => {
      const reply = await countClick(apiEndpoints.updateRPBannerClicksUrl, bannerId, type, true);
      // Not every answer to a click brings the banners along.
      const resData = Array.isArray(reply) ? fit<BannerData[]>([bannerShape], reply) : undefined;
      dispatch(actions.UPDATE_RP_BANNER_CLICKS({ resData }));
    });

const isFirstPage = (pageNum: number) => !pageNum || pageNum === 1;

/** One page of what the home screen shows as trending; the first starts the list again. */
export const fetchTrendingProductsForHomePageApi =
  (pageNum: number, pageSize: number, signal?: AbortSignal): AppThunk<Promise<StoreProduct[]>> =>
  (dispatch) =>
    withFailureText('errorfetchproducts', async () => {
      const page = { pageNum, pageSize };
      const products = await readCollection('frontpage', page, { language: true, signal });
      dispatch(actions.GET_HOME_TRENDING_PRODUCTS({ products, refresh: isFirstPage(pageNum) }));
      return products;
    });

/** One page of the collection whose handle is `type`; the first starts the list again. */
export const fetchTrendingProductsWithTypeApi =
  (
    type: string,
    pageNum: number,
    pageSize: number,
    signal?: AbortSignal,
  ): AppThunk<Promise<StoreProduct[]>> =>
  (dispatch) =>
    withFailureText('errorfetchproducts', async () => {
      const products = await readCollection(type, { pageNum, pageSize }, { signal });
      dispatch(
        actions.GET_NOTIFICTION_PRODUCT_COLLECTION({
          products,
          refresh: isFirstPage(pageNum),
          hasData: products.length > 0,
        }),
      );
      return products;
    });

export const emptyProductsCollection = () => actions.EMPTY_GET_NOTIFICTION_PRODUCT_COLLECTION();

/** Forgets the home screen's trending products, so that they are loaded anew. */
export const emptyHomeProductsCollection = () => actions.CLEAR_HOME_TRENDING_PRODUCTS();
