/*
 * Shows the article whose id stands in the route. The read dispatches the fetch, its selector
 * takes the article from the store, and ReadState hands what was found to Article, which draws
 * source, title, picture, date and HTML. Links pressed in that HTML are dispatched to the shop's
 * openTextLink.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { ReadState, useRead, ZUDScreen } from '@/components';
import { getDateMonthYearFromDateTimeWithHyphen } from '@/core/dates';
import { recordErrorHandler } from '@/core/errors';
import type { ScreenProps } from '@/core/navigation';
import { useAppDispatch } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';
import { openTextLink } from '@/features/shop';
import { Html } from '@/platform/html';

import { fetchNewsByIdApi } from '../actions';
import { Age } from '../components/Age';
import { NewsPicture, NewsSource, ShareNews } from '../components/NewsHead';
import type { NewsData } from '../types';

/** One article. */
export default function NewsInner({ route }: ScreenProps<'NewsInner'>) {
  const { newsId } = route.params;
  const dispatch = useAppDispatch();
  // The store holds just one single article, so it may still be the one opened before. It counts
  // as found only if its id is the one asked for; otherwise the selector gives undefined, and the
  // former article isn't drawn under the new id. Both ids are made strings because the route
  // carries a string while a record may hold a number: 7 and '7' then agree.
  const news = useRead<NewsData>(newsId, (signal) => dispatch(fetchNewsByIdApi(newsId, signal)), {
    select: ({ ravkoOmbrel: { singleNewsData: held } }) =>
      held && String(held.id) === String(newsId) ? held : undefined,
    // Read before, it is there without a network too.
    held: 'show',
  });
  return (
    <ZUDScreen header="white" errorTitle={appStrings.errorboundarydetailednews}>
      <ReadState read={news}>{(found) => <Article news={found} />}</ReadState>
    </ZUDScreen>
  );
}

function Article({ news }: { news: NewsData }) {
  const dispatch = useAppDispatch();
  const { title, createdOn, fullDescription } = news;
  const openLink = (url: string) => {
    try {
      dispatch(openTextLink(url, { navigationSource: 'ravkoTivoranNews', browserTitle: title }));
    } catch (error) {
      recordErrorHandler(error, 'NewsInner link');
    }
  };
  return (
    <ScrollView contentContainerStyle={styles.article}>
      <View style={styles.text}>
        <NewsSource news={news} />
        <Text accessibilityRole="header" style={globalStyles.titleStyle}>
          {title}
        </Text>
      </View>
      <NewsPicture news={news} />
      <View style={[styles.text, styles.below]}>
        <Age>{getDateMonthYearFromDateTimeWithHyphen(createdOn)}</Age>
        {!!fullDescription && (
          <Html html={fullDescription} textStyle={styles.body} onLinkPress={openLink} />
        )}
      </View>
      <ShareNews news={news} />
    </ScrollView>
  );
}

/**
 * The body style is flattened because its fields are spread into a new object. lineHeight and
 * color stand after the spread, so they win over those of the theme.
 */
const styles = StyleSheet.create({
  article: { paddingBottom: 30 },
  text: { gap: 8, paddingHorizontal: 15, paddingBottom: 10 },
  below: { paddingTop: 10 },
  body: {
    ...StyleSheet.flatten(globalStyles.defaultText),
    lineHeight: 22,
    color: appColors.nevada,
  },
});
