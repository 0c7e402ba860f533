import { startAndForget } from '@/core/requests';
import type { AppThunk, RootState } from '@/core/state';
import { getStoreBases, isStoreAddress } from '@/core/utils';
import { addRemoveToFromCart, clearProductsInCart } from '@/features/shop';

import { END_OPEN_CHECKOUT, SET_OPEN_CHECKOUT, SET_UNSURE_GOODS } from './actionTypes';
import { getCartLines } from './cartLines';
import { claimOrder } from './confirmation';
import { logPurchase } from './logPurchase';
import { fetchAllUserOrdersApi } from './orderActions';
import { readCart } from './purchase';
import type { CheckoutLineItem, OpenCheckout, StoreOrder } from './types';

/**
 * Whether she has paid is for the store to say: its page confirms the order, or there is an order of these
 * goods that wasn't there when she went to pay. The last checkout is watched until then, also over the end
 * of the app. Where the store doesn't say, the app claims nothing: she looks at her orders and decides.
 */
const selectCheckout = ({ orderTracking }: RootState) => orderTracking.openCheckout;

type Goods = readonly { productId: string }[];

const listIds = (goods: Goods) => goods.map(({ productId }) => String(productId));

/** These goods may be paid for already; unless others are named, what lies in her cart. */
export const selectIsUnsure = (
  { orderTracking, newVivuDaved }: RootState,
  goods: Goods = getCartLines(newVivuDaved.cart),
): boolean => listIds(goods).some((id) => orderTracking.unsureGoods.includes(id));

const noteGoods =
  (goods: Goods, isUnsure: boolean): AppThunk =>
  (dispatch, getState) => {
    const ids = listIds(goods);
    const { unsureGoods } = getState().orderTracking;
    if (ids.every((id) => unsureGoods.includes(id) === isUnsure)) return;
    const others = unsureGoods.filter((id) => !ids.includes(id));
    dispatch(SET_UNSURE_GOODS(isUnsure ? [...others, ...ids] : others));
  };

/** She wants to pay once more. Should the order come in before she does, it is found all the same. */
export const allowSecondPayment = (): AppThunk => (dispatch, getState) =>
  dispatch(noteGoods(getCartLines(getState().newVivuDaved.cart), false));

/**
 * Something was sent from the page where she pays, or a page stands and nothing is on its way. Her bank's
 * can stand when the money has gone: only the store tells that nothing was paid.
 */
export const noteSending =
  (isSending: boolean, page: string): AppThunk =>
  (dispatch, getState) => {
    const { checkoutUrl = '', lineItems = [] } = selectCheckout(getState()) ?? {};
    if (isSending || isStoreAddress(page, [checkoutUrl, ...getStoreBases()])) {
      dispatch(noteGoods(lineItems, isSending));
    }
  };

/** Not for good: the store may have given such a page up. */
const PAGE_LIFE_MS = 30 * 60_000;

/** The phone's clock can be set back meanwhile. */
const isFresh = ({ openedAt }: OpenCheckout) => Math.abs(Date.now() - openedAt) < PAGE_LIFE_MS;

/**
 * The page that is open for the very same order. The store never makes two orders of one checkout: if she
 * has paid there, and not even the page has told us, she sees her order in place of a second bill.
 */
export const selectOpenPage = (state: RootState, request: string): string | undefined => {
  const checkout = selectCheckout(state);
  return checkout?.request === request && isFresh(checkout) ? checkout.checkoutUrl : undefined;
};

/**
 * Read while her page loads, which holds nobody up. Should she have paid before it comes, her own order can
 * be among them: then it isn't found, and she is asked.
 */
const noteEarlierOrders = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const opened = selectCheckout(getState());
  if (opened?.earlierOrders) return;
  // A service in trouble can leave the list out, as it does for a farmer without orders.
  const held = getState().orderTracking.listOfOrders;
  const orders = [...held, ...(await dispatch(fetchAllUserOrdersApi()))];
  const checkout = selectCheckout(getState());
  if (!checkout || checkout.openedAt !== opened?.openedAt) return;
  // The list can be behind the page that has confirmed her last order.
  const { lastOrder = '' } = getState().orderTracking;
  const earlierOrders = [...orders.map(({ id }) => `#${id}`), lastOrder];
  dispatch(SET_OPEN_CHECKOUT({ ...checkout, earlierOrders }));
};

/** The page where the cart, as it is now, is paid for. */
export const openPayment =
  (checkoutUrl: string, request: string, lineItems: CheckoutLineItem[]): AppThunk =>
  (dispatch, getState) => {
    if (selectCheckout(getState())?.checkoutUrl !== checkoutUrl) {
      const purchase = readCart(getState());
      const openedAt = Date.now();
      dispatch(SET_OPEN_CHECKOUT({ checkoutUrl, openedAt, request, lineItems, purchase }));
    }
    startAndForget(dispatch(noteEarlierOrders()));
  };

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
    dispatch(noteGoods(lineItems, false));
    dispatch(END_OPEN_CHECKOUT(orderId));
  };

/** The order that the checkout has come to. The store can have had fewer pieces than she asked for. */
const findOrder = ({ earlierOrders, lineItems }: OpenCheckout, orders: StoreOrder[]) =>
  orders.find((order) => {
    const isNew = ![`#${order.id}`, order.name].some((name) => earlierOrders?.includes(name));
    const ordered = listIds(order.lineItems);
    return isNew && !order.cancelledAt && listIds(lineItems).every((id) => ordered.includes(id));
  });

/**
 * A page that she has left long ago, and nothing was seen to be sent from it. An order of its goods can be
 * hers or somebody else's: she is asked. Later ones are other orders.
 */
const giveUp =
  (checkout: OpenCheckout, order: StoreOrder | undefined): AppThunk =>
  (dispatch, getState) => {
    if (selectCheckout(getState()) !== checkout) return;
    dispatch(SET_OPEN_CHECKOUT({ ...checkout, isGivenUp: true }));
    if (order) dispatch(noteGoods(checkout.lineItems, true));
  };

/**
 * An order can be placed without the app seeing it: the network was lost right after the payment, or the
 * app was closed. Looks for it, ends its payment and resolves to its name.
 */
export const lookForOrder =
  (patience?: number): AppThunk<Promise<string | undefined>> =>
  async (dispatch, getState) => {
    const checkout = selectCheckout(getState());
    if (!checkout || checkout.isGivenUp) return undefined;
    let order = findOrder(checkout, getState().orderTracking.listOfOrders);
    if (!order) {
      const orders = await dispatch(fetchAllUserOrdersApi(undefined, patience)).catch(() => null);
      if (!orders) return undefined;
      order = findOrder(checkout, orders);
    }
    if (!isFresh(checkout) && !selectIsUnsure(getState(), checkout.lineItems)) {
      dispatch(giveUp(checkout, order));
      return undefined;
    }
    if (!order || !checkout.earlierOrders) return undefined;

    const orderId = order.name;
    // The cart and a new checkout can look at the same time.
    const isFirst = await claimOrder(orderId);
    if (isFirst || selectCheckout(getState())?.openedAt === checkout.openedAt) {
      dispatch(endPayment(checkout, orderId));
    }
    // No page has confirmed it, so the events have no address to name.
    if (isFirst) logPurchase({ address: '', orderId }, checkout.purchase);
    return orderId;
  };
