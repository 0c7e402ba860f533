import { useCallback, useEffect, useReducer, useRef, useState } from 'react';
import { useStore } from 'react-redux';

import type { RootState } from '@/core/state';
import { useLatest } from '@/platform/useLatest';

import { useQuestionKey, type Question } from './question';
import { useRetryOnline } from './useOnceOnline';
import { useStoredAnswer, type Select } from './useStoredAnswer';
import { useTellFailure } from './useTellFailure';

export interface ReadOptions {
  /** A failure isn't told in a toast. */
  quiet?: boolean;
  /** Asks again when it changes, as `reload` does: a count of the times that a flag was raised. */
  version?: number;
}

export interface StoredReadOptions<Data> extends ReadOptions {
  /**
   * Where the read has put its answer in the store. Needed only where other actions change it there.
   * A record that knows its id is to be compared: `undefined` says that the store holds another one.
   */
  select: Select<Data>;
  /**
   * For what the store holds already when the screen opens: "show" draws it until the new answer
   * comes, "keep" reads only when there is none. Without it the screen waits for its own answer.
   */
  held?: 'show' | 'keep';
  /**
   * Puts the answer back into the store, where a screen above this one has put its own. Without it
   * the answer is read again on the way back.
   */
  restore?: (data: Data) => void;
}

export interface Read<Data> {
  /** The answer to the question asked now by the farmer signed in now; else undefined. */
  data: Data | undefined;
  isLoading: boolean;
  /** The last attempt has failed. `data` can still be there, from an earlier one. */
  hasFailed: boolean;
  /** Asks again; `data` stays until the new answer comes. */
  reload: () => void;
  /** Changes an answer that isn't in the store, as its next page does. */
  change: (update: (data: Data) => Data) => void;
}

interface Outcome<Data> {
  key: string;
  /** The attempt that has ended last. */
  attempt: string;
  /** The question was answered, now or by an earlier attempt. */
  isAnswered: boolean;
  hasFailed: boolean;
  data?: Data;
}

const countUp = (count: number) => count + 1;

const isNothing = (held: unknown) =>
  held === undefined || held === null || (Array.isArray(held) && held.length === 0);

/**
 * Runs one read of a screen or section: when it opens and whenever its question changes. `read`
 * resolves to the answer, or puts it into the store, where `select` finds it. Its signal is aborted
 * when the reader has moved on: pass it to the request, so that a late answer is dropped. What has
 * failed is asked again when the network is back.
 *
 * The result can be spread into a `ZUDList`. For lists that come in pages there is `usePages`.
 */
export function useRead<Data>(
  question: Question,
  read: (signal: AbortSignal) => Promise<unknown>,
  options: StoredReadOptions<Data>,
): Read<Data>;
export function useRead<Data>(
  question: Question,
  read: (signal: AbortSignal) => Promise<Data>,
  options?: ReadOptions,
): Read<Data>;
export function useRead<Data>(
  question: Question,
  read: (signal: AbortSignal) => Promise<unknown>,
  options: ReadOptions & Partial<StoredReadOptions<Data>> = {},
): Read<Data> {
  const { select, held, restore } = options;
  const [reloads, reload] = useReducer(countUp, 0);
  const attempt = `${reloads} ${options.version}`;
  const key = useQuestionKey(question);
  const latestRead = useLatest(read);
  const tellFailure = useTellFailure(options.quiet);

  const store = useStore<RootState>();
  const [outcome, setOutcome] = useState<Outcome<Data> | undefined>(() =>
    !held || key === undefined || isNothing(select?.(store.getState()))
      ? undefined
      : { key, attempt: held === 'keep' ? attempt : '', isAnswered: true, hasFailed: false },
  );
  const isHeldKept = useRef(outcome?.attempt === attempt);

  useEffect(() => {
    if (key === undefined) return;
    if (isHeldKept.current) {
      isHeldKept.current = false;
      return;
    }
    const reader = new AbortController();
    latestRead.current(reader.signal).then(
      (data) => {
        if (reader.signal.aborted) return;
        setOutcome({ key, attempt, isAnswered: true, hasFailed: false, data: data as Data });
      },
      (error) => {
        if (reader.signal.aborted) return;
        tellFailure.current(error);
        setOutcome((last) => ({
          ...(last?.key === key ? last : { key, isAnswered: false }),
          attempt,
          hasFailed: true,
        }));
      },
    );
    return () => reader.abort();
  }, [key, attempt, latestRead, tellFailure]);

  const own = key !== undefined && outcome?.key === key ? outcome : undefined;
  const stored = useStoredAnswer(select, own?.isAnswered ? key : undefined, (seen) =>
    seen !== undefined && restore ? restore(seen) : reload(),
  );
  const isLoading = key !== undefined && own?.attempt !== attempt;
  const hasFailed = !isLoading && !!own?.hasFailed;
  useRetryOnline(hasFailed, reload);
  return {
    data: select ? stored : own?.data,
    isLoading,
    hasFailed,
    reload,
    change: useCallback(
      (update) =>
        setOutcome((last) =>
          last?.data === undefined ? last : { ...last, data: update(last.data) },
        ),
      [],
    ),
  };
}
