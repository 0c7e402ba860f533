import { useNavigation } from '@react-navigation/native';

import { apiEndpoints } from '@/core/endpoints';
import { recordErrorHandler } from '@/core/errors';
import type { ScreenProps } from '@/core/navigation';
import { fit } from '@/core/requests';
import { getStoreState, useAppDispatch } from '@/core/state';
import { getSession, isStillHere } from '@/core/state/session';
import { appStrings } from '@/core/strings';
import { showToaster } from '@/core/toasts';
import { getFormatedCartLineItems, productsApiSlice } from '@/features/shop';

import { buildCheckoutRequest, describeCheckout, getCheckoutUrl } from './checkout';
import { confirmCart, selectBill } from './confirmCart';
import { logStoreEvent } from './logStoreEvent';
import { lookForOrder, openPayment, selectIsUnsure, selectOpenPage } from './payment';
import { tellOrder } from './tellOrder';
import type { CheckoutReply, CheckoutRequest, UserAddress } from './types';

const { vivuDavedCreateCheckout } = productsApiSlice.endpoints;

/** A slow list of orders holds up nobody for long. */
const LOOK_BEFORE_PAYING_MS = 4000;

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
 * Makes a checkout of the cart, unless one is open for it, and opens the page where it is paid for. It never
 * rejects and resolves to whether she has been led on from here; the cart stays as it is. Error reports name
 * the `caller`.
 */
export function useCheckout(caller = 'buildAndSubmitCartPayload') {
  const dispatch = useAppDispatch();
  const navigation = useNavigation<ScreenProps<'Cart'>['navigation']>();

  /** She may have gone on meanwhile, to buy something more. */
  const lead = (move: () => void): boolean => {
    const isHere = navigation.isFocused();
    if (isHere) move();
    return isHere;
  };

  const tell = (text: string, kind: 'NOTE' | 'ERROR' = 'ERROR') =>
    lead(() => showToaster(text, 'LONG', 'TOP', kind));

  const navigateToCheckoutWebview = (checkoutUrl: string, discountName: string) => {
    logStoreEvent('store_checkout_proceed_success', 'proceed checkout', 'click', {
      checkoutUrl,
      discountName,
    });
    navigation.navigate('CheckoutWebview', { checkoutUrl });
  };

  /** Resolves to its address, or to none when the store hasn't made it. */
  const createPage = async (payload: CheckoutRequest): Promise<string | undefined> => {
    const { data, error } = await dispatch(
      vivuDavedCreateCheckout.initiate({ payload }, { track: false }),
    );
    if (error) {
      const context = `createCheckoutURL | API: ${apiEndpoints.createCheckoutUrl} | Payload: `;
      recordErrorHandler(error, context + describeCheckout(payload));
    }
    const { checkoutId } = fit<CheckoutReply>({ checkoutId: '' }, data);
    return checkoutId ? getCheckoutUrl(checkoutId, payload.cart.discountCode) : undefined;
  };

  const createCheckout = async (address: UserAddress): Promise<boolean> => {
    const { userId } = getSession();
    const bill = selectBill(getStoreState()!);
    const orderId = await dispatch(lookForOrder(LOOK_BEFORE_PAYING_MS));
    const mustSeeCart =
      orderId === undefined &&
      (selectIsUnsure(getStoreState()!) || (await dispatch(confirmCart())));
    // Neither her cart nor her address is for whoever comes next.
    if (!isStillHere(userId)) return false;
    if (orderId !== undefined) return tellOrder(navigation, orderId);
    // There she sees the new bill, or is asked whether she wants to pay once more.
    if (mustSeeCart) return lead(() => navigation.popTo('Cart'));

    const state = getStoreState()!;
    const lineItems = getFormatedCartLineItems(state.newVivuDaved.cart);
    if (!lineItems?.length) {
      tell(appStrings.notenoitemsinthecart, 'NOTE');
      return false;
    }
    const payload = buildCheckoutRequest(state, lineItems, address);
    const request = describeCheckout(payload);
    logProceed(payload, address);
    const checkoutUrl = selectOpenPage(state, request) ?? (await createPage(payload));
    if (!checkoutUrl) {
      tell(appStrings.errorwentwrong);
      return false;
    }
    return lead(() => {
      // She may have given up her coupon in the meantime, or corrected her address.
      if (bill !== selectBill(getStoreState()!)) {
        tell(appStrings.notecartchanged, 'NOTE');
        navigation.popTo('Cart');
        return;
      }
      dispatch(openPayment(checkoutUrl, request, lineItems));
      navigateToCheckoutWebview(checkoutUrl, payload.cart.discountCode);
    });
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
