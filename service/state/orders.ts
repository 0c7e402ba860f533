import type {
  CheckoutRequest,
  OrderFulfillment,
  OrderLineItem,
  OrderScan,
  StoreOrder,
} from '@/features/cart/types';

import { userIdOf, type ServiceUser } from './identity';
import { people } from './people';
import { places } from './places';
import type { ServiceSettings } from './settings';

/** An order as the store keeps it. How far it has come follows from its age. */
export interface PlacedOrder {
  id: number;
  userId: string;
  placedAt: number;
  lineItems: OrderLineItem[];
  itemsTotal: number;
  discount: number;
  shipping: number;
  /** The parcels, each with the positions of its items. */
  parcels: number[][];
  cancelledAt?: number;
  /** Where it goes. */
  city: string;
}

export interface Checkout {
  id: string;
  userId: string;
  request: CheckoutRequest;
  /** Once it is paid for. A checkout never becomes two orders. */
  orderId?: number;
}

export interface OrderBook {
  checkouts: Map<string, Checkout>;
  orders: PlacedOrder[];
}

const day = 86_400_000;

const item = (
  productId: string,
  title: string,
  vendor: string,
  variantTitle: string,
  price: number,
  picture: string,
): OrderLineItem => ({
  productId,
  title,
  vendor,
  variantTitle,
  price: price.toFixed(2),
  quantity: 1,
  productImageUrl: `products/${picture}.png`,
});

const sprayer = item(
  '7400000000911',
  'Battery Sprayer',
  'Iron Plough',
  '16 L',
  2450,
  'batterySprayer',
);
const seeds = item('7400000000912', 'Chilli Seeds', 'Golden Ear', '10 g', 480, 'chilliSeeds');
const humic = item('7400000000913', 'Humic Acid', 'Red Root', '1 kg', 390, 'humicAcidJar');
const gloves = item('7400000000914', 'Work Gloves', 'Sun Field', 'Free size', 120, 'gloves');

/** What the farmer of the examples has ordered before the service was started. */
function earlierOrders(): PlacedOrder[] {
  const { phone, place } = people.lakshmi;
  const common = {
    userId: userIdOf(phone),
    city: places[place].address.county,
    discount: 0,
    shipping: 0,
  };
  return [
    {
      ...common,
      id: 1041,
      placedAt: Date.now() - 2 * day,
      lineItems: [sprayer, gloves],
      itemsTotal: 2570,
      discount: 100,
      parcels: [[0], [1]],
    },
    {
      ...common,
      id: 1027,
      placedAt: Date.now() - 24 * day,
      lineItems: [seeds],
      itemsTotal: 480,
      shipping: 70,
      parcels: [[0]],
    },
    {
      ...common,
      id: 1019,
      placedAt: Date.now() - 61 * day,
      cancelledAt: Date.now() - 60 * day,
      lineItems: [humic],
      itemsTotal: 390,
      shipping: 70,
      parcels: [],
    },
  ];
}

export const createOrderBook = (): OrderBook => ({
  checkouts: new Map(),
  orders: earlierOrders(),
});

/** Makes the order of a checkout that was paid for; a second payment finds the first one's order. */
export function placeOrder(book: OrderBook, checkout: Checkout): number {
  if (checkout.orderId) return checkout.orderId;
  const { cart, userIdentity } = checkout.request;
  const id = Math.max(1040, ...book.orders.map((order) => order.id)) + 1;
  book.orders.unshift({
    id,
    userId: checkout.userId,
    placedAt: Date.now(),
    lineItems: cart.lineItems.map((line) => ({
      productId: String(line.productId),
      productImageUrl: line.imageUrl,
      title: line.productTitle,
      vendor: line.vendorName,
      quantity: line.quantity,
      variantTitle: line.variantTitle,
      price: Number(line.price).toFixed(2),
    })),
    itemsTotal: Number(cart.totalCost),
    discount: Math.abs(Number(cart.discountAmount)),
    shipping: Number(cart.shippingCharges),
    parcels: [cart.lineItems.map((_line, index) => index)],
    city: userIdentity.deliveryAddress.city ?? '',
  });
  checkout.orderId = id;
  return id;
}

