/*
 * Runs the wish list's heart against a real store and a small service in memory that replaces
 * `fetch`. `open` builds both and returns the controls: `tap` presses the heart, `read` asks for
 * the list, and `network` delays or loses answers. The tests compare what the heart shows with
 * what the service has saved, since the two differ while an answer is late or lost.
 */
import { configureStore } from '@reduxjs/toolkit';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { appApi } from '@/core/api';
import { setStoreAccess, type StoreAccess } from '@/core/state';
import { showFailure } from '@/core/toasts';

import { productsApiSlice } from './api';
import { readProduct } from './shapes';
import { newVivuDavedReducer } from './storeReducer';
import { useWishlistHeart } from './wishlist';

jest.mock('@/core/toasts');
jest.mock('@/core/errors');

const auth = { accessToken: 't', userId: 'asha', userExternalId: '12' };

/** One heart, and a service that gives each entry of the wish list an id of its own. */
function open() {
  const store = configureStore({
    reducer: { auth: () => auth, appApi: appApi.reducer, newVivuDaved: newVivuDavedReducer },
    middleware: (standard) => standard({ serializableCheck: false }).concat(appApi.middleware),
    // Without batching, subscribers hear of each action at once, not on a later timer.
    enhancers: (standard) => standard({ autoBatch: false }),
  });
  setStoreAccess(store as unknown as StoreAccess);

  let entries: { id: string; productExternalId: string }[] = [];
  let count = 0;
  const serve = (url: string, body: { id: string; productExternalId: string }) => {
    if (url.includes('/all')) return { ...entries };
    const before = entries.length;
    // A removal that finds no such id leaves the length as it was, and so answers `isError`.
    entries = url.includes('/save')
      ? [...entries, { ...body, id: `entry ${++count}` }]
      : entries.filter(({ id }) => id !== body.id);
    return { isError: entries.length === before };
  };
  /** What the answers of the calls from now on wait for, and the calls whose answer is lost. */
  const network: { delay?: Promise<void>; lost?: string } = {};
  globalThis.fetch = async (url, init) => {
    // Taken when the call starts, so a later change of `network` doesn't touch a call already on
    // its way.
    const { delay, lost } = network;
    // Served before the wait: a delayed list shows the entries as they were when asked for, and a
    // lost answer has still changed them.
    const reply = JSON.stringify(serve(String(url), JSON.parse(String(init?.body ?? '{}'))));
    await delay;
    if (lost && String(url).includes(lost)) throw new Error('lost');
    return new Response(reply);
  };

  // As it stood on the wish list once.
  const product = readProduct({ productId: '7', wishListId: 'entry 0' });
  const heart = renderHook(() => useWishlistHeart(product, 'Other'), {
    wrapper: ({ children }: { children: ReactNode }) => (
      <Provider store={store}>{children}</Provider>
    ),
  });
  return {
    network,
    isOn: () => heart.result.current.isFav,
    tap: () => act(() => heart.result.current.onClick(!heart.result.current.isFav)),
    read: () =>
      store.dispatch(
        productsApiSlice.endpoints.getWishListProducts.initiate('asha', { forceRefetch: true }),
      ),
    countSaved: () => entries.length,
  };
}

test('a heart holds over a list that was read before it, and goes again with the next tap', async () => {
  const { network, isOn, tap, read, countSaved } = open();
  let answer = () => {};
  network.delay = new Promise((resolve) => (answer = resolve));
  const older = read();
  // Lets the read reach `fetch` and take up the delay before it is cleared.
  await new Promise(setImmediate);
  network.delay = undefined;
  tap();
  expect(isOn()).toBe(true);
  await waitFor(() => expect(countSaved()).toBe(1));
  // Nor can it be read again at once.
  network.lost = '/all';
  await act(async () => {
    answer();
    await older;
  });
  // The late list was made before the save and is empty, yet the heart must stay on.
  expect(isOn()).toBe(true);
  network.lost = undefined;
  // Each time the service knows it by another id.
  for (const saved of [0, 1, 0]) {
    tap();
    await waitFor(() => expect(countSaved()).toBe(saved));
    // The service's count changes before its answer arrives, so the answer is let in before the
    // heart is judged.
    await act(() => new Promise(setImmediate));
    expect(isOn()).toBe(saved === 1);
  }
  expect(showFailure).not.toHaveBeenCalled();
});

test('what the service has done, though its answer was lost, is no failure of the next tap', async () => {
  const { network, isOn, tap, countSaved } = open();
  tap();
  await waitFor(() => expect(countSaved()).toBe(1));
  await act(() => new Promise(setImmediate));
  network.lost = '/update';
  tap();
  await waitFor(() => expect(showFailure).toHaveBeenCalledTimes(1));
  // The removal was done but looked failed, so the heart is on again with nothing saved.
  expect([isOn(), countSaved()]).toEqual([true, 0]);
  network.lost = undefined;
  // This removal finds nothing and answers `isError`; the list read after it lacks the product, so
  // no second failure is shown.
  tap();
  await waitFor(() => expect(isOn()).toBe(false));
  await act(() => new Promise(setImmediate));
  expect(isOn()).toBe(false);
  expect(showFailure).toHaveBeenCalledTimes(1);
});
