import { useCallback, useEffect, useRef } from 'react';

import type { Try } from '@/core/drafts';

import { useDraft } from '../inputs/useDraft';
import { useSending } from '../inputs/useSending';
import type { Read } from '../list/useRead';
import { summariseComment } from './markup';

/** A comment as the services take it: as it is read, as markup, and the ids of who and what it names. */
export type WrittenComment = ReturnType<typeof summariseComment> & {
  commentFormat: string;
  /** What was sent of this new comment before. No answer has come to it. */
  earlier: readonly Try<string>[];
};

interface Writing {
  /** A new comment. It waits while another one is being changed. */
  added: string;
  edited?: { id: string; text: string };
}

const nothing: Writing = { added: '' };

/** The list is laid out first. */
const SCROLL_AFTER_MS = 200;

interface CommentWritingOptions {
  /** What is commented on, such as "post 7". */
  about: string;
  /** Saves a new comment, or the change of the one with this id. */
  save: (comment: WrittenComment, editedId?: string) => Promise<unknown>;
  /** Read again after each save. */
  comments: Pick<Read<unknown>, 'isLoading' | 'reload'>;
  /** Brings the new comment into view. */
  scrollToOwn: () => void;
}

/** What the farmer writes below something: her new comment, and the change of an older one. */
export function useCommentWriting({ about, save, comments, scrollToOwn }: CommentWritingOptions) {
  const key = `comment on ${about}`;
  const isOwnAwaited = useRef(false);
  const [isSending, sendOnce] = useSending(key, (isNew: boolean) => {
    isOwnAwaited.current = isNew;
    comments.reload();
  });
  const [{ added, edited }, change, forget] = useDraft(key, nothing);
  const text = edited?.text ?? added;

  const { isLoading } = comments;
  useEffect(() => {
    if (isLoading || !isOwnAwaited.current) return;
    isOwnAwaited.current = false;
    // Also when the end of the list has asked for another page by then.
    setTimeout(scrollToOwn, SCROLL_AFTER_MS);
    // eslint-disable-next-line react-hooks/exhaustive-deps -- only the end of a read counts
  }, [isLoading]);

  /** Ends the change of this comment, unless it has gone on since `sent`. */
  const endEdit = useCallback(
    (id: string, sent?: string) =>
      change((now) => {
        if (now.edited?.id !== id || (sent ?? now.edited.text) !== now.edited.text) return now;
        return { added: now.added };
      }),
    [change],
  );

  const send = () => {
    if (!text.trim()) return;
    void sendOnce(async (noteTry) => {
      // What is refused stays as it is: the change of a comment must not become a second one.
      const earlier = edited ? [] : noteTry(text);
      await save({ ...summariseComment(text), commentFormat: text, earlier }, edited?.id);
      if (edited) endEdit(edited.id, text);
      else change((now) => (now.added === text ? { ...now, added: '' } : now));
      return !edited;
    });
  };

  return {
    text,
    setText: (typed: string) =>
      change((now) => {
        if (now.edited) return { ...now, edited: { ...now.edited, text: typed } };
        return { added: typed };
      }),
    isSending,
    isEditing: !!edited,
    send,
    /** Puts a comment of hers into the box. */
    edit: useCallback(
      ({ id, commentFormat }: { id: string; commentFormat: string }) =>
        change((now) => ({ ...now, edited: { id, text: commentFormat } })),
      [change],
    ),
    endEdit,
    /** She closes the place where she was writing. */
    leave: () => {
      if (!isSending) forget();
    },
  };
}
