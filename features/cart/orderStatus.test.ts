/*
 * Follows an order and a tapped product to what is told of them: getShownFulfillments picks the
 * parcels, and the first of these goes to getOrderStatus and canTrack. Each row names the expected
 * text and whether the parcel can be tracked.
 */
import { fit } from '@/core/requests';

import { canTrack, getOrderStatus, getShownFulfillments } from './orderStatus';
import { orderShape } from './shapes';
import type { StoreOrder } from './types';

const parcel = (productId: string, shipmentStatus: string) => ({
  status: 'success',
  shipmentStatus,
  trackingNumber: 'T1',
  lineItems: [{ productId }],
});
const order = (...fulfillments: object[]) => fit<StoreOrder>(orderShape, { id: 1, fulfillments });

// Status words are matched by their exact spelling: 'delivered' ends tracking, but 'Delivered' is
// an unknown word, told as it comes and still tracked.
test.each<[string, StoreOrder, string, boolean]>([
  ['on its way', order(parcel('a', 'Dispatched')), 'Dispatched', true],
  ['no parcel yet', order(), 'Order Placed', false],
  ['arrived', order(parcel('a', 'delivered')), 'delivered', false],
  ['another word', order(parcel('a', 'Delivered')), 'Delivered', true],
  [
    'cancelled',
    { ...order(parcel('a', 'Dispatched')), cancelledAt: '2024-03-05' },
    'Cancelled',
    false,
  ],
  ['its own of two', order(parcel('b', 'Dispatched'), parcel('a', 'failure')), 'failure', false],
  ['in neither of two', order(parcel('b', 'x'), parcel('c', 'y')), 'Order Placed', false],
])('%s', (_name, record, text, isTracked) => {
  // When neither of two parcels holds 'a', the list is empty and shipment is undefined, which both
  // functions have to accept.
  const [shipment] = getShownFulfillments(record, 'a');
  expect(getOrderStatus(record, shipment, null).text).toBe(text);
  expect(canTrack(record, shipment)).toBe(isTracked);
});
