import { notBuiltYet } from '@/core/state/notBuiltYet';

export { PRODUCTS_FROM, type ProductsFrom } from './constants';

/** Page and page size of the home screen's trending products. */
export const fetchTrendingProductsForHomePageApi = notBuiltYet<[pageNum: number, pageSize: number]>(
  'fetchTrendingProductsForHomePageApi',
);
export const fetchShopifyProductsCollectionApi = notBuiltYet('fetchShopifyProductsCollectionApi');
export const fetchPromotionalBannerApi = notBuiltYet('fetchPromotionalBannerApi');

export { emptyHomeProductsCollection } from './actions';
export { PromotionalInsert } from './PromotionalInsert';
export { openBannerTarget, pressPromotionalBanner } from './promotions';
export type { BannerData } from './types';
export { newVivuDavedReducer, productsReducer } from './reducer';
export { newVivuDavedSaving } from './saving';
export { useGetTotalItemsInCart } from './selectors';
export { commonVivudavedHeader, vivuDavedHeaderTitle } from './storeHeader';
export type { StoreProduct } from './types';
