/*
 * Draws one cell of a crop grid, a round picture over a name, and hands the whole record to
 * `onSelect` when pressed. The selection is kept by the grid. `memo` compares props by identity,
 * so a new `onSelect` on each render redraws the cell.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { appColors, isNarrowPhone } from '@/core/theme';

import { Touchable } from '../buttons/Touchable';
import { TileName } from '../text/TileName';
import { ZUDImage } from './ZUDImage';

export interface CropTileRecord {
  id: string | number;
  cropCode?: string;
  cropName?: string;
  extraAttributes?: { imageUrl?: string } | null;
  /** Fills the last row of the grid. */
  empty?: boolean;
}

interface CropSmallTileProps<Crop extends CropTileRecord> {
  cropData: Crop;
  onSelect?: (crop: Crop) => void;
  isCropSelected?: boolean;
}

function CropSmallTileView<Crop extends CropTileRecord>({
  cropData,
  onSelect,
  isCropSelected = false,
}: CropSmallTileProps<Crop>) {
  // A filler takes the same `flex: 1` share of the row but can't be pressed. Six crops in four
  // columns need two, or the last two crops would spread over the whole row.
  if (cropData.empty) return <View style={styles.cell} />;
  return (
    <Touchable
      pressedOpacity={0.9}
      onPress={() => onSelect?.(cropData)}
      testID={cropData.cropCode}
      accessibilityLabel={cropData.cropName || cropData.cropCode}
      accessibilityState={{ selected: isCropSelected }}
      style={styles.cell}
    >
      <View style={[styles.holder, isCropSelected && styles.selected]}>
        <ZUDImage imageUrl={cropData.extraAttributes?.imageUrl} imageStyle={styles.picture} />
      </View>
      <TileName name={cropData.cropName} style={styles.name} />
    </Touchable>
  );
}

/** Cell of the four-column crop grids. */
export const CropSmallTile = memo(CropSmallTileView) as typeof CropSmallTileView;

/**
 * With padding 10 and border 2 on both sides the holder measures 64 across, or 60 on a narrow
 * phone, so its radius of 40 makes it a circle.
 */
const side = isNarrowPhone ? 36 : 40;

/**
 * The holder has its border unselected too, in the background's colour, so selecting a crop shifts
 * nothing.
 */
const styles = StyleSheet.create({
  cell: { flex: 1, alignItems: 'center', paddingVertical: 8, paddingHorizontal: 1 },
  holder: {
    padding: 10,
    borderRadius: 40,
    borderWidth: 2,
    borderColor: appColors.clearDay,
    backgroundColor: appColors.clearDay,
  },
  selected: { borderColor: appColors.mediumGreen, backgroundColor: 'transparent' },
  picture: { width: side, height: side },
  name: { marginTop: 6 },
});
