import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { useStore } from 'react-redux';

import { countSent } from '@/core/requests';
import type { RootState } from '@/core/state';
import { showFailure } from '@/core/toasts';
import { useLatest } from '@/platform/useLatest';

import type { Question } from './question';
import { useRetryOnline } from './useOnceOnline';
import { useRead, type Read, type ReadOptions, type StoredReadOptions } from './useRead';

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

/** How the list ended when it was seen last. */
interface End {
  length: number;
  last: unknown;
  beforeLast: unknown;
}

/**
 * Whether somebody else has put another list in the place of the one that was paged here, and not
 * just added, changed or removed a row.
 */
function isOtherList<Item>(
  { length, last, beforeLast }: End,
  rows: readonly Item[],
  getKey: (item: Item) => unknown,
  isPageExpected: boolean,
) {
  if (!isPageExpected && Math.abs(rows.length - length) > 1) return true;
  if (length === 0 || rows.some((row) => getKey(row) === last)) return false;
  return rows.length === 0 ? length > 1 : getKey(rows.at(-1)!) !== beforeLast;
}

/**
 * A list that comes in pages. The rows are kept here, or by a slice that `loadPage` fills: then
 * `select` finds them. Spread the result into a `ZUDList`.
 */
export function usePages<Item>(options: PagesOptions<Item>): Pages<Item> {
  const { question, loadPage, quiet, version } = options;
  const select = 'select' in options ? options.select : undefined;
  const getKey = options.getKey ?? getId;
  const latest = useLatest({ ...options, select, getKey });
  const store = useStore<RootState>();
  const [step, setStep] = useState<'loading' | 'failed'>();
  const [hasEnded, setHasEnded] = useState(false);
  /** `isOld`: the page has brought no new row. */
  const reached = useRef({ page: 1, isLast: false, isOld: false });
  const running = useRef<AbortController>(undefined);
  const end = useRef<End>(undefined);
  /** The end came into view while something was loading: the list won't tell it again. */
  const isEndWaiting = useRef(false);

  const lookAtEnd = useCallback(
    (rows: readonly Item[] | undefined) => {
      const key = (row: Item | undefined) => row && latest.current.getKey(row);
      end.current = rows && {
        length: rows.length,
        last: key(rows.at(-1)),
        beforeLast: key(rows.at(-2)),
      };
    },
    [latest],
  );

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
    reached.current = {
      page,
      isLast: count < (records ? (latest.current.pageSize ?? 1) : 1),
      isOld: false,
    };
    setHasEnded(reached.current.isLast);
    lookAtEnd(rows);
  };

  const readFirst = async (signal: AbortSignal) => {
    signal.addEventListener('abort', stopNext);
    stopNext();
    const records = await loadPage(1, signal, undefined);
    if (!signal.aborted) {
      stopNext();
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
      const wasOld = reached.current.isOld;
      reach(page, records, data.length);
      // Rows that have moved down meanwhile come twice. Without a new one the list stays silent. The
      // second such page ends it: some services send the same one for ever.
      const isOld = !!records && getRowsOnce([...data, ...records], getKey).length === rows?.length;
      if (isOld && wasOld) {
        reached.current.isLast = true;
        setHasEnded(true);
      } else if (isOld) {
        isEndWaiting.current = true;
      }
      reached.current.isOld = isOld;
      if (!select && records) change((held) => [...held, ...records]);
      running.current = undefined;
      setStep(undefined);
    } catch (error) {
      if (call.signal.aborted) return;
      running.current = undefined;
      isEndWaiting.current = false;
      if (!quiet) showFailure(error);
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

  // Another action may put its own page 1 in the place of these rows: then page 2 follows.
  useEffect(() => {
    const seen = end.current;
    if (!select || !data || !seen || isLoading) return;
    if (isOtherList(seen, data, latest.current.getKey, !!running.current)) {
      stopNext();
      reached.current = { page: 1, isLast: false, isOld: false };
      setHasEnded(false);
    }
    if (!running.current) lookAtEnd(data);
    // eslint-disable-next-line react-hooks/exhaustive-deps -- only a change of the rows counts
  }, [data]);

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
  };
}
