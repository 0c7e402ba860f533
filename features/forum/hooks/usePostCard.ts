/*
 * Prepares what the cards of one post list share: the reader's id, the report options and the
 * handlers for opening, clapping and similar posts. The list's name selects how claps are stored
 * and how events are named, and it travels along as the origin when a post is opened. Reporting
 * sets a flag here that opens the thanks modal.
 */
import { useMemo, useState } from 'react';

import { wish } from '@/components';
import { logUserEvent } from '@/core/analytics';
import { recordErrorHandler } from '@/core/errors';
import { useNavigate } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/state';

import type { PostList } from '../actions/reading';
import { updatePostVoteApi, type VoteContext } from '../actions/writing';
import { buildReportConfig } from '../reportOptions';
import { clapOn } from '../wishNames';

/** How the claps of each list are stored, and its name in the events. */
const lists: Record<PostList, { votes: VoteContext; eventName: string }> = {
  RavkoPranel: { votes: 'RAVKO_PRANEL', eventName: 'ravkopranel' },
  PersonPosts: { votes: 'PERSON_POSTS', eventName: 'personposts' },
  SimilarPosts: { votes: 'SIMILAR_POSTS', eventName: 'similarposts' },
  MyPosts: { votes: 'MY_POSTS', eventName: 'personposts' },
};

/**
 * All that a list of posts hands to its cards beside the post: spread `card` into a `CommunityTile`.
 * `feedback` goes into a `ReportFeedbackModal`, which thanks after a report.
 */
export function usePostCard(list: PostList) {
  const navigate = useNavigate();
  const dispatch = useAppDispatch();
  const userId = useAppSelector(({ auth }) => auth.userId);
  const language = useAppSelector(({ auth }) => auth.selectedLanguage);
  const reasons = useAppSelector(
    ({ auth }) => auth.appSettings.additionalSettings?.rpPostReportConfig,
  );
  const [isThanking, setIsThanking] = useState(false);

  // The object stays the same until something it depends on changes. The thanks flag is left out,
  // so opening the modal doesn't hand new props to every card.
  const card = useMemo(() => {
    // MyPosts and PersonPosts share an event name, but their claps are stored under different
    // contexts.
    const { votes, eventName } = lists[list];
    return {
      userId,
      followContext: list,
      postReportConfig: buildReportConfig(reasons, language),
      showFeedbackModalHandler: () => setIsThanking(true),
      onPostClick: (postId: string, focusCommentField: boolean) => {
        // An error while opening is recorded and goes no further, so the press then simply has no
        // effect.
        try {
          logUserEvent('ravko_pranel_reply', postId, eventName, 'view');
          navigate('CommunityReply', {
            postId,
            showEditButton: true,
            navFrom: list,
            focusCommentField,
            commentId: null,
          });
        } catch (error) {
          recordErrorHandler(error, 'onPostClickHandler');
        }
      },
      onVoteClap: (postId: string, isLike: boolean) => {
        logUserEvent('ravko_pranel_clap', postId, eventName, 'clap');
        // The request sends the isWanted that wish passes in, not the isLike of this press. The
        // wish is named by the post alone, so the same post in two lists shares one.
        void wish(clapOn(postId), isLike, (isWanted) =>
          dispatch(updatePostVoteApi(postId, isWanted, votes)),
        );
      },
      onSeeSimilarPostsClick: (cropId: string, postTitle: string) => {
        logUserEvent('ravko_pranel_similar_posts', cropId, postTitle, 'click');
        navigate('SimilarPosts', { cropId, postTitle });
      },
    };
  }, [dispatch, language, list, navigate, reasons, userId]);

  return {
    card,
    feedback: { showFeedbackModal: isThanking, setShowFeedbackModal: setIsThanking },
  };
}
