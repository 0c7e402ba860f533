import { useOnceOnline, useRead } from '@/components';
import { useAppDispatch } from '@/core/state';

import { PRODUCTS_FROM } from './constants';
import { byPosition } from './productLists';
import { fetchProductsPage } from './productPages';
import { clearProducts } from './storeReducer';

/** As many as a rail shows. */
const count = 11;

/** Products like this one. Each page keeps its own: several can be open one above the other. */
export function useSimilarProducts(productId: string) {
  const dispatch = useAppDispatch();
  const canAsk = useOnceOnline();
  const from = PRODUCTS_FROM.SIMILAR;
  return useRead(
    canAsk && !!productId && productId,
    async (signal) => {
      dispatch(clearProducts({ type: from }));
      const products = await dispatch(fetchProductsPage({ from, productId }, 1, signal));
      return products
        .filter((product) => product.productId !== productId)
        .slice(0, count)
        .sort(byPosition);
    },
    { quiet: true },
  );
}
