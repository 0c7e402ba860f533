/*
 * Reads the shop's part of the app state, as plain selectors for code that has the state at hand
 * and as hooks for components. Most hooks just wrap the selector of the matching name. Where a
 * value may be absent, several selectors return a shared constant instead of a new object, because
 * components compare by identity. Those constants are handed to many readers and must not be
 * changed by them.
 */
import { useAppSelector, type RootState } from '@/core/state';

import { getProductType } from './productLists';
import type {
  ProductFilter,
  ProductList,
  ProductVariant,
  StoreBanner,
  StoreBrand,
  StoreProduct,
  WishlistProduct,
} from './types';

// Kept, so that a missing value is the same one at every read and redraws nobody.
const none: never[] = [];
const emptyRecord = {};
/**
 * Offers an empty subTypes list, so that readers can go through it without checking first.
 */
export const noFilter: ProductFilter = { subTypes: [] };

export const getVivuDavedDynamicCollections = (state: RootState) =>
  state.newVivuDaved.dynamicCollections;
export const getVivuDavedCategories = (state: RootState) => state.newVivuDaved.categories;
export const getVivuDavedBrands = (state: RootState) => state.newVivuDaved.brands;
export const getTotalNoOfItemsInCart = (state: RootState) =>
  state.newVivuDaved.totalNoOfItemsinCart || 0;
/**
 * Keyed by product id; an entry may hold mapVariant, keyed by variant id, which is the path that
 * getCartQuantity follows.
 */
export const getItemsInCart = (state: RootState) => state.newVivuDaved.cart;
/** How many units of a size lie in the cart. */
export const getCartQuantity = (
  state: RootState,
  { productId, id }: Pick<ProductVariant, 'productId' | 'id'>,
): number => state.newVivuDaved.cart[productId]?.mapVariant?.[id]?.cartQty ?? 0;
export const getAddTotalAmount = (state: RootState) => state.newVivuDaved.total;
export const getAddTotalNetAmount = (state: RootState) => state.newVivuDaved.totalNetAmount;
export const getAppliedDiscount = (state: RootState) => state.newVivuDaved.appliedDiscount;
export const getAppliedDiscountAmount = (state: RootState) => state.newVivuDaved.discount;
export const getShowDiscountModelPopUp = (state: RootState) => state.newVivuDaved.showDiscountModel;
export const getInfinityScrollProducts = (state: RootState) =>
  state.newVivuDaved.products.homeScreenProducts ?? emptyRecord;
export const getTotalShippingAmount = (state: RootState) => state.newVivuDaved.totalShippingCharges;
export const getRecentSearches = (state: RootState) => state.newVivuDaved.recentSearches;
/**
 * The cast gives the empty fallback the record's type, so callers can look up an id or list the
 * values either way.
 */
export const getWishlistProducts = (state: RootState) =>
  (state.newVivuDaved.products.wishListProducts ?? emptyRecord) as Record<string, WishlistProduct>;
/**
 * Has no fallback, and screens read nested settings straight off it, so the store must hold an
 * object here from the start.
 */
export const getNativeStorefrontAppSettings = (state: RootState) =>
  state.newVivuDaved.nativeStoreAppSettings;
export const getStoreEventCartItems = (state: RootState) => state.newVivuDaved.eventCartItems;
export const getSeasonalSaleCategoriesData = (state: RootState) =>
  state.newVivuDaved.seasonalSaleCategories;

/**
 * Picks by type: "home" gives the store's general banners, "farm-machinery" its own, and an
 * unknown type the shared empty list. The lookup object is new at each call, but the lists in it
 * are the store's own, so identity is kept.
 */
export const getVivuDavedBanners = ({ newVivuDaved }: RootState, type: string): StoreBanner[] =>
  ({ 'farm-machinery': newVivuDaved.farmMachineryBanners, home: newVivuDaved.vivuDavedBanners })[
    type
  ] ?? none;
/**
 * Brands are kept by type for farm machinery alone; another type gets the empty list, not the
 * general brands.
 */
export const getBrandsBasedOnType = ({ newVivuDaved }: RootState, type: string): StoreBrand[] =>
  type === 'farm-machinery' ? newVivuDaved.farmMachineryBrands : none;
