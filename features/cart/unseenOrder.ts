import type { AppThunk, RootState } from '@/core/state';
import { addRemoveToFromCart } from '@/features/shop';

import { SET_OPEN_CHECKOUT } from './actionTypes';
import { getCartLines } from './cartLines';
import { claimOrder } from './confirmation';
import { logPurchase } from './logPurchase';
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

const isNew = ({ ordersBefore, openedAt }: OpenCheckout, { id, createdAt }: StoreOrder) =>
  ordersBefore ? !ordersBefore.includes(id) : Date.parse(createdAt ?? '') >= openedAt;

const isOrderOf = (checkout: OpenCheckout, order: StoreOrder) =>
  isNew(checkout, order) &&
  checkout.lineItems.every(({ productId, quantity }) =>
    order.lineItems?.some(
      (item) => String(item.productId) === String(productId) && Number(item.quantity) === quantity,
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
 * Looks for such an order, so that she doesn't place it again, takes it out of the cart and tells the
 * purchase. Resolves to its name. Without one `mayHavePaid` says whether she may simply pay.
 */
export const findUnseenOrder =
  (): AppThunk<Promise<string | undefined>> => async (dispatch, getState) => {
    const asked = getState().orderTracking.openCheckout;
    if (!asked) return undefined;
    const orders = await dispatch(readActiveOrders());
    const checkout = getState().orderTracking.openCheckout;
    // The cart and a new checkout may both be looking.
    if (checkout?.openedAt !== asked.openedAt) return undefined;
    const order = orders?.find((one) => isOrderOf(checkout, one));
    if (!order) {
      dispatch(SET_OPEN_CHECKOUT({ ...checkout, isUnread: !orders }));
      return undefined;
    }
    const orderId = order.name ?? '';
    dispatch(takeOutOrdered(checkout.lineItems));
    dispatch(SET_OPEN_CHECKOUT());
    // No page has confirmed it, so the events have no address to name.
    if (await claimOrder(orderId)) logPurchase({ address: '', orderId }, checkout.purchase);
    return orderId;
  };

const noteInCheckout =
  (note: Partial<OpenCheckout>): AppThunk =>
  (dispatch, getState) => {
    const { openCheckout } = getState().orderTracking;
    if (openCheckout) dispatch(SET_OPEN_CHECKOUT({ ...openCheckout, ...note }));
  };

/** She has left the checkout, and no payment was on its way. */
export const leaveUnpaid = () => noteInCheckout({ mayBePaid: false });

/** She wants to pay once more. Should the order come in before she does, it is found all the same. */
export const allowSecondPayment = () => noteInCheckout({ mayPayAgain: true });

/** Whether another payment could be a second one for the same goods. */
export const mayHavePaid = ({ orderTracking: { openCheckout } }: RootState): boolean =>
  !!openCheckout &&
  !openCheckout.mayPayAgain &&
  (openCheckout.mayBePaid || !!openCheckout.isUnread);
