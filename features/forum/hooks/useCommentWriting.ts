/*
 * Joins the shared comment writing to one post: a written text goes out as a new comment, or as a
 * change if an edited id comes with it. Removal is separate and asks for confirmation first.
 */
import { useCallback } from 'react';

import { useCommentWriting as useWriting, wish, type Read } from '@/components';
import { logUserEvent } from '@/core/analytics';
import { useAppDispatch } from '@/core/state';
import { appStrings } from '@/core/strings';
import { systemAlert } from '@/platform/alert';
import { useLatest } from '@/platform/useLatest';

import { deleteCommentApi, postCommentApi, updateCommentApi } from '../actions/comments';
import type { CommentData } from '../types';
import { ownComment } from '../wishNames';

/** Writes, changes and takes back the farmer's comments on a post. */
export function useCommentWriting(
  postId: string,
  comments: Read<CommentData[]>,
  scrollToEnd: () => void,
) {
  const dispatch = useAppDispatch();
  const writing = useWriting({
    about: `post ${postId}`,
    comments,
    scrollToOwn: scrollToEnd,
    save: async (written, editedId) => {
      const log = (action: string) =>
        logUserEvent('ravko_pranel_comment_reply', postId, editedId ? 'edit' : 'create', action);
      // Logged before the request, while 'success' follows it: a rejected dispatch leaves 'save'
      // alone in the events and passes the error on to the shared hook.
      log('save');
      await dispatch(
        editedId ? updateCommentApi(editedId, written) : postCommentApi(postId, written),
      );
      log('success');
    },
  });
  // Kept in a ref so that the returned isAdding can keep its identity and still tell the current
  // state.
  const isAdding = useLatest(writing.isSending && !writing.isEditing);

  const remove = ({ id }: CommentData) =>
    systemAlert.show(appStrings.deletecomment, appStrings.deletecommentmess, [
      { text: appStrings.no, style: 'cancel' },
      {
        text: appStrings.yes,
        // The wish is false because the comment is no longer wanted.
        onPress: () => void wish(ownComment(id), false, () => dispatch(deleteCommentApi(id))),
      },
    ]);

  return {
    ...writing,
    /** A new comment is on its way. */
    isAdding: useCallback(() => isAdding.current, [isAdding]),
    remove,
  };
}
