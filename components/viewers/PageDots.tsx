/*
 * Draws a row of dots laid over the lower edge of its parent, white at `page` and light grey
 * elsewhere. It keeps no state: the caller passes the count and the zero-based page, as
 * `PostImageCarousel` does with what `usePagedStrip` returns.
 */
import { StyleSheet, Text, View } from 'react-native';

import { appColors, globalStyles } from '@/core/theme';

/** Over the bottom of a paged strip: which of its pages is shown. One page needs no dots. */
export function PageDots({ count, page }: { count: number; page: number }) {
  if (count < 2) return null;
  return (
    <View style={styles.dots} aria-hidden>
      {Array.from({ length: count }, (_, index) => (
        <Text
          key={index}
          allowFontScaling={false}
          style={[styles.dot, index === page && styles.currentDot]}
        >
          ⬤
        </Text>
      ))}
    </View>
  );
}

/**
 * The row is placed absolutely and takes no touches, so a swipe that begins on the dots still
 * reaches the strip below.
 */
const styles = StyleSheet.create({
  dots: {
    position: 'absolute',
    bottom: 5,
    alignSelf: 'center',
    flexDirection: 'row',
    gap: 5,
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderRadius: 10,
    backgroundColor: 'rgba(0,0,0,0.45)',
    pointerEvents: 'none',
  },
  dot: { ...globalStyles.defaultXSText, color: appColors.veryLightGrey },
  currentDot: { color: appColors.white },
});
