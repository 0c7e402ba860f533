import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useMemo, useRef, useState } from 'react';

import { useOnceOnline } from '@/components';
import { apiEndpoints } from '@/core/endpoints';
import { getStoreState } from '@/core/state';
import { useLatest } from '@/platform/useLatest';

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

/** An answer can be none, and an entry of the wish list can lack the product. */
const isComplete = (product: Partial<StoreProduct> | undefined): product is StoreProduct =>
  !!product?.productName || Object.keys(product?.mapVariant ?? {}).length > 0;

/** Runs each time that she comes back to the screen, not when it opens. */
function useReturn(onReturn: () => void) {
  const latest = useLatest(onReturn);
  const hasOpened = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (hasOpened.current) latest.current();
      hasOpened.current = true;
    }, [latest]),
  );
}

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

  /** The cart, where she may have been, has learnt today's price: the page must not name an older one. */
  const [isBack, setIsBack] = useState(false);

  const { useGetProductDetailsByIDQuery, useGetProductDetailsByHandleQuery } = productsApiSlice;
  const byId = useGetProductDetailsByIDQuery(
    { productId },
    { skip: !canAsk || !productId || fromDeepLink || (!!listed && !isBack) },
  );
  const byHandle = useGetProductDetailsByHandleQuery(
    { productHandle },
    { skip: !canAsk || !fromDeepLink || !productHandle },
  );
  const query = fromDeepLink ? byHandle : byId;
  const { data, isFetching, isUninitialized, refetch } = query;
  useReturn(() => {
    setIsBack(true);
    if (!isUninitialized) refetch();
  });
  useReportedFailure(
    query,
    fromDeepLink
      ? `productDetailsFetchByHandleAPI | API: ${apiEndpoints.getProductDetailsByHandleUrl}?handleName=${productHandle}`
      : `productDetailsFetchByIDAPI | API: ${apiEndpoints.getProductDetailsByIdUrl}?productId=${productId}`,
  );

  return {
    product: isComplete(data) ? data : listed,
    isLoading: isFetching,
    reload: isUninitialized ? undefined : () => void refetch(),
  };
}

/** The first of these ids that is one of the sizes; else a size that can be had. */
export const findFirstVariant = (
  variants: readonly ProductVariant[],
  ids: readonly (StoreId | undefined)[],
): ProductVariant | undefined =>
  ids.flatMap((wanted) => variants.find(({ id }) => String(id) === String(wanted)) ?? [])[0] ??
  variants.find(({ isVariantAvailForSale }) => isVariantAvailForSale) ??
  variants[0];

/** The size that the farmer has last put into the cart. */
function getMarkedId(productId: string): StoreId | undefined {
  const { mapVariant = {} } = getStoreState()?.newVivuDaved.cart[productId] ?? {};
  return Object.values(mapVariant).find(({ selected }) => selected)?.id;
}

/**
 * The sizes of a product and the one that is chosen: at first the one that a link names, or the one
 * that the cart knows.
 */
export function useVariants(product: StoreProduct, linkedId?: StoreId) {
  const [chosenId, setChosenId] = useState<StoreId | undefined>();
  const [markedId] = useState(() => getMarkedId(product.productId));
  const variants = useMemo(() => getVariants(product), [product]);
  return {
    variants,
    variant: findFirstVariant(variants, [chosenId, linkedId, markedId]),
    isSoldOut: !variants.some(({ isVariantAvailForSale }) => isVariantAvailForSale),
    choose: setChosenId,
  };
}
