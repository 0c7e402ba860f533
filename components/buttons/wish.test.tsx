/*
 * Checks that quick taps are shown at once but saved one after the other, and when a failure is
 * told. A hook reads the wish while a hand-driven service holds each save open until the test
 * answers it.
 */
import { act, renderHook } from '@testing-library/react-native';

import { setStoreAccess, type StoreAccess } from '@/core/state';
import { showFailure } from '@/core/toasts';

import { useWish, wish } from './wish';

// The automatic mock turns `showFailure` into a counter of calls.
jest.mock('@/core/toasts');

const auth = { userId: 'asha' };
setStoreAccess({ getState: () => ({ auth }) } as unknown as StoreAccess);

/** A heart, and a service that answers when it is told to. */
function open() {
  const sent: boolean[] = [];
  const answers: { resolve: () => void; reject: (error: Error) => void }[] = [];
  // Plays the store's part. The hook reads it anew when the wish is dropped and the heart renders
  // again.
  let isSaved = false;
  const heart = renderHook(() => useWish('heart of 7', isSaved));
  // A refused save skips the `then`, so `isSaved` keeps its old value.
  const save = (isWanted: boolean) => {
    sent.push(isWanted);
    return new Promise<void>((resolve, reject) => {
      answers.push({ resolve, reject });
    }).then(() => {
      isSaved = isWanted;
    });
  };
  return {
    sent,
    tap: () => act(() => void wish('heart of 7', !heart.result.current, save)),
    // Answers the oldest save; the async `act` lets the next one be sent before the test goes on.
    answer: (error?: Error) =>
      act(async () => (error ? answers.shift()!.reject(error) : answers.shift()!.resolve())),
    isOn: () => heart.result.current,
  };
}

test('each tap shows at once, and the service ends with the last one', async () => {
  const { sent, tap, answer, isOn } = open();
  tap();
  expect(isOn()).toBe(true);
  tap();
  tap();
  tap();
  // Four taps went on, off, on, off, yet just the first was sent.
  expect(isOn()).toBe(false);
  expect(sent).toEqual([true]);
  await answer();
  expect(sent).toEqual([true, false]);
  await answer();
  expect(isOn()).toBe(false);
  tap();
  await answer();
  expect(isOn()).toBe(true);
});

test('a refusal is taken back and told, unless she has changed her mind', async () => {
  const { sent, tap, answer, isOn } = open();
  tap();
  tap();
  await answer(new Error('lost'));
  expect(showFailure).not.toHaveBeenCalled();
  // It can have arrived all the same.
  expect(sent).toEqual([true, false]);
  // Now the failed value is also her last wish, so it is told.
  await answer(new Error('refused'));
  expect(showFailure).toHaveBeenCalledTimes(1);
  expect(isOn()).toBe(false);
});
