/*
 * Draws one disease as a pressable tile with its photo, name and type. A press hands the id to the
 * caller.
 */
import { Image, StyleSheet } from 'react-native';

import { CutText, Touchable, ZUDImage } from '@/components';
import { appColors, appFonts, globalStyles, openSeams } from '@/core/theme';
import { images } from '@/src/assets/images';

import type { DiseaseData } from '../types';

interface DiseaseTileProps {
  diseaseData: DiseaseData;
  /**
   * Gets the id alone, so the receiver has to find the rest of the disease by it.
   */
  onClick: (diseaseId: string) => void;
}

/** A pest or disease that a task is about. */
export function DiseaseTile({ diseaseData, onClick }: DiseaseTileProps) {
  // An empty or absent `imageUrl` leads to the `noImgFound` picture, which takes the same style
  // and so keeps the tile's height.
  const { diseaseId, name, type, imageUrl } = diseaseData;
  return (
    <Touchable
      onPress={() => onClick(diseaseId)}
      testID="diseaseTile"
      accessibilityLabel={name}
      style={styles.tile}
    >
      {imageUrl ? (
        <ZUDImage imageUrl={imageUrl} resizeMode="cover" imageStyle={styles.picture} />
      ) : (
        <Image source={images.noImgFound} resizeMode="cover" style={styles.picture} />
      )}
      <CutText numberOfLines={2} style={[globalStyles.defaultText, styles.name]}>
        {openSeams(name)}
      </CutText>
      <CutText style={[globalStyles.defaultSmallText, styles.type]}>{type}</CutText>
    </Touchable>
  );
}

/**
 * Shared by the tile and its picture, which have to be equally wide. Stands above `styles`, which
 * reads it while the module loads.
 */
export const diseaseTileWidth = 120;

const styles = StyleSheet.create({
  tile: {
    width: diseaseTileWidth,
    paddingBottom: 8,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: appColors.clearDay,
  },
  picture: { width: diseaseTileWidth, height: 80 },
  name: { marginTop: 6, marginHorizontal: 8, fontFamily: appFonts.mediumFont },
  type: { marginHorizontal: 8, color: appColors.dimGray },
});
