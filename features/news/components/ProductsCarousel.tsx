/*
 * Shows products side by side in a paged strip that moves on by a timer, with a row of dots for
 * the place reached. The page number held by usePagedStrip drives both the strip and the dots. The
 * timer runs while viewableItem equals this card's _id, so a carousel out of sight stands still.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { usePagedStrip } from '@/components';
import { appColors } from '@/core/theme';
import type { StoreProduct } from '@/features/shop';
import { useLatest } from '@/platform/useLatest';

import type { AdvertStylings } from '../types';
import { AdvertBackground, ProductAd } from './ProductAd';

interface ProductsCarouselProps {
  _id: string;
  viewableItem: string;
  products: readonly StoreProduct[];
  stylings: AdvertStylings;
  height: number;
}

const PRODUCT_MS = 4000;

/** Products of the store between the short videos; they pass by themselves while they are in sight. */
export function ProductsCarousel({
  _id,
  viewableItem,
  products,
  stylings,
  height,
}: ProductsCarouselProps) {
  const { width } = useWindowDimensions();
  // With three products the strip has pages 0 to 3, and page 3 is the copy. The dots take page %
  // count, so the copy lights the first dot.
  const count = products.length;
  // After the last one stands the first again, so that the strip always moves on.
  const { page, showPage, stripProps } = usePagedStrip(count + 1, width);
  const strip = stripProps.ref;

  // From the copy the strip jumps to x 0 without animation, which looks the same, and then moves
  // on to page 1. The interval calls goOn.current, so a change of page doesn't restart the timer.
  const goOn = useLatest(() => {
    const isAtCopy = page === count;
    if (isAtCopy) strip.current?.scrollTo({ x: 0, animated: false });
    showPage(isAtCopy ? 1 : page + 1);
  });
  // A single product has nowhere to go but its own copy, so no timer is set for it.
  const isPassing = viewableItem === _id && count > 1;
  useEffect(() => {
    if (!isPassing) return;
    const timer = setInterval(() => goOn.current(), PRODUCT_MS);
    return () => clearInterval(timer);
  }, [isPassing, goOn]);

  return (
    <View style={{ height }} testID="productsCarousel">
      <AdvertBackground stylings={stylings} />
      <ScrollView {...stripProps} style={styles.strip}>
        {[...products, ...products.slice(0, 1)].map((product, index) => (
          <View key={index} style={{ width }}>
            <ProductAd productDetails={product} stylings={stylings} height={height} />
          </View>
        ))}
      </ScrollView>
      <View style={styles.dots} aria-hidden>
        {products.map(({ productId }, index) => (
          <View key={productId} style={[styles.dot, index === page % count && styles.current]} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 6 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: appColors.white, opacity: 0.6 },
  current: { width: 24, opacity: 1 },
});
