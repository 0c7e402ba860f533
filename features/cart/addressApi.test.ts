import { configureStore } from '@reduxjs/toolkit';

import { appApi } from '@/core/api';

import { addShippingAddress } from './actionTypes';
import { addressApiSlice } from './addressApi';
import { addressInfoReducer } from './reducer';

test('a late default address does not take the place of the one she has picked meanwhile', async () => {
  global.fetch = jest.fn(async () => new Response(JSON.stringify({ id: 'home' })));
  const store = configureStore({
    reducer: { addressInfo: addressInfoReducer, appApi: appApi.reducer },
    middleware: (getDefault) => getDefault().concat(appApi.middleware),
    enhancers: (getDefault) => getDefault({ autoBatch: false }),
  });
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
