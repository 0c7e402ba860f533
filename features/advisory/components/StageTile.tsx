/*
 * Draws a pest or disease as a tile with its first photo, its name and its causes. A press hands
 * the whole record back to the caller.
 */
import { memo } from 'react';
import { Image, StyleSheet } from 'react-native';

import { CutText, Touchable, ZUDImage } from '@/components';
import { appColors, appFonts, globalStyles, isNarrowPhone, openSeams } from '@/core/theme';
import { images } from '@/src/assets/images';

import { nameOfDisease } from '../treatment';
import type { DiesaseInfo } from '../types';

/**
 * The tile is memoised, so onSelect should keep its identity between renders; a new function each
 * time would draw every tile again.
 */
interface StageTileProps {
  disease: DiesaseInfo;
  onSelect: (disease: DiesaseInfo) => void;
}

/** One pest or disease of the guide. */
export const StageTile = memo(function StageTile({ disease, onSelect }: StageTileProps) {
  // The plain name serves as the accessibility label, while only the visible text passes through
  // openSeams.
  const { name, causes } = nameOfDisease(disease);
  // An empty list gives undefined here, which leads to the bundled picture.
  const [photo] = disease.imageUrls;
  return (
    <Touchable
      pressedOpacity={0.9}
      onPress={() => onSelect(disease)}
      testID="stageTile"
      accessibilityLabel={name}
      style={styles.tile}
    >
      {photo ? (
        <ZUDImage imageUrl={photo} resizeMode="cover" imageStyle={styles.photo} />
      ) : (
        <Image source={images.noImgFound} resizeMode="cover" style={styles.photo} />
      )}
      <CutText numberOfLines={2} style={[globalStyles.defaultText, styles.name]}>
        {openSeams(name)}
      </CutText>
      <CutText style={[globalStyles.defaultSmallText, styles.causes]}>{causes}</CutText>
    </Touchable>
  );
});

/** Width of a tile, and of the card that stands beside tiles. */
export const stageTileWidth = isNarrowPhone ? 120 : 140;

/**
 * The photo spans the full tile, and the hidden overflow clips it to the rounded corners. The
 * width constant must be set before this runs at load.
 */
const styles = StyleSheet.create({
  tile: {
    width: stageTileWidth,
    paddingBottom: 8,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: appColors.clearDay,
  },
  photo: { width: stageTileWidth, height: 100 },
  name: { marginTop: 6, marginHorizontal: 8, fontFamily: appFonts.mediumFont },
  causes: { marginTop: 2, marginHorizontal: 8, color: appColors.nevada },
});
