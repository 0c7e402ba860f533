import { useState } from 'react';
import { Animated } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';

import { deviceDimensions } from '@/core/theme';

const closest = 4;
/** A double tap goes to this scale and back. */
const closer = 2.5;
const TURN_MS = 220;

const clamp = (value: number, least: number, most: number) =>
  Math.min(most, Math.max(least, value));

/** A value of a drawing that also knows where it stands, which the next gesture goes on from. */
class Moving extends Animated.Value {
  private now: number;

  constructor(start: number) {
    super(start);
    this.now = start;
    this.addListener(({ value }) => (this.now = value));
  }

  get = () => this.now;

  slideTo(toValue: number) {
    Animated.timing(this, { toValue, duration: TURN_MS, useNativeDriver: false }).start();
  }
}

/** Holds what a gesture has begun with. */
function createNote<Value>(start: Value) {
  let now = start;
  return { get: () => now, set: (next: Value) => void (now = next) };
}

export interface Zoom {
  scale: Animated.Value;
  x: Animated.Value;
  y: Animated.Value;
}

/**
 * One gesture moves the strip or, once a picture is enlarged, the picture: a scroll view around
 * zoomable pictures would compete with them for every touch.
 */
export function useZoomPages(count: number) {
  const [size, setSize] = useState({ width: deviceDimensions.deviceWidth, height: 1 });
  const [page, setPage] = useState(0);
  const { width, height } = size;

  const [{ strip, scale, x, y, pinched, moved }] = useState(() => ({
    strip: new Moving(0),
    scale: new Moving(1),
    x: new Moving(0),
    y: new Moving(0),
    pinched: createNote({ scale: 1, x: 0, y: 0 }),
    moved: createNote({ x: 0, y: 0 }),
  }));

  /** The picture's edge stops at the screen's. */
  const hold = (place: number, length: number, atScale: number) => {
    const room = (length * (atScale - 1)) / 2;
    return clamp(place, -room, room);
  };
  const moveTo = (nextX: number, nextY: number) => {
    x.setValue(hold(nextX, width, scale.get()));
    y.setValue(hold(nextY, height, scale.get()));
  };
  const zoomTo = (next: number, aroundX = 0, aroundY = 0) => {
    scale.slideTo(next);
    x.slideTo(hold(-aroundX * (next - 1), width, next));
    y.slideTo(hold(-aroundY * (next - 1), height, next));
  };
  const turnTo = (next: number) => {
    strip.slideTo(-next * width);
    if (next !== page) {
      scale.setValue(1);
      x.setValue(0);
      y.setValue(0);
      setPage(next);
    }
  };

  const pinch = Gesture.Pinch()
    .onStart(({ focalX, focalY }) => {
      // The spot of the picture, counted from its middle, that stays between the fingers.
      pinched.set({
        scale: scale.get(),
        x: (focalX - width / 2 - x.get()) / scale.get(),
        y: (focalY - height / 2 - y.get()) / scale.get(),
      });
    })
    .onUpdate((event) => {
      const from = pinched.get();
      const next = clamp(from.scale * event.scale, 1, closest);
      scale.setValue(next);
      moveTo(event.focalX - width / 2 - from.x * next, event.focalY - height / 2 - from.y * next);
    })
    .onEnd(() => {
      if (scale.get() < 1.05) zoomTo(1);
    });
  const pan = Gesture.Pan()
    .onStart(() => {
      moved.set({ x: x.get(), y: y.get() });
    })
    .onUpdate(({ translationX, translationY, numberOfPointers }) => {
      if (numberOfPointers > 1) {
        // Two fingers are the pinch's; the one that stays goes on from where they left the picture.
        moved.set({ x: x.get() - translationX, y: y.get() - translationY });
      } else if (scale.get() > 1) {
        moveTo(moved.get().x + translationX, moved.get().y + translationY);
      } else {
        const isAtEnd = translationX > 0 ? page === 0 : page === count - 1;
        strip.setValue(-page * width + translationX * (isAtEnd ? 0.3 : 1));
      }
    })
    .onEnd(({ velocityX }) => {
      if (scale.get() > 1) {
        // A second finger may have come while the strip was on its way.
        strip.slideTo(-page * width);
        return;
      }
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
