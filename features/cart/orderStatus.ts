import { appStrings, type StringKey } from '@/core/strings';

import type { OrderFulfillment, OrderLineItem, StoreOrder } from './types';

export type ChipKind = 'delivered' | 'processing' | 'cancelled' | 'other';

export interface OrderStatus {
  text: string;
  kind: ChipKind;
}

const known = new Map<string | null | undefined, { kind: ChipKind; text: StringKey }>([
  ['delivered', { kind: 'delivered', text: 'statusdelivered' }],
  ['In-Transient', { kind: 'processing', text: 'statusintransit' }],
  ['Dispatched', { kind: 'processing', text: 'statusdispatched' }],
  ['fulfilled', { kind: 'processing', text: 'statusfulfilled' }],
  ['Order Placed', { kind: 'other', text: 'orderplaced' }],
  ['cancelled', { kind: 'cancelled', text: 'ordercancelled' }],
]);

/** A status word of the service; one that is spelled otherwise is another word, told as it comes. */
export function statusStyle(word: string | null | undefined): OrderStatus {
  const found = known.get(word);
  return {
    text: found ? appStrings[found.text] : word || appStrings.orderplaced,
    kind: found?.kind ?? 'other',
  };
}

/** What is told of an order or one of its items: the parcel's state says more than the store's own. */
export function getOrderStatus(
  { cancelledAt }: StoreOrder,
  shipment: OrderFulfillment | undefined,
  ownStatus: string | null | undefined,
): OrderStatus {
  if (cancelledAt) return { text: appStrings.ordercancelled, kind: 'cancelled' };
  return statusStyle(shipment?.shipmentStatus || ownStatus);
}

/** The parcels to tell of: of several only those with the item that was tapped. */
export function getShownFulfillments(
  { fulfillments }: StoreOrder,
  productId: string | undefined,
): OrderFulfillment[] {
  if (fulfillments.length <= 1) return fulfillments;
  return fulfillments.filter(({ lineItems }) =>
    lineItems.some((item) => item.productId === String(productId)),
  );
}

const notOnItsWay = ['failure', 'delivered', 'confirmed'];

export const canTrack = (order: StoreOrder, shipment: OrderFulfillment | undefined): boolean =>
  !!shipment?.status &&
  !!shipment.trackingNumber &&
  !notOnItsWay.includes(shipment.shipmentStatus) &&
  !order.cancelledAt &&
  order.fulfillments[0]?.shipmentStatus !== 'delivered';

/** "2 x 500 ml" */
export const getQuantityText = ({ quantity, variantTitle }: OrderLineItem): string =>
  quantity > 0 && variantTitle ? `${quantity} x ${variantTitle}` : variantTitle;
