/*
 * Checks which data `useRead` shows for a question, with a real store beside it that holds the
 * user, the network and one slice of rows. A read waits in `calls` until `answer` or `fail`
 * settles it by its index, while dispatches play a sign-in, a lost network or rows put in the
 * store. Without `select` the data is what the read resolves to; with it, the data is what the
 * store holds.
 */
import { configureStore, createAction, createReducer } from '@reduxjs/toolkit';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import type { RootState } from '@/core/state';

import { useRead, type StoredReadOptions } from './useRead';

const signIn = createAction<string>('signIn');
const stored = createAction<string[]>('stored');
const setOnline = createAction<boolean>('setOnline');

/** A service that answers when the test says so. */
function start(question: string | false, options?: Partial<StoredReadOptions<string[]>>) {
  const store = configureStore({
    reducer: {
      auth: createReducer({ userId: 'u1', isConnectedToNetwork: true }, (on) =>
        on
          .addCase(signIn, (state, { payload }) => ({ ...state, userId: payload }))
          .addCase(setOnline, (state, { payload }) => ({
            ...state,
            isConnectedToNetwork: payload,
          })),
      ),
      held: createReducer(['held'], (on) => on.addCase(stored, (_state, { payload }) => payload)),
    },
  });
  const calls: { signal: AbortSignal; answer: (data: string[]) => void; fail: () => void }[] = [];
  const read = (signal: AbortSignal) =>
    new Promise<string[]>((answer, reject) => {
      calls.push({ signal, answer, fail: () => reject(new Error('No connection')) });
    });
  const hook = renderHook(
    (asked: string | false) => useRead(asked, read, options as StoredReadOptions<string[]>),
    {
      initialProps: question,
      wrapper: ({ children }: { children: ReactNode }) => (
        <Provider store={store}>{children}</Provider>
      ),
    },
  );
  const answer = (call: number, ...data: string[]) => act(async () => calls[call]!.answer(data));
  const fail = (call: number) => act(async () => calls[call]!.fail());
  return { ...hook, store, calls, answer, fail };
}

/**
 * The cast is there because this store has a slice of its own, `held`, beside `auth`.
 */
const selectHeld = (state: RootState) => (state as unknown as { held: string[] }).held;

test('an answer belongs to its question and to the farmer who asked', async () => {
  const { result, rerender, calls, answer, store } = start('Khammam');
  rerender('Warangal');
  expect(calls[0]!.signal.aborted).toBe(true);
  await answer(0, 'of Khammam');
  expect(result.current).toMatchObject({ data: undefined, isLoading: true });
  await answer(1, 'of Warangal');
  expect(result.current).toMatchObject({ data: ['of Warangal'], isLoading: false });

  // The question is still `Warangal`; only the user differs. That alone must drop the answer and
  // start call 2.
  act(() => void store.dispatch(signIn('u2')));
  expect(result.current).toMatchObject({ data: undefined, isLoading: true });
  await answer(2, 'of hers');
  // `false` asks nothing, so the answer to `Warangal` isn't shown under it either.
  rerender(false);
  expect(result.current).toMatchObject({ data: undefined, isLoading: false });
});

test('a reload that fails keeps the answer', async () => {
  const { result, answer, fail } = start('Khammam');
  await fail(0);
  expect(result.current).toMatchObject({ data: undefined, isLoading: false, hasFailed: true });
  act(() => result.current.reload());
  expect(result.current).toMatchObject({ isLoading: true, hasFailed: false });
  await answer(1, 'old');

  act(() => result.current.reload());
  // Data and failure stand together here: a screen can go on showing the old rows and still tell
  // that the reload failed.
  await fail(2);
  expect(result.current).toMatchObject({ data: ['old'], hasFailed: true });
});

test.each([
  ['before the network is back', false],
  ['after it', true],
])('what fails %s is asked once more by itself', async (_name, isBackFirst) => {
  const { result, store, calls, answer, fail } = start('Khammam');
  const turn = (isOnline: boolean) => act(() => void store.dispatch(setOnline(isOnline)));
  // Call 0 is already on its way when the network goes. Whether it fails before or after the
  // return, the one loss allows one retry.
  turn(false);
  if (isBackFirst) turn(true);
  await fail(0);
  if (!isBackFirst) turn(true);
  expect(calls).toHaveLength(2);
  // The retry has used up that loss, so a second failure waits for `reload`.
  await fail(1);
  expect(calls).toHaveLength(2);
  act(() => result.current.reload());
  await answer(2, 'there');
  expect(result.current.data).toEqual(['there']);
});

// Each row gives `held`, the data expected at once and the number of reads at the opening. Only
// `keep` is content with the store and asks nothing.
test.each([
  [undefined, undefined, 1],
  ['show', ['held'], 1],
  ['keep', ['held'], 0],
] as const)('what the store holds at the opening: %s', async (held, data, callCount) => {
  const { result, rerender, store, calls, answer } = start('Khammam', { select: selectHeld, held });
  expect(result.current.data).toEqual(data);
  expect(calls).toHaveLength(callCount);

  // Rows in the store count for the opening question only. Another one starts without data and is
  // asked even under `keep`, so its read has the index `callCount`: 0 there, otherwise 1.
  rerender('Warangal');
  expect(result.current).toMatchObject({ data: undefined, isLoading: true });
  act(() => void store.dispatch(stored(['new'])));
  // Resolves to an empty list, so `new` can have come only from the store through `select`.
  await answer(callCount);
  expect(result.current.data).toEqual(['new']);
});

test('what another screen puts in its place in the store is not drawn', async () => {
  // Returns undefined for rows that aren't marked `own`, as the store's first ones aren't.
  const select = (state: RootState) => {
    const rows = selectHeld(state);
    return rows[0] === 'own' ? rows : undefined;
  };
  const { result, store, answer } = start('Khammam', { select });
  act(() => void store.dispatch(stored(['own', '1'])));
  await answer(0);
  act(() => void store.dispatch(stored(['own', '2'])));
  expect(result.current.data).toEqual(['own', '2']);
  // `select` now finds nothing, and the hook must keep the last rows it found instead of going
  // blank.
  act(() => void store.dispatch(stored(['of another screen'])));
  expect(result.current.data).toEqual(['own', '2']);
});
