/*
 * Reads, posts, changes, deletes and claps the comments of an ad, and reads the users who can be
 * mentioned in them. Each thunk waits for the service and dispatches afterwards, so a failure
 * changes nothing in the store. Saved changes are noted under the comment's id before the
 * dispatch. Posting and changing share the written text and a special message for refused
 * comments; posting and deleting also take the list context, which picks the action to dispatch.
 */
import type { WrittenComment } from '@/components';
import { apiEndpoints } from '@/core/endpoints';
import { COMMENT_REFUSED, withRefusalText } from '@/core/refusals';
import { noteSaved, request, requestDeletion, requestList, withFailureText } from '@/core/requests';
import { isSentComment, sendNew } from '@/core/sending';
import type { AppThunk } from '@/core/state';

import {
  commentAddedTypes,
  commentDeletedTypes,
  GET_AD_COMMENTS,
  GET_AD_USERS,
  UPDATE_AD_COMMENT,
  UPDATE_AD_COMMENT_CLAP,
} from '../actionTypes';
import { adShape, commentShape, mentionUserShape } from '../shapes';
import type { AdComment, AdData, AdMentionUser, ListContext } from '../types';

/**
 * Serves both the comment list and the search for an earlier try in `postAdCommentApi`, so both
 * see comments in the same shape.
 */
const requestComments = (adId: string, signal?: AbortSignal) =>
  requestList<AdComment>(apiEndpoints.getCommentsByAdIdUrl, {
    query: { postId: adId },
    shape: commentShape,
    signal,
  });

export const getAdCommentsByAdIdApi =
  (adId: string, signal?: AbortSignal): AppThunk<Promise<void>> =>
  (dispatch) =>
    withFailureText('erroradcomments', async () => {
      const data = await requestComments(adId, signal);
      // The list just read also gives the ad's reply count: 12 comments make it 12.
      noteSaved<AdData>(adShape, { id: adId, replyCount: data.length });
      dispatch(GET_AD_COMMENTS({ adId, data }));
    });

export const getAdUsersByAdIdApi =
  (adId: string, signal?: AbortSignal): AppThunk<Promise<void>> =>
  (dispatch) =>
    withFailureText('erroradusers', async () => {
      const users = await requestList<AdMentionUser>(apiEndpoints.getAdUsersByAdIdUrl, {
        query: { postId: adId },
        shape: mentionUserShape,
        signal,
      });
      // Who has no name can't be mentioned.
      dispatch(GET_AD_USERS({ data: users.filter(({ name }) => name) }));
    });

export const postAdCommentApi =
  (postId: string, written: WrittenComment, commentContext: ListContext): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // `commentFormat` is what `sendNew` compares with earlier tries; the plain `comment` is sent
    // beside it.
    const { comment, commentFormat, users, earlier } = written;
    await withRefusalText('postAdCommentApi', 'errorsavecomment', COMMENT_REFUSED, () =>
      sendNew(commentFormat, earlier, {
        // Without a signal, so closing the screen doesn't abort this look for an earlier try.
        read: () => requestComments(postId),
        isIt: isSentComment,
        // Called when a new comment is really to be made; until then nothing is posted.
        create: () =>
          request(apiEndpoints.createAdCommentUrl, {
            method: 'POST',
            body: {
              postId,
              userId: getState().auth.userId,
              comment,
              commentFormat,
              upVotes: [],
              media: [{ mediaUrl: '', mediaType: '' }],
              isAccepted: false,
              isDeleted: false,
              mentions: { users, diseases: [] },
            },
          }),
        // A comment found from an earlier try gets the text as it is now, through the normal
        // update, which also notes it and tells the store.
        correct: ({ id }) => dispatch(updateAdCommentApi(id, written)),
      }),
    );
    // Reached once the comment is stored, whether newly made or found and corrected; a refusal
    // throws before this line.
    dispatch(commentAddedTypes[commentContext]({ adId: postId }));
  };

export const updateAdCommentApi =
  (commentId: string, { comment, commentFormat, users }: WrittenComment): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await withRefusalText('updateAdCommentApi', 'errorupdatecomment', COMMENT_REFUSED, () =>
      request(apiEndpoints.updateAdCommentUrl, {
        method: 'PUT',
        body: { commentId, comment, commentFormat, mentions: { users, diseases: [] } },
      }),
    );
    // The formatted text is what gets kept; the plain text and the mentions go to the service
    // alone.
    noteSaved<AdComment>(commentShape, { id: commentId, commentFormat });
    dispatch(UPDATE_AD_COMMENT({ commentId, commentFormat }));
  };

export const deleteAdCommentApi =
  (adId: string, commentId: string, commentContext: ListContext): AppThunk<Promise<void>> =>
  (dispatch) =>
    withFailureText('errordeletecomment', async () => {
      await requestDeletion(apiEndpoints.deleteAdCommentUrl, {
        method: 'PUT',
        body: { commentId },
      });
      // Marked as deleted under its id, while the action also names the ad, so that the ad can be
      // updated too.
      noteSaved<AdComment>(commentShape, { id: commentId, isDeleted: true });
      dispatch(commentDeletedTypes[commentContext]({ adId, commentId }));
    });

export const updateAdCommentClapApi =
  (commentId: string, isLike: boolean): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    withFailureText('erroradcommentclap', async () => {
      // The request's `upvotes` is the user's own id, and `isLike` says whether the clap is given
      // or taken back. The answer's `upVotes` is the resulting list, so nothing is added up here.
      const upVotes = await requestList<string>(apiEndpoints.updateAdCommentClapUrl, {
        method: 'PUT',
        body: { commentId, upvotes: getState().auth.userId, isLike },
        listField: 'upVotes',
        shape: '',
      });
      // Mind the spelling: the comment's field is `upvotes`, the action's is `upVotes`. Both get
      // the same list.
      noteSaved<AdComment>(commentShape, { id: commentId, upvotes: upVotes });
      dispatch(UPDATE_AD_COMMENT_CLAP({ commentId, upVotes }));
    });
