/*
 * Draws a chosen crop as a picture with a cross on its corner and the name below. The whole cell
 * is the button, not just the cross, and a tap passes the crop's id to the parent, which owns the
 * list.
 */
import { StyleSheet, View } from 'react-native';

import { TileName, Icon, Touchable, ZUDImage } from '@/components';
import { appColors, isNarrowPhone } from '@/core/theme';

import type { Crop } from '../types';

interface SelectedCropTileProps {
  selectedCrop: Crop;
  onRemove: (cropId: string) => void;
}

/** A chosen crop; a tap takes it out of the choice. */
export function SelectedCropTile({ selectedCrop, onRemove }: SelectedCropTileProps) {
  // The extraAttributes may be absent; the picture then gets an undefined address.
  const { id, cropName, extraAttributes } = selectedCrop;
  return (
    <Touchable
      style={styles.cell}
      onPress={() => onRemove(id)}
      testID="selectedCrop"
      accessibilityLabel={cropName}
    >
      <View style={styles.tile}>
        <ZUDImage imageUrl={extraAttributes?.imageUrl} imageStyle={styles.picture} />
        <View style={styles.cross}>
          <Icon set="community" name="close-circle" size={18} color={appColors.mandy} />
        </View>
      </View>
      <TileName name={cropName} style={styles.name} />
    </Touchable>
  );
}

const side = isNarrowPhone ? 30 : 40;

/**
 * A quarter of the width lets four cells fit a wrapping row. The cross's radius of 9 is half its
 * icon's 18, which makes its ground round.
 */
const styles = StyleSheet.create({
  cell: { width: '25%', alignItems: 'center', paddingHorizontal: 1, paddingTop: 10 },
  tile: { padding: 4, borderRadius: 10, backgroundColor: appColors.white },
  picture: { width: side, height: side },
  // White beneath the cross itself, so that it stands out on either ground.
  cross: {
    position: 'absolute',
    top: -7,
    right: -7,
    borderRadius: 9,
    backgroundColor: appColors.white,
  },
  name: { marginTop: 3, color: appColors.white },
});
