import { useState } from 'react';
import {
  Animated,
  Platform,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';

/** Size of the button while the page rests at its top: it fits into the corner beside the tiles. */
const small = 0.55;

/** A finger at rest trembles. */
const tremble = 8;

function createAside() {
  const scale = new Animated.Value(small);
  const translateX = scale.interpolate({ inputRange: [small, 1], outputRange: [25, 0] });
  const translateY = scale.interpolate({ inputRange: [small, 1], outputRange: [23, 0] });
  let size = small;
  let last = 0;
  return {
    /** For the button. */
    style: { transform: [{ translateX }, { translateY }, { scale }] },
    /** For the list's `onScroll`. */
    follow({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const { y } = nativeEvent.contentOffset;
      const isAtTop = y < tremble;
      if (!isAtTop && Math.abs(y - last) < tremble) return;
      const next = isAtTop ? small : y > last ? 0 : 1;
      last = y;
      if (next === size) return;
      size = next;
      Animated.timing(scale, {
        toValue: size,
        duration: 200,
        useNativeDriver: Platform.OS !== 'web',
      }).start();
    },
  };
}

/**
 * Keeps a floating button small at the edge while the page rests at its top, takes it away while she
 * reads on, so that it covers nothing, and brings it out when she turns round. It tells only the animation,
 * so nothing is drawn again while she scrolls.
 */
export const useStepAside = () => useState(createAside)[0];
