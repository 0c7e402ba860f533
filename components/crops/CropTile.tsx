import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { appColors, appFonts, isNarrowPhone } from '@/core/theme';

import { Touchable } from '../buttons/Touchable';
import { Icon } from '../icons/Icon';
import { ZUDImage } from '../media/ZUDImage';
import { TileName } from '../text/TileName';

/** A crop as the catalogues of the service list it. */
export interface CatalogueCrop {
  id: string;
  cropCode?: string;
  cropName?: string;
  extraAttributes?: { imageUrl?: string };
  /** Title of its group; "Other" stands for every crop outside the catalogue. */
  cropType?: string;
  /** There is advice for it week by week. */
  isCropCareEnabled?: boolean;
  /** Length of its season; see the advisory's `NO_WEEK` for one that has none. */
  durationWeeks?: number;
  /** Recommended nitrogen, phosphorus and potassium in kilograms an acre; can be empty. */
  npkValues?: number[] | null;
}

interface CropTileProps<Crop extends CatalogueCrop> {
  cropData: Crop;
  isCropSelected: boolean;
  onSelect: (crop: Crop) => void;
}

function CropTileView<Crop extends CatalogueCrop>({
  cropData,
  isCropSelected,
  onSelect,
}: CropTileProps<Crop>) {
  const { cropName, cropCode, extraAttributes } = cropData;
  return (
    <Touchable
      style={styles.cell}
      onPress={() => onSelect(cropData)}
      testID={cropCode}
      accessibilityLabel={cropName}
      accessibilityState={{ selected: isCropSelected }}
    >
      <View style={[styles.tile, isCropSelected && styles.selected]}>
        <ZUDImage imageUrl={extraAttributes?.imageUrl} imageStyle={styles.picture} />
        {isCropSelected && (
          <View style={styles.tick}>
            <Icon name="check-circle" size={18} color={appColors.sfPrimaryColor} />
          </View>
        )}
      </View>
      <TileName name={cropName} style={[styles.name, isCropSelected && styles.selectedName]} />
    </Touchable>
  );
}

/** A crop among the others of its type. */
export const CropTile = memo(CropTileView) as typeof CropTileView;

const side = isNarrowPhone ? 40 : 50;

const styles = StyleSheet.create({
  cell: { width: '25%', alignItems: 'center', paddingHorizontal: 1, paddingBottom: 12 },
  tile: { padding: 8, borderRadius: 12, backgroundColor: appColors.clearDay },
  selected: { backgroundColor: appColors.iceberg1 },
  picture: { width: side, height: side },
  // White beneath the tick itself, so that it stands out on the picture.
  tick: {
    position: 'absolute',
    top: -5,
    right: -5,
    borderRadius: 9,
    backgroundColor: appColors.white,
  },
  name: { marginTop: 5 },
  selectedName: { fontFamily: appFonts.mediumFont, color: appColors.sfPrimaryColor },
});
