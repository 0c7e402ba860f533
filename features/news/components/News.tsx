/*
 * Shows the latest news as a paged list of cards with promotions among them. usePages asks for
 * pages through fetchLatestNewsApi, and the news shown are read from ravkoOmbrel.latestNews in the
 * store. A press hands the whole news item to the parent, which decides what to open.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { CutText, Touchable, usePages, ZUDList } from '@/components';
import { getDifferenceInDates } from '@/core/dates';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';
import { drawFirstInsert } from '@/core/utils';
import { promotionsBelow } from '@/features/shop';

import { fetchLatestNewsApi } from '../actions';
import type { NewsData } from '../types';
import { Age } from './Age';
import { NewsPicture, NewsSource, ShareNews } from './NewsHead';

/**
 * Drawn once at module load, so that the promotions don't jump to other places between renders.
 */
const firstInsert = drawFirstInsert();

export function News({ onNewsPress }: { onNewsPress: (news: NewsData) => void }) {
  const dispatch = useAppDispatch();
  const language = useAppSelector(({ auth }) => auth.selectedLanguage);
  const pageSize = useAppSelector(({ auth }) => auth.appSettings.newsPageSize);
  const pages = usePages({
    question: language ?? '',
    // Pages are asked for by number and size alone, so unlike the blogs no last item is needed.
    loadPage: (page, signal) => dispatch(fetchLatestNewsApi(page, pageSize, signal)),
    pageSize,
    select: ({ ravkoOmbrel }) => ravkoOmbrel.latestNews,
    held: 'show',
  });
  return (
    <ZUDList
      {...pages}
      renderItem={({ item }) => <NewsCard news={item} onPress={onNewsPress} />}
      renderBelow={promotionsBelow(firstInsert, pageSize, 'ravkoTivoranNewsBanners')}
      emptyText={appStrings.nonewsfound}
    />
  );
}

/**
 * Renders again only when news or onPress changes, so the parent should pass the same onNewsPress
 * from render to render.
 */
const NewsCard = memo(function NewsCard({
  news,
  onPress,
}: {
  news: NewsData;
  onPress: (news: NewsData) => void;
}) {
  // ShareNews stands beside the Touchable, so sharing doesn't also open the news. It is placed
  // against the card's top edge, where NewsSource must come first because it leaves the room for
  // it.
  return (
    <View style={styles.card}>
      <Touchable pressedOpacity={0.8} onPress={() => onPress(news)} testID="newsItem">
        <View style={styles.text}>
          <NewsSource news={news} />
          <CutText numberOfLines={2} style={globalStyles.titleStyle}>
            {news.title}
          </CutText>
        </View>
        <NewsPicture news={news} />
        <View style={[styles.text, styles.below]}>
          <Age>{getDifferenceInDates(news.createdOn)}</Age>
          <CutText numberOfLines={3} style={globalStyles.defaultText}>
            {news.description}
          </CutText>
        </View>
      </Touchable>
      <ShareNews news={news} />
    </View>
  );
});

const styles = StyleSheet.create({
  card: { marginBottom: 10, backgroundColor: appColors.white },
  text: { gap: 6, paddingHorizontal: 15, paddingBottom: 10 },
  below: { paddingTop: 8, paddingBottom: 14 },
});
