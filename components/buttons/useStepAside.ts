import { useState } from 'react';
import {
  Animated,
  Platform,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';

/** Below a list that a floating button stands above, so that its last row can be seen whole. */
export const floatingButtonRoom = 76;

function createAside() {
  const scale = new Animated.Value(1);
  let last = 0;
  let isAside = false;
  return {
    /** For the button. */
    style: { transform: [{ scale }] },
    /** For the list's `onScroll`. */
    follow({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const { y } = nativeEvent.contentOffset;
      // A finger at rest trembles.
      if (Math.abs(y - last) < 8) return;
      const isReadingOn = y > last && y > 0;
      last = y;
      if (isReadingOn === isAside) return;
      isAside = isReadingOn;
      Animated.timing(scale, {
        toValue: isAside ? 0 : 1,
        duration: 200,
        useNativeDriver: Platform.OS !== 'web',
      }).start();
    },
  };
}

/**
 * Takes a floating button away while she reads on, so that it covers nothing, and brings it back when
 * she turns round. It tells only the animation, so nothing is drawn again while she scrolls.
 */
export const useStepAside = () => useState(createAside)[0];
