/*
 * Shows the photos as a strip of pages, with dots for the current one. `usePagedStrip` supplies
 * both the page and the props that drive the scroll view. A press reports only that a photo was
 * pressed, not which.
 */
import { ScrollView, View } from 'react-native';

import { PageDots, Touchable, usePagedStrip, ZUDImage } from '@/components';
import { appStrings } from '@/core/strings';
import { deviceDimensions } from '@/core/theme';

interface PestImageCarouselProps {
  /** Media paths. */
  postedImages: readonly string[];
  onImagePress: () => void;
}

/**
 * Used for the pages of the strip and for the photos alike; if the two differed, pages would stop
 * between photos.
 */
const width = deviceDimensions.deviceWidth;
const height = 240;

/** The photos of a pest or disease, one to a page. */
export function PestImageCarousel({ postedImages, onImagePress }: PestImageCarouselProps) {
  // Also decides the label: a single photo is just called an image, while the second of three adds
  // '2 / 3'.
  const count = postedImages.length;
  const { page, stripProps } = usePagedStrip(count, width);
  return (
    <View style={{ height }}>
      <ScrollView {...stripProps}>
        {postedImages.map((imageUrl, index) => (
          <Touchable
            key={`${imageUrl} ${index}`}
            pressedOpacity={0.9}
            onPress={() => onImagePress()}
            testID="diseasePhoto"
            accessibilityLabel={
              count > 1 ? `${appStrings.image} ${index + 1} / ${count}` : appStrings.image
            }
          >
            <ZUDImage imageUrl={imageUrl} resizeMode="cover" imageStyle={{ width, height }} />
          </Touchable>
        ))}
      </ScrollView>
      <PageDots count={count} page={page} />
    </View>
  );
}
