import { Animated, StyleSheet } from 'react-native';

import { appColors, shadow } from '@/core/theme';

import { IconButton } from './IconButton';
import type { useStepAside } from './useStepAside';

interface ToTopButtonProps {
  /** What `useStepAside` says of it. */
  style: ReturnType<typeof useStepAside>['style'];
  onPress: () => void;
}

/** Floats in the corner of a long list and leads back to its beginning. */
export const ToTopButton = ({ style, onPress }: ToTopButtonProps) => (
  <Animated.View style={[styles.corner, style]}>
    <IconButton
      icon={{ name: 'arrow-upward' }}
      label="moveToTop"
      testID="moveToTop"
      color={appColors.sfPrimaryColor}
      style={styles.button}
      onPress={onPress}
    />
  </Animated.View>
);

const styles = StyleSheet.create({
  corner: { position: 'absolute', right: 16, bottom: 72 },
  button: { borderRadius: 22, backgroundColor: appColors.white, ...shadow(6) },
});
