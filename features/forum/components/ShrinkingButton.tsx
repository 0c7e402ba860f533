import { useState, type ReactNode } from 'react';
import {
  Animated,
  Easing,
  Platform,
  StyleSheet,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { Icon, Touchable, type IconReference } from '@/components';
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
  const [scale] = useState(() => new Animated.Value(1));
  const scaleTo = (toValue: number) =>
    Animated.timing(scale, {
      toValue,
      duration: 200,
      easing: Easing.linear,
      useNativeDriver: Platform.OS !== 'web',
    }).start();
  return (
    <Touchable
      pressedOpacity={0.9}
      onPressIn={() => scaleTo(shrinksTo)}
      onPressOut={() => scaleTo(1)}
      onPress={onPress}
      testID={testID}
      accessibilityLabel={accessibilityLabel}
      accessibilityState={{ selected: isSelected }}
      style={[styles.button, style]}
    >
      <Animated.View style={{ transform: [{ scale }] }}>
        <Icon {...icon} size={20} color={color} />
      </Animated.View>
      {children}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { minHeight: touchTarget, alignItems: 'center', justifyContent: 'center' },
});
