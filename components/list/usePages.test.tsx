/*
 * Runs `usePages` in a rendered hook and settles its requests by hand, to pin down which page is
 * asked for when, and which rows are left. `start` notes each request in `asked` as filter, page
 * and id of the last row, and keeps its outcomes in `ends` under the same index, so `answer(1,
 * ...)` settles the second request. The rows are held by the hook or, with `isInSlice`, by a small
 * store, which some tests also change directly to play another action.
 */
import { configureStore, createAction, createReducer } from '@reduxjs/toolkit';
import { act, renderHook } from '@testing-library/react-native';
import { useState, type ReactNode } from 'react';
import { Provider } from 'react-redux';

import type { RootState } from '@/core/state';

import { usePages } from './usePages';

interface Row {
  id: string;
}
const rowsOf = (...ids: string[]): Row[] => ids.map((id) => ({ id }));
const replaced = createAction<Row[]>('replaced');
const appended = createAction<Row[]>('appended');

/** Every request waits until the test answers it. In a slice or in the list, the rows are the same. */
function start(isInSlice: boolean) {
  const store = configureStore({
    reducer: {
      // Without `isConnectedToNetwork` the hook counts as online: `selectIsOnline` takes only an
      // explicit false for offline.
      auth: () => ({ userId: 'u1' }),
      rows: createReducer<Row[]>([], (on) =>
        on
          .addCase(replaced, (_state, { payload }) => payload)
          .addCase(appended, (state, { payload }) => [...state, ...payload]),
      ),
    },
  });
  const asked: string[] = [];
  const ends: { answer: (...ids: string[]) => void; fail: () => void }[] = [];
  const { result } = renderHook(
    () => {
      // Lives inside the hook, so that a test can change the question and call `reload` in one
      // handler, before the next render.
      const [filter, setFilter] = useState('rice');
      const pages = usePages<Row>({
        question: filter,
        pageSize: 2,
        loadPage: async (page, signal, last) => {
          asked.push([filter, page, last?.id].filter(Boolean).join(' '));
          const rows = await new Promise<Row[]>((resolve, reject) =>
            ends.push({
              answer: (...ids) => resolve(rowsOf(...ids)),
              fail: () => reject(new Error('offline')),
            }),
          );
          // Must come before the dispatch: a page of an older question would otherwise still land
          // in the slice.
          if (signal.aborted) throw new Error('aborted');
          if (isInSlice) store.dispatch(page === 1 ? replaced(rows) : appended(rows));
          return rows;
        },
        ...(isInSlice && {
          // The key has to be missing, not just undefined, when the hook keeps the rows:
          // `usePages` looks for it with `'select' in options`.
          select: (state: RootState) => (state as unknown as { rows: Row[] }).rows,
        }),
      });
      return { ...pages, setFilter };
    },
    {
      wrapper: ({ children }: { children: ReactNode }) => (
        <Provider store={store}>{children}</Provider>
      ),
    },
  );
  return {
    store,
    asked,
    now: () => result.current,
    ids: () => result.current.data?.map(({ id }) => id).join(''),
    answer: (call: number, ...ids: string[]) => act(async () => ends[call]!.answer(...ids)),
    fail: (call: number) => act(async () => ends[call]!.fail()),
  };
}

