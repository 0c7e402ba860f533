/*
 * Lays pictures side by side on a strip that is moved by a transform instead of a scroll view.
 * `useZoomPages` owns the page, the measured size, the animated values and the gesture; this
 * component reports its layout back through `setSize` and draws what the hook returns.
 * Accessibility actions turn pages through the same `turnTo`, which clamps at both ends.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { ActivityIndicator, Animated, StyleSheet, Text, View } from 'react-native';
import { GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';

import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';

import { useZoomPages, type Zoom } from './useZoomPages';

interface ZoomPagesProps {
  pictures: readonly { url: string }[];
}

/** Pictures to page through and to look at closely. */
export function ZoomPages({ pictures }: ZoomPagesProps) {
  const { page, size, setSize, strip, zoom, turnTo, gesture } = useZoomPages(pictures.length);
  const place = `${page + 1} / ${pictures.length}`;
  return (
    <GestureHandlerRootView style={styles.fill}>
      <GestureDetector gesture={gesture}>
        <View
          style={[styles.fill, styles.stage]}
          onLayout={({ nativeEvent }) => {
            const { width, height } = nativeEvent.layout;
            // Page places and the strip's travel are multiples of this width, so a zero would
            // stack the pages on top of each other.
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
          <Animated.View style={[styles.fill, { transform: [{ translateX: strip }] }]}>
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
  /**
   * Distance from the start of the strip: with a width of 400, page 2 stands at 800 and shows when
   * the strip is at -800.
   */
  left: number;
  width: number;
  /**
   * Given to the current page only. There is one set of zoom values for the whole strip, so a
   * neighbour that got it too would grow along.
   */
  zoom?: Zoom;
}

/**
 * The cache key is the address up to the first `?`, so `a.jpg?v=1` and `a.jpg?v=2` share one
 * stored picture.
 */
function Page({ url, left, width, zoom }: PageProps) {
  // Starts anew whenever the page comes back within one place of the current one. `onLoadEnd` also
  // fires after a failed load, so the spinner does not turn forever.
  const [isLoading, setLoading] = useState(true);
  // Moving is listed before scaling so that `x` and `y` stay in screen points: an `x` of 50 shifts
  // the picture by 50 at scale 2.5 too, which the edge limits in `useZoomPages` count on.
  const transform = zoom && [{ translateX: zoom.x }, { translateY: zoom.y }, { scale: zoom.scale }];
  return (
    <Animated.View style={[styles.page, { left, width, transform }]}>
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
