/*
 * Runs the address endpoints against a real store with a faked `fetch` and checks what
 * `addressInfo` holds afterwards. Each test builds its own store, fills it by reads or plain
 * actions, sends changes and compares the slice. `createStore` has to come before any request,
 * because the endpoints look up the current state through the access that it sets. `global.fetch`
 * outlives a test, so each one puts in its own answers before it sends anything.
 */
import { configureStore } from '@reduxjs/toolkit';

import { appApi } from '@/core/api';
import { setStoreAccess, type StoreAccess } from '@/core/state';

import { addListOfAddress, addShippingAddress, END_OPEN_CHECKOUT } from './actionTypes';
import { addressApiSlice } from './addressApi';
import { addressInfoReducer } from './reducer';

function createStore() {
  const store = configureStore({
    reducer: { auth: () => ({}), addressInfo: addressInfoReducer, appApi: appApi.reducer },
    middleware: (getDefault) => getDefault().concat(appApi.middleware),
    enhancers: (getDefault) => getDefault({ autoBatch: false }),
  });
  setStoreAccess(store as unknown as StoreAccess);
  return store;
}

const {
  deleteUserAddressPut,
  getUserAddress,
  getUserDefaultAddress,
  saveAddressPost,
  updateUserAddressPut,
} = addressApiSlice.endpoints;

test('orders go to the default address until she picks another, which holds for one order', async () => {
  const store = createStore();
  const shippedTo = () => store.getState().addressInfo.shippingAddress;
  // Each read has the same argument and so shares one cache entry: without `forceRefetch` the
  // second would get 'home' again and not reach the new `fetch`.
  const readDefault = (id: string) => {
    global.fetch = jest.fn(async () => new Response(JSON.stringify({ id })));
    const question = getUserDefaultAddress.initiate({ userId: 'u' }, { forceRefetch: true });
    return store.dispatch(question);
  };
  await readDefault('home');
  await readDefault('newHome');
  expect(shippedTo()).toEqual({ id: 'newHome' });

  // Asked before she picks and answered after, so the answer must not undo the pick. The next read
  // starts with the pick in place and has to leave it too.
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
  store.dispatch(
    addListOfAddress([{ id: 'home', isDefault: true }, { id: 'field' }, { id: 'barn' }]),
  );
  store.dispatch(addShippingAddress({ id: 'field' }));
  // The order counts, as both passes use one store: 'barn' goes while 'field' is picked, then
  // 'field' goes itself and the default 'home' takes over.
  for (const [id, shippedTo] of [
    ['barn', 'field'],
    ['field', 'home'],
  ]) {
    await store.dispatch(deleteUserAddressPut.initiate({ id }));
    expect(store.getState().addressInfo.shippingAddress.id).toBe(shippedTo);
  }
  // The answer to a deletion was lost: the list tells of it.
  store.dispatch(addShippingAddress({ id: 'barn' }));
  store.dispatch(addListOfAddress([{ id: 'home', isDefault: true }]));
  expect(store.getState().addressInfo.shippingAddress.id).toBe('home');
});

test('what she has saved stands in every copy at once, and answers that were asked for before keep it', async () => {
  const store = createStore();
  const home = { id: 'home', city: 'Wyra', isDefault: true };
  const field = { id: 'field', city: 'Wyra', isDefault: false };
  const barn = { id: 'barn', city: 'Wyra', isDefault: false };
  store.dispatch(addListOfAddress([home, field, barn]));

  const answerLate: (() => void)[] = [];
  // Changes are answered at once, reads only when the test lets them go, with the addresses as
  // they were before the changes. The `{}` has no id, so `getUserAddress` drops it.
  global.fetch = jest.fn(async (url, init) => {
    if (init?.method !== 'GET') return new Response(JSON.stringify({ result: 'Success' }));
    const isDefaultOnly = String(url).includes('default-address');
    const before = JSON.stringify(isDefaultOnly ? home : [home, {}, field, barn]);
    return new Promise<Response>((answer) => {
      answerLate.push(() => answer(new Response(before)));
    });
  });
  // Awaiting these here would never end, since their answers are held back until `answerLate` is
  // run.
  const reads = [
    store.dispatch(getUserAddress.initiate({ userId: 'u' })),
    store.dispatch(getUserDefaultAddress.initiate({ userId: 'u' })),
  ];
  const moved = { id: 'field', city: 'Nekkonda', isDefault: true };
  const shop = { city: 'Khammam', isDefault: false };
  // As `moved` is a default address, `change` first notes home, field and barn with `isDefault:
  // false` and then `moved` with true, so for 'field' the later note has to win.
  await store.dispatch(updateUserAddressPut.initiate(moved));
  await store.dispatch(deleteUserAddressPut.initiate({ id: 'barn' }));
  await store.dispatch(saveAddressPost.initiate(shop));
  // `shop` has no id, so no save is noted for it; `getUserAddress` appends it to the late answer
  // from the store. The order still goes to 'home', which only loses its default flag.
  const saved = {
    listOfAddress: [{ ...home, isDefault: false }, moved, shop],
    defaultAddress: moved,
    shippingAddress: { ...home, isDefault: false },
  };
  expect(store.getState().addressInfo).toEqual(saved);

  answerLate.forEach((answer) => answer());
  await Promise.all(reads);
  expect(store.getState().addressInfo).toEqual(saved);
  // A promise settles once, so reads already answered ignore this; it lets go of any that were
  // asked again since.
  answerLate.forEach((answer) => answer());
  store.dispatch(appApi.util.resetApiState());
});
