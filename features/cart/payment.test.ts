/*
 * Plays a farmer's way through a payment on a real Redux store with a fake fetch, and checks what
 * lookForOrder and selectIsUnsure make of it. A row gives the steps, what the list of orders
 * answers before and after them, and the outcome: the order's name if it is found, otherwise
 * whether her goods may be paid for already. The steps build on each other's state, so their order
 * matters. A second table checks that confirmCart notices a changed price.
 */
import { combineReducers, configureStore } from '@reduxjs/toolkit';

import { appApi } from '@/core/api';
import { setStoreAccess, type AppDispatch, type AppThunk, type RootState } from '@/core/state';
import { authReducer } from '@/features/account';
import {
  addRemoveToFromCart,
  clearProductsInCart,
  newVivuDavedReducer,
  type StoreProduct,
} from '@/features/shop';

import { END_OPEN_CHECKOUT, GET_LIST_OF_ORDERS } from './actionTypes';
import { confirmCart } from './confirmCart';
import {
  allowSecondPayment,
  lookForOrder,
  noteSending,
  openPayment,
  selectIsUnsure,
} from './payment';
import { addressInfoReducer, orderTrackingReducer } from './reducer';
import type { CheckoutLineItem, StoreOrder } from './types';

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
/**
 * Three are asked for, though the cart and the order have one. findOrder compares only products,
 * so the order is still found, and takeOutOrdered stops at 0 instead of reaching 1 - 3 = -2.
 */
const item = { productId: '7', variantId: 'v1', quantity: 3 } as CheckoutLineItem;
const humic = { ...item, productId: '8', variantId: 'v8' };
/** The store had one piece left. */
const order = { id: 1042, name: '#1042', lineItems: [{ productId: 7, quantity: '1' }] };

/** What the list of orders answers; none is a network that fails. */
let orders: unknown;

/** A farmer with seeds in her cart. */
function start(price: unknown = 480) {
  // A request that isn't for the cart's products is answered as the list of orders. The variable
  // is read at each call, so a test can change the answer after the store is made.
  globalThis.fetch = jest.fn(async (address: string) => {
    if (address.includes('get-cartproducts')) {
      return new Response(
        JSON.stringify({ 7: { ...seeds, mapVariant: { 1: { ...size, price } } } }),
      );
    }
    if (!orders) throw new Error('No network');
    return new Response(JSON.stringify(orders));
  }) as typeof fetch;
  const store = configureStore({
    reducer: combineReducers({
      auth: authReducer,
      newVivuDaved: newVivuDavedReducer,
      orderTracking: orderTrackingReducer,
      addressInfo: addressInfoReducer,
      appApi: appApi.reducer,
    }),
    middleware: (getDefault) =>
      getDefault({ serializableCheck: false, immutableCheck: false }).concat(appApi.middleware),
    enhancers: (getDefault) => getDefault({ autoBatch: false }),
  });
  const dispatch = store.dispatch as AppDispatch;
  const getState = store.getState as unknown as () => RootState;
  setStoreAccess({ dispatch, getState });
  dispatch(putSeedsIn());
  return { dispatch, getState };
}

const putSeedsIn = (): AppThunk => (dispatch, getState) => {
  const { auth } = getState();
  dispatch(addRemoveToFromCart({ productId: '7', variantId: 1, pDetails: seeds, qty: 1, auth }));
};

const none = { orders: [] };
const there = { orders: [order] };
/**
 * Not a match: findOrder wants every product of the checkout in the order, and '7' isn't among its
 * lines.
 */
const other = { orders: [{ ...order, lineItems: [{ productId: 8 }] }] };
const cancelled = { orders: [{ ...order, cancelledAt: '2026-01-01' }] };

