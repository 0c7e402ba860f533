import type { AppThunk, RootState } from '@/core/state';
import { getStoreBases, isStoreAddress } from '@/core/utils';
import { addRemoveToFromCart, clearProductsInCart } from '@/features/shop';

import { END_OPEN_CHECKOUT, SET_OPEN_CHECKOUT } from './actionTypes';
import { getCartLines } from './cartLines';
import { confirmCart } from './confirmCart';
import { claimOrder } from './confirmation';
import { logPurchase } from './logPurchase';
import { fetchActiveOrdersOfUserApi, fetchAllUserOrdersApi } from './orderActions';
import { readCart } from './purchase';
import type { CheckoutLineItem, OpenCheckout, StoreOrder } from './types';

/**
 * Whether the farmer may pay. The app watches the last checkout that it has opened until its order is
 * seen, also over the end of the app:
 *
 * - `nothing`: there is none.
 * - `open`: nothing is on its way from its page.
 * - `unsure`: something was sent from it, and no page of the store has answered. It may be paid for.
 * - `allowed`: the same, and she has chosen to pay once more.
 */
export type PaymentState = 'nothing' | OpenCheckout['state'];

export const selectPaymentState = ({ orderTracking }: RootState): PaymentState =>
  orderTracking.openCheckout?.state ?? 'nothing';

/** A slow list of orders holds up nobody who may pay without it. */
const LOOK_BEFORE_PAYING_MS = 4000;
const PATIENCE_MS = 60_000;
const DAY_MS = 86_400_000;

/** Not for good: the store may have given such a page up. */
const PAGE_LIFE_MS = 30 * 60_000;

/**
 * The page that is open for the very same order. The store never makes two orders of one checkout: if she
 * has paid there, and not even the page has told us, she sees her order in place of a second bill.
 */
export const selectOpenPage = (
  { orderTracking: { openCheckout } }: RootState,
  request: string,
): string | undefined =>
  openCheckout?.request === request && Date.now() - openCheckout.openedAt < PAGE_LIFE_MS
    ? openCheckout.checkoutUrl
    : undefined;

/** The page where the cart, as it is now, is paid for. */
export const openPayment =
  (checkoutUrl: string, request: string, lineItems: CheckoutLineItem[]): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    const { openCheckout, activeOrder, lastOrder = '' } = state.orderTracking;
    if (openCheckout?.checkoutUrl === checkoutUrl) {
      dispatch(changeState('open'));
      return;
    }
    dispatch(
      SET_OPEN_CHECKOUT({
        checkoutUrl,
        state: 'open',
        openedAt: Date.now(),
        request,
        lineItems,
        purchase: readCart(state),
        ordersBefore: [...activeOrder.map(({ id }) => id), lastOrder],
      }),
    );
  };

const changeState =
  (next: OpenCheckout['state']): AppThunk =>
  (dispatch, getState) => {
    const { openCheckout } = getState().orderTracking;
    if (!openCheckout || openCheckout.state === next) return;
    dispatch(SET_OPEN_CHECKOUT({ ...openCheckout, state: next }));
  };

/** She wants to pay once more. Should the order come in before she does, it is found all the same. */
export const allowSecondPayment = () => changeState('allowed');

/** Her bank's page can stand when the money has gone: only the store tells that nothing was paid. */
export const noteSending =
  (isSending: boolean, page: string): AppThunk =>
  (dispatch, getState) => {
    const checkoutUrl = getState().orderTracking.openCheckout?.checkoutUrl ?? '';
    if (isSending) dispatch(changeState('unsure'));
    else if (isStoreAddress(page, [checkoutUrl, ...getStoreBases()])) dispatch(changeState('open'));
  };

/** The phone's clock can be wrong by hours. */
const isOrderOf = ({ ordersBefore, openedAt, lineItems }: OpenCheckout, order: StoreOrder) =>
  !order.cancelledAt &&
  !ordersBefore.some((known) => [String(order.id), order.name].includes(String(known))) &&
  !(Date.parse(order.createdAt ?? '') < openedAt - DAY_MS) &&
  lineItems.every(({ productId, quantity }) =>
    order.lineItems.some(
      (item) => item.productId === String(productId) && item.quantity === quantity,
    ),
  );

/** What she has put into the cart since the checkout was made stays there. */
const takeOutOrdered =
  (ordered: CheckoutLineItem[]): AppThunk =>
  (dispatch, getState) => {
    const { auth, newVivuDaved } = getState();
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
    // Sizes that were sold out then aren't worth a cart of their own.
    const left = getCartLines(getState().newVivuDaved.cart);
    if (!left.some(({ isVariantAvailForSale }) => isVariantAvailForSale)) {
      dispatch(clearProductsInCart());
    }
  };

/** The order of this checkout has come in: nobody pays for its goods again. */
export const endPayment =
  ({ lineItems }: OpenCheckout, orderId: string): AppThunk =>
  (dispatch) => {
    dispatch(takeOutOrdered(lineItems));
    dispatch(END_OPEN_CHECKOUT(orderId));
  };

interface Look {
  /** Name of the order that the last checkout has come to. */
  orderId?: string;
  /** The orders couldn't be read. */
  isUnread: boolean;
}

/**
 * An order can be placed without the app seeing it: the network was lost right after the payment, or the
 * app was closed. Looks for it among those on their way, and ends its payment. After a day it can have
 * arrived at her door already: then it is looked for among all.
 */
export const lookForOrder =
  (patienceMs = PATIENCE_MS): AppThunk<Promise<Look>> =>
  async (dispatch, getState) => {
    const checkout = getState().orderTracking.openCheckout;
    const isOld = !!checkout && Date.now() - checkout.openedAt > DAY_MS;
    const fetchOrders = isOld ? fetchAllUserOrdersApi : fetchActiveOrdersOfUserApi;
    const call = new AbortController();
    const timer = setTimeout(() => call.abort(), patienceMs);
    const isUnread = await dispatch(fetchOrders(call.signal)).then(
      () => false,
      () => true,
    );
    clearTimeout(timer);
    const { listOfOrders, activeOrder } = getState().orderTracking;
    const order =
      checkout && (isOld ? listOfOrders : activeOrder).find((one) => isOrderOf(checkout, one));
    if (!order || isUnread) return { isUnread };

    const orderId = order.name;
    // The cart and a new checkout can look at the same time.
    const isFirst = await claimOrder(orderId);
    if (isFirst || getState().orderTracking.openCheckout?.openedAt === checkout.openedAt) {
      dispatch(endPayment(checkout, orderId));
    }
    // No page has confirmed it, so the events have no address to name.
    if (isFirst) logPurchase({ address: '', orderId }, checkout.purchase);
    return { orderId, isUnread };
  };

/** What a farmer who wants to pay is led to. */
export type PayAnswer = 'pay' | 'changed' | 'unsure' | { orderId: string };

/**
 * The one question before each checkout: whether she has paid already, whether she could have, and
 * whether the store still asks what her bill says.
 */
export const beforePaying = (): AppThunk<Promise<PayAnswer>> => async (dispatch, getState) => {
  const { orderId } = await dispatch(lookForOrder(LOOK_BEFORE_PAYING_MS));
  if (orderId !== undefined) return { orderId };
  if (selectPaymentState(getState()) === 'unsure') return 'unsure';
  return (await dispatch(confirmCart())) ? 'changed' : 'pay';
};
