import { combineReducers, configureStore } from '@reduxjs/toolkit';

import { appApi } from '@/core/api';
import { setStoreAccess, type AppDispatch, type RootState } from '@/core/state';
import { authReducer } from '@/features/account';
import { addRemoveToFromCart, newVivuDavedReducer, type StoreProduct } from '@/features/shop';

import { END_OPEN_CHECKOUT } from './actionTypes';
import {
  allowSecondPayment,
  beforePaying,
  noteSending,
  openPayment,
  selectPaymentState,
} from './payment';
import { orderTrackingReducer } from './reducer';
import type { CheckoutLineItem } from './types';

const page = 'https://pay.test/checkout/c1/payment-mode';
const size = {
  id: 1,
  productId: '7',
  title: '1 kg',
  price: 480,
  adminGraphqlApiId: 'v1',
  inventoryManagement: null,
};
const seeds = {
  productId: '7',
  productName: 'Seeds',
  mapVariant: { 1: size },
} as unknown as StoreProduct;
const item = { productId: '7', variantId: 'v1', quantity: 1 } as CheckoutLineItem;
const order = { id: 1042, name: '#1042', lineItems: [{ productId: 7, quantity: '1' }] };

/** A farmer with seeds in her cart. */
function start(orders: unknown, price: unknown = 480) {
  globalThis.fetch = jest.fn(async (address: string, { signal }: RequestInit) => {
    if (address.includes('get-cartproducts')) {
      return new Response(
        JSON.stringify({ 7: { ...seeds, mapVariant: { 1: { ...size, price } } } }),
      );
    }
    if (orders === 'delivered') {
      return new Response(JSON.stringify(address.includes('status=any') ? there : none));
    }
    if (orders !== 'slow') return new Response(JSON.stringify(orders));
    return new Promise<never>((_, reject) => signal!.addEventListener('abort', reject));
  }) as typeof fetch;
  const store = configureStore({
    reducer: combineReducers({
      auth: authReducer,
      newVivuDaved: newVivuDavedReducer,
      orderTracking: orderTrackingReducer,
      appApi: appApi.reducer,
    }),
    middleware: (getDefault) =>
      getDefault({ serializableCheck: false, immutableCheck: false }).concat(appApi.middleware),
    enhancers: (getDefault) => getDefault({ autoBatch: false }),
  });
  const dispatch = store.dispatch as AppDispatch;
  const getState = store.getState as unknown as () => RootState;
  setStoreAccess({ dispatch, getState });
  const { auth } = getState();
  dispatch(addRemoveToFromCart({ productId: '7', variantId: 1, pDetails: seeds, qty: 1, auth }));
  return { dispatch, getState };
}

const steps = {
  opens: () => openPayment(page, 'seeds to her house', [item]),
  pays: () => noteSending(true, page),
  seesStore: () => noteSending(false, 'https://pay.test/checkout/c1/refused'),
  seesBank: () => noteSending(false, 'https://bank.test/otp'),
  insists: allowSecondPayment,
  // Her earlier order of the same goods, which no list has told of yet.
  ordered: () => END_OPEN_CHECKOUT('#1042'),
};
type Step = keyof typeof steps;

const none = { orders: [] };
const there = { orders: [order] };
const broken = { message: 'Try later', ErrorCode: 'X' };

test.each<[Step[], state: string, orders: unknown, answer: unknown]>([
  [[], 'nothing', none, 'pay'],
  [[], 'nothing', 'slow', 'pay'],
  [['opens'], 'open', none, 'pay'],
  [['opens'], 'open', broken, 'pay'],
  [['opens'], 'open', 'slow', 'pay'],
  [['opens'], 'open', there, { orderId: '#1042' }],
  [['ordered', 'opens'], 'open', there, 'pay'],
  [['opens', 'pays'], 'unsure', none, 'unsure'],
  [['opens', 'pays'], 'unsure', broken, 'unsure'],
  [['opens', 'pays'], 'unsure', there, { orderId: '#1042' }],
  [['opens', 'pays', 'seesBank'], 'unsure', none, 'unsure'],
  [['opens', 'pays', 'seesStore'], 'open', none, 'pay'],
  [['opens', 'pays', 'insists'], 'allowed', none, 'pay'],
  [['opens', 'pays', 'insists'], 'allowed', there, { orderId: '#1042' }],
  [['opens', 'pays', 'insists', 'opens', 'pays'], 'unsure', none, 'unsure'],
])('%j: %s, with %j', async (done, state, orders, answer) => {
  jest.useFakeTimers();
  const { dispatch, getState } = start(orders);
  for (const step of done) dispatch(steps[step]());
  expect(selectPaymentState(getState())).toBe(state);

  const asked = dispatch(beforePaying());
  await jest.advanceTimersByTimeAsync(5000);
  expect(await asked).toEqual(answer);
  const isFound = typeof answer === 'object';
  expect(Object.keys(getState().newVivuDaved.cart)).toHaveLength(isFound ? 0 : 1);
  if (isFound) expect(selectPaymentState(getState())).toBe('nothing');
  jest.useRealTimers();
});

test.each([
  [480, 'pay'],
  ['480.00', 'pay'],
  [520, 'changed'],
])('the store asks %s for what stands at 480 in her bill', async (price, answer) => {
  const { dispatch } = start(none, price);
  expect(await dispatch(beforePaying())).toBe(answer);
});

test('an order that reached her door before she opened the cart again is found', async () => {
  jest.useFakeTimers();
  const { dispatch } = start('delivered');
  dispatch(steps.opens());
  dispatch(steps.pays());
  jest.setSystemTime(Date.now() + 5 * 86_400_000);
  expect(await dispatch(beforePaying())).toEqual({ orderId: '#1042' });
  jest.useRealTimers();
});
