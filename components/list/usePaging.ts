import { useCallback, useEffect, useRef, useState } from 'react';

/**
 * Asks for one page, numbered from 1, and ends when it has been stored; rejects when it could not
 * be loaded. The signal is aborted when the reader has moved on to another query: a reply that
 * arrives after that must not be stored.
 */
export type LoadPage = (page: number, signal: AbortSignal) => Promise<unknown>;

interface PagingOptions {
  loadPage?: LoadPage;
  loadsAtMount: boolean;
  /** The list starts again from page 1 when this changes. */
  query: string | number | undefined;
  canHaveNextPage: (pagesLoaded: number) => boolean;
}

type Step = 'first' | 'refresh' | 'next';

interface PagingState {
  loading?: Step;
  failed?: Step;
  /** What is held answers an older query. */
  isOutdated: boolean;
}

export function usePaging(options: PagingOptions) {
  const { query, loadsAtMount, loadPage } = options;
  const startsLoading = loadsAtMount && !!loadPage;
  const [state, setState] = useState<PagingState>({
    loading: startsLoading ? 'first' : undefined,
    isOutdated: false,
  });
  const latest = useRef(options);
  const running = useRef<AbortController>(undefined);
  const pagesLoaded = useRef(startsLoading ? 0 : 1);
  const failedStep = useRef<Step>(undefined);
  /** The end came into view while something was loading: the list won't tell it again. */
  const isEndWaiting = useRef(false);

  useEffect(() => {
    latest.current = options;
  });

  const load = useCallback(async (step: Step, isNewQuery = false) => {
    const ask = latest.current.loadPage;
    if (!ask) return;
    running.current?.abort();
    const own = new AbortController();
    running.current = own;
    const page = step === 'next' ? pagesLoaded.current + 1 : 1;
    failedStep.current = undefined;
    setState(({ isOutdated }) => ({ loading: step, isOutdated: isOutdated || isNewQuery }));
    try {
      await ask(page, own.signal);
      if (own.signal.aborted) return;
      running.current = undefined;
      pagesLoaded.current = page;
      setState({ isOutdated: false });
    } catch {
      // Whoever loads has reported the failure; the list shows it and offers another try.
      if (own.signal.aborted) return;
      running.current = undefined;
      failedStep.current = step;
      isEndWaiting.current = false;
      setState(({ isOutdated }) => ({ failed: step, isOutdated }));
    }
  }, []);

  const loadedQuery = useRef<{ query: typeof query }>(undefined);
  useEffect(() => {
    const isFirst = !loadedQuery.current;
    if (!isFirst && loadedQuery.current?.query === query) return;
    loadedQuery.current = { query };
    if (!isFirst || latest.current.loadsAtMount) void load('first', !isFirst);
  }, [query, load]);

  useEffect(
    () => () => {
      running.current?.abort();
      loadedQuery.current = undefined;
    },
    [],
  );

  /** For the end of the list. A page that failed is asked for by its button only. */
  const loadNext = useCallback(() => {
    isEndWaiting.current = !!running.current;
    if (running.current || failedStep.current === 'next') return;
    if (latest.current.canHaveNextPage(pagesLoaded.current)) void load('next');
  }, [load]);

  useEffect(() => {
    if (!state.loading && isEndWaiting.current) loadNext();
  }, [state, loadNext]);

  return {
    ...state,
    loadNext,
    reload: useCallback(() => load('first'), [load]),
    refresh: useCallback(() => load('refresh'), [load]),
    retryNext: useCallback(() => load('next'), [load]),
  };
}
