/*
 * Checks the cart, the coupon and the product lists by running the real reducer. The cart tests
 * fold a row of changes over the state and compare quantities and net amount. The list tests build
 * a store whose fetch hands out prepared replies in order, so the requests, the reading of answers
 * and the reducer run together. Each of these tests needs its own store, because the replies are
 * used up as they are read.
 */
import { configureStore } from '@reduxjs/toolkit';

import { appApi } from '@/core/api';
import { setStoreAccess, type AppDispatch, type StoreAccess } from '@/core/state';

import { productsApiSlice } from './api';
import { getVariants } from './availability';
import { isAboveStock } from './changeCartQuantity';
import { fetchProductsPage } from './productPages';
import { readProduct } from './shapes';
import {
  addApplyDiscounts,
  addRemoveToFromCart,
  clearProductsInCart,
  newVivuDavedReducer,
  type CartChange,
} from './storeReducer';
import type { NewVivuDavedState, ProductVariant } from './types';

/**
 * The id is a number here, while the keys of mapVariant are text; both find the same size.
 */
const size = (id: number, price: number): ProductVariant => ({
  id,
  productId: '7',
  title: `${id} kg`,
  price,
  compareAtPrice: 0,
  inventoryQuantity: 0,
});
/**
 * Read through readProduct, so the fixture has the same whole shape as a product in the lists and
 * can be compared with them directly.
 */
const seeds = readProduct({
  productId: '7',
  productName: 'Seeds',
  mapVariant: { 1: size(1, 250), 5: size(5, 1000) },
});
/**
 * The same product as the store shows it later, with other prices for its two sizes.
 */
const withPrices = (small: number, large: number) => ({
  ...seeds,
  mapVariant: { 1: size(1, small), 5: size(5, large) },
});
/**
 * One size at 250 stays below 499 and pays 70 for shipping, which makes 320. Two at 1000 beside it
 * come to 2250 with no shipping.
 */
const auth = {
  appSettings: { additionalSettings: { shippingCharges: 70, minimumShippingRequiredCharges: 499 } },
};

type Change = Partial<CartChange>;
/**
 * Starts from the given state, or from the initial one when it is undefined, since an action the
 * reducer doesn't know returns the state as it is. The fields of each change come last and so
 * override the defaults.
 */
const change = (state: NewVivuDavedState | undefined, changes: Change[]) =>
  changes.reduce(
    (last, one) =>
      newVivuDavedReducer(
        last,
        addRemoveToFromCart({ productId: '7', variantId: 1, pDetails: seeds, auth, ...one }),
      ),
    newVivuDavedReducer(state, { type: 'start' }),
  );

// Quantities are listed in ascending order of size id: undefined is a size that was not in the
// cart yet, 0 one that was taken out, and an empty list means that the product itself is gone. In
// the price case the size enters at 1290 and the later 990 is ignored, so 250 + 2 * 1290 = 2830.
test.each<[name: string, changes: Change[], quantities: (number | undefined)[], net: number]>([
  ['a size goes in', [{ qty: 1 }], [1, undefined], 320],
  ['a second one beside it', [{ qty: 1 }, { variantId: 5, qty: 2 }], [1, 2], 2250],
  ['one goes, the other stays', [{ qty: 1 }, { variantId: 5, qty: 1 }, { qty: 0 }], [0, 1], 1000],
  ['the last one takes the product along', [{ qty: 1 }, { qty: 0 }], [], 0],
  ['an unknown size changes nothing', [{ qty: 1 }, { variantId: 9, qty: 4 }], [1, undefined], 320],
  [
    'a size that the store has got since',
    [{ qty: 1 }, { variantId: 9, qty: 1, pDetails: { ...seeds, mapVariant: { 9: size(9, 100) } } }],
    [1, undefined, 1],
    420,
  ],
  [
    'a size costs what she has seen when it comes in, and keeps that price',
    [
      { qty: 1 },
      { variantId: 5, qty: 1, pDetails: withPrices(300, 1290) },
      { variantId: 5, qty: 2, pDetails: withPrices(300, 990) },
    ],
    [1, 2],
    2830,
  ],
  [
    'a new price and stock are taken over',
    [{ qty: 1 }, { qty: 1, shouldUpdatedPrice: true, updatedPrice: 300 }],
    [1, undefined],
    370,
  ],
  [
    'what is sold out now is not paid for',
    [{ qty: 2 }, { qty: 2, isVarientAvailable: false }],
    [2, undefined],
    0,
  ],
])('the cart: %s', (_name, changes, quantities, net) => {
  const { cart, totalNetAmount } = change(undefined, changes);
  expect(Object.values(cart['7']?.mapVariant ?? {}).map(({ cartQty }) => cartQty)).toEqual(
    quantities,
  );
  expect(totalNetAmount).toBe(net);
});

// Two at 250 were ordered. Had their quantity survived in the cleared cart or in the shared seeds,
// the result would be 1500 instead of 1000.
test('what was ordered does not come back with another size from the same list', () => {
  const ordered = newVivuDavedReducer(change(undefined, [{ qty: 2 }]), clearProductsInCart());
  expect(change(ordered, [{ variantId: 5, qty: 1 }]).totalNetAmount).toBe(1000);
});

