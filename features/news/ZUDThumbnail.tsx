/*
 * Draws one tile of 110 by 200 in a row of short videos: the picture fills it, and a play sign
 * lies over its middle. It holds no state; a tap hands the whole item back to the row.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon, Touchable, ZUDImage } from '@/components';
import { appColors, shadow } from '@/core/theme';

import type { RavkoByte } from './types';

interface ZUDThumbnailProps {
  item: RavkoByte;
  /**
   * Should stay the same function between renders, since a new one makes memo draw the tile again.
   */
  onClick: (item: RavkoByte) => void;
}

/** A short video in a row of them: its picture, and the sign that it plays. */
export const ZUDThumbnail = memo(function ZUDThumbnail({ item, onClick }: ZUDThumbnailProps) {
  // The high picture is preferred, then the usual, then the medium one. `default` is a reserved
  // word and needs another name here.
  const { high, default: usual, medium } = item.thumbnail;
  return (
    <Touchable
      pressedOpacity={0.9}
      onPress={() => onClick(item)}
      accessibilityLabel={item.title}
      testID="ravkoByte"
      style={styles.tile}
    >
      <ZUDImage
        imageUrl={high?.url ?? usual?.url ?? medium?.url}
        imageStyle={styles.picture}
        resizeMode="cover"
      />
      <View style={styles.middle}>
        <Icon name="play-circle-outline" size={50} color="rgba(255,255,255,0.85)" />
      </View>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  tile: {
    width: 110,
    height: 200,
    marginLeft: 15,
    borderRadius: 12,
    backgroundColor: appColors.corduroy,
    ...shadow(5),
  },
  picture: { width: 110, height: 200, borderRadius: 12 },
  middle: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
});
