/*
 * Lays a dimmed layer with a spinner card over its surroundings for as long as the parent renders
 * it.
 */
import { ActivityIndicator, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { appColors, deviceDimensions } from '@/core/theme';

import { loaderCard, type SpinnerProps } from './ZUDLoader';

interface ZUDOverlayIndicatorProps extends SpinnerProps {
  iconStyle?: StyleProp<ViewStyle>;
}

/** Dims the window while something is under way; what lies below stays usable. */
export function ZUDOverlayIndicator({
  iconSize = 'small',
  iconColor = appColors.sfPrimaryColor,
  iconStyle,
}: ZUDOverlayIndicatorProps) {
  // `loaderCard` is shared with `ZUDLoader`, so a change of its size shows in both; it has no
  // background, which is added here.
  return (
    <View style={styles.layer}>
      <View style={[loaderCard, styles.card]}>
        <ActivityIndicator size={iconSize} color={iconColor} style={iconStyle} />
      </View>
    </View>
  );
}

/**
 * The layer starts at its parent's corner but takes the device's height, so a short parent doesn't
 * shorten it.
 */
const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: '100%',
    height: deviceDimensions.deviceHeight,
    zIndex: 999,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: appColors.overlayColor,
    pointerEvents: 'none',
  },
  card: { backgroundColor: appColors.white },
});
