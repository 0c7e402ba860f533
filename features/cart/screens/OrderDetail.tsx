/*
 * One order is shown with its items, its sums and, where possible, its tracking. A record handed
 * over by the route is used directly; otherwise it is fetched, and ReadState draws the order once
 * there is data. The drawing sits in a component of its own, so the tracking hook starts only with
 * an order at hand. The shipment chosen there decides the status of the items and whether tracking
 * is offered.
 */
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';

import { Icon, ReadState, Touchable, useRead, ZUDScreen } from '@/components';
import { getDateShortMonthYearWithHyphen } from '@/core/dates';
import { apiEndpoints } from '@/core/endpoints';
import { recordErrorHandler } from '@/core/errors';
import type { ScreenProps } from '@/core/navigation';
import { useAppDispatch } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';
import { images } from '@/src/assets/images';

import { AmountRow } from '../components/AmountRow';
import { Card } from '../components/Card';
import { OrderItem } from '../components/OrderItem';
import { TrackingSheet } from '../components/TrackingSheet';
import { fetchOrderInfoUsingOrderId } from '../orderActions';
import { canTrack, getOrderStatus, getShownFulfillments } from '../orderStatus';
import type { StoreOrder } from '../types';
import { useTracking } from '../useTracking';

/** One order. The list hands its record over; without one it is read by its id. */
export default function OrderDetail({ route }: ScreenProps<'OrderDetail'>) {
  const { orderId, orderInfo, productId } = route.params;
  const dispatch = useAppDispatch();
  // An empty object counts as no record, so it leads to a read and not to an order without fields.
  const hasRecord = !!orderInfo && Object.keys(orderInfo).length > 0;

  // Passes the signal on to the request, so a read that is no longer wanted can be broken off.
  const read = async (signal: AbortSignal) => {
    try {
      return await dispatch(fetchOrderInfoUsingOrderId(orderId, signal));
    } catch (error) {
      const address = `${apiEndpoints.getOrderDetailByOrderId}?orderId=${orderId}`;
      // A read that was broken off is no failure of the server and isn't recorded.
      if (!signal.aborted) {
        recordErrorHandler(error, `onOrderDetailfetchOrderInfoUsingOrderId | API: ${address}`);
      }
      // Thrown again after recording, since useRead would otherwise take undefined for a
      // successful answer.
      throw error;
    }
  };
  // Hooks can't be skipped, so with a record at hand it is the key that becomes false and not the
  // call that is left out. Otherwise the key is the order's id, and another id means another read.
  const found = useRead(!hasRecord && [orderId], read, { quiet: true });
  return (
    <ZUDScreen errorTitle={appStrings.errorboundaryinappnotification}>
      <ReadState read={hasRecord ? { ...found, data: orderInfo } : found}>
        {(order) => <OrderRecord order={order} productId={productId} />}
      </ReadState>
    </ZUDScreen>
  );
}

/**
 * Puts the sign in front and changes nothing else: '250.00' becomes ₹250.00 and 250 becomes ₹250,
 * without rounding or added decimals.
 */
const rupees = (amount: string | number) => `₹${amount}`;

/**
 * Expects a complete order: lineItems and shippingLines are used as arrays without a check.
 */
function OrderRecord({ order, productId }: { order: StoreOrder; productId?: string }) {
  // Only the first of the shown shipments is used, and productId has a say in which those are.
  // With none, shipment is undefined and is passed on like that to the tracking, the status and
  // canTrack.
  const [shipment] = getShownFulfillments(order, productId);
  const { getShipmentInfo, sheet } = useTracking(order, shipment);
  // The same product can stand in an order twice, so the keys of the items add the position:
  // product 7 at the first two places gives 7-0 and 7-1. An order without shipping lines, or with
  // an empty price in the first, shows ₹0.00 for shipping. The tracking sheet is mounted all the
  // time and takes its state from useTracking.
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Card>
        <AmountRow
          label={appStrings.orderdate}
          value={getDateShortMonthYearWithHyphen(order.createdAt)}
        />
        <AmountRow label={appStrings.ordernumber} value={order.name} />
        <AmountRow label={appStrings.ordertotal} value={rupees(order.totalPrice)} />
      </Card>

      {order.lineItems.map((item, index) => (
        <Card key={`${item.productId}-${index}`}>
          <OrderItem item={item} status={getOrderStatus(order, shipment, item.fulfillmentStatus)}>
            <Text style={globalStyles.defaultText}>
              {appStrings.price} {rupees(item.price)}
            </Text>
            <Text style={globalStyles.defaultText}>
              {appStrings.quantityshort} {item.quantity}
            </Text>
          </OrderItem>
        </Card>
      ))}

      {canTrack(order, shipment) && (
        <Touchable style={styles.track} onPress={getShipmentInfo} testID="trackShipments">
          <View style={styles.trackIcon}>
            <Image source={images.trackShipmentIcon} style={globalStyles.icon24} />
          </View>
          <Text style={[globalStyles.defaultBoldText, styles.trackText]}>
            {appStrings.trackshipments}
          </Text>
          <Icon name="chevron-right" color={appColors.mediumGreen} />
        </Touchable>
      )}

      <Card title={appStrings.ordersummary}>
        <AmountRow label={appStrings.items} value={rupees(order.totalLineItemsPrice)} />
        <AmountRow
          label={appStrings.shippingcharges}
          value={rupees(order.shippingLines[0]?.price || '0.00')}
        />
        <AmountRow label={appStrings.total} value={rupees(order.totalPrice)} />
        <AmountRow label={appStrings.promotionapplied} value={rupees(order.totalDiscounts)} />
        <AmountRow label={appStrings.ordertotal} value={rupees(order.totalPrice)} isSum />
      </Card>
      <TrackingSheet {...sheet} />
    </ScrollView>
  );
}

/**
 * The radius of trackIcon is half its width of 40, which makes the border a circle.
 */
const styles = StyleSheet.create({
  page: { gap: 8, paddingVertical: 8 },
  track: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 15,
    paddingVertical: 10,
    backgroundColor: appColors.white,
  },
  trackIcon: {
    width: 40,
    height: 40,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: appColors.mediumGreen,
    alignItems: 'center',
    justifyContent: 'center',
  },
  trackText: { flex: 1, color: appColors.mediumGreen },
});
