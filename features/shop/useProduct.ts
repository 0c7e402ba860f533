import { useMemo, useState } from 'react';

import { apiEndpoints } from '@/core/endpoints';
import { getStoreState, useAppSelector } from '@/core/state';

import { productsApiSlice } from './api';
import { getVariants } from './availability';
import { PRODUCTS_FROM } from './constants';
import { getProductDetailsById } from './selectors';
import type { ProductVariant, StoreId, StoreProduct } from './types';
import { useReportedFailure } from './useReportedFailure';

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
  // What was read stays without a network; what failed for want of one is asked again with it.
  const isOnline = useAppSelector(({ auth }) => auth.isConnectedToNetwork);
  // Lists are emptied while the page is open.
  const [listed] = useState(() => {
    const state = getStoreState();
    const held = !fromDeepLink && state ? getProductDetailsById(state, from, productId) : undefined;
    return isComplete(held) ? held : undefined;
  });

  const { useGetProductDetailsByIDQuery, useGetProductDetailsByHandleQuery } = productsApiSlice;
  const byId = useGetProductDetailsByIDQuery(
    { productId },
    { skip: !isOnline || !productId || fromDeepLink || !!listed },
  );
  const byHandle = useGetProductDetailsByHandleQuery(
    { productHandle },
    { skip: !isOnline || !fromDeepLink || !productHandle },
  );
  const query = fromDeepLink ? byHandle : byId;
  const { data, isFetching, isUninitialized, refetch } = query;
  useReportedFailure(
    query,
    fromDeepLink
      ? `productDetailsFetchByHandleAPI | API: ${apiEndpoints.getProductDetailsByHandleUrl}?handleName=${productHandle}`
      : `productDetailsFetchByIDAPI | API: ${apiEndpoints.getProductDetailsByIdUrl}?productId=${productId}`,
  );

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
  const variants = useMemo(() => getVariants(product), [product]);
  return {
    variants,
    variant: variants.find(({ id }) => id === chosenId) ?? findFirstVariant(variants, variantId),
    isSoldOut: !variants.some(({ isVariantAvailForSale }) => isVariantAvailForSale),
    choose: setChosenId,
  };
}
