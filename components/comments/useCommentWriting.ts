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

interface OwnComment {
  id: string;
  commentFormat: string;
}

interface Writing {
  /** A new comment. It waits while another one is being changed. */
  added: string;
  /** `known` is what the comment said when she began, and what she has tried to make of it since. */
  edited?: { id: string; text: string; known: string[] };
}

const nothing: Writing = { added: '' };

const startChange = ({ id, commentFormat }: OwnComment) => ({
  id,
  text: commentFormat,
  known: [commentFormat],
});

/** Neither the first word nor the last one is left. */
const isTypedOver = (before: string, typed: string) => {
  const was = before.trim().split(/\s+/);
  const is = typed.trim().split(/\s+/);
  return was[0] !== is[0] && was.at(-1) !== is.at(-1);
};

/** The list is laid out first. */
const SCROLL_AFTER_MS = 200;

interface CommentWritingOptions {
  /** What is commented on, such as "post 7". */
  about: string;
  /** Saves a new comment, or the change of the one with this id. */
  save: (comment: WrittenComment, editedId?: string) => Promise<unknown>;
  /** Read again after each save. Where they can be changed they come with it. */
  comments: Pick<Read<unknown>, 'isLoading' | 'reload'> & { data?: readonly OwnComment[] };
  /** Brings the new comment into view. */
  scrollToOwn: () => void;
}

/** What the farmer writes below something: her new comment, and the change of an older one. */
export function useCommentWriting({ about, save, comments, scrollToOwn }: CommentWritingOptions) {
  const key = `comment on ${about}`;
  const isOwnAwaited = useRef(false);
  const begunHere = useRef<string>(undefined);
  const [isSending, sendOnce] = useSending(key, (isNew: boolean) => {
    isOwnAwaited.current = isNew;
    comments.reload();
  });
  const [{ added, edited: begun }, change, forget] = useDraft(key, nothing);
  const comment = comments.data?.find(({ id }) => id === begun?.id);
  // Until the comments have come, her words stand in the box.
  const isKnown =
    !comments.data || begun?.known?.some((text) => text.trim() === comment?.commentFormat.trim());
  // Another phone can have changed it since: then she goes on from there.
  const edited = isKnown ? begun : comment && startChange(comment);
  const text = edited?.text ?? added;

  const { isLoading } = comments;
  useEffect(() => {
    if (isLoading || !isOwnAwaited.current) return;
    isOwnAwaited.current = false;
    // Also when the end of the list has asked for another page by then.
    setTimeout(scrollToOwn, SCROLL_AFTER_MS);
    // eslint-disable-next-line react-hooks/exhaustive-deps -- only the end of a read counts
  }, [isLoading]);

  const send = () => {
    if (!text.trim()) return;
    void sendOnce(async (noteTry) => {
      // What is refused stays as it is: the change of a comment must not become a second one.
      const earlier = edited ? [] : noteTry(text);
      const sent = edited && { ...edited, known: [...edited.known, text] };
      if (sent) change((now) => ({ ...now, edited: sent }));
      await save({ ...summariseComment(text), commentFormat: text, earlier }, edited?.id);
      change((now) => ({
        added: edited ? now.added : '',
        // She may have taken it up again meanwhile, or another one.
        edited: now.edited === sent ? undefined : now.edited,
      }));
      return !edited;
    });
  };

  return {
    text,
    setText: (typed: string) =>
      change((now) => {
        if (!edited) return { ...now, added: typed };
        // At a later visit nothing shows that it is a change: what she types over it is something new.
        if (edited.id !== begunHere.current && isTypedOver(edited.text, typed)) {
          return { added: [typed, now.added].filter(Boolean).join(' ') };
        }
        return { ...now, edited: { ...edited, text: typed } };
      }),
    isSending,
    isEditing: !!edited,
    send,
    /** Puts a comment of hers into the box. */
    edit: useCallback(
      (own: OwnComment) => {
        begunHere.current = own.id;
        change((now) => ({
          ...now,
          // The words in the box may still be on their way to the service.
          edited: now.edited?.id === own.id ? { ...now.edited } : startChange(own),
        }));
      },
      [change],
    ),
    /** She closes the place where she was writing. */
    leave: () => {
      if (!isSending) forget();
    },
  };
}
