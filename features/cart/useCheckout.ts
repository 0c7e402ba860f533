import { useNavigation } from '@react-navigation/native';

import type { ApiFailure } from '@/core/api';
import { apiEndpoints } from '@/core/endpoints';
import { recordErrorHandler } from '@/core/errors';
import type { ScreenProps } from '@/core/navigation';
import { getStoreState, useAppDispatch, type AppThunk } from '@/core/state';
import { appStrings } from '@/core/strings';
import { showToaster } from '@/core/toasts';
import { clearAppliedDiscounts, getFormatedCartLineItems, productsApiSlice } from '@/features/shop';

import { SET_OPEN_CHECKOUT } from './actionTypes';
import { buildCheckoutRequest, describeCheckout, getCheckoutUrl } from './checkout';
import { buildCouponRequest } from './coupon';
import { logStoreEvent } from './logStoreEvent';
import { updateCartPrice } from './priceCheck';
import { readCart } from './purchase';
import { findUnseenOrder, mayHavePaid, readActiveOrders } from './unseenOrder';
import type { CheckoutRequest, UserAddress } from './types';

const { getCartProductsPricePost, validateDiscountCoupon, vivuDavedCreateCheckout } =
  productsApiSlice.endpoints;

const tell = (text: string, kind: 'NOTE' | 'ERROR' = 'ERROR') =>
  showToaster(text, 'LONG', 'TOP', kind);

/** All that the farmer sees in her bill, as one text. */
const selectBill = (): string => {
  const { cart, totalNetAmount, discount } = getStoreState()!.newVivuDaved;
  return JSON.stringify([getFormatedCartLineItems(cart), totalNetAmount, discount]);
};

/** A service in trouble, or one that wants a new sign-in, says nothing about the coupon. */
const isRefusal = (error: ApiFailure | undefined) =>
  !!error?.status && error.status < 500 && ![401, 403, 408, 429].includes(error.status);

/** A coupon can be used up or withdrawn since it was applied. */
const confirmCoupon = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { appliedDiscount } = getState().newVivuDaved;
  if (!appliedDiscount.name) return;
  const payload = buildCouponRequest(appliedDiscount, getState());
  const { error } = await dispatch(validateDiscountCoupon.initiate(payload, { track: false }));
  if (isRefusal(error as ApiFailure | undefined)) dispatch(clearAppliedDiscounts());
};

/**
 * The store counts by its own prices and has the last word on the coupon. Resolves to whether she was
 * told of something.
 */
const confirmCart = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  const productZud = Object.keys(getState().newVivuDaved.cart);
  const [{ data }] = await Promise.all([
    dispatch(
      getCartProductsPricePost.initiate(productZud, { subscribe: false, forceRefetch: true }),
    ),
    dispatch(confirmCoupon()),
  ]);
  // Without an answer the cart counts as it is; the checkout itself has its own say.
  return dispatch(updateCartPrice(data, productZud));
};

function logProceed({ userIdentity, cart }: CheckoutRequest, address: UserAddress) {
  logStoreEvent('store_checkout_proceed', 'proceed checkout', 'click', {
    discountCouponCode: cart.discountCode,
    checkoutUserName: `${address.firstName ?? ''} ${address.lastName ?? ''}`,
    loggedInMobileNumber: userIdentity.phone,
    checkoutMobileNumber: address.phone,
    checkoutAddress: `${address.address1 ?? ''}, ${address.address2 ?? ''}`,
    checkoutCity: address.city,
    checkoutState: address.province,
    checkoutCountry: address.country,
    checkoutPincode: address.zip,
    checkoutCountryCode: address.countryCode,
  });
}

/**
 * Makes a checkout of the cart and opens the page where it is paid for. It never rejects and
 * resolves to whether she has moved on from here; the cart stays as it is. Error reports name the `caller`.
 */
export function useCheckout(caller = 'buildAndSubmitCartPayload') {
  const dispatch = useAppDispatch();
  const navigation = useNavigation<ScreenProps<'Cart'>['navigation']>();

  const navigateToCheckoutWebview = (checkoutUrl: string, discountName: string) => {
    logStoreEvent('store_checkout_proceed_success', 'proceed checkout', 'click', {
      checkoutUrl,
      discountName,
    });
    navigation.navigate('CheckoutWebview', { checkoutUrl });
  };

  /** She pays for no other bill than the one that she has seen. */
  const showNewBill = (hasTold = false) => {
    if (!hasTold) tell(appStrings.notecartchanged, 'NOTE');
    if (navigation.isFocused()) navigation.popTo('Cart');
  };

  const createCheckout = async (address: UserAddress): Promise<boolean> => {
    const orderId = await dispatch(findUnseenOrder());
    if (orderId !== undefined) {
      if (navigation.isFocused()) navigation.navigate('OrderSuccess', { orderId });
      return true;
    }
    // The cart tells her, and asks whether she wants to pay all the same.
    if (mayHavePaid(getStoreState()!)) {
      if (navigation.isFocused()) navigation.popTo('Cart');
      return false;
    }
    const bill = selectBill();
    const [hasTold, ordersBefore] = await Promise.all([
      dispatch(confirmCart()),
      dispatch(readActiveOrders()),
    ]);
    if (bill !== selectBill()) {
      showNewBill(hasTold);
      return false;
    }
    const state = getStoreState()!;
    const lineItems = getFormatedCartLineItems(state.newVivuDaved.cart);
    if (!lineItems?.length) {
      tell(appStrings.notenoitemsinthecart, 'NOTE');
      return false;
    }

    const payload = buildCheckoutRequest(state, lineItems, address);
    const { discountCode } = payload.cart;
    logProceed(payload, address);
    const { data, error } = await dispatch(
      vivuDavedCreateCheckout.initiate({ payload }, { track: false }),
    );
    if (error) {
      const context = `createCheckoutURL | API: ${apiEndpoints.createCheckoutUrl} | Payload: `;
      recordErrorHandler(error, context + describeCheckout(payload));
    }
    if (!data?.checkoutId) {
      tell(appStrings.errorwentwrong);
      return false;
    }
    // She may have gone back meanwhile, to buy something more, or have given up her coupon.
    if (!navigation.isFocused()) return false;
    if (bill !== selectBill()) {
      showNewBill();
      return false;
    }
    dispatch(
      SET_OPEN_CHECKOUT({
        openedAt: Date.now(),
        lineItems,
        purchase: readCart(state),
        ordersBefore: ordersBefore?.map(({ id }) => id),
        mayBePaid: true,
      }),
    );
    navigateToCheckoutWebview(getCheckoutUrl(data.checkoutId, discountCode), discountCode);
    return true;
  };

  return async (address: UserAddress): Promise<boolean> => {
    try {
      return await createCheckout(address);
    } catch (error) {
      recordErrorHandler(error, caller);
      tell(appStrings.errorwentwrong);
      return false;
    }
  };
}
