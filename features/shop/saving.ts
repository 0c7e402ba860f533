import type { NewVivuDavedState } from './types';

/** How the slice is saved, for the store's persistence. */
export const newVivuDavedSaving = {
  key: 'newVivuDaved',
  whitelist: [
    'vivuDavedBanners',
    'categories',
    'brands',
    'cart',
    'totalNoOfItemsinCart',
    'recentSearches',
    'total',
    'totalNetAmount',
    'totalShippingCharges',
    'discountName',
    'discount',
    'appliedDiscount',
    'eventCartItems',
    'productFilters',
    'farmMachineryBanners',
    'farmMachineryBrands',
  ] satisfies (keyof NewVivuDavedState)[],
};