const steps = {
  opens: () => openPayment(page, 'seeds to her house', [item]),
  pays: () => noteSending(true, page),
  // A store page stands and nothing is being sent, so noteSending takes the unsure mark off the
  // goods. The bank's page in the next step leaves the mark as it is.
  seesStore: () => noteSending(false, 'https://pay.test/checkout/c1/refused'),
  seesBank: () => noteSending(false, 'https://bank.test/otp'),
  insists: allowSecondPayment,
  // Her earlier order of the same goods, which no list has told of yet.
  ordered: () => END_OPEN_CHECKOUT('#1042'),
  // Puts #1042 into the state without a request. noteEarlierOrders joins the held orders with
  // those it reads, so a reply without a list doesn't make this order look new later.
  readOrders: () => GET_LIST_OF_ORDERS({ ordersData: there.orders as unknown as StoreOrder[] }),
  emptiesCart: clearProductsInCart,
  // Another checkout takes the place of the first, but the unsure mark belongs to the product:
  // seeds that are put back into the cart are still in question.
  opensAnother: () =>
    openPayment('https://pay.test/checkout/c2/payment-mode', 'humic acid', [humic]),
  refillsCart: putSeedsIn,
  looks: lookForOrder,
  // Or the phone's clock is put right.
  comesNextDay: () => () => {
    // A day is far beyond the 30 minutes for which isFresh accepts a page. Only Date.now is
    // replaced, so the pauses between the steps still run on real timers.
    const now = Date.now();
    jest.spyOn(Date, 'now').mockReturnValue(now + 86_400_000);
  },
};
type Step = keyof typeof steps;

afterEach(() => jest.restoreAllMocks());

// An order is found only if it is known to be new. With the same list before and after, '#1042' is
// among the earlier orders; when the first read fails, there are no earlier orders to compare
// with, and lookForOrder names none.
test.each<[Step[], before: unknown, after: unknown, answer: string | boolean]>([
  [[], none, there, false],
  [['opens'], none, there, '#1042'],
  [['opens'], there, there, false],
  [['opens'], undefined, there, false],
  [['opens', 'pays'], none, none, true],
  [['opens', 'pays'], none, undefined, true],
  [['opens', 'pays'], none, there, '#1042'],
  [['opens', 'pays'], none, other, true],
  [['opens', 'pays'], none, cancelled, true],
  [['opens', 'pays'], there, there, true],
  // Whether it was there before is unknown.
  [['opens', 'pays'], undefined, there, true],
  [['ordered', 'opens', 'pays'], none, there, true],
  [['opens', 'pays', 'seesBank'], none, none, true],
  [['opens', 'pays', 'seesStore'], none, none, false],
  [['opens', 'pays', 'seesStore'], none, there, '#1042'],
  [['opens', 'pays', 'insists'], none, none, false],
  [['opens', 'pays', 'insists'], none, there, '#1042'],
  [['opens', 'pays', 'insists', 'opens', 'pays'], none, none, true],
  [['opens', 'pays', 'emptiesCart'], none, none, false],
  [['opens', 'pays', 'emptiesCart', 'opensAnother', 'ordered', 'refillsCart'], none, none, true],
  [['opens', 'pays', 'comesNextDay', 'looks'], none, there, '#1042'],
  // Nothing was seen to be sent: the order can be hers, or her son has ordered the same.
  [['opens', 'comesNextDay'], none, there, true],
  [['opens', 'comesNextDay'], undefined, there, true],
  [['opens', 'comesNextDay'], there, there, false],
  [['opens', 'comesNextDay', 'looks'], none, there, false],
  // The service was in trouble and left the list out.
  [['readOrders', 'opens'], {}, there, false],
])('%j, with %j before and %j after: %s', async (done, before, after, answer) => {
  orders = before;
  const { dispatch, getState } = start();
  for (const step of done) {
    dispatch(steps[step]() as AppThunk);
    // openPayment doesn't wait for its read of the earlier orders. Without this pause the answer
    // could change first, and a new order would be noted as an earlier one.
    await new Promise((resolve) => setTimeout(resolve, 5));
  }
  orders = after;
  const found = await dispatch(lookForOrder());
  expect(found ?? selectIsUnsure(getState())).toBe(answer);
  // A found order takes its goods out of the cart. When none is found, the seeds must still lie
  // there, unless the last step has emptied the cart.
  const isEmpty = !!found || done.at(-1) === 'emptiesCart';
  expect(Object.keys(getState().newVivuDaved.cart)).toHaveLength(isEmpty ? 0 : 1);
});

// Prices are compared as numbers: '480.00' is the 480 of her bill, and only 520 is a change.
test.each([
  [480, false],
  ['480.00', false],
  [520, true],
])('the store asks %s for what stands at 480 in her bill', async (price, hasChanged) => {
  const { dispatch } = start(price);
  expect(await dispatch(confirmCart())).toBe(hasChanged);
});
