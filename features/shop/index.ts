/** The shop as the rest of the app sees it. Its screens are loaded by the navigators. */
export { productsApiSlice } from './api';
export { PRODUCTS_FROM, type ProductsFrom } from './constants';
export { getAbsoluteAmount } from './cartTotals';
export {
  byPosition,
  getCollectionListName,
  getListedProducts,
  getProductKey,
  getProductType,
} from './productLists';

export { Brands, openBrand, type PressedBrand } from './components/Brands';
export { Categories } from './components/Categories';
export { HorizantalCollection } from './components/HorizantalCollection';
export { HorizontalProducts } from './components/HorizontalProducts';
export { MostYieldCropsArea, RecommendedProducts } from './components/PersonalRails';
export { OfflinePanel } from './components/OfflinePanel';
export { productTileStep, ShopifyProductTile } from './components/ShopifyProductTile';
export { SearchBand, SearchDoor } from './components/SearchBand';
export { SupportButton } from './components/SupportButton';
export { ZUDCartButton, type QuantityAction } from './components/ZUDCartButton';
export { ZUDFavoriteIconButton } from './components/ZUDFavoriteIconButton';
export { ZUDVerticalProductCard } from './components/ZUDVerticalProductCard';
export { getViewedProductData } from './productEvents';
export { openLinkedProducts } from './openLinkedProducts';
export { onBannerPressHandler } from './bannerPress';
export { changeCartQuantity, isAboveStock } from './changeCartQuantity';
export {
  emptyHomeProductsCollection,
  emptyProductsCollection,
  fetchBannerWithTypeApi,
  fetchHdfcBannersApi,
  fetchHomeScreenProductsApi,
  fetchMapBannersApi,
  fetchPromotionalBannerApi,
  fetchRPPromotionalBannerApi,
  fetchShopifyProductsCollectionApi,
  fetchTrendingProductsForHomePageApi,
  fetchTrendingProductsWithTypeApi,
  fetchshopifyBannersApi,
  fetchshopifyProductsApi,
  updateRPBannerClicksApi,
  updateUserBannerClicksApi,
} from './feedActions';
export { getKeyFromText, getWeightUnit, seperatorView } from './helpers';
export { getProductsByHandleNameApi, getShopifyProductsWithHandle } from './lookups';
export { productsReducer } from './feedReducer';
export { promotionsBelow } from './PromotionalInsert';
export { useRowPromotions } from './rowPromotions';
export { getProductListKey, getProductListTitle } from './listTitle';
export { openTextLink } from './openTextLink';
export { openBannerTarget, openInWebStore, pressPromotionalBanner } from './promotions';
export { newVivuDavedSaving } from './saving';
export { readProducts } from './shapes';
export { getVariantAvailStatus, isVariantForSale, withAvailability } from './availability';
export { getFormatedCartLineItems } from './checkoutLines';
export {
  getAddTotalAmount,
  getAddTotalNetAmount,
  getAppliedDiscount,
  getAppliedDiscountAmount,
  getBrandsBasedOnType,
  getCartQuantity,
  getInfinityScrollProducts,
  getItemsInCart,
  getNativeStorefrontAppSettings,
  getProductDetailsById,
  getProductFiltersData,
  getRecentSearches,
  getSeasonalSaleCategoriesData,
  getShowDiscountModelPopUp,
  getStoreEventCartItems,
  getTotalNoOfItemsInCart,
  getTotalShippingAmount,
  getVivuDavedBanners,
  getVivuDavedBrands,
  getVivuDavedCategories,
  getVivuDavedDynamicCollections,
  getVivuDavedProducts,
  getWishlistProducts,
  selectHasNativeStore,
  useGetAddTotalAmountFromCart,
  useGetAddTotalNetAmountFromCart,
  useGetAppliedDiscountAmount,
  useGetAppliedDiscountCart,
  useGetEventCartItems,
  useGetFarmMachineryBrandsFromStore,
  useGetFarmMechineryData,
  useGetInfinityScrollProducts,
  useGetItemsInCart,
  useGetNativeStorefrontAppSettings,
  useGetProductDetails,
  useGetProductsFromState,
  useGetRecentSearches,
  useGetSeasonalSaleCategoriesFromState,
  useGetShowDiscountModelPopUp,
  useGetTotalItemsInCart,
  useGetTotalShippingAmountFromCart,
  useGetUserListOfAddressFromState,
  useGetUserShippingAddressFromState,
  useGetVivuDavedBannersFromState,
  useGetVivuDavedBrandsFromState,
  useGetVivuDavedCategoriesFromState,
  useGetVivudavedDynamicCollections,
  useGetWishlistProducts,
} from './selectors';
export { commonVivudavedHeader, vivuDavedHeaderTitle } from './storeHeader';
export {
  addApplyDiscounts,
  addInfinityScrollProducts,
  addProductType,
  addRecentSearch,
  addRemoveToFromCart,
  addTotalAmount,
  addTotalNetAmount,
  clearAllRecentSearches,
  clearAppliedDiscounts,
  clearInfinityScrollProducts,
  clearProducts,
  clearProductsInCart,
  hideDiscountModel,
  newVivuDavedReducer,
  removeRecentSearch,
  setDynamicCollections,
  updateStoreCartItemsForEventsData,
  type CartChange,
} from './storeReducer';
export { getSettingsTitle, storeSettingsData } from './storeSettings';

export { useWishlistHeart } from './wishlist';
export { tryAgainHandler } from './tryAgainHandler';

export type * from './types';
