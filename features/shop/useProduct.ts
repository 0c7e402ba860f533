import { useEffect, useMemo, useState } from 'react';

import { apiEndpoints } from '@/core/endpoints';
import { recordErrorHandler } from '@/core/errors';
import { getStoreState } from '@/core/state';

import { productsApiSlice } from './api';
import { withAvailability } from './availability';
import { PRODUCTS_FROM } from './constants';
import { getProductDetailsById } from './selectors';
import type { ProductVariant, StoreId, StoreProduct } from './types';
import { useOnceOnline } from './useOnceOnline';

/** How a product's page was opened. */
export interface ProductRequest {
  productId?: string;
  /** Source of the list that it was picked from. */
  from?: string;
  /** A link names the product by its handle, and perhaps a size. */
  fromDeepLink?: boolean;
  productHandle?: string;
  variantId?: StoreId;
}

const isComplete = (product: Partial<StoreProduct> | undefined): product is StoreProduct =>
  !!product?.id;

/** The product of a page: from the list that it was picked from, else from the service. */
export function useProduct({
  productId = '',
  from = PRODUCTS_FROM.OTHER,
  fromDeepLink = false,
  productHandle = '',
}: ProductRequest) {
  const canAsk = useOnceOnline();
  // Lists are emptied while the page is open.
  const [listed] = useState(() => {
    const state = getStoreState();
    const held = !fromDeepLink && state ? getProductDetailsById(state, from, productId) : undefined;
    return isComplete(held) ? held : undefined;
  });

  const { useGetProductDetailsByIDQuery, useGetProductDetailsByHandleQuery } = productsApiSlice;
  const byId = useGetProductDetailsByIDQuery(
    { productId },
    { skip: !canAsk || !productId || fromDeepLink || !!listed },
  );
  const byHandle = useGetProductDetailsByHandleQuery(
    { productHandle },
    { skip: !canAsk || !fromDeepLink || !productHandle },
  );
  const { data, error, isError, isFetching, isUninitialized, refetch } = fromDeepLink
    ? byHandle
    : byId;

  useEffect(() => {
    if (!isError) return;
    recordErrorHandler(
      error,
      fromDeepLink
        ? `productDetailsFetchByHandleAPI | API: ${apiEndpoints.getProductDetailsByHandleUrl}?handleName=${productHandle}`
        : `productDetailsFetchByIDAPI | API: ${apiEndpoints.getProductDetailsByIdUrl}?productId=${productId}`,
    );
    // eslint-disable-next-line react-hooks/exhaustive-deps -- once for each failure
  }, [isError]);

  return {
    product: listed ?? (isComplete(data) ? data : undefined),
    isLoading: isFetching,
    reload: isUninitialized ? undefined : () => void refetch(),
  };
}

/** The size that a page opens with: the one that the link names, that the cart knows, or can be had. */
export function findFirstVariant(
  variants: readonly ProductVariant[],
  variantId?: StoreId,
): ProductVariant | undefined {
  return (
    (variantId && variants.find(({ id }) => String(id) === String(variantId))) ||
    (variants.find(({ selected }) => selected) ??
      variants.find(({ isVariantAvailForSale }) => isVariantAvailForSale) ??
      variants[0])
  );
}

/** The sizes of a product and the one that is chosen. */
export function useVariants(product: StoreProduct, variantId?: StoreId) {
  const [chosenId, setChosenId] = useState<StoreId>();
  const variants = useMemo(
    () =>
      Object.values(product.mapVariant ?? {})
        .filter(Boolean)
        .map(withAvailability),
    [product],
  );
  return {
    variants,
    variant: variants.find(({ id }) => id === chosenId) ?? findFirstVariant(variants, variantId),
    isSoldOut: !variants.some(({ isVariantAvailForSale }) => isVariantAvailForSale),
    choose: setChosenId,
  };
}
