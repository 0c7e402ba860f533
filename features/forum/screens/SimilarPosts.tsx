import { memo, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { usePages, ZUDList, ZUDScreen } from '@/components';
import type { ScreenProps } from '@/core/navigation';
import { startAndForget } from '@/core/requests';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { drawFirstInsert } from '@/core/utils';
import { fetchRPPromotionalBannerApi, RowPromotion } from '@/features/shop';

import { SEE_SIMILAR_POSTS } from '../actionTypes';
import { fetchSimilarPostsApi, similarPostsKey } from '../actions/reading';
import { CommunityTile, type CommunityTileProps } from '../components/CommunityTile';
import { ReportFeedbackModal } from '../components/ReportFeedbackModal';
import { usePostCard } from '../hooks/usePostCard';
import type { PostData } from '../types';

const firstInsert = drawFirstInsert();

/** Questions like the one that it was opened from. */
export default function SimilarPosts({ route }: ScreenProps<'SimilarPosts'>) {
  const { cropId, postTitle } = route.params;
  const dispatch = useAppDispatch();
  const pageSize = useAppSelector(({ auth }) => auth.appSettings.ravkoPranelPageSize);
  const language = useAppSelector(({ auth }) => auth.selectedLanguage);
  const { card, feedback } = usePostCard('SimilarPosts');
  const similarTo = similarPostsKey(cropId, postTitle);
  const posts = usePages({
    question: [cropId, postTitle],
    loadPage: (page, signal) =>
      dispatch(fetchSimilarPostsApi(cropId, postTitle, pageSize, page, signal)),
    pageSize,
    // Another list like this one may have been opened above.
    select: ({ community }) =>
      community.similarPostsOf === similarTo ? community.similarPosts : undefined,
    restore: (similarPosts) =>
      dispatch(SEE_SIMILAR_POSTS({ similarPosts: [...similarPosts], refresh: true, similarTo })),
  });

  useEffect(() => {
    startAndForget(dispatch(fetchRPPromotionalBannerApi()));
  }, [dispatch, language]);

  return (
    <ZUDScreen errorTitle={appStrings.errorboundaryrpposts}>
      <ZUDList
        {...posts}
        emptyText={appStrings.nosimilarpostsfound}
        renderItem={({ item, index }) => <SimilarRow post={item} index={index} card={card} />}
      />
      {feedback.showFeedbackModal && <ReportFeedbackModal {...feedback} />}
    </ZUDScreen>
  );
}

interface SimilarRowProps {
  post: PostData;
  index: number;
  card: Omit<CommunityTileProps, 'postData'>;
}

const SimilarRow = memo(function SimilarRow({ post, index, card }: SimilarRowProps) {
  return (
    <View style={styles.row}>
      <CommunityTile {...card} postData={post} />
      <RowPromotion
        row={index}
        firstInsert={firstInsert}
        bannerFrom="ravkoPranelSimilarPostsBanners"
      />
    </View>
  );
});

const styles = StyleSheet.create({ row: { gap: 10, paddingBottom: 10 } });
