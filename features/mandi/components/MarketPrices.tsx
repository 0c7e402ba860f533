/*
 * Shows one market's entry in full: day, market and variety, place, then lowest, highest and usual
 * price in a row. It has no state and reacts to no press; all it shows comes from `price`, and
 * `Price` puts a dash where an amount is missing.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { getDateDetailedMonthYearFromDateTimeWithHyphen } from '@/core/dates';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';

import type { MandiPrice } from '../types';
import { Price } from './Price';

/** A market with the day's prices of one crop. */
export const MarketPrices = memo(function MarketPrices({ price }: { price: MandiPrice }) {
  // Because of `memo` this runs again only when the parent passes another `price` object. An entry
  // changed in place would keep its old amounts on the screen, so new prices must come as new
  // objects.
  return (
    <View style={styles.entry} testID="marketPrices">
      <Text style={[globalStyles.defaultSmallText, styles.grey]}>
        {getDateDetailedMonthYearFromDateTimeWithHyphen(price.createdAt)}
      </Text>
      <View style={styles.line}>
        <Text style={[globalStyles.titleStyle, styles.market]}>{price.market}</Text>
        <Text style={globalStyles.defaultSmallText}>
          {appStrings.variety}: {price.variety}
        </Text>
      </View>
      <Text style={[globalStyles.defaultText, styles.grey]}>
        {price.district}, {price.state}
      </Text>
      <View style={[styles.line, styles.prices]}>
        <Price amount={price.min_Price} label={appStrings.lowestprice} />
        <Price amount={price.max_Price} label={appStrings.highestprice} />
        <Price amount={price.modal_Price} label={appStrings.usualprice} style={styles.usual} />
      </View>
    </View>
  );
});

/**
 * `market` may shrink, so a long name wraps and doesn't push the variety off the line.
 */
const styles = StyleSheet.create({
  entry: {
    gap: 3,
    padding: 15,
    borderBottomWidth: 1,
    borderBottomColor: appColors.sfBorder,
    backgroundColor: appColors.white,
  },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10 },
  market: { flexShrink: 1, color: appColors.sfPrimaryColor },
  grey: { color: appColors.dimGray },
  prices: { marginTop: 6 },
  // Larger, but on the line of the others.
  usual: { ...globalStyles.titleStyle, lineHeight: globalStyles.defaultText.lineHeight },
});
