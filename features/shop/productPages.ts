import { apiEndpoints } from '@/core/endpoints';
import { recordErrorHandler } from '@/core/errors';
import { buildQuery } from '@/core/requests';
import type { AppDispatch, AppThunk } from '@/core/state';

import { productsApiSlice } from './api';
import { PRODUCTS_FROM } from './constants';
import type { ProductMap, StoreProduct } from './types';

const { endpoints } = productsApiSlice;
const pageSize = 10;

/** What a full list of products shows. */
export interface ProductSource {
  /** A value of `PRODUCTS_FROM`, or the name of one collection's list. */
  from: string;
  /** Handles of the collections, for all sources that aren't named below. */
  handles?: readonly string[];
  searchKey?: string;
  productId?: string;
}

/** A call of the request cache that is under way. */
interface Call {
  abort: () => void;
  unwrap: () => Promise<ProductMap>;
  /** Of a call whose answer the cache keeps, until nobody wants it. */
  unsubscribe?: () => void;
}

interface PageCall {
  start: (dispatch: AppDispatch) => Call;
  /** Under which a failure is reported. */
  context: string;
}

const sharesOneList: string[] = [PRODUCTS_FROM.OTHER, PRODUCTS_FROM.CATEGORY, PRODUCTS_FROM.BRAND];
const toPayload = (values: object) => JSON.stringify(values).replaceAll('"', "'");

/** The lists that the service makes for a farmer. */
const personal = {
  [PRODUCTS_FROM.MOSTYIELDING]: {
    endpoint: endpoints.getProductsBasedOnLocation,
    name: 'mostYieldProductsFetchAPI',
    url: apiEndpoints.getProductsBasedOnLocationUrl,
  },
  [PRODUCTS_FROM.HOMESCREEN]: {
    endpoint: endpoints.getInfinityScrollProducts,
    name: 'homeBestSelingProductsFetchAPI',
    url: apiEndpoints.getBestSellingProductsOnHomePageUrl,
  },
  [PRODUCTS_FROM.TOPSEARCH]: {
    endpoint: endpoints.getTopSearchedProducts,
    name: 'topSearchedProductsFetchAPI',
    url: apiEndpoints.getTopSearchedProductsUrl,
  },
  [PRODUCTS_FROM.RECOMND]: {
    endpoint: endpoints.getRecommendedProducts,
    name: 'recommendedProductsFetchAPI',
    url: apiEndpoints.getRecommendedProductsUrl,
  },
} as const;

export const isPersonalSource = (from: string): from is keyof typeof personal => from in personal;

function toCall(source: ProductSource, pageNum: number, userId: string): PageCall {
  const { from, handles = [], searchKey = '', productId = '' } = source;
  if (isPersonalSource(from)) {
    const { endpoint, name, url } = personal[from];
    return {
      start: (dispatch) =>
        dispatch(endpoint.initiate({ userId, pageNum }, { forceRefetch: true })) as Call,
      context: `${name} | API: ${url}${buildQuery({ userId, pageNum, pageSize })}`,
    };
  }
  if (from === PRODUCTS_FROM.SEARCH) {
    return {
      start: (dispatch) =>
        dispatch(
          endpoints.getVivuDavedSearchProducts.initiate(
            { queryString: searchKey, pageNum, from },
            { track: false },
          ),
        ) as Call,
      context: `productsBySearchTermFetchAPI | API: ${apiEndpoints.getVivuDavedSearchProductsUrl}?query=${searchKey}&pageNum=${pageNum}&pageSize=${pageSize}&cursor=DEFAULT `,
    };
  }
  if (from === PRODUCTS_FROM.SIMILAR) {
    return {
      start: (dispatch) =>
        dispatch(
          endpoints.getSimilarProductsByProductId.initiate(
            { productId, pageNum },
            { track: false },
          ),
        ) as Call,
      context: `fetchSimilarProducts | API: ${apiEndpoints.getSimilarProductsByProductIDUrl} | Payload: ${toPayload({ productId })} `,
    };
  }
  const payload = [...handles];
  const list = sharesOneList.includes(from) ? 'otherProducts' : from;
  const named = from === PRODUCTS_FROM.OTHER ? list : from;
  return {
    start: (dispatch) =>
      dispatch(
        endpoints.getProductsByHandlesAPI.initiate(
          { payload, pageNum, from: list },
          { track: false },
        ),
      ) as Call,
    context: `productsByHandlesFetchAPI | API: ${apiEndpoints.getProductsByCollectionHandle} | Payload: ${toPayload({ payload, pageNum, from: named })} `,
  };
}

/** Reads one page of a full list. An aborted one of a shared list doesn't reach the store's either. */
export const fetchProductsPage =
  (source: ProductSource, page: number, signal: AbortSignal): AppThunk<Promise<StoreProduct[]>> =>
  async (dispatch, getState) => {
    const { start, context } = toCall(source, page, getState().auth.userId ?? '');
    const call = start(dispatch);
    // Whoever asks for a personal page again meanwhile, by pulling the list down, waits for this call.
    if (!isPersonalSource(source.from)) signal.addEventListener('abort', () => call.abort());
    try {
      return Object.values(await call.unwrap());
    } catch (error) {
      if (!signal.aborted) recordErrorHandler(error, context);
      throw error;
    } finally {
      call.unsubscribe?.();
    }
  };
