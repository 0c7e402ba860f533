import { useState } from 'react';
import { Animated, Easing, Platform } from 'react-native';

/** Lets a part of a button give way under the finger: down to this part of its size, and back. */
export function useShrinking(to = 0.5, shrinkMs = 200) {
  const [scale] = useState(() => new Animated.Value(1));
  const scaleTo = (toValue: number, duration: number) =>
    Animated.timing(scale, {
      toValue,
      duration,
      easing: Easing.linear,
      useNativeDriver: Platform.OS !== 'web',
    }).start();
  return {
    style: { transform: [{ scale }] },
    /** For the pressable around it. */
    press: { onPressIn: () => scaleTo(to, shrinkMs), onPressOut: () => scaleTo(1, 200) },
  };
}
