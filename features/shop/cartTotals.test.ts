/*
 * Checks the cart's sums with tables of cases, each a small cart or total with the amounts
 * expected from it. The first table runs `getCartTotals` over whole carts, with a coupon applied
 * earlier; the second runs `getDiscount` at the moment of applying, then `getNetAmount` on its
 * result.
 */
import type { DiscountCoupon } from '@/features/cart';

import { getCartTotals, getDiscount, getNetAmount, noCoupon } from './cartTotals';
import { readProduct } from './shapes';
import type { CartProduct } from './types';

type Line = [price: number, cartQty: number, isVariantAvailForSale?: boolean];

/**
 * Each line becomes a product of its own with a single size. The index in the id keeps equal lines
 * from overwriting each other.
 */
const cartOf = (lines: Line[]): Record<string, CartProduct> =>
  Object.fromEntries(
    lines.map(([price, cartQty, isVariantAvailForSale = true], index) => {
      const productId = `product${index}`;
      const size = { id: 1, productId, title: '1 kg', price, cartQty, isVariantAvailForSale };
      return [productId, { ...readProduct({ productId, mapVariant: { 1: size } }), type: 'Other' }];
    }),
  );

/**
 * Passed in as the present time, so the end dates of the coupons don't depend on the day the tests
 * run.
 */
const now = Date.parse('2025-06-01T00:00:00Z');
/**
 * By default ten per cent, without a minimum and ending a month after `now`; a case names only
 * what differs.
 */
const coupon = (changes: Partial<DiscountCoupon>): DiscountCoupon => ({
  id: 'c',
  name: 'KHARIF',
  valueType: 'percentage',
  value: 10,
  end: '2025-07-01T00:00:00Z',
  minimumPurchaseRequirements: 0,
  ...changes,
});
const fixed = { valueType: 'fixed_amount' };
const capped = { shouldApplyMinimumValue: true };

// Shipping is 70 up to a total of 499; the service writes it as a text at times.
const settings = {
  shippingCharges: '70' as unknown as number,
  minimumShippingRequiredCharges: 499,
};

// `applied` is the discount stored before the recount, often out of date on purpose: 60 fitted a
// total of 600, and at 900 ten per cent must become 90. A fixed amount must come back as it was,
// sign and text included.
test.each<
  [name: string, Line[], Partial<DiscountCoupon> | null, applied: string | number, number[]]
>([
  // units, total, shipping, discount, to pay
  ['nothing', [], null, 0, [0, 0, 0, 0, 0]],
  ['one unit', [[250, 1]], null, 0, [1, 250, 70, 0, 320]],
  ['the last total that pays shipping', [[499, 1]], null, 0, [1, 499, 70, 0, 569]],
  ['the first that does not', [[250, 2]], null, 0, [2, 500, 0, 0, 500]],
  ['what is sold out counts only in the badge', [[250, 3, false]], null, 0, [3, 0, 0, 0, 0]],
  ['fractions stay exact', [[89.9, 3]], null, 0, [3, 269.7, 70, 0, 339.7]],
  ['a percentage follows the total', [[900, 1]], {}, 60, [1, 900, 0, 90, 810]],
  ['and stays capped', [[900, 1]], { ...capped, value: 20 }, 60, [1, 900, 0, 45, 855]],
  ['a fixed amount stays', [[600, 1]], { ...fixed, value: '-50' }, '-50', [1, 600, 0, -50, 550]],
  [
    'and never pays for the shipping',
    [[100, 1]],
    { ...fixed, value: 150 },
    150,
    [1, 100, 70, 150, 70],
  ],
  [
    'below its minimum it is lost',
    [[499, 1]],
    { minimumPurchaseRequirements: 500 },
    60,
    [1, 499, 70, 0, 569],
  ],
  ['after its end too', [[600, 1]], { end: '2025-05-31T00:00:00Z' }, 60, [1, 600, 0, 0, 600]],
  ['a date without marks is one', [[600, 1]], { end: '20250701' }, 60, [1, 600, 0, 60, 540]],
  ['without an end it does not expire', [[600, 1]], { end: null }, 10, [1, 600, 0, 60, 540]],
  ['an emptied cart keeps none', [[600, 0]], {}, 60, [0, 0, 0, 0, 0]],
])('the cart: %s', (_name, lines, changes, discount, expected) => {
  const applied = changes
    ? { discount, discountName: 'KHARIF', appliedDiscount: coupon(changes) }
    : noCoupon;
  // The cap is 5 % of the total. For 900 that is 45, so the coupon of 20 % gives 45 instead of 180
  // and leaves 855 to pay.
  const totals = getCartTotals(cartOf(lines), applied, { ...settings, maxDiscountOnCart: 5 }, now);
  // The discount may be a text such as '-50', so it is compared as a number.
  expect([
    totals.totalNoOfItemsinCart,
    totals.total,
    totals.totalShippingCharges,
    Number(totals.discount),
    totals.totalNetAmount,
  ]).toEqual(expected);
  // The name must go together with the discount: a lapsed coupon leaves neither.
  expect(totals.discountName).toBe(expected[3] ? 'KHARIF' : '');
});

// The cap is a percentage, but it is compared as an amount: 10 % of 805 is 80.5, below the
// coupon's 150, and is rounded down to 80.
test.each<
  [name: string, number, Partial<DiscountCoupon>, cap: number | undefined, number | string]
>([
  ['10 % of 600', 600, {}, undefined, 60],
  ['the cap in whole rupees', 805, { ...fixed, ...capped, value: 150 }, 10, 80],
  ['no cap in the settings', 805, { ...fixed, ...capped, value: 150 }, undefined, 150],
  ['a coupon that is not capped', 1000, { value: 20 }, 10, 200],
  ['rupees are compared with rupees', 1000, { ...capped, value: 20 }, 10, 100],
  ['a small percentage below the cap', 40, { ...capped, value: 5 }, 10, 2],
])('applying a coupon: %s', (_name, total, changes, cap, expected) => {
  expect(getDiscount(total, coupon(changes), cap)).toBe(expected);
  expect(getNetAmount(total, expected, 0)).toBe(total - Number(expected));
});
