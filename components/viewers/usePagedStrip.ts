import { useCallback, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';

/** Follows a horizontal strip whose pages are as wide as itself. */
export function usePagedStrip(count: number, pageWidth: number) {
  const strip = useRef<ScrollView>(null);
  const [page, setPage] = useState(0);
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    // Widths are fractions on many screens, so a page seldom stands exactly at its place.
    setPage(Math.round(nativeEvent.contentOffset.x / pageWidth));
  const showPage = useCallback(
    (next: number) => strip.current?.scrollTo({ x: next * pageWidth, animated: true }),
    [pageWidth],
  );
  return {
    /** The strip can have lost pages since it was last scrolled. */
    page: Math.max(0, Math.min(page, count - 1)),
    showPage,
    stripProps: {
      ref: strip,
      onScroll,
      scrollEventThrottle: 16,
      horizontal: true,
      pagingEnabled: true,
      showsHorizontalScrollIndicator: false,
    },
  };
}
