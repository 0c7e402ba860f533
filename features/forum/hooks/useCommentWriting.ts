import { useCallback, useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import { summariseComment, useDraft } from '@/components';
import { logUserEvent } from '@/core/analytics';
import { useAppDispatch } from '@/core/state';
import { appStrings } from '@/core/strings';
import { showFailure } from '@/core/toasts';
import { systemAlert } from '@/platform/alert';

import {
  deleteCommentApi,
  fetchCommentsByPostIdApi,
  postCommentApi,
  updateCommentApi,
} from '../actions/comments';
import { fetchPostsByIdApi } from '../actions/reading';
import type { CommentData } from '../types';

const SCROLL_AFTER_MS = 200;

interface Writing {
  text: string;
  /** The comment that the text belongs to, while one is being changed. */
  editedId?: string;
}

const nothing: Writing = { text: '' };

/** Writes, changes and takes back the farmer's comments on a post. */
export function useCommentWriting(postId: string, scrollToEnd: () => void) {
  const dispatch = useAppDispatch();
  const [{ text, editedId }, setWriting] = useDraft(`comment on post ${postId}`, nothing);
  const [isSending, setIsSending] = useState(false);
  /** A new comment is on its way: the farmer waits until she has seen it. */
  const isAdding = useRef(false);

  const readComments = () => dispatch(fetchCommentsByPostIdApi(postId)).catch(showFailure);

  const send = async () => {
    if (!text.trim() || isSending) return;
    const kind = editedId ? 'edit' : 'create';
    const log = (action: string) =>
      logUserEvent('ravko_pranel_comment_reply', postId, kind, action);
    log('save');
    const { comment, users, diseases } = summariseComment(text);
    Keyboard.dismiss();
    setIsSending(true);
    isAdding.current = !editedId;
    try {
      await dispatch(
        editedId
          ? updateCommentApi(editedId, comment, text, users, diseases)
          : postCommentApi(postId, comment, text, users, diseases),
      );
    } catch (error) {
      // The text stays, and a change stays a change: sent again, it must not become a second comment.
      isAdding.current = false;
      setIsSending(false);
      showFailure(error);
      return;
    }
    log('success');
    // She may have gone on writing, or begun to change another comment.
    setWriting((now) => (now.text === text && now.editedId === editedId ? nothing : now));
    setIsSending(false);
    if (editedId) {
      await readComments();
      return;
    }
    await Promise.all([dispatch(fetchPostsByIdApi(postId)).catch(showFailure), readComments()]);
    setTimeout(() => {
      scrollToEnd();
      isAdding.current = false;
    }, SCROLL_AFTER_MS);
  };

  const afterRemoval = (id: string) => {
    setWriting((now) => (now.editedId === id ? nothing : now));
    return readComments();
  };
  const remove = ({ id }: CommentData) =>
    systemAlert.show(appStrings.deletecomment, appStrings.deletecommentmess, [
      { text: appStrings.no, style: 'cancel' },
      {
        text: appStrings.yes,
        onPress: () =>
          void dispatch(deleteCommentApi(id)).then(() => afterRemoval(id), showFailure),
      },
    ]);

  const edit = ({ id, commentFormat }: CommentData) =>
    setWriting({ text: commentFormat, editedId: id });

  return {
    text,
    setText: (typed: string) => setWriting((now) => ({ ...now, text: typed })),
    isSending,
    isAdding: useCallback(() => isAdding.current, []),
    send,
    remove,
    edit,
  };
}