describe.each([
  ['in the list', false],
  ['in a slice', true],
])('rows kept %s', (_place, isInSlice) => {
  test('pages follow one another without double rows, and a failed one waits for its button', async () => {
    const { asked, now, ids, answer, fail } = start(isInSlice);
    await answer(0, 'a', 'b');
    act(() => now().next.load());
    // Seen again while page 2 is on its way: page 3 follows by itself.
    act(() => now().next.load());
    // `b` is held twice now but shown once. The second `load` left `isEndWaiting` set, so call 2
    // starts without another one.
    await answer(1, 'b', 'c');
    expect(ids()).toBe('abc');
    await fail(2);
    expect(now().next.hasFailed).toBe(true);
    act(() => now().next.load());
    act(() => now().next.retry());
    await answer(3, 'd');
    // A short page is the last one.
    act(() => now().next.load());
    expect(ids()).toBe('abcd');
    expect(asked).toEqual(['rice 1', 'rice 2 b', 'rice 3 c', 'rice 3 c']);
  });

  test('a new filter starts again, also in the handler that reloads, and hears nothing of the old one', async () => {
    const { asked, now, ids, answer, fail } = start(isInSlice);
    await answer(0, 'a', 'b');
    act(() => now().next.load());
    act(() => {
      now().setFilter('wheat');
      now().reload();
    });
    expect(now()).toMatchObject({ data: undefined, isLoading: true, next: { isLoading: false } });
    // The filter has aborted this call, so its rows reach neither the slice nor the list.
    await answer(1, 'c', 'd');
    await answer(2, 'w', 'x');
    expect(ids()).toBe('wx');
    expect(asked).toEqual(['rice 1', 'rice 2 b', 'wheat 1']);

    act(() => now().reload());
    await fail(3);
    expect(ids()).toBe('wx');
    expect(now().hasFailed).toBe(true);
    // The failed reload never got as far as `reach`, so page 1 of the earlier answer still counts
    // and page 2 comes next.
    act(() => now().next.load());
    expect(asked.at(-1)).toBe('wheat 2 x');
  });
});

test('a service that sends the same page again and again is not asked for ever', async () => {
  const { asked, now, answer } = start(false);
  await answer(0, 'a', 'b');
  act(() => now().next.load());
  await answer(1, 'a', 'b');
  // Page 1 isn't noted in `oldPages`. So call 1, which brings nothing new, is noted and followed
  // by page 3; only this second repeat ends the list.
  await answer(2, 'a', 'b');
  expect(asked).toHaveLength(3);
  expect(now().next.hasEnded).toBe(true);
});

test('another action may replace the rows with its page 1', async () => {
  const { store, asked, now, ids, answer } = start(true);
  await answer(0, 'a', 'b');
  act(() => now().next.load());
  await answer(1, 'c');
  act(() => now().next.load());
  expect(asked).toHaveLength(2);

  // The single `c` had ended the list. New rows open it again: 2 rows at 2 a page make 1 page, so
  // page 2 is next.
  act(() => void store.dispatch(replaced(rowsOf('x', 'y'))));
  act(() => now().next.load());
  expect(asked.at(-1)).toBe('rice 2 y');
  // It comes while a page of the replaced list is on its way.
  act(() => void store.dispatch(replaced(rowsOf('m', 'n'))));
  await answer(2, 'z');
  expect(ids()).toBe('mn');
  // It is read from its top, where nobody has come to its end yet.
  expect(now().beginnings).toBe(2);
  expect(asked).toHaveLength(3);
  act(() => now().next.load());
  expect(asked.at(-1)).toBe('rice 2 n');
});

test('after a row has gone, none is skipped', async () => {
  const list = start(true);
  await list.answer(0, 'a', 'b');
  act(() => list.now().next.load());
  await list.answer(1, 'c', 'd');
  // One row less and no unknown one counts as a lost row. The 3 that are left fill 1 whole page of
  // 2, so page 2 is asked again: it repeats `d`, but skips nothing.
  act(() => void list.store.dispatch(replaced(rowsOf('a', 'c', 'd'))));
  act(() => list.now().next.load());
  expect(list.asked.at(-1)).toBe('rice 2 d');
  await list.answer(2, 'd', 'e');
  act(() => list.now().next.load());
  expect(list.asked.at(-1)).toBe('rice 3 e');
  expect(list.ids()).toMatch(/cde$/);
});

test('many new rows at the top of the service do not end the list', async () => {
  const { asked, now, ids, answer } = start(true);
  await answer(0, 'a', 'b');
  act(() => now().next.load());
  await answer(1, 'c', 'd');
  act(() => now().next.load());
  // Pages 3 and 4 bring only known rows, but not the same ones, so neither counts as a repeat.
  // Each is followed at once, until page 5 brings `e` and `f`.
  await answer(2, 'a', 'b');
  await answer(3, 'c', 'd');
  await answer(4, 'e', 'f');
  expect(ids()).toBe('abcdef');
  expect(asked).toHaveLength(5);
});
