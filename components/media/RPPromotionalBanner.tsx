/*
 * Draws a promotional card: a picture over a strip with the banner's name and, where there is one,
 * a label in a chip. A press hands the record back to the list together with `bannerFrom`, so that
 * one handler can tell several lists apart. The card has no state, and `memo` skips its redraw
 * while the props stay identical.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { appColors, appFonts, globalStyles, shadow } from '@/core/theme';

import { Touchable } from '../buttons/Touchable';
import { ZUDImage } from './ZUDImage';

export interface PromotionalBannerRecord {
  id?: string | number;
  /**
   * Just the first entry is drawn. With null or an empty list the picture's box stays empty but
   * keeps its height.
   */
  bannerMedia?: string[] | null;
  bannerName?: string;
  label?: string;
  bannerDimensions?: { height?: number } | null;
}

interface RPPromotionalBannerProps<Banner extends PromotionalBannerRecord> {
  bannerData: Banner;
  onBannerClick?: (banner: Banner, bannerFrom?: string) => void;
  /** Names the list that shows the banner; handed back as it is. */
  bannerFrom?: string;
}

const usualHeight = 130;

function BannerCard<Banner extends PromotionalBannerRecord>({
  bannerData,
  onBannerClick,
  bannerFrom,
}: RPPromotionalBannerProps<Banner>) {
  const { bannerMedia, bannerName, label, bannerDimensions } = bannerData;
  // `||` rather than `??`, so that a height of 0 also falls back to 130 instead of hiding the
  // picture; a height of 200 is used as it is.
  const height = bannerDimensions?.height || usualHeight;
  // The spoken name leaves out what is missing: "Seeds" and "New" give "Seeds, New", "Seeds" alone
  // has no comma. `!!label` turns an empty label into false, as React Native takes no bare string
  // outside a `Text`.
  return (
    <Touchable
      pressedOpacity={0.9}
      onPress={() => onBannerClick?.(bannerData, bannerFrom)}
      accessibilityLabel={[bannerName, label].filter(Boolean).join(', ')}
      style={styles.card}
    >
      <ZUDImage imageUrl={bannerMedia?.[0]} imageStyle={[styles.picture, { height }]} />
      <View style={styles.strip}>
        <Text style={[globalStyles.titleStyle, styles.name]}>{bannerName}</Text>
        {!!label && (
          <View style={styles.chip}>
            <Text style={[globalStyles.defaultSmallText, styles.label]}>{label}</Text>
          </View>
        )}
      </View>
    </Touchable>
  );
}

/** The promotional card between the entries of a list. */
export const RPPromotionalBanner = memo(BannerCard) as typeof BannerCard;

const styles = StyleSheet.create({
  card: { marginBottom: 10, backgroundColor: appColors.white, ...shadow(3) },
  picture: { width: '100%' },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 8,
    paddingHorizontal: 15,
    backgroundColor: appColors.mediumGreen,
  },
  name: { flex: 1, color: appColors.white, textTransform: 'capitalize' },
  chip: {
    maxWidth: '50%',
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: appColors.sfSecondaryColor,
  },
  label: { fontFamily: appFonts.boldFont, textAlign: 'center' },
});
