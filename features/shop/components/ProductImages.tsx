/*
 * Shows a product's pictures as a carousel, or one placeholder when there are none, and lays the
 * sold-out mark, the discount badge and the action buttons over them. A press on the carousel
 * opens a full-screen viewer on the same pictures. Whether the viewer is open is the one piece of
 * state held here; the rest follows from the props and the wishlist hook.
 */
import { useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';

import { getMediaAddress, Icon, Touchable, ZUDCarousel, ZUDImageViewer } from '@/components';
import { appStrings } from '@/core/strings';
import { appColors, deviceDimensions, globalStyles, hitSlopFor, shadow } from '@/core/theme';
import { images } from '@/src/assets/images';

import type { ProductVariant, StoreProduct } from '../types';
import { useWishlistHeart } from '../wishlist';
import { ProductPicture } from './ProductPicture';
import { ZUDFavoriteIconButton } from './ZUDFavoriteIconButton';
import { ZUDProductShare } from './ZUDProductShare';

interface ProductImagesProps {
  product: StoreProduct;
  /**
   * Undefined is allowed and leaves the discount badge out.
   */
  variant: ProductVariant | undefined;
  isSoldOut: boolean;
  from: string;
  /** Absent where there are no similar products. */
  onViewSimilar?: () => void;
}

/** The pictures of a product with what can be done to it. */
export function ProductImages(props: ProductImagesProps) {
  const { product, variant, isSoldOut, from, onViewSimilar } = props;
  // The viewer is mounted while this is true and gets the setter itself, so it closes by setting
  // it to false. The placeholder has no press handler, so the viewer is not opened from there.
  const [isViewerOpen, setIsViewerOpen] = useState(false);
  const heart = useWishlistHeart(product, from);
  // An empty array selects the placeholder, where ProductPicture may still find a picture in
  // originalSrc. The sold-out mark is left out in that case.
  const pictures = product.productImages;
  // The badge needs a variant that is for sale in a product that is not sold out: a discountPer of
  // 15 then reads "15% OFF". Otherwise the value is 0 or undefined, and the double negation below
  // turns it into false, since a bare 0 outside a Text breaks rendering in React Native.
  const discount = variant?.isVariantAvailForSale && !isSoldOut ? variant.discountPer : 0;

  // Later siblings are drawn over earlier ones, so the badge and the buttons lie above the
  // sold-out layer. The index in a carousel id keeps two equal addresses apart.
  return (
    <View style={styles.block}>
      {pictures.length ? (
        <ZUDCarousel
          carouselData={pictures.map((imageUrl, index) => ({
            id: `${product.id}${index}`,
            imageUrl,
          }))}
          style={{ imageStyle: styles.picture }}
          onBannerPress={() => setIsViewerOpen(true)}
        />
      ) : (
        <View style={styles.single}>
          <ProductPicture product={product} size={pictureHeight} missingSize={160} />
        </View>
      )}
      {isSoldOut && pictures.length > 0 && (
        <View style={styles.soldOut}>
          <Image
            source={images.soldoutGreyIcon}
            style={styles.soldOutMark}
            accessibilityLabel={appStrings.soldout}
          />
        </View>
      )}
      {!!discount && (
        <View style={styles.discount}>
          <Text style={styles.discountText}>{`${discount}% OFF`}</Text>
        </View>
      )}
      <View style={styles.actions}>
        <ZUDFavoriteIconButton {...heart} additionalStyle={styles.action} />
        <ZUDProductShare productDetails={product} />
      </View>
      {onViewSimilar && (
        <Touchable
          style={styles.similar}
          onPress={onViewSimilar}
          hitSlop={hitSlopFor(32)}
          testID="viewSimilar"
          accessibilityLabel={appStrings.viewSimilar}
        >
          <Icon name="view-carousel" size={18} color={appColors.sfPrimaryColor} />
          <Text style={globalStyles.defaultSmallText}>{appStrings.viewSimilar}</Text>
        </Touchable>
      )}
      {isViewerOpen && (
        <ZUDImageViewer
          modalVisibleFlag
          title={product.productName || 'Product images'}
          imagesArray={pictures.map((picture) => ({ url: getMediaAddress(picture) }))}
          setModalVisibleFlag={setIsViewerOpen}
        />
      )}
    </View>
  );
}

/** On a small phone the name and the price still show below. */
const pictureHeight = Math.min(320, deviceDimensions.deviceHeight * 0.38);

/**
 * Must stay below pictureHeight, which is read as the module loads: a screen 700 high gives 266,
 * one 900 high would give 342 and is held to 320. The sold-out layer covers the block but takes no
 * touches, so the carousel under it can still be swiped and pressed.
 */
const styles = StyleSheet.create({
  block: { paddingVertical: 10, backgroundColor: appColors.white },
  picture: { height: pictureHeight },
  single: { alignItems: 'center' },
  soldOut: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  soldOutMark: { width: 120, height: 120 },
  discount: {
    position: 'absolute',
    top: 15,
    left: 15,
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderRadius: 6,
    backgroundColor: appColors.sfSecondaryColor,
  },
  discountText: { ...StyleSheet.flatten(globalStyles.defaultBoldText) },
  actions: { position: 'absolute', top: 15, right: 15, gap: 14 },
  action: { position: 'relative', ...shadow(4) },
  similar: {
    position: 'absolute',
    left: 15,
    bottom: 15,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 32,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: appColors.borderColor,
    backgroundColor: appColors.white,
  },
});
