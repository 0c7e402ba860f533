/*
 * Turns the kind of an order status into a pair of card and text styles and shows the status text
 * in them.
 */
import { StyleSheet, Text, View } from 'react-native';

import { globalStyles } from '@/core/theme';

import type { ChipKind, OrderStatus } from '../orderStatus';

/**
 * The satisfies check makes the compiler reject a ChipKind without an entry, and as const keeps
 * each value a pair that can be taken apart by position.
 */
const looks = {
  delivered: [globalStyles.deliveredCard, globalStyles.deliveredTxtStyle],
  processing: [globalStyles.processingCard, globalStyles.processingTxtStyle],
  cancelled: [globalStyles.cancelledCard, globalStyles.cancelledTxtStyle],
  other: [globalStyles.unfullfilledCard, globalStyles.unfullfilledxtStyle],
} as const satisfies Record<ChipKind, unknown>;

export function StatusChip({ status: { text, kind } }: { status: OrderStatus }) {
  const [card, label] = looks[kind];
  return (
    <View style={[globalStyles.orderStatusCard, card, styles.chip]} testID="orderStatus">
      <Text style={label}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({ chip: { alignSelf: 'flex-end', marginTop: 4 } });