// The numbers are the wanted quantity and the one in the cart. Going from 5 down to 4 is allowed
// with 3 in stock, as otherwise she could not reduce it step by step.
test.each([
  ['more than there is', { inventoryQuantity: 3 }, 4, 3, true],
  ['less than the cart holds, though still too much', { inventoryQuantity: 3 }, 4, 5, false],
  ['sold when out of stock', { inventoryQuantity: 0, inventoryPolicy: 'continue' }, 4, 3, false],
  ['stock that is not counted', { inventoryManagement: null }, 4, 3, false],
])('stock: %s', (_name, kept, quantity, inCart, isRefused) => {
  const variant = {
    ...size(1, 1),
    inventoryManagement: 'shopify',
    inventoryPolicy: 'deny',
    ...kept,
  };
  expect(isAboveStock(variant, quantity, inCart)).toBe(isRefused);
});

/**
 * Each fetch takes the next reply, so the order of the replies must match the order of the reads.
 * The call also replaces the global fetch and the store that code outside React reaches.
 */
function createStore(replies: unknown[]) {
  const store = configureStore({
    reducer: {
      auth: () => ({ accessToken: 't', userId: 'u' }),
      appApi: appApi.reducer,
      newVivuDaved: newVivuDavedReducer,
    },
    middleware: (getDefault) => getDefault({ serializableCheck: false }).concat(appApi.middleware),
    // Without auto-batching, subscribers hear of each action at once and not with a later frame.
    enhancers: (getDefault) => getDefault({ autoBatch: false }),
  });
  setStoreAccess(store as unknown as StoreAccess);
  globalThis.fetch = jest.fn(async () => {
    const reply = replies.shift();
    return reply === 'refused'
      ? new Response('{}', { status: 500 })
      : new Response(JSON.stringify(reply));
  });
  return store;
}

const { endpoints } = productsApiSlice;

// The empty third page sets isEndReached and leaves the products alone. Product 9 of the fourth
// reply must not show up in the list.
test('pages come behind one another until an empty one; a search in the pop-up stays out', async () => {
  const other = readProduct({ ...seeds, productId: '8' });
  const { dispatch, getState } = createStore([{ 7: seeds }, { 8: other }, {}, { 9: seeds }]);
  const list = () => getState().newVivuDaved.products.otherProducts;
  const readPage = (pageNum: number) =>
    dispatch(endpoints.getProductsByHandlesAPI.initiate({ payload: ['seeds'], pageNum }));

  await readPage(1);
  await readPage(2);
  expect(list()).toEqual({ 7: seeds, 8: other, isEndReached: false });
  await readPage(3);
  await dispatch(
    endpoints.getVivuDavedSearchProducts.initiate({ queryString: 's', from: 'searchModalPopUp' }),
  );
  expect(list()).toEqual({ 7: seeds, 8: other, isEndReached: true });
});

// There is one reply for two reads, so the second read can get its product only from the request
// that the first one started. The catch keeps a rejection of the aborted read from failing the
// test.
test('a personal list that is pulled down while it loads gets the answer under way', async () => {
  const dispatch = createStore([{ 7: seeds }]).dispatch as unknown as AppDispatch;
  const read = (reader: AbortController) =>
    dispatch(fetchProductsPage({ from: 'Recomended' }, 1, reader.signal));
  const first = new AbortController();
  read(first).catch(() => undefined);
  first.abort();
  expect(await read(new AbortController())).toEqual([seeds]);
});

// Product 7 has no id of its own and takes its key; the null product and the null size are
// dropped. A text price becomes the number 480, and a missing one becomes 0 and is not for sale.
// The second reply has keys but no records, which has to end as an error and not as an empty page.
test('products are made whole where they arrive', async () => {
  const sent = {
    productName: 'Seeds',
    productImages: null,
    mapVariant: {
      1: { title: '1 kg', price: '480.00', inventoryManagement: null },
      2: { title: '2 kg', inventoryManagement: null },
      3: null,
    },
  };
  const { dispatch } = createStore([{ 7: sent, 8: null }, { message: 'Try later' }]);
  const readPage = (pageNum: number) =>
    dispatch(endpoints.getProductsByHandlesAPI.initiate({ payload: ['seeds'], pageNum }));
  const { data = {} } = await readPage(1);
  expect(Object.keys(data)).toEqual(['7']);
  expect(data['7']).toMatchObject({ productId: '7', productImages: [] });
  expect(
    getVariants(data['7']!).map((one) => [one.id, one.price, one.isVariantAvailForSale]),
  ).toEqual([
    ['1', 480, true],
    ['2', 0, false],
  ]);
  expect(await readPage(2)).toHaveProperty('error');
});

// Ten percent off 1000 gives 900. The second coupon asks for 1001, one more than the cart holds,
// and toBe demands the very same state object, so nothing at all may be written.
test('a coupon that is accepted late, for a cart that has shrunk since, leaves the one before', () => {
  const coupon = (name: string, minimumPurchaseRequirements: number) =>
    addApplyDiscounts({
      item: { id: name, name, valueType: 'percentage', value: 10, minimumPurchaseRequirements },
      auth,
    });
  const cart = change(undefined, [{ variantId: 5, qty: 1 }]);
  const applied = newVivuDavedReducer(cart, coupon('SOWING', 500));
  expect(applied).toMatchObject({ discountName: 'SOWING', totalNetAmount: 900 });
  expect(newVivuDavedReducer(applied, coupon('HARVEST', 1001))).toBe(applied);
});
