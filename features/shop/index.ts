import { notBuiltYet } from '@/core/state/notBuiltYet';

/** The shop as the rest of the app sees it. Its screens are loaded by the navigators. */
export { productsApiSlice } from './api';
export { PRODUCTS_FROM, type ProductsFrom } from './constants';
export { getAbsoluteAmount } from './cartTotals';
export {
  byPosition,
  getCollectionListName,
  getListedProducts,
  getProductType,
} from './productLists';

/** Page and page size of the home screen's trending products. */
export const fetchTrendingProductsForHomePageApi = notBuiltYet<[pageNum: number, pageSize: number]>(
  'fetchTrendingProductsForHomePageApi',
);
export const fetchShopifyProductsCollectionApi = notBuiltYet('fetchShopifyProductsCollectionApi');
export const fetchPromotionalBannerApi = notBuiltYet('fetchPromotionalBannerApi');

export { emptyHomeProductsCollection, fetchRPPromotionalBannerApi } from './actions';
export { productsReducer } from './feedReducer';
export { PromotionalInsert } from './PromotionalInsert';
export { openBannerTarget, pressPromotionalBanner } from './promotions';
export { newVivuDavedSaving } from './saving';
export { getVariantAvailStatus, isVariantForSale, withAvailability } from './availability';
export { changeCartQuantity, isAboveStock } from './changeCartQuantity';
export { ZUDCartButton, type QuantityAction } from './components/ZUDCartButton';
export { getFormatedCartLineItems } from './checkoutLines';
export * from './selectors';
export { commonVivudavedHeader, vivuDavedHeaderTitle } from './storeHeader';
export * from './storeReducer';
export { getSettingsTitle, storeSettingsData } from './storeSettings';

export { tryAgainHandler } from './tryAgainHandler';

export type * from './types';
