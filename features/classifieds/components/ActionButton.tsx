/*
 * Draws an icon with a text as one touchable button, used both in the row under an ad and for the
 * clap on a comment. It holds no state of its own about the action: the caller passes the picture,
 * the text and the flags that fit the current state, and gets onPress back.
 */
import { Animated, Image, StyleSheet, Text } from 'react-native';

import { Touchable, useShrinking } from '@/components';
import { appColors, globalStyles, touchTarget } from '@/core/theme';

interface ActionButtonProps {
  /**
   * The number by which React Native knows a bundled picture.
   */
  image: number;
  title: string;
  onPress: () => void;
  testID?: string;
  accessibilityLabel?: string;
  /**
   * Left undefined by buttons that can't be switched on and off.
   */
  isSelected?: boolean;
  disabled?: boolean;
  /** The icon shrinks to half its size under the finger. */
  shrinks?: boolean;
  /** The text stands beside the icon instead of below. */
  isRow?: boolean;
}

/** One of the things to do with an ad or a comment. */
export function ActionButton({
  image,
  title,
  onPress,
  testID,
  accessibilityLabel = title.trim(),
  isSelected,
  disabled = false,
  shrinks = false,
  isRow = false,
}: ActionButtonProps) {
  // Called whether or not the button shrinks, since hooks must run on each render. Without the
  // press handlers below, a touch doesn't start the animation.
  const shrinking = useShrinking();
  return (
    <Touchable
      onPress={onPress}
      {...(shrinks && shrinking.press)}
      disabled={disabled}
      pressedOpacity={1}
      testID={testID}
      accessibilityLabel={accessibilityLabel}
      accessibilityState={{ disabled, selected: isSelected }}
      style={[styles.button, isRow && styles.row]}
    >
      <Animated.View style={shrinking.style}>
        <Image source={image} resizeMode="contain" style={globalStyles.icon24} accessible={false} />
      </Animated.View>
      <Text style={[globalStyles.defaultSmallText, styles.title, disabled && styles.off]}>
        {title}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    minWidth: touchTarget,
    minHeight: touchTarget,
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 3,
  },
  row: { flexDirection: 'row', alignSelf: 'flex-start' },
  title: { color: appColors.nevada, textAlign: 'center' },
  off: { color: appColors.silver },
});
