/*
 * Holds the parts that news views share: the source line, the share button and the picture. The
 * source line and the button belong together, as one leaves room for the other.
 */
import { StyleSheet, View } from 'react-native';

import { CutText, ZUDImage, ZUDShare } from '@/components';
import { appColors, globalStyles, isNarrowPhone, touchTarget } from '@/core/theme';

import type { NewsData } from '../types';

/** Where the news come from, above its title. On its right is room for the share button. */
export function NewsSource({ news }: { news: NewsData }) {
  // The icon is 30 high and its width follows the ratio: 120 by 60 gives 2, so 60 wide. A missing
  // or zero size counts as 1, which avoids dividing by zero, and without both sizes the icon is
  // square.
  const { iconUrl, iconWidth, iconHeight, sourceName, isSourceNameRequired } = news;
  return (
    <View style={styles.source}>
      {!!iconUrl && (
        <ZUDImage
          imageUrl={iconUrl}
          imageStyle={{ height: 30, aspectRatio: (iconWidth || 1) / (iconHeight || 1) }}
        />
      )}
      {isSourceNameRequired && (
        <CutText numberOfLines={1} style={[globalStyles.defaultText, styles.name]}>
          {sourceName}
        </CutText>
      )}
    </View>
  );
}

/**
 * Placed absolutely, so it needs a parent whose top right corner is that of the NewsSource row.
 */
export const ShareNews = ({ news }: { news: NewsData }) => (
  <ZUDShare
    linkType="news"
    linkId={String(news.id)}
    linkFormat="UNGUESSABLE"
    linkName="Ravko Tivoran News"
    iconColor={appColors.nevada}
    containerStyle={styles.share}
  />
);

export const NewsPicture = ({ news }: { news: NewsData }) => (
  <ZUDImage imageUrl={news.imageUrl} resizeMode="cover" imageStyle={styles.picture} />
);

/**
 * The row's minHeight holds the place of the share button even when there is neither icon nor
 * name.
 */
const styles = StyleSheet.create({
  source: {
    minHeight: touchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    // As wide as the longest word for sharing.
    paddingRight: 75,
  },
  name: { flex: 1, color: appColors.nevada },
  share: { position: 'absolute', top: 0, right: 12 },
  picture: {
    width: '100%',
    height: isNarrowPhone ? 180 : 200,
    backgroundColor: appColors.solitude1,
  },
});
