/*
 * Draws an order as a band with its name and total, followed by its line items. The status is
 * worked out once from the order and shared by all its items, while shipping texts are matched to
 * items by position. A press reports the order and the item's place in the list; where that leads
 * is up to the parent.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Touchable } from '@/components';
import { appStrings, useLanguage } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';

import { getOrderStatus } from '../orderStatus';
import type { StoreOrder } from '../types';
import { OrderItem } from './OrderItem';

interface OrderCardProps {
  order: StoreOrder;
  /**
   * The second argument is the position in lineItems, counted from 0, and not an id from the item.
   */
  onPress: (order: StoreOrder, lineItemId: number) => void;
}

/** An order of the list; each of its products opens it. */
export const OrderCard = memo(function OrderCard({ order, onPress }: OrderCardProps) {
  useLanguage();
  const { name, totalPrice, lineItems, shippingLines, fulfillments, fulfillmentStatus } = order;
  // Only the first fulfillment is handed over. With an empty list it is undefined, which
  // getOrderStatus has to cope with.
  const status = getOrderStatus(order, fulfillments[0], fulfillmentStatus);
  // shippingLines may be shorter than lineItems: with three items and one shipping line, only
  // index 0 finds a title and the others show none.
  return (
    <View style={styles.card} testID="order">
      <View style={styles.band}>
        <Text style={globalStyles.defaultBoldText}>{name}</Text>
        <Text style={globalStyles.defaultText}>
          {appStrings.total}{' '}
          <Text style={[globalStyles.defaultBoldText, styles.sum]}>{`₹${totalPrice}`}</Text>
        </Text>
      </View>
      {lineItems.map((item, index) => (
        // Two sizes of one product have the same product id.
        <Touchable
          key={`${item.productId}-${index}`}
          onPress={() => onPress(order, index)}
          accessibilityLabel={`${item.title}, ${name}`}
          testID="orderItem"
          style={[styles.item, index > 0 && styles.nextItem]}
        >
          <OrderItem item={item} status={status}>
            {!!shippingLines[index]?.title && (
              <Text style={[globalStyles.defaultText, styles.shipping]}>
                {shippingLines[index].title}
              </Text>
            )}
          </OrderItem>
        </Touchable>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 12,
    marginTop: 12,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: appColors.white,
  },
  band: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 12,
    paddingVertical: 10,
    backgroundColor: appColors.mintCreamMPCard,
  },
  sum: { color: appColors.sfPrimaryColor },
  item: { padding: 12 },
  nextItem: { borderTopWidth: 1, borderTopColor: appColors.whiteSmoke },
  shipping: { color: appColors.nevada },
});
