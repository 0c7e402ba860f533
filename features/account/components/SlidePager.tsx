/*
 * Shows slides in a horizontal paging list, with dots and buttons below that follow the current
 * index. The index changes in two ways: a tap on the next button sets it and scrolls the list, and
 * a swipe sets it once the list nears a whole page.
 */
import { useRef, useState, type ReactElement } from 'react';
import { FlatList, StyleSheet, View, type LayoutChangeEvent } from 'react-native';

import { Touchable } from '@/components';
import { appColors, deviceDimensions } from '@/core/theme';

interface SlidePagerProps<Slide> {
  slides: readonly Slide[];
  renderSlide: (slide: Slide) => ReactElement;
  /** Drawn as a button that turns the page. */
  nextButton: ReactElement;
  /** In its place on the last slide. */
  doneButton: ReactElement;
  /**
   * Drawn on every slide just as given, like doneButton on the last one, so both must bring their
   * own press handling; only nextButton is wrapped in a Touchable.
   */
  skipButton: ReactElement;
}

/** Slides to swipe through, with a dot for each and the way on below. */
export function SlidePager<Slide>({
  slides,
  renderSlide,
  nextButton,
  doneButton,
  skipButton,
}: SlidePagerProps<Slide>) {
  const list = useRef<FlatList<Slide>>(null);
  const [index, setIndex] = useState(0);
  // Starts from the device's size and takes the list's own after layout. Slide width, item offsets
  // and scroll position must all use this width, or pages and index drift apart.
  const [{ width, height }, setSize] = useState({
    width: deviceDimensions.deviceWidth as number,
    height: deviceDimensions.deviceHeight as number,
  });
  // With no slides this is 0 >= -1, so the done button is shown.
  const isLast = index >= slides.length - 1;

  const showNext = () => {
    // Set at once rather than on arrival, so a second tap during the animation goes one slide
    // further: at width 400, to 800 rather than 400 again.
    setIndex(index + 1);
    list.current?.scrollToOffset({ offset: (index + 1) * width, animated: true });
  };
  return (
    <View style={styles.pager}>
      <FlatList
        ref={list}
        style={styles.slides}
        onLayout={({ nativeEvent }: LayoutChangeEvent) => setSize(nativeEvent.layout)}
        data={slides}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        keyExtractor={(_, position) => String(position)}
        renderItem={({ item }) => <View style={{ width, height }}>{renderSlide(item)}</View>}
        getItemLayout={(_, position) => ({
          length: width,
          offset: width * position,
          index: position,
        })}
        scrollEventThrottle={100}
        onScroll={({ nativeEvent }) => {
          // At width 400, an offset of 410 gives 1.025 and sets index 1, while 600 gives 1.5 and
          // leaves the index alone.
          const position = nativeEvent.contentOffset.x / width;
          // Only where it has come to rest: a turn by the button passes through the middle.
          if (Math.abs(position - Math.round(position)) < 0.05) setIndex(Math.round(position));
        }}
      />
      <View style={styles.dots}>
        {slides.map((_, position) => (
          <View key={position} style={[styles.dot, position === index && styles.currentDot]} />
        ))}
      </View>
      <View style={styles.buttons}>
        {skipButton}
        {isLast ? (
          doneButton
        ) : (
          <Touchable onPress={showNext} hitSlop={5}>
            {nextButton}
          </Touchable>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  pager: { flex: 1 },
  slides: { flex: 1 },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 8, padding: 15 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: appColors.lightGrey },
  currentDot: { width: 20, backgroundColor: appColors.sfPrimaryColor },
  buttons: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
    paddingHorizontal: 20,
  },
});
