import { apiEndpoints } from '@/core/endpoints';
import { request, requestList, withFailureText } from '@/core/requests';

import { readProducts } from './shapes';
import type { StoreProduct } from './types';

/** Products of one collection, read without the store's lists. */
export const readCollection = async (
  handle: string,
  page: { pageNum: number; pageSize: number },
  { language, signal }: { language?: boolean; signal?: AbortSignal } = {},
): Promise<StoreProduct[]> =>
  readProducts(
    await request(apiEndpoints.getNativeProductsByHandlerUrl, {
      method: 'POST',
      query: page,
      body: [handle],
      language,
      signal,
    }),
  );

/** The first five products of a collection. */
export const getShopifyProductsWithHandle = (handle: string): Promise<StoreProduct[]> =>
  withFailureText('errorfetchproducts', () => readCollection(handle, { pageNum: 1, pageSize: 5 }));

/** Products by their own handles. */
export const getProductsByHandleNameApi = (handles: readonly string[]): Promise<StoreProduct[]> =>
  withFailureText('errorfetchproducts', async () =>
    readProducts(
      await requestList(apiEndpoints.getProductsDetailByHandlesUrl, {
        method: 'POST',
        body: handles,
      }),
    ),
  );
