import { PRODUCTS_FROM } from './constants';
import type { ProductList, ProductMap, StoreProduct } from './types';

const listNames: Readonly<Record<string, string>> = {
  [PRODUCTS_FROM.MOSTYIELDING]: 'mostYieldProducts',
  [PRODUCTS_FROM.RECOMND]: 'recomndProducts',
  [PRODUCTS_FROM.TOPSEARCH]: 'topSearchProducts',
  [PRODUCTS_FROM.HOMESCREEN]: 'homeScreenProducts',
  [PRODUCTS_FROM.WISHLIST]: 'wishListProducts',
  [PRODUCTS_FROM.OTHER]: 'otherProducts',
  [PRODUCTS_FROM.SEARCH]: 'otherProducts',
  [PRODUCTS_FROM.BRAND]: 'otherProducts',
  [PRODUCTS_FROM.CATEGORY]: 'otherProducts',
  [PRODUCTS_FROM.SIMILAR]: 'similarProducts',
};

/** Name of the list that a source stands for. Other texts name the list of one collection. */
export const getProductType = (source: string): string => listNames[source] ?? source;

/** The name that a collection's list has: "farm-implements-1" gives "farmImplements1". */
export const getCollectionListName = (handle: string): string =>
  handle
    .split('-')
    .map((piece, index) => (index ? piece.slice(0, 1).toUpperCase() + piece.slice(1) : piece))
    .join('');

/** For lists of products. */
export const getProductKey = ({ productId }: StoreProduct): string => productId;

/** Adds a page to a list. Only an empty page ends it. */
export function mergePage(list: ProductList | undefined, page: ProductMap): ProductList {
  const merged = { ...list, ...page, isEndReached: !Object.keys(page).length };
  return merged as unknown as ProductList;
}

/** The products of a list in the order in which they arrived. */
export const getListedProducts = (list: ProductList | null | undefined): StoreProduct[] =>
  Object.entries(list ?? {})
    .filter(([key]) => key !== 'isEndReached')
    .map(([, product]) => product as StoreProduct);

export const byPosition = (one: StoreProduct, other: StoreProduct) => one.position - other.position;