/** The courier's scans in their order, with the shipment's state that each leads to. */
const scans = [
  { scan: 'Shipment picked up', at: 'Hyderabad', state: 'Dispatched' },
  { scan: 'Arrived at the sorting centre', at: 'Hyderabad', state: 'In-Transient' },
  { scan: 'Out for delivery', at: '', state: 'In-Transient' },
  { scan: 'Delivered', at: '', state: 'delivered' },
] as const;

/** A parcel's number tells whose it is: order, "P", parcel. */
const trackingNumberOf = (order: PlacedOrder, parcel: number) => `${order.id}P${parcel + 1}`;

type ParcelSettings = Pick<ServiceSettings, 'parcelStepSeconds' | 'parcelScans'>;

/**
 * How many scans a parcel has. An order made here moves on while one watches, by a scan every
 * `parcelStepSeconds`; a second parcel lags behind by one.
 */
function scanCount(
  { placedAt }: PlacedOrder,
  parcel: number,
  { parcelStepSeconds, parcelScans }: ParcelSettings,
): number {
  const age = Date.now() - placedAt;
  const steps = parcelScans ?? age / (parcelStepSeconds * 1000);
  const count = age > 7 * day ? scans.length : age > day ? 3 : Math.floor(steps);
  return Math.max(0, Math.min(scans.length, count - parcel));
}

function parcelsOf(order: PlacedOrder, settings: ParcelSettings): OrderFulfillment[] {
  return order.parcels.flatMap((items, parcel) => {
    const count = scanCount(order, parcel, settings);
    if (!count) return [];
    return {
      status: 'success',
      shipmentStatus: scans[count - 1]!.state,
      trackingNumber: trackingNumberOf(order, parcel),
      trackingUrl: `https://courier.example/track?parcel=${trackingNumberOf(order, parcel)}&lang=en`,
      lineItems: items.map((position) => ({ productId: order.lineItems[position]!.productId })),
    };
  });
}

export function orderRecord(order: PlacedOrder, settings: ParcelSettings): StoreOrder {
  const fulfillments = order.cancelledAt ? [] : parcelsOf(order, settings);
  const fulfillmentStatus =
    fulfillments.length > 0 && fulfillments.length === order.parcels.length ? 'fulfilled' : null;
  const total = order.itemsTotal - order.discount + order.shipping;
  return {
    id: order.id,
    name: `#${order.id}`,
    createdAt: new Date(order.placedAt).toISOString(),
    totalPrice: total.toFixed(2),
    totalLineItemsPrice: order.itemsTotal.toFixed(2),
    totalDiscounts: order.discount.toFixed(2),
    cancelledAt: order.cancelledAt ? new Date(order.cancelledAt).toISOString() : null,
    fulfillmentStatus,
    lineItems: order.lineItems.map((line) => ({ ...line, fulfillmentStatus })),
    shippingLines: [{ title: 'Home delivery', price: order.shipping.toFixed(2) }],
    fulfillments,
  };
}

export const ordersOf = ({ orders }: OrderBook, user: ServiceUser): PlacedOrder[] =>
  orders.filter(({ userId }) => userId === user.id);

/** An order is active until it is cancelled or all of it has arrived. */
export const isActive = (order: StoreOrder): boolean =>
  !order.cancelledAt &&
  !(
    order.fulfillments?.length &&
    order.fulfillments.every(({ shipmentStatus }) => shipmentStatus === 'delivered')
  );

/** Where the parcel has been, the latest scan first. */
export function scansOf(
  order: PlacedOrder,
  trackingNumber: string,
  settings: ParcelSettings,
): OrderScan[] {
  const parcel = order.parcels.findIndex(
    (_items, index) => trackingNumberOf(order, index) === trackingNumber,
  );
  if (parcel < 0) return [];
  const count = scanCount(order, parcel, settings);
  const last = Math.min(Date.now(), order.placedAt + 7 * day);
  return scans
    .slice(0, count)
    .map(({ scan, at }, index) => ({
      id: `${trackingNumber}-${index}`,
      statusDateTime: new Date(
        order.placedAt + ((last - order.placedAt) * (index + 1)) / count,
      ).toISOString(),
      scanStatus: scan,
      statusLocation: at || order.city,
    }))
    .reverse();
}
