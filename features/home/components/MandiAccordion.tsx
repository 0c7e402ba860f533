/*
 * Shows market prices as a row of cards that scrolls sideways, one card for each commodity and a
 * last one that leads to all prices. MandiAccordion decides when to ask and reads the prices from
 * the store, so those held from before show while new ones load. Without any price it draws a gap,
 * a retry or an invitation to add crops, depending on how far the request has come. CropCard then
 * draws the first price of its group.
 */
import { memo } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';

import { CutText, Icon, Touchable, useRead, ZUDImage, ZUDSmallButton } from '@/components';
import { getDateMonthFromDateTime } from '@/core/dates';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings, useLanguage } from '@/core/strings';
import { appColors, fitFontSize, globalStyles, isNarrowPhone, shadow } from '@/core/theme';
import {
  fetchMandiPricesApi,
  Price,
  PriceRange,
  type CommodityMandiPrices,
} from '@/features/mandi';
import { images } from '@/src/assets/images';

import { useLowerTurn } from '../lowerSections';
import { addMandiCropHandler, onCropMandiPress, onViewAllMandisPress } from '../taps';

/**
 * Serves twice: it is passed to the request, and it limits the cards that are drawn.
 */
const maxCrops = 5;

const Title = () => (
  <View style={styles.head}>
    <Image source={images.weightBalanceIcon} style={styles.mark} accessible={false} />
    <Text style={globalStyles.titleStyle} accessibilityRole="header" testID="mandiPrices">
      {appStrings.mandiprices}
    </Text>
  </View>
);

/** Stays as it is while its neighbours load. */
const CropCard = memo(function CropCard({ group }: { group: CommodityMandiPrices }) {
  // memo skips a card whose group is unchanged, so the hook is needed for its texts to follow the
  // language.
  useLanguage();
  // Only the first price is shown, but a press hands on the whole group.
  const [price] = group.mandi;
  if (!price) return null;
  const usualSize = globalStyles.defaultBoldText.fontSize;
  // The room for the name is 210 - 30 - 55 = 125, or 200 - 28 - 55 = 117 on a narrow phone. The
  // resulting size comes last in the style array below, so that it overrides the size of the bold
  // text.
  const fontSize = fitFontSize(price.cropName, usualSize, nameWidth, 1);
  return (
    <Touchable
      style={styles.card}
      disabled={!price.cropId && !price.cropName}
      onPress={() => onCropMandiPress(group)}
      testID="homeMandi"
      accessibilityLabel={`${price.cropName}, ${price.market}`}
    >
      <View style={styles.crop}>
        <ZUDImage imageUrl={price.imageUrl} imageStyle={styles.picture} />
        <CutText style={[globalStyles.defaultBoldText, styles.name, { fontSize }]}>
          {price.cropName}
        </CutText>
      </View>
      <View style={styles.market}>
        <CutText style={[globalStyles.defaultSmallText, styles.name]}>{price.market}</CutText>
        <Text style={[globalStyles.defaultSmallText, styles.day]}>
          {getDateMonthFromDateTime(price.createdAt)}
        </Text>
      </View>
      <Price amount={price.modal_Price} label={appStrings.usualprice} />
      <PriceRange price={price} style={styles.range} />
    </Touchable>
  );
});

/** Market prices of the farmer's crops. They load with the lower sections and after each change. */
export function MandiAccordion() {
  const dispatch = useAppDispatch();
  const prices = useAppSelector(({ mandi }) => mandi.homeMandiDetails);
  const refreshMandis = useAppSelector(({ mandi }) => mandi.refreshMandis);
  const crops = useAppSelector(({ auth }) => auth.selectedCropZud);
  const isTurn = useLowerTurn(1000);
  // A raised refreshMandis opens the request before the section's turn, so a change isn't held up
  // until she scrolls down.
  const canAsk = isTurn || refreshMandis > 0;
  // The list is the question: a raised counter or another choice of crops makes it a new one, and
  // the prices are asked for again.
  const { isLoading, hasFailed, reload } = useRead(canAsk && [refreshMandis, ...crops], (signal) =>
    dispatch(fetchMandiPricesApi(maxCrops, 1, true, signal)),
  );
  // Groups without a price go before the cut to five, so an empty one doesn't take the place of a
  // card.
  const groups = prices.filter(({ mandi }) => mandi.length);

  // Groups already held win over a running or failed request: the retry appears only when there is
  // nothing else to show.
  if (!groups.length) {
    // Until there is an answer only a small gap is drawn, as it would be too early to say that
    // there are no prices.
    if (!canAsk || isLoading) return <View style={styles.gap} />;
    // After a failure the button repeats the request; after an answer without prices it leads to
    // adding crops, since asking again would not help.
    return (
      <View style={styles.section}>
        <Title />
        <View style={styles.none}>
          <Text style={[globalStyles.defaultText, styles.noneText]}>
            {hasFailed ? appStrings.errorfetchmandiprices : appStrings.nomandidataforselectedcrops}
          </Text>
          {hasFailed ? (
            <ZUDSmallButton id="retryPrices" title={appStrings.tryagain} onSelect={reload} />
          ) : (
            <ZUDSmallButton
              id="addcrops"
              title={appStrings.addcrops}
              onSelect={addMandiCropHandler}
            />
          )}
        </View>
      </View>
    );
  }
  // The key joins the commodities, so another set or order of them builds a new ScrollView, while
  // new prices for the same ones keep the place she has scrolled to.
  return (
    <View style={styles.section}>
      <Title />
      <ScrollView
        // New prices begin at the start.
        key={groups.map(({ commodity }) => commodity).join()}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.cards}
      >
        {groups.slice(0, maxCrops).map((group) => (
          <CropCard key={group.commodity} group={group} />
        ))}
        <Touchable
          style={[styles.card, styles.all]}
          onPress={onViewAllMandisPress}
          testID="allMandis"
          accessibilityLabel={`${appStrings.viewall} ${appStrings.mandiprices}`}
        >
          <Text style={globalStyles.textButton}>{appStrings.viewall}</Text>
          <Icon name="arrow-forward" size={18} color={appColors.sfSecondaryText} />
        </Touchable>
      </ScrollView>
    </View>
  );
}

const markSide = isNarrowPhone ? 18 : 20;
const pictureSide = isNarrowPhone ? 28 : 30;
/**
 * Of the 55 taken off below, 24 are the card's padding on both sides and 8 the gap beside the
 * picture, which leaves 23 for the wider letters.
 */
const cardWidth = isNarrowPhone ? 200 : 210;
/** Less the margins, and what bold letters take beyond the others. */
const nameWidth = cardWidth - pictureSide - 55;

const styles = StyleSheet.create({
  gap: { height: 10 },
  section: { paddingVertical: 12, backgroundColor: appColors.white },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 15 },
  mark: { width: markSide, height: markSide },
  none: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 15 },
  noneText: { flex: 1 },
  cards: { gap: 10, paddingHorizontal: 15, paddingVertical: 10 },
  card: {
    width: cardWidth,
    gap: 4,
    padding: 12,
    borderRadius: 10,
    backgroundColor: appColors.white,
    ...shadow(3),
  },
  crop: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  picture: { width: pictureSide, height: pictureSide },
  name: { flexShrink: 1 },
  market: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  // Prices of the last visit show until today's have come.
  day: { color: appColors.dimGray },
  range: { gap: 8 },
  all: { width: 120, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
