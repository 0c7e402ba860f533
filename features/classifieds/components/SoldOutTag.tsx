/*
 * Builds a ribbon from plain views, without an image: two triangles stacked at the left end and a
 * label as high as both together.
 */
import { StyleSheet, Text, View } from 'react-native';

import { appColors, appFonts, globalStyles } from '@/core/theme';

/** The red ribbon of a sold ad; its left end is cut into a notch. */
export function SoldOutTag({ tagText }: { tagText: string }) {
  return (
    <View style={styles.row}>
      <View>
        <View style={[styles.triangle, styles.upper]} />
        <View style={[styles.triangle, styles.lower]} />
      </View>
      <View style={styles.label}>
        <Text style={[globalStyles.defaultSmallText, styles.text]}>{tagText}</Text>
      </View>
    </View>
  );
}

/**
 * Width and height of one triangle. The label is 2 * 12 = 24 high, so both parts still fit when
 * this changes.
 */
const side = 12;

/**
 * A view of zero width and height paints only its borders. The scarlet one and the transparent
 * right one meet along a diagonal, which leaves a triangle.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'flex-end' },
  triangle: {
    width: 0,
    height: 0,
    borderRightWidth: side,
    borderLeftWidth: 0,
    borderColor: 'transparent',
  },
  upper: { borderTopWidth: side, borderTopColor: appColors.scarlet },
  lower: { borderBottomWidth: side, borderBottomColor: appColors.scarlet },
  label: {
    height: 2 * side,
    justifyContent: 'center',
    paddingHorizontal: 8,
    backgroundColor: appColors.scarlet,
  },
  text: { fontFamily: appFonts.mediumFont, color: appColors.white },
});
