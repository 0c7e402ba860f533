import { useEffect, useRef } from 'react';

import { recordErrorHandler } from '@/core/errors';
import { getStoreState, useAppDispatch, type AppThunk } from '@/core/state';
import { clearProductsInCart, productsApiSlice } from '@/features/shop';

import { SET_OPEN_CHECKOUT } from './actionTypes';
import { claimOrder, readConfirmation } from './confirmation';
import { logPurchase } from './logPurchase';
import { getCheckoutId, noPurchase, readCart, readCheckout } from './purchase';
import type { Purchase } from './types';

const { getCheckoutDetailsById } = productsApiSlice.endpoints;

const readDetails =
  (checkoutUrl: string): AppThunk<Promise<Purchase>> =>
  async (dispatch) => {
    try {
      const checkoutId = getCheckoutId(checkoutUrl);
      const reply = dispatch(
        getCheckoutDetailsById.initiate({ checkoutId }, { track: false }),
      ).unwrap();
      return readCheckout(await reply);
    } catch (error) {
      recordErrorHandler(error, 'getCheckoutDetailsHandler');
      return noPurchase;
    }
  };

/**
 * Watches the pages of a checkout for the one that confirms the order, and handles it once: the cart
 * that was ordered is emptied and the purchase is told. Only a checkout of the app's own cart has no
 * `navigationSource`.
 */
export function useOrderConfirmation(
  checkoutUrl: string,
  navigationSource: string | undefined,
  onOrdered: (orderId: string) => void,
) {
  const dispatch = useAppDispatch();
  const purchase = useRef(Promise.resolve(noPurchase));
  const hasConfirmed = useRef(false);

  useEffect(() => {
    hasConfirmed.current = false;
    purchase.current = navigationSource
      ? dispatch(readDetails(checkoutUrl))
      : Promise.resolve(readCart(getStoreState()!));
  }, [checkoutUrl, navigationSource, dispatch]);

  return async ({ url }: { url: string }) => {
    try {
      const confirmation = readConfirmation(url);
      if (!confirmation) return;
      // Without a number one such page can't be told from the next.
      if (!confirmation.orderId && hasConfirmed.current) return;
      hasConfirmed.current = true;
      if (!(await claimOrder(confirmation.orderId))) return;

      if (!navigationSource) {
        dispatch(clearProductsInCart());
        dispatch(SET_OPEN_CHECKOUT());
      }
      void purchase.current.then((bought) => logPurchase(confirmation, bought));
      onOrdered(confirmation.orderId);
    } catch (error) {
      recordErrorHandler(error, 'onStateChangeHandler');
    }
  };
}
