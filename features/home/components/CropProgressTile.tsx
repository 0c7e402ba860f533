/*
 * Draws one crop as a pressable tile with its picture and name and, unless isOtherCrop holds for
 * it, the share of its season that has passed. getProgress yields that share, and the tile shows
 * it twice, as a rounded percentage and as a bar. The tile is memoized, so onCropPress has to keep
 * its identity between draws for an unchanged tile to be skipped.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { TileName, Touchable, ZUDImage, ZUDProgressBar } from '@/components';
import { appColors, deviceDimensions, globalStyles, isNarrowPhone } from '@/core/theme';
import type { Crop } from '@/features/account';
import { calculateProgressBarData, isOtherCrop } from '@/features/advisory';

/** How much of the crop's season has passed, from 0 to 1. */
export const getProgress = ({ sowingDate, durationWeeks }: Crop): number =>
  sowingDate && durationWeeks ? (calculateProgressBarData(sowingDate, durationWeeks) ?? 0) : 0;

interface CropProgressTileProps {
  cropData: Crop;
  onCropPress: (crop: Crop) => void;
}

/** One of the farmer's crops, with how far it is. */
export const CropProgressTile = memo(function CropProgressTile({
  cropData,
  onCropPress,
}: CropProgressTileProps) {
  const { cropCode, cropName, extraAttributes } = cropData;
  const progress = getProgress(cropData);
  // A crop without a sowing date still gets both percentage and bar, at 0; only isOtherCrop hides
  // them.
  const hasSeason = !isOtherCrop(cropData);
  return (
    <Touchable
      style={styles.tile}
      onPress={() => onCropPress(cropData)}
      testID={cropCode}
      accessibilityLabel={cropName}
    >
      <ZUDImage imageUrl={extraAttributes?.imageUrl} imageStyle={styles.picture} />
      <View style={styles.facts}>
        <View style={styles.row}>
          <TileName name={cropName} width={nameWidth} style={styles.name} />
          {hasSeason && (
            <Text style={globalStyles.defaultSmallText}>{`${Math.round(progress * 100)}%`}</Text>
          )}
        </View>
        {hasSeason && <ZUDProgressBar progressData={progress} />}
      </View>
    </Touchable>
  );
});

/**
 * On a page 400 wide with the larger picture the name gets 200 - 40 - 76 = 84.
 */
const side = isNarrowPhone ? 30 : 40;
/** Half the page, less the picture, the percentage and all gaps. */
const nameWidth = deviceDimensions.deviceWidth / 2 - side - 76;

/**
 * Two tiles fit a row at 46% and grow to fill it; maxWidth keeps a single last tile at half the
 * row.
 */
const styles = StyleSheet.create({
  tile: {
    flexBasis: '46%',
    flexGrow: 1,
    maxWidth: '50%',
    minHeight: 58,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 8,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: appColors.borderColor,
    backgroundColor: appColors.white,
  },
  picture: { width: side, height: side },
  facts: { flex: 1, gap: 6 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { flex: 1, textAlign: 'left' },
});
