import { Image } from 'expo-image';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { Gesture, GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { appStrings } from '@/core/strings';
import { appColors, deviceDimensions, globalStyles } from '@/core/theme';

interface ZoomPagesProps {
  pictures: readonly { url: string }[];
}

const closest = 4;
/** A double tap goes to this scale and back. */
const closer = 2.5;
const turnTime = { duration: 220 };

const clamp = (value: number, least: number, most: number) => {
  'worklet';
  return Math.min(most, Math.max(least, value));
};

interface Zoom {
  scale: SharedValue<number>;
  x: SharedValue<number>;
  y: SharedValue<number>;
}

/**
 * One gesture moves the strip or, once a picture is enlarged, the picture: a scroll view around
 * zoomable pictures would compete with them for every touch.
 */
function useZoomPages(count: number) {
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

/** Pictures to page through and to look at closely. */
export function ZoomPages({ pictures }: ZoomPagesProps) {
  const { page, size, setSize, strip, zoom, turnTo, gesture } = useZoomPages(pictures.length);
  const stripStyle = useAnimatedStyle(() => ({ transform: [{ translateX: strip.get() }] }));
  const place = `${page + 1} / ${pictures.length}`;
  return (
    <GestureHandlerRootView style={styles.fill}>
      <GestureDetector gesture={gesture}>
        <View
          style={[styles.fill, styles.stage]}
          onLayout={({ nativeEvent }) => {
            const { width, height } = nativeEvent.layout;
            if (width > 0) setSize({ width, height });
          }}
          collapsable={false}
          testID="zoomPages"
          accessible
          accessibilityRole="adjustable"
          accessibilityLabel={appStrings.image}
          accessibilityValue={{ text: place }}
          accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
          onAccessibilityAction={({ nativeEvent }) =>
            turnTo(page + (nativeEvent.actionName === 'increment' ? 1 : -1))
          }
        >
          <Animated.View style={[styles.fill, stripStyle]}>
            {pictures.map(({ url }, index) =>
              // The neighbours are ready when the finger moves; the others wait.
              Math.abs(index - page) < 2 ? (
                <Page
                  key={`${url} ${index}`}
                  url={url}
                  left={index * size.width}
                  width={size.width}
                  zoom={index === page ? zoom : undefined}
                />
              ) : null,
            )}
          </Animated.View>
        </View>
      </GestureDetector>
      {pictures.length > 1 && <Text style={[globalStyles.defaultText, styles.place]}>{place}</Text>}
    </GestureHandlerRootView>
  );
}

interface PageProps {
  url: string;
  left: number;
  width: number;
  zoom?: Zoom;
}

function Page({ url, left, width, zoom }: PageProps) {
  const [isLoading, setLoading] = useState(true);
  const zoomStyle = useAnimatedStyle(() => ({
    transform: zoom
      ? [{ translateX: zoom.x.get() }, { translateY: zoom.y.get() }, { scale: zoom.scale.get() }]
      : [],
  }));
  return (
    <Animated.View style={[styles.page, { left, width }, zoomStyle]}>
      {isLoading && <ActivityIndicator size="large" color={appColors.white} />}
      <Image
        source={{ uri: url, cacheKey: url.split('?', 1)[0] }}
        contentFit="contain"
        cachePolicy="memory-disk"
        style={styles.picture}
        onLoadEnd={() => setLoading(false)}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  stage: { overflow: 'hidden' },
  page: { position: 'absolute', top: 0, bottom: 0, alignItems: 'center', justifyContent: 'center' },
  // A browser would take the picture itself along with the mouse.
  picture: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  place: { paddingVertical: 12, color: appColors.white, textAlign: 'center' },
});
