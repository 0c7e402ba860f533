/*
 * Derives the heading and the identity of a full product list from the same parameters. The title
 * depends on the source, with a general text where a name may be missing; the key joins source,
 * handles, search text and product id, and leaves an empty place for an absent one.
 */
import { appStrings } from '@/core/strings';

import { PRODUCTS_FROM } from './constants';

export interface ListParams {
  from?: string;
  brandTitle?: string;
  categoryTitle?: string;
  dyCollectionTitle?: string;
  searchKey?: string;
  categoryHandle?: string;
  brandHandle?: string;
  dyCollectionHandle?: string;
  productId?: string;
}

/** The title of a full list of products. */
export function getProductListTitle({
  from = PRODUCTS_FROM.OTHER,
  brandTitle,
  categoryTitle,
  dyCollectionTitle,
  searchKey = '',
}: ListParams = {}): string {
  const collection = brandTitle || categoryTitle || '';
  switch (from) {
    case PRODUCTS_FROM.MOSTYIELDING:
    case PRODUCTS_FROM.RECOMND:
      // An absent title gives an empty heading here, not the general one.
      return dyCollectionTitle ?? '';
    case PRODUCTS_FROM.BRAND:
    case PRODUCTS_FROM.CATEGORY:
      return collection;
    case PRODUCTS_FROM.SEARCH:
      return `${appStrings.resultsfor1} ${searchKey} ${appStrings.resultsfor2}`;
    case PRODUCTS_FROM.OTHER:
      return collection || appStrings.products;
    default:
      // Takes in sources without a case above, such as the name of one collection's list.
      return dyCollectionTitle || appStrings.products;
  }
}

/** Tells the full lists apart: what one shows must not be added to another. */
export const getProductListKey = (params: ListParams = {}): string =>
  [
    params.from,
    params.categoryHandle,
    params.brandHandle,
    params.dyCollectionHandle,
    params.searchKey,
    params.productId,
  ].join('/');
