/*
 * Runs checkCart on small carts made by hand, without a store or a network. The table changes one
 * size in the reply and looks at what becomes of five pieces of it; the last test checks the order
 * of the changes and what is left alone.
 */
import type { CartProduct, ProductMap, ProductVariant } from '@/features/shop';

import { checkCart } from './priceCheck';

/**
 * Nine in stock are enough for the five in the cart, so a row's outcome comes from its own change
 * alone.
 */
const size = (id: number, changes: Partial<ProductVariant> = {}): ProductVariant => ({
  id,
  productId: 'p',
  title: `${id} g`,
  price: 100,
  compareAtPrice: 0,
  inventoryManagement: 'shopify',
  inventoryPolicy: 'deny',
  inventoryQuantity: 9,
  ...changes,
});

const product = (productId: string, ...sizes: ProductVariant[]) =>
  ({
    productId,
    productName: productId,
    type: 'Other',
    mapVariant: Object.fromEntries(sizes.map((one) => [one.id, one])),
  }) as CartProduct;

/** What becomes of five of one size, when the store answers with this. */
const check = (current: ProductVariant) => {
  const cart = { p: product('p', size(1, { cartQty: 5 })) };
  const [{ change, news } = { change: undefined, news: undefined }] = checkCart(
    cart,
    { p: product('p', current) },
    ['p'],
  );
  return [change?.qty, change?.isVarientAvailable, news, change?.updatedPrice];
};

// The results are quantity, availability, news and new price, where 0 means that the price stays.
// Five held against three in stock become 3, but a sold-out size is kept with 1, not 0, so that it
// remains visible.
test.each<[string, Partial<ProductVariant>, unknown[]]>([
  ['nothing changed', {}, [5, true, undefined, 0]],
  ['another price', { price: 120 }, [5, true, undefined, 120]],
  ['no price at all', { price: undefined as unknown as number }, [5, true, undefined, 0]],
  ['fewer in stock', { inventoryQuantity: 3 }, [3, true, 'fewer', 0]],
  ['sold out', { inventoryQuantity: 0 }, [1, false, 'soldOut', 0]],
  [
    'sold without stock',
    { inventoryQuantity: 0, inventoryPolicy: 'continue' },
    [5, true, undefined, 0],
  ],
  [
    'stock not counted',
    { inventoryManagement: null, inventoryQuantity: 0 },
    [5, true, undefined, 0],
  ],
])('%s', (_name, changes, expected) => {
  expect(check(size(1, changes))).toEqual(expected);
});

test('what the store has no more goes first, and what it was not asked for stays', () => {
  const cart = {
    kept: product('kept', size(1, { cartQty: 1 }), size(2, { cartQty: 1 }), size(3)),
    lost: product('lost', size(4, { cartQty: 2 })),
    addedSince: product('addedSince', size(5, { cartQty: 1 })),
  };
  // Product 'lost' is missing from the reply, so its size 4 goes first; size 2 is missing from
  // 'kept' and follows, before size 1, which stays. Size 3 has no quantity in the cart and gives
  // no change.
  const changes = checkCart(cart, { kept: product('kept', size(1)) }, ['kept', 'lost']);
  expect(changes.map(({ change }) => [change.variantId, change.qty])).toEqual([
    [4, 0],
    [2, 0],
    [1, 1],
  ]);

  // None of the asked products is in such a reply, so checkCart returns early instead of taking
  // them all for lost.
  const errorText = { message: 'Try later' } as unknown as ProductMap;
  expect(checkCart(cart, errorText, ['kept', 'lost'])).toEqual([]);
});
