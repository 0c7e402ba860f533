/*
 * Draws one store product as an advert, with its picture, price and saving, and a button that
 * opens the product's page. The prices come from a single variant, and the saving and the
 * percentage are worked out here from its two prices. The service can restyle the parts by name
 * through stylings, whose styles are laid over the built-in ones. AdvertBackground is exported as
 * well, so the picture behind an advert can be used without the product card.
 */
import { Image, StyleSheet, Text, View, type TextStyle, type ViewStyle } from 'react-native';

import { CutText, Icon, ZUDButton, ZUDImage } from '@/components';
import { useNavigate } from '@/core/navigation';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles, isNarrowPhone } from '@/core/theme';
import { PRODUCTS_FROM, type StoreProduct } from '@/features/shop';
import { images } from '@/src/assets/images';

import type { AdvertStylings } from '../types';

interface ProductAdProps {
  productDetails: StoreProduct;
  stylings: AdvertStylings;
  /**
   * The height of the whole page. Without a background picture the advert takes only 80% of it.
   */
  height: number;
  /** The advert has the page for itself, and a picture behind it. */
  showImageBg?: boolean;
}

/** A product of the store between the short videos. */
export function ProductAd({
  productDetails,
  stylings,
  height,
  showImageBg = false,
}: ProductAdProps) {
  const navigate = useNavigate();
  const { productId, productName, vendor, productImages, mapVariant } = productDetails;
  // Takes the first variant. Object.values gives whole-number keys first, in rising order, and
  // then the others as they were added. Without variants this is undefined, both prices become 0
  // and the price row is left out.
  const [variant] = Object.values(mapVariant ?? {});
  // Prices that are missing or can't be read as numbers become 0 instead of NaN.
  const price = Number(variant?.price) || 0;
  const priceBefore = Number(variant?.compareAtPrice) || 0;
  // A price of 80 that was 100 before saves 20, which is 20%. When the earlier price is missing or
  // lower, max keeps the saving at 0, and the check on the next line then avoids dividing by zero.
  const saved = Math.max(0, priceBefore - price);
  const percent = saved > 0 ? Math.round((saved / priceBefore) * 100) : 0;
  // Looks up the service's style for a part. It comes last in the style lists and so wins over the
  // built-in one, and React Native ignores it when undefined.
  const own = (part: string) => stylings[part] as (ViewStyle & TextStyle) | undefined;
  const picture = productImages?.[0];

  const onShopNow = () =>
    navigate('ProductDetail', {
      productId,
      isFetch: false,
      trackProductViewedEvent: true,
      from: PRODUCTS_FROM.OTHER,
    });

  // At a height of 700 the advert is 700 high with a background picture and 560 without. The
  // background is drawn first so that it lies under the card. The struck-out price needs an
  // earlier price that is above 0 and differs from the present one.
  return (
    <View
      style={[styles.page, { height: showImageBg ? height : height * 0.8 }, own('adCardStyle')]}
      testID="productAd"
    >
      {showImageBg && <AdvertBackground stylings={stylings} />}
      <View style={[styles.card, own('productCardStyle')]}>
        <View style={[globalStyles.offerCardStyle, own('offerCardStyle')]}>
          <Text style={globalStyles.defaultBoldText}>{`${percent}% OFF`}</Text>
        </View>
        <Icon name="info-outline" size={20} color={appColors.nevada} style={styles.info} />
        <View style={[styles.picturePlace, own('productImgSection')]}>
          {picture ? (
            <ZUDImage
              imageUrl={picture}
              imageStyle={[styles.picture, own('productImageStyle') as object]}
            />
          ) : (
            <>
              <Image source={images.noImage} style={styles.noPicture} accessible={false} />
              <Text style={globalStyles.defaultText}>{appStrings.noimage}</Text>
            </>
          )}
        </View>
        <CutText
          numberOfLines={2}
          style={[globalStyles.titleStyle, styles.name, own('titleStyle')]}
        >
          {productName}
        </CutText>
        <CutText
          numberOfLines={1}
          style={[globalStyles.defaultText, styles.grey, own('vendorStyle')]}
        >
          {vendor}
        </CutText>
        {variant && (
          <View style={styles.row}>
            <Text style={[globalStyles.titleStyle, own('actucalPriceStyle')]}>{`₹${price}`}</Text>
            {priceBefore > 0 && priceBefore !== price && (
              <Text style={[globalStyles.disabledTextWithStirke, own('compareAtPriceStyle')]}>
                {`₹${priceBefore}`}
              </Text>
            )}
          </View>
        )}
        <View style={[styles.row, styles.saved]}>
          {saved > 0 && (
            <>
              <Icon
                set="community"
                name="percent-circle"
                size={stylings.discountPerIconSize ?? 18}
                color={appColors.sfPrimaryColor}
              />
              <Text style={[globalStyles.defaultText, styles.savedText, own('discountTextStyle')]}>
                {`${appStrings.savedprice} ₹${Math.round(saved)}`}
              </Text>
            </>
          )}
        </View>
        <ZUDButton
          id="rb-shop-now"
          title={appStrings.shopnow}
          disableLeafCurve
          onSelect={onShopNow}
          btnStyle={own('btnStyle')}
          buttonTextStyle={own('buttonTextStyle')}
        />
      </View>
    </View>
  );
}

/** The service's picture behind an advert. */
export const AdvertBackground = ({ stylings }: { stylings: AdvertStylings }) => (
  <ZUDImage
    imageUrl={stylings.backgroundImage}
    resizeMode="cover"
    imageStyle={[StyleSheet.absoluteFill, stylings.bgImageStyle as object]}
  />
);

/**
 * The picture's place is 20 higher than this, so 170 or 220, and stays the same when the product
 * has no picture.
 */
const side = isNarrowPhone ? 150 : 200;

/**
 * The minHeight of saved keeps its row when nothing is saved, so the button doesn't move up.
 */
const styles = StyleSheet.create({
  page: { justifyContent: 'center', paddingHorizontal: 30 },
  card: { gap: 6, padding: 20, borderRadius: 16, backgroundColor: appColors.white },
  info: { position: 'absolute', top: 12, right: 12 },
  picturePlace: { height: side + 20, alignItems: 'center', justifyContent: 'center' },
  picture: { width: side, height: side },
  noPicture: { width: 80, height: 80 },
  name: { textTransform: 'capitalize' },
  grey: { color: appColors.nevada },
  row: { flexDirection: 'row', alignItems: 'center' },
  saved: { minHeight: 20 },
  savedText: { marginLeft: 5, color: appColors.sfPrimaryColor },
});
