import { useNavigation } from '@react-navigation/native';

import { apiEndpoints } from '@/core/endpoints';
import { recordErrorHandler } from '@/core/errors';
import type { ScreenProps } from '@/core/navigation';
import { getStoreState, useAppDispatch, type AppThunk } from '@/core/state';
import { appStrings } from '@/core/strings';
import { showToaster } from '@/core/toasts';
import { getFormatedCartLineItems, productsApiSlice } from '@/features/shop';

import { SET_OPEN_CHECKOUT } from './actionTypes';
import { buildCheckoutRequest, describeCheckout, getCheckoutUrl } from './checkout';
import { logStoreEvent } from './logStoreEvent';
import { updateCartPrice } from './priceCheck';
import { findUnseenOrder, readActiveOrders } from './unseenOrder';
import type { CheckoutRequest, UserAddress } from './types';

const { getCartProductsPricePost, vivuDavedCreateCheckout } = productsApiSlice.endpoints;

const tell = (text: string, kind: 'NOTE' | 'ERROR' = 'ERROR') =>
  showToaster(text, 'LONG', 'TOP', kind);

/** All that the farmer sees in her bill, as one text. */
const selectBill = (): string => {
  const { cart, totalNetAmount, discount } = getStoreState()!.newVivuDaved;
  return JSON.stringify([getFormatedCartLineItems(cart), totalNetAmount, discount]);
};

/** The store counts by its own prices. False when that has changed the bill; then she is told. */
const confirmBill = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  const bill = selectBill();
  const productZud = Object.keys(getState().newVivuDaved.cart);
  const { data } = await dispatch(
    getCartProductsPricePost.initiate(productZud, { subscribe: false, forceRefetch: true }),
  );
  // Without an answer the cart counts as it is; the checkout itself has its own say.
  const hasTold = dispatch(updateCartPrice(data, productZud));
  const isSame = bill === selectBill();
  if (!isSame && !hasTold) tell(appStrings.notecartchanged, 'NOTE');
  return isSame;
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

  const createCheckout = async (address: UserAddress): Promise<boolean> => {
    const orderId = await dispatch(findUnseenOrder());
    if (orderId !== undefined) {
      if (navigation.isFocused()) navigation.navigate('OrderSuccess', { orderId });
      return true;
    }
    const [isSameBill, ordersBefore] = await Promise.all([
      dispatch(confirmBill()),
      dispatch(readActiveOrders()),
    ]);
    if (!isSameBill) {
      if (navigation.isFocused()) navigation.popTo('Cart');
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
    // She may have gone back meanwhile, to buy something more.
    if (!navigation.isFocused()) return false;
    dispatch(
      SET_OPEN_CHECKOUT(
        ordersBefore && { lineItems, ordersBefore: ordersBefore.map(({ id }) => id) },
      ),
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
