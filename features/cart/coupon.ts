import type { RootState } from '@/core/state';
import { withoutCountryPrefix } from '@/features/account';

import type { DiscountCoupon, DiscountValidateRequest } from './types';

/** Asks the store whether this farmer can have the coupon for her cart. */
export const buildCouponRequest = (
  { name, valueType }: Partial<DiscountCoupon>,
  { auth, newVivuDaved }: RootState,
): DiscountValidateRequest => ({
  discountCode: name?.toUpperCase() ?? '',
  discountType: valueType?.toUpperCase() ?? '',
  source: 'app',
  mobileNumber: withoutCountryPrefix(auth.mobileNumber),
  userId: auth.userId,
  cartAmount: newVivuDaved.total,
});
