/*
 * Turns one placed order into analytics events: first a GA4 purchase for the whole order, then a
 * store event for each bought line, and last a summary event. The order's amounts go through
 * roundAmount first, while line prices are sent as the purchase holds them.
 */
import { logPurchaseEventIntoGA4 } from '@/core/analytics';

import type { Confirmation } from './confirmation';
import { logStoreEvent } from './logStoreEvent';
import { describeLines, roundAmount } from './purchase';
import type { Purchase } from './types';

/** Tells that an order is placed, and each size that was bought with it. */
export function logPurchase({ address, orderId }: Confirmation, purchase: Purchase) {
  const { lines, coupon, total, netTotal, discount, shipping } = purchase;
  // Rounded once, so that the GA4 event and the summary carry the same figure. An amount that
  // isn't a number becomes 0.
  const netPrice = roundAmount(netTotal);
  logPurchaseEventIntoGA4(lines, orderId, netPrice, coupon, 0, roundAmount(shipping));
  for (const line of lines) {
    logStoreEvent('store_item_purchased', address, 'auto', {
      orderId,
      productId: line.productId,
      productName: line.productName,
      productType: line.productType,
      productBrand: line.vendorName,
      productHandle: line.productHandle,
      productPrice: line.price,
      productVariantId: line.id,
      productVariantTitle: line.title,
      quantity: line.cartQty,
    });
  }
  logStoreEvent('store_order_placed', address, 'auto', {
    orderId,
    totalPrice: roundAmount(total),
    discount: roundAmount(discount),
    netPrice,
    ...describeLines(lines),
  });
}
