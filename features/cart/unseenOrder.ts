import type { AppThunk } from '@/core/state';
import { addRemoveToFromCart } from '@/features/shop';

import { SET_OPEN_CHECKOUT } from './actionTypes';
import { getCartLines } from './cartLines';
import { fetchActiveOrdersOfUserApi } from './orderActions';
import type { CheckoutLineItem, OpenCheckout, StoreOrder } from './types';

/** The orders on their way; undefined when they can't be read. */
export const readActiveOrders =
  (): AppThunk<Promise<StoreOrder[] | undefined>> => async (dispatch, getState) => {
    try {
      await dispatch(fetchActiveOrdersOfUserApi());
      return getState().orderTracking.activeOrder;
    } catch {
      return undefined;
    }
  };

const isOrderOf = ({ lineItems, ordersBefore }: OpenCheckout, order: StoreOrder) =>
  !ordersBefore.includes(order.id) &&
  lineItems.every(({ productId, quantity }) =>
    order.lineItems?.some(
      (item) => String(item.productId) === String(productId) && item.quantity === quantity,
    ),
  );

/** What she has put into the cart since stays there. */
const takeOutOrdered =
  (ordered: CheckoutLineItem[]): AppThunk =>
  (dispatch, getState) => {
    const { newVivuDaved, auth } = getState();
    for (const line of getCartLines(newVivuDaved.cart)) {
      const { quantity = 0 } =
        ordered.find(({ variantId }) => variantId === line.adminGraphqlApiId) ?? {};
      if (!quantity) continue;
      dispatch(
        addRemoveToFromCart({
          productId: line.productUniqueId,
          variantId: line.id,
          qty: Math.max(0, (line.cartQty ?? 0) - quantity),
          type: line.type,
          auth,
          isVarientAvailable: line.isVariantAvailForSale,
        }),
      );
    }
  };

/**
 * The connection can be lost right after a payment: the order is placed, and the app hasn't seen it.
 * Looks for such an order, so that she doesn't place it again, and takes it out of the cart. Resolves
 * to its name.
 */
export const findUnseenOrder =
  (): AppThunk<Promise<string | undefined>> => async (dispatch, getState) => {
    const { openCheckout } = getState().orderTracking;
    if (!openCheckout) return undefined;
    const orders = await dispatch(readActiveOrders());
    const order = orders?.find((one) => isOrderOf(openCheckout, one));
    // The cart and a new checkout may both be looking.
    if (!order || getState().orderTracking.openCheckout !== openCheckout) return undefined;
    dispatch(SET_OPEN_CHECKOUT());
    dispatch(takeOutOrdered(openCheckout.lineItems));
    return order.name ?? '';
  };
