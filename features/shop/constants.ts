/**
 * The source of a product list. The value travels with a product from the list that shows it to the
 * cart and into the shop's events.
 */
export const PRODUCTS_FROM = {
  BRAND: 'Brand',
  CATEGORY: 'Category',
  SEARCH: 'Search',
  MOSTYIELDING: 'MostYielding',
  RECOMND: 'Recomended',
  TOPSEARCH: 'TopSearch',
  SIMILAR: 'Similar',
  HOMESCREEN: 'homeScreen',
  WISHLIST: 'wishList',
  OTHER: 'Other',
} as const;

export type ProductsFrom = (typeof PRODUCTS_FROM)[keyof typeof PRODUCTS_FROM];
