/*
 * Lists the coupons on offer, built anew at each call so that their end dates count from the
 * present.
 */
import type { DiscountCoupon } from '@/features/cart/types';

import { daysAgo } from './ids';

/** The coupon that only a first order takes; the service refuses it later. */
export const firstOrderCode = 'WELCOME50';

/**
 * A negative number of days lies ahead: `daysAgo(-30)` is 30 days from now, and a null `end` sets
 * no date. A percentage is a positive number, while a fixed amount is text with a minus sign, so
 * readers of `value` must take both.
 */
export const coupons = (): DiscountCoupon[] => [
  {
    id: 'coupon-1',
    name: 'SOWING10',
    type: 'DiscountCodeBasic',
    valueType: 'percentage',
    value: 10,
    discountClass: 'ORDER',
    end: daysAgo(-30),
    minimumPurchaseRequirements: 500,
    shouldApplyMinimumValue: false,
    description: {
      firstLine: '10% off on your order',
      secondLine: 'On orders above ₹500',
    },
  },
  {
    id: 'coupon-2',
    name: 'KISAN100',
    type: 'DiscountCodeBasic',
    valueType: 'fixed_amount',
    value: '-100',
    discountClass: 'ORDER',
    end: null,
    minimumPurchaseRequirements: 999,
    shouldApplyMinimumValue: false,
    description: null,
  },
  {
    id: 'coupon-3',
    name: firstOrderCode,
    type: 'DiscountCodeBasic',
    valueType: 'fixed_amount',
    value: '-50',
    discountClass: 'ORDER',
    end: daysAgo(-10),
    minimumPurchaseRequirements: 300,
    shouldApplyMinimumValue: true,
    description: {
      firstLine: '₹50 off on your first order',
      secondLine: 'On orders above ₹300',
    },
  },
];
