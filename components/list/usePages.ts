import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { useStore } from 'react-redux';

import { countSent } from '@/core/requests';
import type { RootState } from '@/core/state';
import { useLatest } from '@/platform/useLatest';

import type { Question } from './question';
import { useRetryOnline } from './useOnceOnline';
import { useRead, type Read, type ReadOptions, type StoredReadOptions } from './useRead';
import { useTellFailure } from './useTellFailure';

/** The page after those that are there. */
export interface NextPage {
  isLoading: boolean;
  hasFailed: boolean;
  /** The last page has come. */
  hasEnded: boolean;
  /** For the end of the list: does nothing while something loads, has failed or nothing follows. */
  load: () => void;
  retry: () => void;
}

export interface Pages<Item> extends Read<readonly Item[]> {
  next: NextPage;
  /** Asks for page 1 again, as `reload` does, and shows the list from its top at once. */
  beginAgain: () => void;
  /** Counts how often it has begun again. */
  beginnings: number;
}

interface OwnOptions<Item> {
  /** All that the rows depend on: when it changes, the list starts again from page 1. */
  question: Question;
  /**
   * Reads one page, numbered from 1, and resolves to its records. Pass the signal to the request, so
   * that a page of an older question is dropped. `last` is the last row, for services that continue
   * from one.
   */
  loadPage: (
    page: number,
    signal: AbortSignal,
    last: Item | undefined,
  ) => Promise<readonly Item[] | void>;
  /** A page with fewer records is the last one. Without it the last one is an empty page. */
  pageSize?: number;
  /** Tells rows apart; their `id` by default. */
  getKey?: (item: Item) => unknown;
}

export type PagesOptions<Item> = OwnOptions<Item> &
  (ReadOptions | StoredReadOptions<readonly Item[]>);

const getId = (item: unknown): unknown => (item as { id?: unknown } | null | undefined)?.id;

/** Each row once, at its first place and as it came last. Rows without a key all stay. */
function getRowsOnce<Item>(rows: readonly Item[], getKey: (item: Item) => unknown) {
  const byKey = new Map(rows.map((row) => [getKey(row) || row, row] as const));
  return byKey.size === rows.length ? rows : [...byKey.values()];
}

const keysOf = <Item>(rows: readonly Item[], getKey: (item: Item) => unknown) =>
  getRowsOnce(rows, getKey).map(getKey);

const startsWith = (keys: readonly unknown[], start: readonly unknown[]) =>
  start.every((key, row) => key === keys[row]);

/**
 * A list that comes in pages. The rows are kept here, or by a slice that `loadPage` fills: then
 * `select` finds them. Spread the result into a `ZUDList`.
 */
