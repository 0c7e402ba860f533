/*
 * Draws a labelled amount in rupees a quintal, and a pair of them for the range of a day.
 */
import {
  StyleSheet,
  Text,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { appStrings } from '@/core/strings';
import { appColors, appFonts, globalStyles } from '@/core/theme';

import type { MandiPrice } from '../types';

interface PriceProps {
  /** Rupees a quintal, if the market has told. */
  amount: number | string | null | undefined;
  /** Which of the day's prices it is. */
  label: string;
  /**
   * Applied last to the amount, so it can replace font and size; label and unit keep their own
   * style.
   */
  style?: StyleProp<TextStyle>;
}

/**
 * Only null and undefined give the dash: 0 is shown as ₹0. `accessible` joins label and amount, so
 * that a screen reader tells them as one.
 */
export function Price({ amount, label, style }: PriceProps) {
  return (
    <View style={styles.column} accessible>
      <Text style={[globalStyles.defaultSmallText, styles.grey]}>{label}</Text>
      <Text style={[globalStyles.defaultText, styles.amount, style]}>
        ₹{amount ?? '–'}
        <Text style={[globalStyles.defaultSmallText, styles.grey]}>{appStrings.perquintal}</Text>
      </Text>
    </View>
  );
}

interface PriceRangeProps {
  price: MandiPrice;
  /**
   * For the row as a whole; the two amounts in it keep the small text.
   */
  style?: StyleProp<ViewStyle>;
}

/** The lowest and the highest price of the day, side by side. */
export const PriceRange = ({ price, style }: PriceRangeProps) => (
  <View style={[styles.range, style]}>
    <Price
      amount={price.min_Price}
      label={appStrings.lowestprice}
      style={globalStyles.defaultSmallText}
    />
    <Price
      amount={price.max_Price}
      label={appStrings.highestprice}
      style={globalStyles.defaultSmallText}
    />
  </View>
);

/**
 * `column` may shrink, so that prices side by side wrap within a narrow card.
 */
const styles = StyleSheet.create({
  range: { flexDirection: 'row', justifyContent: 'space-between' },
  column: { flexShrink: 1 },
  amount: { fontFamily: appFonts.mediumFont },
  grey: { color: appColors.dimGray },
});
