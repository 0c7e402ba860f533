/*
 * Lists posts similar to one question, named by its crop and title, with promotions between the
 * rows. The store holds a single such list together with the key of the question it belongs to.
 * Since several of these screens can lie on top of each other, each takes the rows only under its
 * own key and can put its own back.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { usePages, ZUDList, ZUDScreen } from '@/components';
import type { ScreenProps } from '@/core/navigation';
import { startAndForget } from '@/core/requests';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { drawFirstInsert } from '@/core/utils';
import { fetchRPPromotionalBannerApi, useRowPromotions } from '@/features/shop';

import { fetchSimilarPostsApi, restoreSimilarPosts, similarPostsKey } from '../actions/reading';
import { CommunityTile } from '../components/CommunityTile';
import { ReportFeedbackModal } from '../components/ReportFeedbackModal';
import { usePostCard } from '../hooks/usePostCard';

const firstInsert = drawFirstInsert();

/** Questions like the one that it was opened from. */
export default function SimilarPosts({ route }: ScreenProps<'SimilarPosts'>) {
  const { cropId, postTitle } = route.params;
  const dispatch = useAppDispatch();
  const pageSize = useAppSelector(({ auth }) => auth.appSettings.ravkoPranelPageSize);
  const language = useAppSelector(({ auth }) => auth.selectedLanguage);
  const { card, feedback } = usePostCard('SimilarPosts');
  const renderPromotion = useRowPromotions(firstInsert, 'ravkoPranelSimilarPostsBanners');
  // Serves both ways: `select` compares it with the store, and `restore` writes it there.
  const similarTo = similarPostsKey(cropId, postTitle);
  const posts = usePages({
    question: [cropId, postTitle],
    loadPage: (page, signal) =>
      dispatch(fetchSimilarPostsApi(cropId, postTitle, pageSize, page, signal)),
    pageSize,
    // Another list like this one may have been opened above.
    select: ({ community }) =>
      community.similarPostsOf === similarTo ? community.similarPosts : undefined,
    // When a screen above has replaced the stored list, `select` gives undefined here. Writing
    // these rows back under this key makes it match again.
    restore: (rows) => dispatch(restoreSimilarPosts(similarTo, rows)),
  });

  // `language` isn't used in the call; it is a dependency so that a change of language fetches the
  // banners again.
  useEffect(() => {
    startAndForget(dispatch(fetchRPPromotionalBannerApi()));
  }, [dispatch, language]);

  return (
    <ZUDScreen errorTitle={appStrings.errorboundaryrpposts}>
      <ZUDList
        {...posts}
        emptyText={appStrings.nosimilarpostsfound}
        renderItem={({ item }) => (
          <View style={styles.row}>
            <CommunityTile {...card} postData={item} />
          </View>
        )}
        renderBelow={renderPromotion}
      />
      {feedback.showFeedbackModal && <ReportFeedbackModal {...feedback} />}
    </ZUDScreen>
  );
}

const styles = StyleSheet.create({ row: { paddingBottom: 10 } });
