import type { ApiFailure } from '@/core/api';
import type { AppThunk, RootState } from '@/core/state';
import { appStrings } from '@/core/strings';
import { showToaster } from '@/core/toasts';
import { clearAppliedDiscounts, getFormatedCartLineItems, productsApiSlice } from '@/features/shop';

import { toTypedText } from './addresses';
import { buildCouponRequest } from './coupon';
import { updateCartPrice } from './priceCheck';
import { getUserShippingAddress } from './selectors';

const { getCartProductsPricePost, validateDiscountCoupon } = productsApiSlice.endpoints;

/** All that the farmer sees in her bill, and where the order goes, as one text. */
export const selectBill = (state: RootState): string => {
  const { cart, totalNetAmount, discount } = state.newVivuDaved;
  const place = toTypedText(getUserShippingAddress(state));
  return JSON.stringify([getFormatedCartLineItems(cart), totalNetAmount, discount, place]);
};

/**
 * A service in trouble, one that wants a new sign-in, or the page of a hotel's network in its place says
 * nothing about the coupon.
 */
const isRefusal = ({ status = 0, data }: Partial<ApiFailure> = {}) =>
  status < 400 ? data !== undefined : status < 500 && ![401, 403, 408, 429].includes(status);

/** A coupon can be used up or withdrawn since it was applied. */
const confirmCoupon = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { appliedDiscount } = getState().newVivuDaved;
  if (!appliedDiscount.name) return;
  const payload = buildCouponRequest(appliedDiscount, getState());
  const { error } = await dispatch(validateDiscountCoupon.initiate(payload, { track: false }));
  if (isRefusal(error as ApiFailure | undefined)) dispatch(clearAppliedDiscounts());
};

/**
 * Brings the cart up to the store's own prices and stock, and to its last word on the coupon. Resolves
 * to whether the bill has changed, and tells her: she pays for no other one than she has seen.
 */
export const confirmCart = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  const bill = selectBill(getState());
  const productZud = Object.keys(getState().newVivuDaved.cart);
  const prices = dispatch(getCartProductsPricePost.initiate(productZud, { forceRefetch: true }));
  const [{ data }] = await Promise.all([prices, dispatch(confirmCoupon())]);
  prices.unsubscribe();
  // Without an answer the cart counts as it is; the checkout itself has its own say.
  const hasTold = dispatch(updateCartPrice(data, productZud));
  const hasChanged = bill !== selectBill(getState());
  if (hasChanged && !hasTold) showToaster(appStrings.notecartchanged, 'LONG', 'TOP', 'NOTE');
  return hasChanged;
};
