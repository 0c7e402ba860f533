/*
 * Draws a product of the shop as a pressable tile with a picture above its title. The caller
 * decides what a press does.
 */
import { Image, StyleSheet } from 'react-native';

import { CutText, Touchable, ZUDImage } from '@/components';
import { appColors, globalStyles, isNarrowPhone, shadow } from '@/core/theme';
import { images } from '@/src/assets/images';

interface ShopifyProductTileProps {
  productTitle: string;
  productUrl: string;
  hasPrice?: boolean;
  showButton?: boolean;
  onProductPress: () => void;
}

export function ShopifyProductTile({
  productTitle,
  productUrl,
  onProductPress,
}: ShopifyProductTileProps) {
  // The text 'noImage' in place of an address selects the bundled picture; TreatNow passes it for
  // a product without images.
  return (
    <Touchable onPress={onProductPress} accessibilityLabel={productTitle} style={styles.tile}>
      {productUrl === 'noImage' ? (
        <Image source={images.noProductImage} resizeMode="contain" style={styles.picture} />
      ) : (
        <ZUDImage imageUrl={productUrl} imageStyle={styles.picture} />
      )}
      <CutText style={globalStyles.defaultText}>{productTitle}</CutText>
    </Touchable>
  );
}

/**
 * Has to stand above the styles, which read it as soon as the module loads. With 10 of padding on
 * both sides, a tile of 210 leaves 190 for a picture of 140.
 */
const side = isNarrowPhone ? 130 : 140;

const styles = StyleSheet.create({
  tile: {
    width: isNarrowPhone ? 190 : 210,
    marginRight: 20,
    padding: 10,
    alignItems: 'center',
    borderRadius: 10,
    backgroundColor: appColors.white,
    ...shadow(5),
  },
  picture: { width: side, height: side },
});
