/*
 * Draws a crop's picture beside its name, in one of two sizes.
 */
import { StyleSheet, Text, View } from 'react-native';

import { ZUDImage } from '@/components';
import { globalStyles, isNarrowPhone } from '@/core/theme';

import type { PricedCrop } from '../types';

interface CropTitleProps {
  /**
   * Must be passed but may be undefined, as for the first market of an empty list; picture and
   * name then stay empty.
   */
  crop: PricedCrop | undefined;
  isSmall?: boolean;
}

/** A crop's picture and name. */
export function CropTitle({ crop, isSmall = false }: CropTitleProps) {
  return (
    <View style={styles.row}>
      <ZUDImage imageUrl={crop?.imageUrl} imageStyle={isSmall ? styles.icon : styles.picture} />
      <Text style={[globalStyles.titleStyle, styles.name]}>{crop?.cropName}</Text>
    </View>
  );
}

/**
 * Sides of the square picture: `side` for a heading, `smallSide` for use within a line of text,
 * chosen by `isSmall`.
 */
const side = isNarrowPhone ? 48 : 50;
const smallSide = isNarrowPhone ? 22 : 24;

const styles = StyleSheet.create({
  row: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  picture: { width: side, height: side },
  icon: { width: smallSide, height: smallSide },
  name: { flexShrink: 1 },
});
