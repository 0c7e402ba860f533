/*
 * Draws a compact product tile with a picture, a name and, on request, prices, size and a buy
 * label. It holds no state and reads no product from the store: the values come in as props and a
 * press goes out through one callback. The same tile serves a horizontal strip with a fixed width
 * and a grid with a share of the row. The strip's measures are also exported as a step from tile
 * to tile, which has to match what the tile really takes up.
 */
import { memo } from 'react';
import { Image, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { Icon, Touchable, ZUDImage } from '@/components';
import { appStrings, useLanguage } from '@/core/strings';
import { appColors, appFonts, globalStyles, isNarrowPhone, shadow } from '@/core/theme';
import { images } from '@/src/assets/images';

interface ShopifyProductTileProps {
  productTitle?: string;
  /** Media path or address; "noImage" where there is none. */
  productUrl?: string | null;
  /**
   * Switches the whole lower block, so without it the size and the buy label are missing too.
   */
  hasPrice?: boolean;
  /**
   * Null, 0 and an empty string leave out this price along with its rupee sign.
   */
  discountPrice?: number | string | null;
  /** The price before. */
  actualPrice?: number | string | null;
  /** The size. */
  quantity?: string | null;
  /**
   * Has an effect only together with hasPrice. The label is a plain view without a handler of its
   * own; a press on it counts as a press on the tile.
   */
  showButton?: boolean;
  onProductPress?: () => void;
  /** False for two in a row of a grid; else the tile stands in a strip. */
  marginRequired?: boolean;
  /**
   * Applied last, so it can override the tile's own width and margin. A strip that relies on
   * productTileStep must not change those.
   */
  style?: StyleProp<ViewStyle>;
}

/**
 * With the gap added, the step is 210 on a narrow phone and 230 on others.
 */
const stripWidth = isNarrowPhone ? 190 : 210;
const stripGap = 20;
/** From one tile of a strip to the next. */
export const productTileStep = stripWidth + stripGap;

const pictureSide = isNarrowPhone ? 130 : 140;
/**
 * One object for both kinds of picture, so a tile without a photo keeps the same height.
 */
const picture = { width: pictureSide, height: pictureSide };

/** The small product tile of screens outside of the store. Its owner decides what a press does. */
export const ShopifyProductTile = memo(function ShopifyProductTile({
  productTitle,
  productUrl,
  hasPrice,
  discountPrice,
  actualPrice,
  quantity,
  showButton,
  onProductPress,
  marginRequired = true,
  style,
}: ShopifyProductTileProps) {
  // Called for its effect, as the result is dropped. The labels are read from appStrings during
  // rendering, and memo would otherwise skip the tile when its props stay the same.
  useLanguage();
  // The earlier price appears only where it differs from the current one: 90 with 100 before shows
  // both, 100 with 100 shows one. A missing quantity becomes an empty text rather than the word
  // "undefined".
  return (
    <Touchable
      pressedOpacity={0.8}
      style={[styles.tile, marginRequired ? styles.inStrip : styles.inGrid, style]}
      onPress={() => onProductPress?.()}
      accessibilityLabel={productTitle}
      testID="productTile"
    >
      {productUrl === 'noImage' ? (
        <Image source={images.noProductImage} resizeMode="contain" style={picture} />
      ) : (
        <ZUDImage imageUrl={productUrl} imageStyle={picture} />
      )}
      <Text style={[styles.title, !marginRequired && styles.twoLines]} numberOfLines={2}>
        {productTitle}
      </Text>
      {hasPrice && (
        <View style={styles.details}>
          <View style={styles.row}>
            {!!discountPrice && (
              <>
                <Icon set="awesome" name="rupee" size={13} />
                <Text style={[globalStyles.defaultBoldText, styles.price]}>{discountPrice}</Text>
              </>
            )}
            {!!actualPrice && actualPrice !== discountPrice && (
              <>
                <Icon set="awesome" name="rupee" size={12} color={appColors.disableText} />
                <Text style={styles.before}>{actualPrice}</Text>
              </>
            )}
          </View>
          <Text style={globalStyles.defaultSmallText} numberOfLines={1}>
            {`${appStrings.size} ${quantity ?? ''}`}
          </Text>
          {showButton && (
            <View style={styles.chip}>
              <Text style={styles.chipText}>{appStrings.buynow}</Text>
            </View>
          )}
        </View>
      )}
    </Touchable>
  );
});

/**
 * Two grid tiles take 88 percent of the row, or 80 on a narrow phone, which leaves the rest for
 * spacing.
 */
const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    padding: 10,
    borderRadius: 12,
    backgroundColor: appColors.white,
    ...shadow(4),
  },
  inStrip: { width: stripWidth, marginRight: stripGap },
  inGrid: { width: isNarrowPhone ? '40%' : '44%' },
  title: {
    ...StyleSheet.flatten(globalStyles.defaultText),
    alignSelf: 'stretch',
    marginTop: 8,
    fontFamily: appFonts.mediumFont,
    textTransform: 'capitalize',
  },
  /** In a grid, where names are cut or wrap, the prices stay level. */
  twoLines: { minHeight: 2 * globalStyles.defaultText.lineHeight },
  details: { alignSelf: 'stretch', marginTop: 4, gap: 3 },
  row: { minHeight: 20, flexDirection: 'row', alignItems: 'center' },
  price: { marginLeft: 2, marginRight: 8 },
  before: { ...StyleSheet.flatten(globalStyles.disabledTextWithStirke), marginLeft: 2 },
  chip: {
    alignSelf: 'flex-start',
    marginTop: 4,
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: appColors.sfSecondaryColor,
  },
  chipText: { ...StyleSheet.flatten(globalStyles.defaultSmallText), fontFamily: appFonts.boldFont },
});
