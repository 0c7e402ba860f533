/*
 * Shows the active orders on the home screen: nothing for none, a full-width card for one, a
 * sideways scrolling row for more. The orders come from the store, and only while the app settings
 * switch tracking on. useCalmOrders stands between the store and the screen and holds back a
 * change between empty and not empty until the screen gets the focus. Every card works out its own
 * status from the order, its first line item and its first shipment.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';

import { Touchable, ZUDButton, ZUDImage } from '@/components';
import { getStoreState, useAppSelector, type RootState } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, deviceDimensions, globalStyles, shadow } from '@/core/theme';
import { getOrderStatus, type StoreOrder } from '@/features/cart';
import { images } from '@/src/assets/images';

import { onHomeScreenOrderTrackerPressHandler } from '../taps';

function OrderCard({ order, isOnly }: { order: StoreOrder; isOnly: boolean }) {
  // An empty list leaves item undefined, which the optional chaining and the fallback to the order
  // below allow for.
  const [item] = order.lineItems;
  const [shipment] = order.fulfillments;
  const initialStatus = useAppSelector(
    ({ auth }) => auth.appSettings.additionalSettings?.orderInitialStatus,
  );
  // With a shipment the order's own status counts. Without one it is the first item's, or the
  // order's if there is no item. If that is empty, a single card says 'open' and a card in a row
  // takes the configured initial status.
  const ownStatus = shipment
    ? order.fulfillmentStatus
    : (item ?? order).fulfillmentStatus || (isOnly ? 'open' : initialStatus);
  return (
    <Touchable
      style={[styles.card, isOnly ? styles.only : styles.one]}
      onPress={onHomeScreenOrderTrackerPressHandler}
      testID="activeOrder"
      accessibilityLabel={`${appStrings.orderid} ${order.name ?? ''}`}
    >
      <Image source={images.homeOrderTrackingBg} style={styles.background} accessible={false} />
      <ZUDImage imageUrl={item?.productImageUrl} imageStyle={styles.picture} />
      <View style={styles.facts}>
        <Text style={globalStyles.defaultText}>
          {`${appStrings.orderid}: `}
          <Text style={globalStyles.defaultBoldText}>{order.name}</Text>
        </Text>
        <Text style={[globalStyles.defaultSmallText, styles.status]}>
          {getOrderStatus(order, shipment, ownStatus).text}
        </Text>
      </View>
      <ZUDButton
        id="OrderId"
        title={appStrings.yourorders}
        disableLeafCurve
        buttonColor={appColors.sfSecondaryColor}
        onSelect={onHomeScreenOrderTrackerPressHandler}
      />
    </Touchable>
  );
}

/**
 * One shared array, because a new [] from each run of the selector would count as a change and
 * redraw the tracker for nothing.
 */
const none: StoreOrder[] = [];

const selectOrders = ({ auth, orderTracking }: RootState) =>
  (auth.appSettings.additionalSettings?.isOrderTrackingEnabled && orderTracking.activeOrder) ||
  none;

/**
 * What is new of her orders shows at once. But the first one comes, and the last one goes, between two
 * visits: the page must not move under her finger.
 */
function useCalmOrders() {
  const orders = useAppSelector(selectOrders);
  const [shown, setShown] = useState(orders);
  // Takes over whatever the store holds at each focus, even a change from or to empty. It reads
  // the store directly so that the callback needs no dependencies: with orders among them it would
  // run again at every change in view and undo the holding back.
  useFocusEffect(useCallback(() => setShown(selectOrders(getStoreState()!)), []));
  // Compares only emptiness: from 2 to 3 orders is false === false and shows now, from 0 to 1 is
  // true === false and waits. Setting state while rendering makes React render again at once; the
  // references are then equal, which ends it.
  if (orders !== shown && !orders.length === !shown.length) setShown(orders);
  return shown;
}

/** The orders that are on their way. */
export function OrderTracker() {
  const orders = useCalmOrders();
  if (!orders.length) return null;
  if (orders.length === 1) {
    return (
      <View style={styles.section}>
        <OrderCard order={orders[0]!} isOnly />
      </View>
    );
  }
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.section}
    >
      {orders.map((order) => (
        <OrderCard key={order.id} order={order} isOnly={false} />
      ))}
    </ScrollView>
  );
}

/**
 * On a 360 wide screen a card in the row is 324 wide. With 15 of padding and a gap of 10 the next
 * one starts at 349, so a strip of 11 hints at more.
 */
const styles = StyleSheet.create({
  section: { gap: 10, paddingHorizontal: 15, paddingVertical: 10 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 10,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: appColors.white,
    ...shadow(3),
  },
  only: { width: '100%' },
  one: { width: deviceDimensions.deviceWidth * 0.9 },
  background: { position: 'absolute', right: 0, width: 250, height: 130, opacity: 0.4 },
  picture: { width: 50, height: 50, borderRadius: 25, backgroundColor: appColors.white },
  facts: { flex: 1, gap: 4 },
  status: { textTransform: 'capitalize' },
});
