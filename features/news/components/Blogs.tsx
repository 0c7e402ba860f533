/*
 * Shows the blog articles as a paged list of cards, with promotions among them. usePages asks for
 * pages through fetchBlogsApi, while the articles shown are read from ravkoOmbrel.blogs in the
 * store. An article's cursor is both its key in the list and the point from which the next page is
 * asked for. Pressing a card hands the parent an address and the article, and the card's share
 * button gets an address of its own for the same handle.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { CutText, Icon, Touchable, usePages, ZUDImage, ZUDList, ZUDShare } from '@/components';
import { getDateMonthYearFromDateTimeWithHyphen } from '@/core/dates';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, appFonts, globalStyles, isNarrowPhone, touchTarget } from '@/core/theme';
import { drawFirstInsert } from '@/core/utils';
import { promotionsBelow } from '@/features/shop';

import { fetchBlogsApi } from '../actions';
import { getPressedBlogAddress, getSharedBlogAddress } from '../blogAddress';
import type { BlogArticle } from '../types';

/**
 * Drawn once when the module loads, so the promotions keep their places when the list renders or
 * mounts again.
 */
const firstInsert = drawFirstInsert();
const getKey = ({ cursor }: BlogArticle) => cursor;

type OpenBlog = (address: string, article: BlogArticle) => void;

export function Blogs({ onBlogPress }: { onBlogPress: OpenBlog }) {
  const dispatch = useAppDispatch();
  const language = useAppSelector(({ auth }) => auth.selectedLanguage);
  const pageSize = useAppSelector(({ auth }) => auth.appSettings.blogsPageSize);
  // The language is what the pages are asked for, with an empty string until one is chosen.
  const pages = usePages({
    question: language ?? '',
    // The service goes on from a cursor, so the last article's is sent with the page number. The
    // first page has no last article and sends an empty cursor.
    loadPage: (page, signal, last) =>
      dispatch(fetchBlogsApi(page, pageSize, last?.cursor ?? '', signal)),
    pageSize,
    getKey,
    select: ({ ravkoOmbrel }) => ravkoOmbrel.blogs,
    held: 'show',
  });
  return (
    <ZUDList
      {...pages}
      keyExtractor={getKey}
      renderItem={({ item }) => <BlogCard article={item} onPress={onBlogPress} />}
      renderBelow={promotionsBelow(firstInsert, pageSize, 'ravkoTivoranBlogsBanners')}
      emptyText={appStrings.noblogsfound}
    />
  );
}

/**
 * memo skips a card whose article and onPress are the same as before. A parent that passes a new
 * onBlogPress at every render makes all the cards on show render again.
 */
const BlogCard = memo(function BlogCard({
  article,
  onPress,
}: {
  article: BlogArticle;
  onPress: OpenBlog;
}) {
  // The address to open is worked out at the press, from the store as it is then. The one to share
  // is worked out when the card renders.
  const { title, image, content, publishedAt, handle } = article.node;
  return (
    <View style={styles.card}>
      <Touchable
        pressedOpacity={0.8}
        onPress={() => onPress(getPressedBlogAddress(handle), article)}
        testID="blogItem"
      >
        <CutText numberOfLines={2} style={[globalStyles.titleStyle, styles.inset]}>
          {title}
        </CutText>
        {!!image && (
          <ZUDImage imageUrl={image.src} resizeMode="cover" imageStyle={styles.picture} />
        )}
        <CutText numberOfLines={3} style={[globalStyles.defaultText, styles.inset]}>
          {content}
        </CutText>
        <View style={[styles.more, styles.inset]}>
          <Text style={[globalStyles.defaultText, styles.moreText]}>{appStrings.knowmore}</Text>
          <Icon name="arrow-forward" size={16} color={appColors.sfPrimaryColor} />
        </View>
        <Text style={[globalStyles.defaultSmallText, styles.date]}>
          {`${appStrings.publishedon} ${getDateMonthYearFromDateTimeWithHyphen(publishedAt)}`}
        </Text>
      </Touchable>
      <ZUDShare
        linkType="blogs"
        linkId={getSharedBlogAddress(handle)}
        linkFormat="UNGUESSABLE"
        linkName="Ravko Tivoran Blog"
        iconColor={appColors.nevada}
        containerStyle={styles.share}
      />
    </View>
  );
});

/**
 * The share button lies over the card's lower right corner, beside the Touchable and not in it, so
 * pressing it doesn't open the article. The date's right padding of 70 keeps the text out from
 * under it.
 */
const styles = StyleSheet.create({
  card: { marginBottom: 10, paddingTop: 14, backgroundColor: appColors.white },
  inset: { paddingHorizontal: 15 },
  picture: {
    width: '100%',
    height: isNarrowPhone ? 200 : 220,
    marginVertical: 10,
    backgroundColor: appColors.solitude1,
  },
  more: { flexDirection: 'row', alignItems: 'center', gap: 5, paddingTop: 8 },
  moreText: { fontFamily: appFonts.mediumFont, color: appColors.sfPrimaryColor },
  date: {
    minHeight: touchTarget,
    paddingLeft: 15,
    paddingRight: 70,
    paddingVertical: 14,
    color: appColors.nevada,
  },
  share: { position: 'absolute', bottom: 0, right: 12 },
});
