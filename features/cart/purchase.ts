import type { RootState } from '@/core/state';

import type { CheckoutDetails, Purchase, PurchasedLine } from './types';

export const noPurchase: Purchase = {
  total: 0,
  netTotal: 0,
  shipping: 0,
  discount: 0,
  coupon: '',
  lines: [],
};

/** The cart at this moment: the order empties it. */
export const readCart = ({ newVivuDaved }: RootState): Purchase => ({
  total: newVivuDaved.total,
  netTotal: newVivuDaved.totalNetAmount,
  shipping: newVivuDaved.totalShippingCharges,
  discount: newVivuDaved.discount,
  coupon: newVivuDaved.appliedDiscount.name ?? '',
  lines: newVivuDaved.eventCartItems,
});

/** A checkout that a push or a link has opened; it was not made from this cart. */
export const readCheckout = ({ cart }: CheckoutDetails): Purchase => ({
  total: cart.totalCost,
  netTotal: cart.totalNetCost,
  shipping: cart.shippingCharges,
  discount: cart.discountAmount,
  coupon: cart.discountCode,
  lines: cart.lineItems.map((line) => ({
    productId: line.productId,
    productName: line.productTitle,
    productType: line.productType,
    vendorName: line.vendorName,
    productHandle: line.productHandle,
    id: line.variantId.split('/').at(-1)!,
    title: line.variantTitle,
    price: line.newPrice,
    cartQty: line.quantity,
  })),
});

export const getCheckoutId = (checkoutUrl: string): string =>
  /checkout\/(.*?)\/payment-mode/.exec(checkoutUrl)?.[1] ?? '';

/** A campaign can add parameters of its own to the address. */
export const isSameCheckout = (one = '', other = ''): boolean =>
  (getCheckoutId(one) || one) === (getCheckoutId(other) || other);

/** Two decimals, as a number; 0 for what is none. */
export const roundAmount = (amount: string | number): number =>
  Number(Number(amount).toFixed(2)) || 0;

const listOf = (lines: readonly PurchasedLine[], field: keyof PurchasedLine) =>
  lines.map((line) => line[field]).join('::-');

/** The lines of a cart or an order as the events carry them. */
export const describeLines = (lines: readonly PurchasedLine[]) => ({
  itemsCount: lines.length,
  productZud: listOf(lines, 'productId'),
  productNames: listOf(lines, 'productName'),
  productPrices: listOf(lines, 'price'),
  productVariantZud: listOf(lines, 'id'),
  productVariantTitles: listOf(lines, 'title'),
  quantities: listOf(lines, 'cartQty'),
});
