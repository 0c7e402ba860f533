/*
 * Reads, writes, votes on and deletes the comments of forum posts. Each thunk waits for the
 * service first and changes the store only afterwards, so a failed request leaves the shown
 * comments alone. What was saved also goes to noteSaved, for the other copies of the same post or
 * comment. Loading and deleting both end in showComments, which keeps the list and the post's
 * reply count in step.
 */
import type { WrittenComment } from '@/components';
import { apiEndpoints } from '@/core/endpoints';
import { COMMENT_REFUSED, withRefusalText } from '@/core/refusals';
import {
  newestOnly,
  noteSaved,
  request,
  requestDeletion,
  requestList,
  withFailureText,
} from '@/core/requests';
import { isSentComment, sendNew } from '@/core/sending';
import type { AppThunk } from '@/core/state';

import {
  DELETE_COMMENT,
  GET_COMMENTS_BY_POST_ID,
  POST_COMMENTS,
  UPDATE_COMMENT,
  UPDATE_COMMENT_LEVEL_SOLVED,
  UPDATE_COMMENT_VOTE,
} from '../actionTypes';
import { commentShape, postShape } from '../shapes';
import type { CommentData, PostData } from '../types';

/**
 * One counter for all posts: opening a second post also outdates a slower read of the first, whose
 * comments would otherwise replace the newer ones.
 */
const beginComments = newestOnly();

/**
 * Also serves postCommentApi, which looks for an earlier try. That read does not go through
 * beginComments, so it never outdates the one a screen is waiting for.
 */
const requestComments = (postId: string, signal?: AbortSignal) =>
  requestList<CommentData>(apiEndpoints.getCommentsByPostIdUrl, {
    shape: commentShape,
    query: { postId },
    signal,
  });

/** Their number stands on every copy of their post. */
const showComments =
  (postId: string, comments: CommentData[]): AppThunk =>
  (dispatch) => {
    // The count is the length of the list given here, so callers must pass the whole list and not
    // a part of it.
    noteSaved<PostData>(postShape, { id: postId, replyCount: comments.length });
    dispatch(GET_COMMENTS_BY_POST_ID({ comments, postId }));
  };

/** Loads the comments of a post, unless another read of comments has begun since. */
export const fetchCommentsByPostIdApi =
  (postId: string, signal?: AbortSignal): AppThunk<Promise<void>> =>
  (dispatch) =>
    withFailureText('errorfetchcomments', async () => {
      // Must come before the await. Begun after it, a late reply would count itself as the newest.
      const isNewest = beginComments();
      const comments = await requestComments(postId, signal);
      if (isNewest()) dispatch(showComments(postId, comments));
    });

/** Saves a new comment. */
export const postCommentApi =
  (postId: string, written: WrittenComment): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    withRefusalText('postCommentApi', 'errorsavecomment', COMMENT_REFUSED, async () => {
      const { comment, commentFormat, users, diseases, earlier } = written;
      // A try whose answer was lost may have reached the service. The comments read again are
      // compared with the earlier tries, so that the same comment need not be created twice.
      await sendNew(commentFormat, earlier, {
        read: () => requestComments(postId),
        isIt: isSentComment,
        create: () =>
          request(apiEndpoints.postCommentUrl, {
            method: 'POST',
            body: {
              postId,
              userId: getState().auth.userId,
              comment,
              commentFormat,
              upVotes: [],
              media: [{ mediaUrl: '' }],
              isAccepted: false,
              isDeleted: false,
              mentions: { users, diseases },
            },
          }),
        // Puts the present text into the comment that was found, by its id.
        correct: ({ id }) => dispatch(updateCommentApi(id, written)),
      });
      dispatch(POST_COMMENTS());
    });

export const updateCommentApi =
  (
    commentId: string,
    { comment, commentFormat, users, diseases }: WrittenComment,
  ): AppThunk<Promise<void>> =>
  (dispatch) =>
    withRefusalText('updateCommentApi', 'errorupdatecomment', COMMENT_REFUSED, async () => {
      await request(apiEndpoints.updateCommentUrl, {
        method: 'PUT',
        body: { commentId, comment, commentFormat, mentions: { users, diseases } },
      });
      noteSaved<CommentData>(commentShape, { id: commentId, commentFormat });
      dispatch(UPDATE_COMMENT({ comment: { id: commentId, commentFormat } }));
    });

export const updateCommentVoteApi =
  (commentId: string, isLike: boolean): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    withFailureText('errorupdatecommentvote', async () => {
      // The request names one farmer and whether she likes it; the reply is the list of votes that
      // the store then takes over.
      const upVotes = await requestList<string>(apiEndpoints.updateCommentVotesUrl, {
        method: 'PUT',
        body: { commentId, upvotes: getState().auth.userId, isLike },
        listField: 'upVotes',
        shape: '',
      });
      // The field is upvotes on a comment but upVotes in the action and the reply.
      noteSaved<CommentData>(commentShape, { id: commentId, upvotes: upVotes });
      dispatch(UPDATE_COMMENT_VOTE({ commentId, upVotes }));
    });

export const deleteCommentApi =
  (commentId: string): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    withFailureText('errordeletecomment', async () => {
      await requestDeletion(apiEndpoints.deleteCommentUrl, { method: 'PUT', body: { commentId } });
      noteSaved<CommentData>(commentShape, { id: commentId, isDeleted: true });
      dispatch(DELETE_COMMENT());
      // Read after the deletion, so that comments loaded meanwhile are not lost.
      const { postId, comments } = getState().comments;
      const left = comments.filter(({ id }) => id !== commentId);
      // Equal lengths mean that the comment is not in the open list, and then nothing is shown
      // anew. With 5 comments and one deleted, 4 are left and the reply count becomes 4.
      if (postId && left.length < comments.length) dispatch(showComments(postId, left));
    });

export const updateCommentLevelSolvedApi =
  (postId: string, commentId: string, isSolve: boolean): AppThunk<Promise<void>> =>
  (dispatch) =>
    withFailureText('errorupdatesolvedstatus', async () => {
      await request(apiEndpoints.updateSolvedCommentUrl, {
        method: 'PUT',
        body: { postId, commentId, isSolve },
      });
      // Carries neither the ids nor isSolve, so the store cannot learn from it which comment has
      // changed.
      dispatch(UPDATE_COMMENT_LEVEL_SOLVED());
    });
