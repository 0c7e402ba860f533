/*
 * Draws one news item as a page of the given height, with the picture on top and the text below.
 * It loads nothing and takes no presses.
 */
import { StyleSheet, Text, View } from 'react-native';

import { CutText, ZUDImage } from '@/components';
import { getDateShortMonthYearWithHyphen } from '@/core/dates';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';

import type { NewsInsert } from '../types';

/** News between the short videos. */
export function NewsCard({
  title,
  shortDescription,
  imageUrl,
  publishedBy,
  publishedOn,
  height,
}: NewsInsert & { height: number }) {
  // Either part may be missing. filter(Boolean) drops it before the join, so the bar appears only
  // between two parts that are there, and with neither the line is empty.
  const source = [
    publishedBy && `${appStrings.publishedby} ${publishedBy}`,
    publishedOn && getDateShortMonthYearWithHyphen(publishedOn),
  ];
  // Everything follows from the height: a page of 700 gets a picture of 280 and up to 10 lines of
  // text, while one of 640 gets 256 and 8 lines, so that the text fits.
  return (
    <View style={[styles.page, { height }]} testID="reelNews">
      <ZUDImage
        imageUrl={imageUrl}
        resizeMode="cover"
        imageStyle={[styles.picture, { height: height * 0.4 }]}
      />
      <View style={styles.text}>
        <CutText numberOfLines={3} style={globalStyles.header4Style}>
          {title}
        </CutText>
        <Text style={[globalStyles.defaultText, styles.source]}>
          {source.filter(Boolean).join(' | ')}
        </Text>
        <CutText numberOfLines={height <= 640 ? 8 : 10} style={globalStyles.defaultText}>
          {shortDescription}
        </CutText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: appColors.white },
  picture: { width: '100%', backgroundColor: appColors.solitude1 },
  text: { gap: 10, padding: 20 },
  source: { color: appColors.nevada },
});
