/*
 * Shows a coupon with its code, up to four lines of text and the way to apply it. The cart's price
 * alone decides here whether the coupon is open; applying it is left to the parent, which reports
 * progress back through isApplying. A closed coupon is greyed but keeps its texts.
 */
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';

import { Touchable } from '@/components';
import { getMonthOrdinalYear } from '@/core/dates';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles, touchTarget } from '@/core/theme';
import { getAbsoluteAmount } from '@/features/shop';

import type { DiscountCoupon } from '../types';

interface ZUDCouponCardProps {
  item: DiscountCoupon;
  /**
   * Used for the testID only, so it has no effect on what is shown.
   */
  index: number;
  applyDiscount: (coupon: DiscountCoupon) => void;
  priceOfCart?: number;
  /** The store is being asked for it. */
  isApplying?: boolean;
}

/** A coupon. It can be applied once the cart costs more than it asks for. */
export function ZUDCouponCard({
  item,
  index,
  applyDiscount,
  priceOfCart = 0,
  isApplying = false,
}: ZUDCouponCardProps) {
  const { name, value, end, description, minimumPurchaseRequirements } = item;
  // Strictly more is needed: with a minimum of 500, a cart of 500 is still disabled and one of
  // 500.01 is not. With the default price of 0, even a minimum of 0 keeps the coupon disabled.
  const isDisabled = priceOfCart <= minimumPurchaseRequirements;
  const amount = `₹${getAbsoluteAmount(value)}`;
  // With ||, an empty text falls back to a built one just as a missing one does, and entries that
  // end up falsy are skipped when drawn. Without an end date the third can be dropped; the fourth
  // needs a disabled coupon with no description object at all.
  const lines = [
    description?.firstLine || `${appStrings.usecode} ${name} ${appStrings.andget} ${amount}`,
    description?.secondLine || `${appStrings.maxcashback} ${amount}`,
    description?.thirdLine || (end && `${appStrings.offervalidupto}${getMonthOrdinalYear(end)}`),
    // The store's own words tell what the coupon asks for.
    isDisabled && !description && `${appStrings.forordersabove}₹${minimumPurchaseRequirements}`,
  ];
  // Both a closed coupon and one being applied block the press, so a second tap sends nothing;
  // only the latter is announced as busy and shows the spinner in place of the text.
  return (
    <View style={[styles.card, isDisabled && styles.off]} testID={`coupon${index}`}>
      <View style={styles.head}>
        <Text style={[globalStyles.defaultBoldText, styles.code, isDisabled && styles.offCode]}>
          {name.toUpperCase()}
        </Text>
        <Touchable
          style={styles.apply}
          disabled={isDisabled || isApplying}
          accessibilityState={{ disabled: isDisabled || isApplying, busy: isApplying }}
          accessibilityLabel={`${appStrings.apply} ${name}`}
          onPress={() => applyDiscount(item)}
          testID={`apply${name}`}
        >
          {isApplying ? (
            <ActivityIndicator color={appColors.sfSecondaryText} />
          ) : (
            <Text
              style={[globalStyles.defaultBoldText, styles.applyText, isDisabled && styles.offText]}
            >
              {appStrings.apply.toUpperCase()}
            </Text>
          )}
        </Touchable>
      </View>
      {lines.map(
        (line, position) =>
          !!line && (
            <Text
              key={position}
              style={[
                position ? globalStyles.defaultSmallText : globalStyles.defaultText,
                isDisabled && styles.offText,
              ]}
            >
              {line}
            </Text>
          ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 4, padding: 15, borderRadius: 12, backgroundColor: appColors.white },
  off: { backgroundColor: appColors.solitude },
  // What it still asks for must be easy to read.
  offText: { color: appColors.brightGrey },
  offCode: { color: appColors.brightGrey, borderColor: appColors.hitGrey },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
  },
  code: {
    flexShrink: 1,
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderWidth: 1,
    borderRadius: 6,
    borderStyle: 'dashed',
    borderColor: appColors.sfPrimaryColor,
  },
  apply: { minHeight: touchTarget, justifyContent: 'center', paddingLeft: 12 },
  applyText: { color: appColors.sfSecondaryText },
});
