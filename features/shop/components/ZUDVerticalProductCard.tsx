/*
 * Draws a product for the store's lists, with its picture, price, saving, heart and a way to its
 * sizes. What it tells of price and stock comes from one array made by `getVariants`, which is
 * also handed to the sheet, so the two agree. A tap on the card logs a view and opens the
 * product's page, except in the wish list, where only the heart and the move button react. The
 * card's own state is just which product's sheet is open; the heart's props come from
 * `useWishlistHeart`.
 */
import { memo, useMemo, useState } from 'react';
import { Image, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { Icon, Touchable, ZUDButton } from '@/components';
import { logProductViewedEventIntoGA4 } from '@/core/analytics';
import { useNavigate } from '@/core/navigation';
import { appStrings } from '@/core/strings';
import { appColors, appFonts, globalStyles, touchTarget } from '@/core/theme';
import { images } from '@/src/assets/images';

import { getVariants } from '../availability';
import { PRODUCTS_FROM } from '../constants';
import { getProductEventData, getViewedProductData, logShopEvent } from '../productEvents';
import type { StoreProduct } from '../types';
import { useWishlistHeart } from '../wishlist';
import { Prices, SavedPrice } from './Prices';
import { ProductPicture } from './ProductPicture';
import { VariantsPopup } from './VariantsPopup';
import { ZUDFavoriteIconButton } from './ZUDFavoriteIconButton';

interface ZUDVerticalProductCardProps {
  productDetails: StoreProduct;
  /**
   * Laid over the card's own style, which sets no width or margin; those are left to the list.
   */
  containerStyle?: StyleProp<ViewStyle>;
  /** Source of the list. */
  from?: string;
  /** The size is only told; there is no sheet to choose one. */
  hideVariantPopUp?: boolean;
  /** The card stands on a screen outside of the store. */
  isFromMainStack?: boolean;
}

/**
 * The picture stands at the bottom of a box 160 high, which leaves 20 free above it.
 */
const pictureSize = 140;

/** The product card of the store. */
export const ZUDVerticalProductCard = memo(function ZUDVerticalProductCard({
  productDetails: product,
  containerStyle,
  from = PRODUCTS_FROM.OTHER,
  hideVariantPopUp = false,
  isFromMainStack = false,
}: ZUDVerticalProductCardProps) {
  const navigate = useNavigate();
  // Made again only for another product object, so the array stays the same when just the heart or
  // the sheet changes.
  const variants = useMemo(() => getVariants(product), [product]);
  const heart = useWishlistHeart(product, from);
  // Rows of a list are used again for other products.
  const [openedId, setOpenedId] = useState<string>();

  // The size the card speaks for: the first with a price above 0, else simply the first. Prices of
  // 0, 250 and 300 pick the 250. Without variants it is undefined, hence the `first?.` further
  // down.
  const first = variants.find(({ price }) => price > 0) ?? variants[0];
  // One size for sale is enough to keep the card active. A product without variants counts as sold
  // out, since `some` gives false on an empty array.
  const isSoldOut = !variants.some(({ isVariantAvailForSale }) => isVariantAvailForSale);
  // At 0 both the saved amount and the percent badge stay away. The badge sets it against
  // `compareAtPrice`: 50 off 400 is 12.5, rounded to "13% OFF". `first!` holds there because a
  // saving above 0 can only come from an existing `first`.
  const saving = first?.discountAmount ?? 0;
  // Turns off the tap on the card and puts the move button where the size chooser would be. The
  // sheet draws the same conclusion from `from`, so that value must be passed on unchanged.
  const isWishlist = from === PRODUCTS_FROM.WISHLIST;

  // Both logs get the same object, with `productSoldOut` set over whatever the viewed data holds.
  // The source goes along to the product's page, so that it isn't lost there.
  const openProduct = () => {
    const event = { ...getViewedProductData(product, from), productSoldOut: isSoldOut };
    logProductViewedEventIntoGA4(event);
    logShopEvent('store_product_viewed', product.productName, 'view', event);
    navigate('ProductDetail', {
      productId: product.productId,
      isFetch: false,
      from,
      isFromMainStack,
    });
  };
  // The size chooser and the wish list's move button both open the sheet through here and differ
  // only in the event's name.
  const openVariants = (eventName: string) => {
    logShopEvent(eventName, product.productName, 'click', {
      ...getProductEventData(product),
      eventFrom: from,
    });
    // An id and not a flag: if the row is given to product B while A's sheet is open, the ids
    // differ and B shows no sheet. The sheet is mounted only while they match, so a long list
    // doesn't carry a hidden one for each card.
    setOpenedId(product.productId);
  };

  // The heart and the buttons are siblings of the Touchable around picture and texts, not its
  // children, so pressing them doesn't open the product as well. `!!product.rating` makes a rating
  // of 0 false; React would otherwise draw the bare 0, which React Native doesn't allow outside of
  // a Text. The sold-out mark needs a picture to lie on and is left out when the product has none.
  return (
    <View style={[styles.card, containerStyle]}>
      <Touchable
        pressedOpacity={0.8}
        disabled={isWishlist}
        onPress={openProduct}
        accessibilityLabel={product.productName}
        testID="clickProductCard"
      >
        <View style={styles.picture}>
          <ProductPicture product={product} size={pictureSize} missingSize={100} />
          {isSoldOut && product.productImages.length > 0 && (
            <View style={globalStyles.soldOutSection}>
              <Image
                source={images.soldoutGreyIcon}
                style={globalStyles.soldoutIconStyle}
                accessibilityLabel={appStrings.soldout}
              />
            </View>
          )}
          {!!product.rating && (
            <View style={[globalStyles.ratingStyle, styles.rating]}>
              <Icon name="star" size={11} color={appColors.white} />
              <Text style={[globalStyles.defaultXSText, styles.ratingText]}>{product.rating}</Text>
            </View>
          )}
        </View>
        <View style={styles.texts}>
          <Text style={styles.name} numberOfLines={2} testID="productTitle">
            {product.productName}
          </Text>
          <Text style={styles.vendor} numberOfLines={1} testID="productVendor">
            {product.vendor}
          </Text>
          <View style={styles.line}>{first && <Prices variant={first} part="product" />}</View>
          <View style={styles.line}>
            {saving > 0 && !isSoldOut && <SavedPrice amount={saving} testID="savedPrice" />}
          </View>
          {hideVariantPopUp && (
            <Text style={[globalStyles.defaultSmallText, styles.size]} numberOfLines={1}>
              {`${appStrings.size} ${first?.title ?? ''}`}
            </Text>
          )}
        </View>
      </Touchable>

      {saving > 0 && !isSoldOut && (
        <View style={[globalStyles.offerCardStyle, styles.offer]}>
          <Text style={styles.offerText}>
            {`${Math.round((saving / first!.compareAtPrice) * 100)}% OFF`}
          </Text>
        </View>
      )}
      <ZUDFavoriteIconButton {...heart} additionalStyle={styles.heart} />

      {isWishlist ? (
        <ZUDButton
          id="ContinueShopifyBtn"
          title={appStrings.movetocart}
          disableLeafCurve
          disabledClickEvent={isSoldOut}
          btnStyle={[
            styles.move,
            { backgroundColor: isSoldOut ? appColors.disableText : appColors.sfPrimaryColor },
          ]}
          buttonTextStyle={styles.moveText}
          onSelect={() => openVariants('store_move_to_cart')}
        />
      ) : (
        !hideVariantPopUp && (
          <Touchable
            style={styles.chooser}
            onPress={() => openVariants('store_product_variants_dropdown')}
            accessibilityLabel={`${appStrings.chooseasize} ${first?.title ?? ''}`}
            testID="clickVariantsPopup"
          >
            <Text style={globalStyles.defaultSmallText}>{appStrings.size}</Text>
            <View style={styles.chosen}>
              <Text style={styles.chosenText} numberOfLines={1}>
                {first?.title}
              </Text>
              <Icon name="keyboard-arrow-down" size={18} color={appColors.nevada} />
            </View>
          </Touchable>
        )
      )}
      {openedId === product.productId && (
        <VariantsPopup
          productDetails={product}
          variantsData={variants}
          modalVisible
          setModalVisible={(isVisible) => !isVisible && setOpenedId(undefined)}
          from={from}
        />
      )}
    </View>
  );
});

/**
 * With a line height of 20 a name takes 40, even when it fills one line. The `line` views are
 * drawn even when empty, so a card without a saving is as high as one with it. `pointerEvents:
 * 'none'` on `offer` lets taps pass through the badge to what lies beneath. The chooser is at
 * least `touchTarget` high although its visible box measures only 32, so the whole strip can be
 * pressed.
 */
const styles = StyleSheet.create({
  card: {
    borderWidth: 1,
    borderRadius: 16,
    borderColor: appColors.sfBorder,
    backgroundColor: appColors.white,
  },
  picture: { height: 160, alignItems: 'center', justifyContent: 'flex-end' },
  rating: { position: 'absolute', right: 8, bottom: 0, flexDirection: 'row', alignItems: 'center' },
  ratingText: { marginLeft: 2, color: appColors.white },
  texts: { paddingHorizontal: 10, paddingTop: 8 },
  // Always as high as two lines: the end of a name tells one variety from another.
  name: {
    ...StyleSheet.flatten(globalStyles.defaultBoldText),
    minHeight: 2 * globalStyles.defaultBoldText.lineHeight,
    textTransform: 'capitalize',
  },
  vendor: { ...StyleSheet.flatten(globalStyles.defaultSmallText), color: appColors.nevada },
  // The lines keep their height, so that the cards of a row are alike.
  line: { height: 22, justifyContent: 'center' },
  size: { marginBottom: 10 },
  offer: { pointerEvents: 'none' },
  offerText: { ...StyleSheet.flatten(globalStyles.defaultXSText), fontFamily: appFonts.boldFont },
  heart: { position: 'absolute', top: 6, right: 6 },
  move: { marginHorizontal: 10, marginVertical: 8, borderRadius: 10 },
  moveText: { color: appColors.white },
  chooser: {
    minHeight: touchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 10,
    paddingBottom: 6,
  },
  chosen: {
    flex: 1,
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 8,
    paddingRight: 4,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: appColors.borderColor,
  },
  chosenText: { ...StyleSheet.flatten(globalStyles.defaultSmallText), flex: 1 },
});
