import { useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useSharedValue, withTiming, type SharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { deviceDimensions } from '@/core/theme';

const closest = 4;
/** A double tap goes to this scale and back. */
const closer = 2.5;
const turnTime = { duration: 220 };

const clamp = (value: number, least: number, most: number) => {
  'worklet';
  return Math.min(most, Math.max(least, value));
};

export interface Zoom {
  scale: SharedValue<number>;
  x: SharedValue<number>;
  y: SharedValue<number>;
}

/**
 * One gesture moves the strip or, once a picture is enlarged, the picture: a scroll view around
 * zoomable pictures would compete with them for every touch.
 */
export function useZoomPages(count: number) {
  const [size, setSize] = useState({ width: deviceDimensions.deviceWidth, height: 1 });
  const [page, setPage] = useState(0);
  const { width, height } = size;

  const strip = useSharedValue(0);
  const scale = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const start = useSharedValue({ x: 0, y: 0 });
  const held = useSharedValue({ scale: 1, x: 0, y: 0 });

  /** The picture's edge stops at the screen's. */
  const hold = (place: number, length: number, atScale: number) => {
    'worklet';
    const room = (length * (atScale - 1)) / 2;
    return clamp(place, -room, room);
  };
  const moveTo = (nextX: number, nextY: number) => {
    'worklet';
    x.set(hold(nextX, width, scale.get()));
    y.set(hold(nextY, height, scale.get()));
  };
  const zoomTo = (next: number, aroundX = 0, aroundY = 0) => {
    'worklet';
    scale.set(withTiming(next, turnTime));
    x.set(withTiming(hold(-aroundX * (next - 1), width, next), turnTime));
    y.set(withTiming(hold(-aroundY * (next - 1), height, next), turnTime));
  };
  const turnTo = (next: number) => {
    'worklet';
    strip.set(withTiming(-next * width, turnTime));
    if (next !== page) {
      scale.set(1);
      x.set(0);
      y.set(0);
      scheduleOnRN(setPage, next);
    }
  };

  const pinch = Gesture.Pinch()
    .onStart(({ focalX, focalY }) => {
      // The spot of the picture, counted from its middle, that stays between the fingers.
      held.set({
        scale: scale.get(),
        x: (focalX - width / 2 - x.get()) / scale.get(),
        y: (focalY - height / 2 - y.get()) / scale.get(),
      });
    })
    .onUpdate((event) => {
      const next = clamp(held.get().scale * event.scale, 1, closest);
      scale.set(next);
      moveTo(
        event.focalX - width / 2 - held.get().x * next,
        event.focalY - height / 2 - held.get().y * next,
      );
    })
    .onEnd(() => {
      if (scale.get() < 1.05) zoomTo(1);
    });
  const pan = Gesture.Pan()
    .onStart(() => start.set({ x: x.get(), y: y.get() }))
    .onUpdate(({ translationX, translationY, numberOfPointers }) => {
      if (numberOfPointers > 1) {
        // Two fingers are the pinch's; the one that stays goes on from where they left the picture.
        start.set({ x: x.get() - translationX, y: y.get() - translationY });
      } else if (scale.get() > 1) {
        moveTo(start.get().x + translationX, start.get().y + translationY);
      } else {
        const isAtEnd = translationX > 0 ? page === 0 : page === count - 1;
        strip.set(-page * width + translationX * (isAtEnd ? 0.3 : 1));
      }
    })
    .onEnd(({ velocityX }) => {
      if (scale.get() > 1) return;
      const way = strip.get() + page * width;
      const isTurn = Math.abs(way) > width / 4 || way * velocityX > 6000;
      turnTo(clamp(page - (isTurn ? Math.sign(way) : 0), 0, count - 1));
    });
  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    // Two quick strokes are no taps.
    .maxDistance(20)
    .onEnd((event) => {
      if (scale.get() > 1) zoomTo(1);
      else zoomTo(closer, event.x - width / 2, event.y - height / 2);
    });

  return {
    page,
    size,
    setSize,
    strip,
    zoom: { scale, x, y },
    turnTo: (next: number) => turnTo(clamp(next, 0, count - 1)),
    gesture: Gesture.Simultaneous(pinch, pan, doubleTap),
  };
}
