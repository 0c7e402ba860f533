import { logUserEvent, type ProductEventData } from '@/core/analytics';

import type { ProductVariant, StoreProduct } from './types';

/** What every event tells of a product, and of the size that it is about. */
export const getProductEventData = (
  product: StoreProduct,
  variant?: ProductVariant,
): ProductEventData => ({
  productId: product.productId,
  productName: product.productName,
  productType: product.productType,
  productBrand: product.vendor,
  productHandle: product.handle,
  productDeeplinkUrl: product.deepLinkUrl,
  ...(variant && {
    productPrice: variant.price,
    productVariantId: variant.id,
    productVariantTitle: variant.title,
  }),
});

/** What a view of a product tells: its first size stands for it. */
export const getViewedProductData = (
  product: StoreProduct,
  eventFrom: string,
): ProductEventData => {
  const [variant] = Object.values(product.mapVariant);
  return {
    ...getProductEventData(product),
    productPrice: variant?.price ?? 0,
    productVariantId: variant?.id ?? '',
    productVariantTitle: variant?.title ?? '',
    eventFrom,
  };
};

/** Tells one event of the shop. */
export const logShopEvent = (
  eventName: string,
  contextName: string | null | undefined,
  eventAction: string,
  extra?: object,
  contextId: string | null = null,
): void => logUserEvent(eventName, contextId, contextName, eventAction, extra);
