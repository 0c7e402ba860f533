/*
 * Shows the first picture of a banner across the full width and hands the whole banner back when
 * it is pressed.
 */
import { StyleSheet } from 'react-native';

import { Touchable, ZUDImage } from '@/components';
import { appColors } from '@/core/theme';
import type { BannerData } from '@/features/shop';

interface MapBannerProps {
  bannerData: BannerData;
  onBannerClick: (banner: BannerData) => void;
}

export function MapBanner({ bannerData, onBannerClick }: MapBannerProps) {
  // A height that is missing, zero or not a number falls back to 130: "200" gives 200, while
  // "200px" becomes NaN and gives 130.
  const height = Number(bannerData.bannerDimensions?.height) || 130;
  return (
    <Touchable
      pressedOpacity={0.9}
      onPress={() => onBannerClick(bannerData)}
      testID="mapBanner"
      accessibilityLabel={bannerData.bannerName}
      style={styles.band}
    >
      <ZUDImage imageUrl={bannerData.bannerMedia?.[0]} imageStyle={{ width: '100%', height }} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  band: { paddingVertical: 4, backgroundColor: appColors.clearDay },
});
