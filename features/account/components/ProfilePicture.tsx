/*
 * Stacks a placeholder icon, the picture and, during an upload, a tinted cover with a spinner. The
 * layers are drawn in that order, so each later one hides or tints those before it.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Icon, ZUDImage } from '@/components';
import { appColors, isNarrowPhone } from '@/core/theme';

interface ProfilePictureProps {
  imageUrl?: string | null;
  /** Diameter. */
  size?: number;
  /**
   * Only switches the cover and spinner; the upload itself is run by the caller.
   */
  isUploading?: boolean;
  spinnerColor?: string;
  /** Laid over the picture while a new one is uploaded. */
  coverColor?: string;
}

/** The farmer's own picture in a circle. */
export function ProfilePicture({
  imageUrl,
  size = isNarrowPhone ? 60 : 80,
  isUploading = false,
  spinnerColor = appColors.sfSecondaryColor,
  coverColor = appColors.overlayColor,
}: ProfilePictureProps) {
  // Shared by frame, picture and cover so that their edges coincide. A size of 80 gives a radius
  // of 40 and a placeholder icon of 48.
  const circle = { width: size, height: size, borderRadius: size / 2 };
  return (
    <View style={[styles.frame, circle]}>
      {/* Seen until the picture has come, and offline. */}
      <Icon name="person" size={size * 0.6} color={appColors.silver} />
      <ZUDImage imageUrl={imageUrl} resizeMode="cover" imageStyle={[styles.layer, circle]} />
      {isUploading && (
        <View style={[styles.layer, circle, styles.cover, { backgroundColor: coverColor }]}>
          <ActivityIndicator size="small" color={spinnerColor} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: appColors.white,
  },
  layer: { position: 'absolute', top: 0, left: 0 },
  cover: { alignItems: 'center', justifyContent: 'center' },
});
