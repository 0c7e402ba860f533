/*
 * Shows the pictures of a tip as a strip to swipe through, with dots beneath for the current page.
 * The paging hook and the pictures share one width, so a page is exactly one picture.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { PageDots, usePagedStrip, ZUDImage } from '@/components';
import { deviceDimensions } from '@/core/theme';

import { cardMargin } from './DarkCard';

/**
 * Worked out once, when the module loads. With a screen of 360 and a margin of 20, a picture would
 * be 360 - 2 * 20 = 320 wide.
 */
const width = deviceDimensions.deviceWidth - 2 * cardMargin;

export function TipImageCarousel({ tipImages }: { tipImages: readonly string[] }) {
  const { page, stripProps } = usePagedStrip(tipImages.length, width);
  return (
    <View>
      <ScrollView {...stripProps}>
        {tipImages.map((imageUrl, index) => (
          <ZUDImage
            key={`${imageUrl} ${index}`}
            imageUrl={imageUrl}
            resizeMode="cover"
            imageStyle={styles.picture}
          />
        ))}
      </ScrollView>
      <PageDots count={tipImages.length} page={page} />
    </View>
  );
}

const styles = StyleSheet.create({ picture: { width, height: 160 } });
