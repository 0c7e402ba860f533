/*
 * Checks the order of requests that `usePaging` makes, and what it says of them, with a `loadPage`
 * that stays open until `settle` ends it. Requests are numbered from 0 in the order they were
 * made, which is not their page: a retried page has two. The hook loads at mount, so request 0 is
 * there before a test does anything.
 */
import { act, renderHook } from '@testing-library/react-native';

import { usePaging } from './usePaging';

/** Every request waits until the test answers it. */
function setUp() {
  const requests: { page: number; signal: AbortSignal; answer: () => void; fail: () => void }[] =
    [];
  const loadPage = (page: number, signal: AbortSignal) =>
    new Promise<void>((resolve, reject) => {
      requests.push({ page, signal, answer: resolve, fail: () => reject(new Error('offline')) });
    });
  const { result, rerender } = renderHook(
    ({ query }: { query: string }) =>
      usePaging({ loadPage, loadsAtMount: true, query, canHaveNextPage: (pages) => pages < 3 }),
    { initialProps: { query: 'rice' } },
  );
  const settle = (index: number, outcome: 'answer' | 'fail') =>
    act(async () => requests[index]?.[outcome]());
  // An index without a request does nothing here, so the expectation after it has to notice.
  return { requests, result, rerender, settle, pages: () => requests.map(({ page }) => page) };
}

test('pages follow one another, and a failed one waits for its button', async () => {
  const { result, settle, pages } = setUp();
  await settle(0, 'answer');
  act(() => result.current.loadNext());
  // Seen again while page 2 is on its way: page 3 follows by itself.
  act(() => result.current.loadNext());
  await settle(1, 'answer');
  expect(pages()).toEqual([1, 2, 3]);

  await settle(2, 'fail');
  expect(result.current.failed).toBe('next');
  act(() => result.current.loadNext());
  expect(pages()).toEqual([1, 2, 3]);

  // `void` keeps `act` from waiting for the page itself, which is answered only on the next line.
  await act(async () => void result.current.retryNext());
  await settle(3, 'answer');
  expect(pages()).toEqual([1, 2, 3, 3]);
  expect(result.current.failed).toBeUndefined();
  // `canHaveNextPage` gets 3 pages loaded, and 3 < 3 is false, so no fifth request is made.
  act(() => result.current.loadNext());
  expect(pages()).toHaveLength(4);
});

test('a new query starts again and hears nothing of the old one', async () => {
  const { requests, result, rerender, settle } = setUp();
  await settle(0, 'answer');
  act(() => result.current.loadNext());
  rerender({ query: 'wheat' });
  expect(requests.map(({ page, signal }) => [page, signal.aborted])).toEqual([
    [1, false],
    [2, true],
    [1, false],
  ]);

  // Request 1 was aborted by the new query, so its failure must not show while page 1 of `wheat`
  // is loading.
  await settle(1, 'fail');
  expect(result.current).toMatchObject({ loading: 'first', isOutdated: true });
  await settle(2, 'answer');
  expect(result.current).toMatchObject({ isOutdated: false });
  expect(result.current.loading).toBeUndefined();
});
