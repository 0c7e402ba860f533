/*
 * Lists the orders of the calling user, reads one of them and follows its parcel. The single order
 * and the tracking both go through findOrder, which searches the caller's own orders, so an order
 * of somebody else looks like one that doesn't exist.
 */
import type { OrderTrackingReply } from '@/features/cart/types';

import { refusal, type Call, type Route } from '../../frame';
import { isActive, orderRecord, ordersOf, scansOf } from '../../state/orders';

function readOrders({ state, query, user }: Call) {
  // Query values are text, so the id is turned into text before the strict comparison.
  if (query.userExternalId !== String(user.externalId)) {
    throw refusal(403, 'These are the orders of somebody else');
  }
  const orders = ordersOf(state.orders, user).map((order) => orderRecord(order, state.settings));
  // Only the exact word active filters; with another status the full list goes out. The filter
  // sees finished records, not stored orders.
  return { orders: query.status === 'active' ? orders.filter(isActive) : orders };
}

function findOrder({ state, query, user }: Call) {
  const order = ordersOf(state.orders, user).find(({ id }) => String(id) === query.orderId);
  if (!order) throw refusal(404, `There is no order ${query.orderId}`);
  return order;
}

function readTracking(call: Call): OrderTrackingReply {
  const { state, query } = call;
  const orderStatusDetails = scansOf(findOrder(call), query.trackingId!, state.settings);
  // This status is a field of the reply, not a thrown refusal: no scans give 500 with an empty
  // list.
  return { status: orderStatusDetails.length ? 200 : 500, orderStatusDetails };
}

export const orderRoutes: Route[] = [
  {
    method: 'GET',
    path: 'native-service/api/customer/orders-by-user-externalid',
    requires: { query: ['userExternalId', 'status'] },
    reply: readOrders,
  },
  {
    method: 'GET',
    path: 'native-service/api/customer/order-by-orderid',
    requires: { query: ['orderId'] },
    reply: (call) => orderRecord(findOrder(call), call.state.settings),
  },
  {
    method: 'GET',
    path: 'native-service/api/track/order',
    requires: { query: ['trackingId', 'logisticPartnerUrl', 'orderId'] },
    reply: readTracking,
  },
];
