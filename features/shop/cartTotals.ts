import type { AdditionalSettings } from '@/core/config/settings';
import { toTime } from '@/core/dates';
import type { DiscountCoupon } from '@/features/cart';

import type { CartProduct, NewVivuDavedState, StoreId } from './types';

/** The amounts of the cart and its coupon, all worked out from what lies in it. */
export type CartTotals = Pick<
  NewVivuDavedState,
  | 'total'
  | 'totalNoOfItemsinCart'
  | 'totalShippingCharges'
  | 'discount'
  | 'discountName'
  | 'appliedDiscount'
  | 'totalNetAmount'
>;

export type AppliedCoupon = Pick<CartTotals, 'discount' | 'discountName' | 'appliedDiscount'>;

type CartSettings = Partial<
  Pick<
    AdditionalSettings,
    'shippingCharges' | 'minimumShippingRequiredCharges' | 'maxDiscountOnCart'
  >
>;

export const noCoupon: AppliedCoupon = { discount: 0, discountName: '', appliedDiscount: {} };

/** Takes out what binary fractions add, such as the end of 269.90000000000003. */
const exact = (amount: number) => Math.round(amount * 1e6) / 1e6;

/** Nobody pays a part of a paisa, and the lines of the bill add up to its sum. */
const toPaise = (amount: number) => Math.round(exact(amount * 100)) / 100;

/** The size of a coupon's amount: the service writes "-10" for ten off. */
export const getAbsoluteAmount = (amount: StoreId | null | undefined): number =>
  Math.abs(Number(amount)) || 0;

/** What a coupon takes off this total; a capped one at most its part of it, in whole rupees. */
export function getDiscount(
  total: number,
  { value, valueType, shouldApplyMinimumValue }: Partial<DiscountCoupon>,
  maxDiscountOnCart: number | undefined,
): StoreId {
  const isPercentage = valueType === 'percentage';
  const amount = isPercentage
    ? toPaise((total * getAbsoluteAmount(value)) / 100)
    : getAbsoluteAmount(value);
  const cap = shouldApplyMinimumValue ? exact((total * (maxDiscountOnCart ?? NaN)) / 100) : NaN;
  if (amount > cap) return Math.floor(cap);
  return isPercentage ? amount : (value ?? 0);
}

const isStillGood = (
  { minimumPurchaseRequirements, end }: Partial<DiscountCoupon>,
  total: number,
  now: number,
) => total >= Number(minimumPurchaseRequirements) && (!end || toTime(end) > now);

function recountCoupon(
  { discount, discountName, appliedDiscount }: AppliedCoupon,
  total: number,
  settings: CartSettings,
  now: number,
): AppliedCoupon {
  const coupon = { discount, discountName, appliedDiscount };
  if (!discountName) return coupon;
  if (!isStillGood(appliedDiscount, total, now)) return noCoupon;
  if (appliedDiscount.valueType !== 'percentage') return coupon;
  return { ...coupon, discount: getDiscount(total, appliedDiscount, settings.maxDiscountOnCart) };
}

/** What is to be paid. A coupon never pays for the shipping. */
export const getNetAmount = (total: number, discount: StoreId, shipping: number): number =>
  exact(Math.max(0, total - getAbsoluteAmount(discount)) + shipping);

/** Counts the whole cart: units, total, shipping, the coupon (which may have lapsed) and the sum. */
export function getCartTotals(
  cart: Readonly<Record<string, CartProduct>>,
  coupon: AppliedCoupon,
  settings: CartSettings = {},
  now = Date.now(),
): CartTotals {
  const sizes = Object.values(cart)
    .flatMap(({ mapVariant }) => Object.values(mapVariant))
    .map((size) => ({ ...size, quantity: size.cartQty ?? 0 }))
    .filter(({ quantity }) => quantity > 0);
  const totalNoOfItemsinCart = sizes.reduce((sum, { quantity }) => sum + quantity, 0);
  const total = exact(
    sizes
      .filter(({ isVariantAvailForSale }) => isVariantAvailForSale)
      .reduce((sum, { price, quantity }) => sum + Number(price) * quantity, 0),
  );
  const isShippingPaid = total > 0 && total <= (settings.minimumShippingRequiredCharges ?? 0);
  // The settings may come as texts: "70" must not be written behind the total.
  const totalShippingCharges = isShippingPaid ? Number(settings.shippingCharges ?? 0) : 0;
  const counted = totalNoOfItemsinCart ? recountCoupon(coupon, total, settings, now) : noCoupon;
  return {
    ...counted,
    total,
    totalNoOfItemsinCart,
    totalShippingCharges,
    totalNetAmount: getNetAmount(
      total,
      counted.discountName ? counted.discount : 0,
      totalShippingCharges,
    ),
  };
}
