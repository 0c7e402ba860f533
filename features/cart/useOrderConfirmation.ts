import { useEffect, useRef, useState } from 'react';

import { recordErrorHandler } from '@/core/errors';
import { fit } from '@/core/requests';
import { getStoreState, useAppDispatch, type AppThunk } from '@/core/state';
import { productsApiSlice } from '@/features/shop';

import { claimOrder, readConfirmation } from './confirmation';
import { logPurchase } from './logPurchase';
import { endPayment } from './payment';
import { getCheckoutId, isSameCheckout, noPurchase, readCheckout } from './purchase';
import { checkoutShape } from './shapes';
import type { CheckoutDetails, Purchase } from './types';

const { getCheckoutDetailsById } = productsApiSlice.endpoints;

const readDetails =
  (checkoutUrl: string): AppThunk<Promise<Purchase>> =>
  async (dispatch) => {
    try {
      const checkoutId = getCheckoutId(checkoutUrl);
      const reply = dispatch(getCheckoutDetailsById.initiate({ checkoutId }, { track: false }));
      return readCheckout(fit<CheckoutDetails>(checkoutShape, await reply.unwrap()));
    } catch (error) {
      recordErrorHandler(error, 'getCheckoutDetailsHandler');
      return noPurchase;
    }
  };

/**
 * Watches the pages of a checkout for the one that confirms the order, and handles it once: what was
 * ordered leaves the cart and the purchase is told. `own` is the checkout of this cart; a push or a link
 * can open others.
 */
export function useOrderConfirmation(checkoutUrl: string, onOrdered: (orderId: string) => void) {
  const dispatch = useAppDispatch();
  const [own] = useState(() => {
    const { openCheckout } = getStoreState()!.orderTracking;
    return isSameCheckout(openCheckout?.checkoutUrl, checkoutUrl) ? openCheckout : undefined;
  });
  const purchase = useRef(Promise.resolve(own?.purchase ?? noPurchase));
  const hasConfirmed = useRef(false);

  useEffect(() => {
    if (!own && checkoutUrl) purchase.current = dispatch(readDetails(checkoutUrl));
  }, [own, checkoutUrl, dispatch]);

  const confirm = async (url: string) => {
    try {
      const confirmation = readConfirmation(url);
      if (!confirmation) return;
      // Without a number one such page can't be told from the next.
      if (!confirmation.orderId && hasConfirmed.current) return;
      hasConfirmed.current = true;
      if (!(await claimOrder(confirmation.orderId))) return;

      onOrdered(confirmation.orderId);
      if (own) dispatch(endPayment(own, confirmation.orderId));
      logPurchase(confirmation, await purchase.current);
    } catch (error) {
      recordErrorHandler(error, 'onStateChangeHandler');
    }
  };
  return { own, confirm };
}
