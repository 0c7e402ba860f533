import { Image, StyleSheet, Text, View } from 'react-native';

import { ZUDImage } from '@/components';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';
import { images } from '@/src/assets/images';

import type { StoreProduct } from '../types';

interface ProductPictureProps {
  product: StoreProduct;
  /** Width and height; the place is held while the picture loads. */
  size: number;
  /** Of the drawing that stands for a product without a picture. */
  missingSize: number;
}

/** The first picture of a product. */
export function ProductPicture({ product, size, missingSize }: ProductPictureProps) {
  const picture = product.productImages[0] || product.originalSrc;
  if (picture) return <ZUDImage imageUrl={picture} imageStyle={{ width: size, height: size }} />;
  return (
    <View style={[styles.missing, { width: size, height: size }]}>
      <Image
        source={images.noImage}
        style={{ width: missingSize, height: missingSize }}
        accessible={false}
      />
      <Text style={[globalStyles.defaultXSText, styles.text]}>{appStrings.noimage}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  missing: { alignItems: 'center', justifyContent: 'center' },
  text: { color: appColors.disableText },
});
