/*
 * Lays out one ordered product beside its picture: title, vendor, quantity text, whatever the
 * caller adds as children, and the status chip last. The status arrives worked out and the
 * quantity text comes from a helper, so this component only decides what to leave out when it is
 * empty.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ZUDImage } from '@/components';
import { appColors, appFonts, globalStyles } from '@/core/theme';

import { getQuantityText, type OrderStatus } from '../orderStatus';
import type { OrderLineItem } from '../types';
import { StatusChip } from './StatusChip';

interface OrderItemProps {
  item: OrderLineItem;
  status: OrderStatus;
  /**
   * Placed between the quantity and the chip; the order list uses it for the shipping title.
   */
  children?: ReactNode;
}

/** One ordered product: its picture, what it is and how far it has come. */
export function OrderItem({ item, status, children }: OrderItemProps) {
  // An empty result drops its line. When it equals the variant title, it stands there without a
  // count and is set in bold.
  const quantity = getQuantityText(item);
  return (
    <View style={styles.row}>
      <View style={globalStyles.ordProductImgSection}>
        <ZUDImage imageUrl={item.productImageUrl} imageStyle={globalStyles.ordProductImgStyle} />
      </View>
      <View style={styles.texts}>
        <Text numberOfLines={2} style={[globalStyles.defaultBoldText, styles.capital]}>
          {item.title}
        </Text>
        {!!item.vendor && (
          <Text numberOfLines={1} style={[globalStyles.defaultText, styles.vendor]}>
            {item.vendor}
          </Text>
        )}
        {!!quantity && (
          <Text
            style={[globalStyles.defaultText, quantity === item.variantTitle && styles.sizeAlone]}
          >
            {quantity}
          </Text>
        )}
        {children}
        <StatusChip status={status} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  texts: { flex: 1, gap: 3 },
  capital: { textTransform: 'capitalize' },
  vendor: { color: appColors.mamba, textTransform: 'capitalize' },
  sizeAlone: { fontFamily: appFonts.boldFont },
});
