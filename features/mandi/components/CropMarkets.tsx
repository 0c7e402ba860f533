/*
 * Shows a crop of the farmer as a head that opens its details, above a sideways scrolling row of
 * cards, one per market. The head takes picture, name and ids from the first market of the group,
 * since the group is drawn from its `mandi` list alone. Each card leaves the layout of its amounts
 * to `Price` and `PriceRange`.
 */
import { memo } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { CutText, Icon, Touchable } from '@/components';
import { getDateMonthFromDateTime } from '@/core/dates';
import { appStrings } from '@/core/strings';
import { appColors, appFonts, globalStyles, isNarrowPhone } from '@/core/theme';

import type { CommodityMandiPrices, MandiPrice } from '../types';
import { CropTitle } from './CropTitle';
import { Price, PriceRange } from './Price';

/**
 * Puts the usual price first and largest, then market, variety and day, and the day's range last.
 * Market and variety go through `CutText`, as the card has a fixed width.
 */
function MarketCard({ price }: { price: MandiPrice }) {
  return (
    <View style={styles.card} testID="marketCard">
      <Price amount={price.modal_Price} label={appStrings.usualprice} style={styles.modal} />
      <CutText style={[globalStyles.defaultText, styles.market]}>{price.market}</CutText>
      <CutText style={[globalStyles.defaultSmallText, styles.grey]}>{price.variety}</CutText>
      <Text style={[globalStyles.defaultSmallText, styles.grey]}>
        {getDateMonthFromDateTime(price.createdAt)}
      </Text>
      <PriceRange price={price} style={styles.range} />
    </View>
  );
}

interface CropMarketsProps {
  group: CommodityMandiPrices;
  /**
   * Gets the whole group, so a list can pass one function to all its crops. `memo` compares props
   * by identity: a function made anew on each render would draw every crop again.
   */
  onPress: (group: CommodityMandiPrices) => void;
}

/** One of the farmer's crops with its markets side by side. */
export const CropMarkets = memo(function CropMarkets({ group, onPress }: CropMarketsProps) {
  const { mandi: markets } = group;
  // Undefined for a crop without markets. The head then has no name, can't be pressed, and the row
  // of cards is empty. One of `cropId` and `cropName` is enough to open the details.
  const [first] = markets;
  return (
    <View style={styles.group}>
      <Touchable
        style={styles.head}
        onPress={() => onPress(group)}
        disabled={!first?.cropId && !first?.cropName}
        accessibilityLabel={`${first?.cropName ?? ''} ${appStrings.moredetails}`}
      >
        <View style={styles.crop}>
          <CropTitle crop={first} />
        </View>
        <View style={styles.more}>
          <Text style={[globalStyles.textButton, styles.moreText]}>{appStrings.moredetails}</Text>
          <Icon name="chevron-right" size={20} color={appColors.sfSecondaryText} />
        </View>
      </Touchable>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.cards}
      >
        {markets.map((price) => (
          <MarketCard key={price.id} price={price} />
        ))}
      </ScrollView>
    </View>
  );
});

/**
 * `crop` is held to 65% of the head so that a long name wraps and leaves room for the link beside
 * it. `modal` sets its font after the spread, which would otherwise replace it.
 */
const styles = StyleSheet.create({
  group: { marginTop: 10, paddingBottom: 15, backgroundColor: appColors.white },
  head: {
    minHeight: 66,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
    paddingHorizontal: 15,
  },
  crop: { maxWidth: '65%' },
  more: { flexShrink: 1, flexDirection: 'row', alignItems: 'center' },
  moreText: { flexShrink: 1, textAlign: 'right' },
  cards: { gap: 10, paddingHorizontal: 15 },
  card: {
    width: isNarrowPhone ? 180 : 190,
    padding: 12,
    gap: 2,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: appColors.clearDayMPCard,
    backgroundColor: appColors.mintCreamMPCard,
  },
  modal: { ...globalStyles.header5Style, fontFamily: appFonts.boldFont },
  market: { color: appColors.sfPrimaryColor },
  grey: { color: appColors.dimGray },
  range: { marginTop: 6 },
});
