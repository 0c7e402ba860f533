/*
 * Draws the bar above the prices of one crop: picture, button to the choice of markets, share
 * button. It keeps no state; the press goes to the caller, and the share link is built from the
 * props alone.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Icon, Touchable, ZUDImage, ZUDShare } from '@/components';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles, isNarrowPhone, touchTarget } from '@/core/theme';

import type { PricedCrop } from '../types';

interface CropHeadProps {
  /**
   * Used for the picture only; the link takes its crop from `commodity`.
   */
  crop: PricedCrop;
  /** What a shared link opens: the prices of this crop at the markets of this farmer. */
  commodity: string;
  /**
   * Whose markets the link shows. The link id joins both: user 42 and commodity Onion give
   * "42-Onion".
   */
  userId: string;
  onMandiPress: () => void;
}

/**
 * Stands above a crop's prices: its picture, the way to its choice of markets, and sharing. The
 * header names the crop.
 */
export function CropHead({ crop, commodity, userId, onMandiPress }: CropHeadProps) {
  return (
    <View style={styles.head}>
      <ZUDImage imageUrl={crop.imageUrl} imageStyle={styles.picture} />
      <Touchable
        style={[styles.button, styles.select]}
        onPress={onMandiPress}
        testID="selectmandis"
      >
        <Icon set="community" name="plus-circle" size={18} color={appColors.mariner} />
        <Text style={[globalStyles.textButton, styles.text]}>{appStrings.selectmandis}</Text>
      </Touchable>
      <ZUDShare
        linkType="mandi"
        linkId={`${userId}-${commodity}`}
        linkFormat="UNGUESSABLE"
        linkName="Crop Mandi"
        iconColor={appColors.nevada}
        iconSize={18}
        iconAlignment={styles.line}
        containerStyle={styles.button}
        textStyles={[globalStyles.textButton, styles.text, styles.share]}
      />
    </View>
  );
}

/**
 * Width and height of the square picture, a little smaller on narrow phones.
 */
const side = isNarrowPhone ? 48 : 50;

/**
 * In a list of styles the later one wins, so `share` after `text` turns the label from mariner to
 * nevada. `select` takes the width that the picture and the share button leave. The buttons have a
 * least height, not a fixed one, so they can grow with larger text.
 */
const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 8,
    paddingHorizontal: 15,
    borderBottomWidth: 1,
    borderBottomColor: appColors.sfBorder,
    backgroundColor: appColors.white,
  },
  picture: { width: side, height: side },
  button: {
    minHeight: touchTarget,
    justifyContent: 'center',
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: appColors.borderColor,
  },
  select: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  line: { flexDirection: 'row', gap: 6 },
  text: { flexShrink: 1, marginTop: 0, color: appColors.mariner },
  share: { color: appColors.nevada },
});
