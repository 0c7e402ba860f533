/*
 * Warns that the outcome of a payment is not known and offers two ways on, both left to the
 * parent. Looking at the orders gets the full button and paying again only a text link, which puts
 * looking first, since a second payment could charge her twice.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Icon, Touchable, ZUDButton } from '@/components';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles, touchTarget } from '@/core/theme';

interface UnsurePaymentProps {
  onOpenOrders: () => void;
  /**
   * Called at the first tap, without a question in between; any further check is up to the parent.
   */
  onPayAgain: () => void;
}

/** Her last payment may have gone through: she looks at her orders, or decides to pay once more. */
export function UnsurePayment({ onOpenOrders, onPayAgain }: UnsurePaymentProps) {
  return (
    <View style={styles.card} testID="unsurePayment" accessibilityRole="alert">
      <View style={styles.row}>
        <Icon name="info-outline" size={22} color={appColors.scarlet} />
        <Text style={[globalStyles.defaultText, styles.text]}>{appStrings.notepaymentunsure}</Text>
      </View>
      <ZUDButton id="seeOrders" title={appStrings.myorders} onSelect={onOpenOrders} />
      <Touchable style={styles.again} onPress={onPayAgain} testID="payAgain">
        <Text style={globalStyles.textButton}>{appStrings.payagain}</Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 10, padding: 15, paddingBottom: 4, backgroundColor: appColors.lightOrange },
  row: { flexDirection: 'row', gap: 10 },
  text: { flex: 1 },
  again: { minHeight: touchTarget, alignItems: 'center', justifyContent: 'center' },
});
