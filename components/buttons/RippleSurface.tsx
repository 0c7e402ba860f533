import { useCallback, useState, type ReactNode } from 'react';
import {
  Animated,
  Easing,
  Platform,
  Pressable,
  StyleSheet,
  View,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

const rippleTime = 500;
const rippleOpacity = 0.65;

export interface RippleSurfaceProps extends Omit<PressableProps, 'style' | 'children'> {
  rippleColor: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Spreads from the middle of the surface; drawn only while it lasts. */
function useRipple() {
  const [progress, setProgress] = useState<Animated.Value>();
  const start = useCallback(() => {
    const value = new Animated.Value(0);
    setProgress(value);
    Animated.timing(value, {
      toValue: 1,
      duration: rippleTime,
      easing: Easing.out(Easing.quad),
      useNativeDriver: Platform.OS !== 'web',
    }).start(() => setProgress((current) => (current === value ? undefined : current)));
  }, []);
  return { progress, start };
}

/** The pressable ground of the kit's buttons. */
export function RippleSurface({
  rippleColor,
  style,
  children,
  onPressIn,
  ...pressable
}: RippleSurfaceProps) {
  const { progress, start } = useRipple();
  return (
    <Pressable
      accessibilityRole="button"
      {...pressable}
      onPressIn={(event) => {
        start();
        onPressIn?.(event);
      }}
      style={({ pressed }) => [style, styles.clip, pressed && styles.pressed]}
    >
      {progress && (
        <View style={styles.layer}>
          <Animated.View
            style={[
              styles.circle,
              {
                backgroundColor: rippleColor,
                opacity: progress.interpolate({
                  inputRange: [0, 1],
                  outputRange: [rippleOpacity, 0],
                }),
                transform: [{ scale: progress }],
              },
            ]}
          />
        </View>
      )}
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  clip: { overflow: 'hidden' },
  pressed: { opacity: 0.88 },
  layer: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  circle: { width: '115%', aspectRatio: 1, borderRadius: 9999 },
});
