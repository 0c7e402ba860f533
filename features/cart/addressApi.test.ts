import { configureStore } from '@reduxjs/toolkit';

import { appApi } from '@/core/api';

import { addDefaultAddress, addShippingAddress } from './actionTypes';
import { addressApiSlice } from './addressApi';
import { addressInfoReducer } from './reducer';

function createStore() {
  return configureStore({
    reducer: { addressInfo: addressInfoReducer, appApi: appApi.reducer },
    middleware: (getDefault) => getDefault().concat(appApi.middleware),
    enhancers: (getDefault) => getDefault({ autoBatch: false }),
  });
}

test('a late default address does not take the place of the one she has picked meanwhile', async () => {
  global.fetch = jest.fn(async () => new Response(JSON.stringify({ id: 'home' })));
  const store = createStore();
  const readDefault = () =>
    store.dispatch(
      addressApiSlice.endpoints.getUserDefaultAddress.initiate(
        { userId: 'u' },
        { forceRefetch: true },
      ),
    );
  const shippedTo = () => store.getState().addressInfo.shippingAddress.id;

  await readDefault();
  expect(shippedTo()).toBe('home');

  const late = readDefault();
  store.dispatch(addShippingAddress({ id: 'field' }));
  await late;
  expect(shippedTo()).toBe('field');
  expect(store.getState().addressInfo.defaultAddress.id).toBe('home');
});

test('her pick lives through a lost network; a changed address is shipped to as it is now', async () => {
  const { initiate } = addressApiSlice.endpoints.getUserDefaultAddress;
  const replies: object[] = [{ id: 'home' }, { result: 'Success' }];
  global.fetch = jest.fn(async () => new Response(JSON.stringify(replies.shift())));
  const store = createStore();
  // As a screen does that skips the question while there is no network.
  const hold = () => store.dispatch(initiate({ userId: 'u' }, { forceRefetch: false }));

  const first = hold();
  await first;
  store.dispatch(addShippingAddress({ id: 'field', city: 'Wyra' }));
  first.unsubscribe();
  const again = hold();
  await again;
  expect(store.getState().addressInfo.shippingAddress.id).toBe('field');
  again.unsubscribe();

  const moved = { id: 'field', city: 'Nekkonda' };
  await store.dispatch(addressApiSlice.endpoints.updateUserAddressPut.initiate(moved));
  expect(store.getState().addressInfo.shippingAddress).toEqual(moved);
  // What is kept for a day would keep the run open as long.
  store.dispatch(appApi.util.resetApiState());
});

test('another address that goes leaves her pick; when that goes itself, the default one is shipped to', async () => {
  global.fetch = jest.fn(async () => new Response(JSON.stringify({ result: 'Success' })));
  const store = createStore();
  store.dispatch(addDefaultAddress({ id: 'home' }));
  store.dispatch(addShippingAddress({ id: 'field' }));
  for (const [id, shippedTo] of [
    ['barn', 'field'],
    ['field', 'home'],
  ]) {
    await store.dispatch(addressApiSlice.endpoints.deleteUserAddressPut.initiate({ id }));
    expect(store.getState().addressInfo.shippingAddress.id).toBe(shippedTo);
  }
});
