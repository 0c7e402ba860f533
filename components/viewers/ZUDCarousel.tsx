/*
 * Shows a row of pictures one page at a time, with dots below once there are two or more.
 * `usePagedStrip` works out the page from the scroll offset, and both the highlighted dot and the
 * automatic turn start from that page. The strip measures itself, and the measured width sets the
 * width of the pages, the scroll targets and the page arithmetic together, so these have to stay
 * equal.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import type { ImageStyle } from 'expo-image';

import { appStrings } from '@/core/strings';
import { appColors, deviceDimensions } from '@/core/theme';
import { useLatest } from '@/platform/useLatest';

import { Touchable } from '../buttons/Touchable';
import { ZUDImage, type ZUDImageProps } from '../media/ZUDImage';
import { useIsScreenInFront } from '../screen/useIsScreenInFront';
import { usePagedStrip } from './usePagedStrip';

export interface CarouselItem {
  /**
   * Key of both the page and its dot, so it must be unique within the data; the index stands in
   * when it is missing.
   */
  id?: string | number;
  imageUrl?: string | null;
  /** The first one goes before `imageUrl`. */
  bannerMedia?: string[] | null;
}

interface ZUDCarouselProps<Item extends CarouselItem> {
  carouselData: readonly Item[];
  isAutoScroll?: boolean;
  onBannerPress?: (item: Item) => void;
  /**
   * `mainContainer` and `dotsContainer` replace the default container and dot placement, while
   * `imageStyle` is laid over the default picture style and can override its size.
   */
  style?: {
    mainContainer?: StyleProp<ViewStyle>;
    imageStyle?: StyleProp<ImageStyle>;
    dotsContainer?: StyleProp<ViewStyle>;
  };
  imageResizeMode?: ZUDImageProps['resizeMode'];
  /** Stands in place of every dot. */
  icon?: ReactNode;
}

const timePerPage = 6000;

/** Pictures to page through, by hand or by themselves. */
export function ZUDCarousel<Item extends CarouselItem>({
  carouselData,
  isAutoScroll = false,
  onBannerPress,
  style,
  imageResizeMode = 'contain',
  icon,
}: ZUDCarouselProps<Item>) {
  const count = carouselData.length;
  // The device's width lets the pages be drawn before the first layout has been measured.
  const [width, setWidth] = useState(deviceDimensions.deviceWidth);
  const { page, showPage, stripProps } = usePagedStrip(count, width);

  const isInFront = useIsScreenInFront();
  // After the last page it goes back to the first: with 3 pages, page 2 gives (2 + 1) % 3 = 0. The
  // timer calls it through `turn.current`, so a new page or width does not restart the wait.
  const turn = useLatest(() => showPage((page + 1) % count));
  // A new `carouselData` array restarts the interval, even with the same items in it, so a caller
  // that builds the array on each render keeps putting off the turn.
  useEffect(() => {
    if (!isAutoScroll || !isInFront || carouselData.length < 2) return;
    const timer = setInterval(() => turn.current(), timePerPage);
    return () => clearInterval(timer);
  }, [isAutoScroll, isInFront, carouselData, turn]);

  // On a device 400 wide, a strip of 400 gets pictures of 370, and a strip of 300 gets pictures of
  // 300.
  const imageWidth = Math.min(width, deviceDimensions.deviceWidth - 30);
  return (
    <View style={style?.mainContainer ?? styles.container}>
      <ScrollView
        {...stripProps}
        style={styles.strip}
        onLayout={({ nativeEvent }) => {
          // A width of zero is ignored, since the scroll offset is divided by this width to find
          // the page.
          if (nativeEvent.layout.width > 0) setWidth(nativeEvent.layout.width);
        }}
      >
        {carouselData.map((item, index) => (
          <Touchable
            key={item.id ?? index}
            pressedOpacity={0.9}
            onPress={() => onBannerPress?.(item)}
            testID="carouselPage"
            accessibilityLabel={`${appStrings.image} ${index + 1} / ${count}`}
            style={[styles.page, { width }]}
          >
            <ZUDImage
              imageUrl={item.bannerMedia?.[0] ?? item.imageUrl}
              resizeMode={imageResizeMode}
              imageStyle={[styles.picture, { width: imageWidth }, style?.imageStyle]}
            />
          </Touchable>
        ))}
      </ScrollView>
      {count > 1 && (
        <View style={[styles.dots, style?.dotsContainer ?? styles.dotsPlace]} aria-hidden>
          {carouselData.map((item, index) => (
            <View key={item.id ?? index}>
              {icon ?? <View style={[styles.dot, index === page && styles.currentDot]} />}
            </View>
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { alignItems: 'center', backgroundColor: appColors.white },
  strip: { width: '100%', flexGrow: 0 },
  page: { alignItems: 'center', justifyContent: 'center' },
  picture: { height: 130, borderRadius: 10 },
  dots: { flexDirection: 'row', gap: 2 },
  dotsPlace: { marginTop: 8, justifyContent: 'center', alignItems: 'center' },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: appColors.borderColor },
  currentDot: { width: 20, backgroundColor: appColors.mediumGreen },
});
