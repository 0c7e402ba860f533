import type { ReactNode } from 'react';
import { Animated, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Icon, Touchable, useShrinking, type IconReference } from '@/components';
import { appColors, touchTarget } from '@/core/theme';

interface ShrinkingButtonProps {
  icon: IconReference;
  color?: string;
  /** The icon's size while a finger is on it, as a part of the usual one. */
  shrinksTo: number;
  onPress: () => void;
  accessibilityLabel: string;
  isSelected?: boolean;
  testID?: string;
  style?: StyleProp<ViewStyle>;
  /** Stands below or beside the icon. */
  children?: ReactNode;
}

/** An icon that gives way under the finger, with its words. */
export function ShrinkingButton({
  icon,
  color = appColors.black,
  shrinksTo,
  onPress,
  accessibilityLabel,
  isSelected,
  testID,
  style,
  children,
}: ShrinkingButtonProps) {
  const shrinking = useShrinking(shrinksTo);
  return (
    <Touchable
      pressedOpacity={0.9}
      {...shrinking.press}
      onPress={onPress}
      testID={testID}
      accessibilityLabel={accessibilityLabel}
      accessibilityState={{ selected: isSelected }}
      style={[styles.button, style]}
    >
      <Animated.View style={shrinking.style}>
        <Icon {...icon} size={20} color={color} />
      </Animated.View>
      {children}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { minHeight: touchTarget, alignItems: 'center', justifyContent: 'center' },
});
