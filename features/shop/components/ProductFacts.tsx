/*
 * Draws the blocks of a product page: the name with price and size, the choice of a size, the
 * offers and the description. They keep no state of their own. A chosen size or a pressed link
 * goes to the parent through a callback, and it is the variant passed back in that moves the
 * highlight and changes the price.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { Icon, ZUDChips } from '@/components';
import { appStrings } from '@/core/strings';
import { appColors, deviceDimensions, globalStyles } from '@/core/theme';
import { Html } from '@/platform/html';

import type { ProductVariant, StoreProduct } from '../types';
import { Prices } from './Prices';

/**
 * The title has the header role, which lets screen readers jump from block to block.
 */
export function Section({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.card}>
      <Text style={globalStyles.titleStyle} accessibilityRole="header">
        {title}
      </Text>
      {children}
    </View>
  );
}

interface ProductTitleProps {
  product: StoreProduct;
  /**
   * When undefined, the card shows just the name and the vendor.
   */
  variant: ProductVariant | undefined;
}

export function ProductTitle({ product, variant }: ProductTitleProps) {
  // A saving counts only for a size that can be bought, and a missing amount becomes 0, which
  // hides its row. Rounding is left to the display: 149.5 reads as ₹ 150.
  const saving = variant?.isVariantAvailForSale ? (variant.discountAmount ?? 0) : 0;
  return (
    <View style={styles.card}>
      <Text style={styles.name} numberOfLines={2} accessibilityRole="header" testID="productName">
        {product.productName}
      </Text>
      <Text style={styles.vendor} numberOfLines={1}>
        {product.vendor}
      </Text>
      {variant && (
        <>
          <View style={styles.row}>
            <Text style={globalStyles.defaultText}>{appStrings.price}</Text>
            <Prices variant={variant} part="detail" showsEqual />
          </View>
          {saving > 0 && (
            <View style={styles.row}>
              <Icon
                set="community"
                name="percent-circle"
                size={16}
                color={appColors.sfPrimaryColor}
              />
              <Text style={[globalStyles.defaultText, styles.saved]}>
                {`${appStrings.savedprice} ₹ ${Math.round(saving)}`}
              </Text>
            </View>
          )}
          <View style={styles.row}>
            <Text style={globalStyles.defaultText}>{appStrings.size}</Text>
            <Text style={globalStyles.defaultBoldText} testID="chosenSize">
              {variant.title}
            </Text>
          </View>
        </>
      )}
    </View>
  );
}

interface VariantChipsProps {
  variants: readonly ProductVariant[];
  chosen: ProductVariant | undefined;
  /**
   * Nothing here holds back a press on the chip already chosen, so the parent may get the same
   * variant again.
   */
  onChoose: (variant: ProductVariant) => void;
}

export function VariantChips({ variants, chosen, onChoose }: VariantChipsProps) {
  return (
    <Section title={appStrings.variants}>
      <View style={styles.chips}>
        {variants.map((variant) => {
          // Compared by id and not by object, so the highlight survives a reload that brings the
          // same variants as new objects. With nothing chosen the id is undefined and no chip is
          // lit.
          const isChosen = variant.id === chosen?.id;
          return (
            <ZUDChips
              key={variant.id}
              item={{ name: variant.title }}
              isActive={isChosen}
              onPressHandler={() => onChoose(variant)}
              chipContainerStyle={isChosen && styles.chosen}
              innerTextStyle={isChosen && styles.chosenText}
            />
          );
        })}
      </View>
    </Section>
  );
}

/**
 * The type rules out a missing list, so the caller has to check for that first. An empty list
 * still draws the heading over an empty row. The code is the key and must be unique among a
 * product's offers.
 */
export function Offers({ offers }: { offers: NonNullable<StoreProduct['offers']> }) {
  return (
    <Section title={appStrings.offers}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.offers}
      >
        {offers.map(({ code, description }) => (
          <View key={code} style={styles.offer}>
            <Icon set="community" name="percent-circle" size={18} color={appColors.creamCan} />
            <Text style={globalStyles.defaultText}>{description}</Text>
          </View>
        ))}
      </ScrollView>
    </Section>
  );
}

interface DescriptionProps {
  /**
   * Blanks alone count as no description and give the substitute text. Markup without any words,
   * such as an empty paragraph, doesn't count as blank and is still handed to Html.
   */
  html: string;
  onLinkPress: (link: string) => void;
}

/**
 * The content width is the device's less the card's padding of 15 on either side, so 390 gives
 * 360. Whoever changes that padding has to change the 30 as well.
 */
export function Description({ html, onLinkPress }: DescriptionProps) {
  return (
    <Section title={appStrings.description}>
      {html.trim() ? (
        <Html
          html={html}
          contentWidth={deviceDimensions.deviceWidth - 30}
          textStyle={StyleSheet.flatten(globalStyles.defaultText)}
          onLinkPress={onLinkPress}
        />
      ) : (
        <Text style={[globalStyles.defaultText, styles.none]}>{appStrings.nodescriptionfound}</Text>
      )}
    </Section>
  );
}

/**
 * Theme styles are flattened before spreading, because a style may also be an array, whose spread
 * would give index keys. Keys after the spread override the theme's.
 */
const styles = StyleSheet.create({
  card: { gap: 8, padding: 15, backgroundColor: appColors.white },
  name: { ...StyleSheet.flatten(globalStyles.titleStyle), textTransform: 'capitalize' },
  vendor: { ...StyleSheet.flatten(globalStyles.defaultText), color: appColors.nevada },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  saved: { color: appColors.sfPrimaryColor },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  chosen: { backgroundColor: appColors.sfPrimaryColor },
  chosenText: { color: appColors.white },
  offers: { gap: 10 },
  offer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 10,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: appColors.borderColor,
  },
  none: { paddingVertical: 20, textAlign: 'center', color: appColors.nevada },
});
