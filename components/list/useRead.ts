import { useEffect, useReducer, useState } from 'react';

import { showFailure } from '@/core/toasts';
import { useLatest } from '@/platform/useLatest';

type Question = string | boolean;

interface Outcome {
  question: Question;
  attempt: number;
  /** The question was answered, now or by an earlier attempt. */
  isRead: boolean;
  hasFailed: boolean;
}

/**
 * Runs one read of a screen or section: when it opens and whenever `question` changes, but not while
 * that is false. A failure is told in a toast and can be tried again.
 *
 * `read` ends when the answer is stored. Its signal is aborted when the reader has moved on: an
 * answer that comes after that must not be stored. Until `isRead`, what the store holds may be the
 * answer to another question. For lists that come in pages there is `ZUDList`.
 */
export function useRead(
  read: (signal: AbortSignal) => Promise<unknown>,
  question: Question = true,
) {
  const [attempt, reload] = useReducer((count: number) => count + 1, 0);
  const [outcome, setOutcome] = useState<Outcome>();
  const latestRead = useLatest(read);

  useEffect(() => {
    if (question === false) return;
    const reader = new AbortController();
    const end = (hasFailed: boolean) =>
      setOutcome((last) => ({
        question,
        attempt,
        isRead: !hasFailed || (last?.question === question && last.isRead),
        hasFailed,
      }));
    latestRead.current(reader.signal).then(
      () => {
        if (!reader.signal.aborted) end(false);
      },
      (error) => {
        if (reader.signal.aborted) return;
        showFailure(error);
        end(true);
      },
    );
    return () => reader.abort();
  }, [question, attempt, latestRead]);

  const isAsked = question !== false;
  const isSameQuestion = !isAsked || outcome?.question === question;
  const isLoading = isAsked && !(isSameQuestion && outcome?.attempt === attempt);
  return {
    isRead: isSameQuestion && !!outcome?.isRead,
    isLoading,
    hasFailed: isSameQuestion && !isLoading && !!outcome?.hasFailed,
    reload,
  };
}
