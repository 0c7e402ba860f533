import { PRODUCTS_FROM } from './constants';
import type { ProductList, ProductMap, StoreProduct, WishlistItem, WishlistProduct } from './types';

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

const isRecord = (value: unknown): value is object =>
  !!value && typeof value === 'object' && !Array.isArray(value);

/** The products of a page, whether it comes as a map or as a list; anything else in it is dropped. */
function readPage(reply: unknown): ProductMap {
  const entries: [string, unknown][] = Array.isArray(reply)
    ? reply.map((product) => [String((product as StoreProduct | null)?.productId), product])
    : Object.entries(reply ?? {});
  return Object.fromEntries(entries.filter(([, product]) => isRecord(product))) as ProductMap;
}

/** As `readPage`, in order, for callers that must tell an empty page from a reply that is none. */
export function readProducts(reply: unknown): StoreProduct[] {
  const products = Object.values(readPage(reply));
  const isPage = !!reply && typeof reply === 'object';
  if (!isPage || (!products.length && Object.keys(reply).length)) {
    throw new Error('Products were expected');
  }
  return products;
}

/** Adds a page to a list. Only an empty page ends it. */
export function mergePage(list: ProductList | undefined, reply: unknown): ProductList {
  const page = readPage(reply);
  const merged = { ...list, ...page, isEndReached: !Object.keys(page).length };
  return merged as unknown as ProductList;
}

/** The products of a list in the order in which they arrived. */
export const getListedProducts = (list: ProductList | null | undefined): StoreProduct[] =>
  Object.entries(list ?? {})
    .filter(([key]) => key !== 'isEndReached')
    .map(([, product]) => product as StoreProduct);

export const byPosition = (one: StoreProduct, other: StoreProduct) =>
  (one.position ?? 0) - (other.position ?? 0);

/**
 * The wish list by product id, each product with the fields of its entry. One that the store has no
 * more keeps its id, so that it can be taken off the list.
 */
export function readWishlist(reply: unknown): Record<string, WishlistProduct> {
  const entries = Object.values((reply ?? {}) as Record<string, WishlistItem>).filter(isRecord);
  return Object.fromEntries(
    entries.map(({ mapProduct, ...entry }) => {
      const productId = String(entry.productExternalId ?? '');
      const product = mapProduct?.[productId];
      return [
        productId,
        { wishListId: entry.id, ...entry, productId, ...product } as WishlistProduct,
      ];
    }),
  );
}
