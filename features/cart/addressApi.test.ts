import { configureStore } from '@reduxjs/toolkit';

import { appApi } from '@/core/api';

import {
  addDefaultAddress,
  addListOfAddress,
  addShippingAddress,
  END_OPEN_CHECKOUT,
} from './actionTypes';
import { addressApiSlice } from './addressApi';
import { addressInfoReducer } from './reducer';

function createStore() {
  return configureStore({
    reducer: { addressInfo: addressInfoReducer, appApi: appApi.reducer },
    middleware: (getDefault) => getDefault().concat(appApi.middleware),
    enhancers: (getDefault) => getDefault({ autoBatch: false }),
  });
}

const { getUserDefaultAddress, updateUserAddressPut } = addressApiSlice.endpoints;

test('orders go to the default address until she picks another, which holds for one order', async () => {
  const store = createStore();
  const shippedTo = () => store.getState().addressInfo.shippingAddress;
  const readDefault = (id: string) => {
    global.fetch = jest.fn(async () => new Response(JSON.stringify({ id })));
    const question = getUserDefaultAddress.initiate({ userId: 'u' }, { forceRefetch: true });
    return store.dispatch(question);
  };
  await readDefault('home');
  await readDefault('newHome');
  expect(shippedTo()).toEqual({ id: 'newHome' });

  const late = readDefault('newHome');
  store.dispatch(addShippingAddress({ id: 'field' }));
  await late;
  await readDefault('newHome');
  expect(shippedTo()).toEqual({ id: 'field' });

  global.fetch = jest.fn(async () => new Response(JSON.stringify({ result: 'Success' })));
  const moved = { id: 'field', city: 'Nekkonda' };
  await store.dispatch(updateUserAddressPut.initiate(moved));
  expect(shippedTo()).toEqual(moved);

  store.dispatch(END_OPEN_CHECKOUT('#1042'));
  expect(shippedTo()).toEqual({ id: 'newHome' });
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
  // The answer to a deletion was lost: the list tells of it.
  store.dispatch(addShippingAddress({ id: 'barn' }));
  store.dispatch(addListOfAddress([{ id: 'home' }]));
  expect(store.getState().addressInfo.shippingAddress.id).toBe('home');
});