export function usePages<Item>(options: PagesOptions<Item>): Pages<Item> {
  const { question, loadPage, quiet, version } = options;
  const select = 'select' in options ? options.select : undefined;
  const getKey = options.getKey ?? getId;
  const latest = useLatest({ ...options, select, getKey });
  const tellFailure = useTellFailure(quiet);
  const store = useStore<RootState>();
  const [step, setStep] = useState<'loading' | 'failed'>();
  const [hasEnded, setHasEnded] = useState(false);
  /** The page that came last. None yet: the rows that the store held tell how many there were. */
  const reached = useRef({ page: Infinity, isLast: false });
  /** The pages without a new row that came since the last new one. */
  const oldPages = useRef(new Set<string>());
  const running = useRef<AbortController>(undefined);
  /** Of the rows, as the last page or the last look has left them. */
  const seenKeys = useRef<readonly unknown[]>([]);
  /** The end came into view while something was loading: the list won't tell it again. */
  const isEndWaiting = useRef(false);

  const stopNext = useCallback(() => {
    running.current?.abort();
    running.current = undefined;
    setStep(undefined);
  }, []);

  useEffect(() => stopNext, [stopNext]);

  /** Notes what a page has brought. */
  const reach = (page: number, records: readonly Item[] | void, lengthBefore: number) => {
    const rows = select && latest.current.select?.(store.getState());
    const count = records ? countSent(records) : (rows?.length ?? 0) - lengthBefore;
    const isLast = count < (records ? (latest.current.pageSize ?? 1) : 1);
    reached.current = { page, isLast };
    setHasEnded(isLast);
    if (rows) seenKeys.current = keysOf(rows, latest.current.getKey);
  };

  const readFirst = async (signal: AbortSignal) => {
    signal.addEventListener('abort', stopNext);
    stopNext();
    const records = await loadPage(1, signal, undefined);
    if (!signal.aborted) {
      stopNext();
      oldPages.current.clear();
      reach(1, records, 0);
    }
    return records ?? [];
  };
  const first = useRead<readonly Item[]>(question, readFirst, {
    quiet,
    version,
    ...('select' in options && {
      select: options.select,
      held: options.held,
      restore: options.restore,
    }),
  } as ReadOptions);
  const { data, change, isLoading } = first;
  const rows = useMemo(() => data && getRowsOnce(data, getKey), [data, getKey]);

  const loadNext = useLatest(async () => {
    if (!data?.length) return;
    const call = new AbortController();
    running.current = call;
    setStep('loading');
    try {
      const page = reached.current.page + 1;
      const records = await loadPage(page, call.signal, data.at(-1));
      if (call.signal.aborted) return;
      reach(page, records, data.length);
      // Rows that have moved down meanwhile come twice. Without a new one the list stays silent, so the
      // next page follows at once, unless this one was there before: some services repeat it for ever.
      const keys = records && JSON.stringify(keysOf(records, getKey));
      if (!records || getRowsOnce([...data, ...records], getKey).length !== rows?.length) {
        oldPages.current.clear();
      } else if (oldPages.current.has(keys!)) {
        reached.current.isLast = true;
        setHasEnded(true);
      } else {
        oldPages.current.add(keys!);
        isEndWaiting.current = true;
      }
      if (!select && records) change((held) => [...held, ...records]);
      running.current = undefined;
      setStep(undefined);
    } catch (error) {
      if (call.signal.aborted) return;
      running.current = undefined;
      isEndWaiting.current = false;
      tellFailure.current(error);
      setStep('failed');
    }
  });

  const retry = useCallback(() => {
    if (!running.current) void loadNext.current();
  }, [loadNext]);
  useRetryOnline(step === 'failed', retry);

  const isBusy = isLoading || step === 'loading';
  const load = useLatest(() => {
    isEndWaiting.current = isBusy;
    if (!isBusy && !running.current && step !== 'failed' && !reached.current.isLast) {
      void loadNext.current();
    }
  });

  useEffect(() => {
    if (!isBusy && isEndWaiting.current) load.current();
  }, [isBusy, load]);

  /**
   * The service numbers its pages anew when rows go. So the next page is counted from the rows that are
   * left: it may bring some of them again, but skips none. Page 1 is asked again only for a lost row:
   * another action that has put its own page 1 here may have asked another question.
   */
  const recount = (length: number, hasLostRow: boolean) => {
    const size = latest.current.pageSize ?? (length || 1);
    const page = Math.min(reached.current.page, Math.floor(length / size));
    reached.current = { page: hasLostRow ? page : Math.max(page, 1), isLast: false };
    setHasEnded(false);
    // What has replaced the rows is read from its beginning, where it tells its end anew.
    isEndWaiting.current = hasLostRow && (isEndWaiting.current || !!running.current);
    stopNext();
  };

  const [beginnings, setBeginnings] = useState(0);

  // Other actions remove rows too, or put their own page 1 in the place of them all.
  useEffect(() => {
    if (!select || !data || isLoading) return;
    const keys = keysOf(data, getKey);
    const seen = seenKeys.current;
    if (startsWith(keys, seen) && (keys.length === seen.length || running.current)) return;
    seenKeys.current = keys;
    const hasLostRow = keys.length === seen.length - 1 && keys.every((key) => seen.includes(key));
    recount(keys.length, hasLostRow);
    if (!hasLostRow && seen.length) setBeginnings((count) => count + 1);
    // eslint-disable-next-line react-hooks/exhaustive-deps -- only a change of the rows counts
  }, [data, isLoading]);

  const { reload } = first;

  return {
    ...first,
    data: rows,
    next: {
      isLoading: step === 'loading',
      hasFailed: step === 'failed',
      hasEnded,
      load: useCallback(() => load.current(), [load]),
      retry,
    },
    beginnings,
    beginAgain: useCallback(() => {
      setBeginnings((count) => count + 1);
      reload();
    }, [reload]),
  };
}