/**
 * The type passes through getProductType to find the key of its list, so several callers' names
 * need not match the store's.
 */
export const getVivuDavedProducts = (state: RootState, type: string): ProductList | undefined =>
  state.newVivuDaved.products[getProductType(type)];
/**
 * An unknown list and an unknown product both end in the empty record, hence Partial: each field
 * may be undefined and needs a check.
 */
export const getProductDetailsById = (
  state: RootState,
  type: string,
  productId: string,
): Partial<StoreProduct> => getVivuDavedProducts(state, type)?.[productId] ?? emptyRecord;
/**
 * Uses the type as it is, without getProductType, so filters must be stored under the very name
 * asked for.
 */
export const getProductFiltersData = (state: RootState, type: string): ProductFilter =>
  state.newVivuDaved.productFilters[type] ?? noFilter;

/** The native store is on; off, the web store serves the shop. */
export const selectHasNativeStore = ({ auth }: RootState): boolean =>
  Boolean(auth.appSettings.additionalSettings?.enableNativeStore);

// The same for components, which are drawn again when the value changes.
export const useGetVivudavedDynamicCollections = () =>
  useAppSelector(getVivuDavedDynamicCollections);
/**
 * The arrow is new at each drawing and runs again each time, so its result must keep its identity
 * while the state is the same.
 */
export const useGetVivuDavedBannersFromState = ({ type }: { type: string }) =>
  useAppSelector((state) => getVivuDavedBanners(state, type));
export const useGetVivuDavedCategoriesFromState = () => useAppSelector(getVivuDavedCategories);
export const useGetVivuDavedBrandsFromState = () => useAppSelector(getVivuDavedBrands);
/** The list with its end flag; undefined when there is none of that name. */
export const useGetProductsFromState = ({ type }: { type: string }) =>
  useAppSelector((state) => getVivuDavedProducts(state, type));
/** Units in the cart, for its badge. */
export const useGetTotalItemsInCart = () => useAppSelector(getTotalNoOfItemsInCart);
export const useGetProductDetails = ({ type, productId }: { type: string; productId: string }) =>
  useAppSelector((state) => getProductDetailsById(state, type, productId));
export const useGetItemsInCart = () => useAppSelector(getItemsInCart);
export const useGetAddTotalAmountFromCart = () => useAppSelector(getAddTotalAmount);
export const useGetAddTotalNetAmountFromCart = () => useAppSelector(getAddTotalNetAmount);
export const useGetAppliedDiscountCart = () => useAppSelector(getAppliedDiscount);
export const useGetAppliedDiscountAmount = () => useAppSelector(getAppliedDiscountAmount);
export const useGetShowDiscountModelPopUp = () => useAppSelector(getShowDiscountModelPopUp);
export const useGetInfinityScrollProducts = () => useAppSelector(getInfinityScrollProducts);
export const useGetTotalShippingAmountFromCart = () => useAppSelector(getTotalShippingAmount);
/**
 * Addresses live in addressInfo, outside the shop's own slice, and have no plain selector here.
 */
export const useGetUserShippingAddressFromState = () =>
  useAppSelector(({ addressInfo }) => addressInfo.shippingAddress);
export const useGetUserListOfAddressFromState = () =>
  useAppSelector(({ addressInfo }) => addressInfo.listOfAddress);
export const useGetRecentSearches = () => useAppSelector(getRecentSearches);
export const useGetWishlistProducts = () => useAppSelector(getWishlistProducts);
export const useGetNativeStorefrontAppSettings = () =>
  useAppSelector(getNativeStorefrontAppSettings);
export const useGetEventCartItems = () => useAppSelector(getStoreEventCartItems);
/**
 * Returns the filter choices stored for the given type, or noFilter when there are none.
 */
export const useGetFarmMechineryData = ({ type }: { type: string }) =>
  useAppSelector((state) => getProductFiltersData(state, type));
export const useGetFarmMachineryBrandsFromStore = ({ type }: { type: string }) =>
  useAppSelector((state) => getBrandsBasedOnType(state, type));
/**
 * Gives the list as stored; the sale screen reads its length at once, so it has to exist before
 * the first fetch.
 */
export const useGetSeasonalSaleCategoriesFromState = () =>
  useAppSelector(getSeasonalSaleCategoriesData);
