/*
 * Takes a cart from its coupon to a placed order. The native-service routes check a coupon, keep a
 * checkout whose sums are right and read it back for its owner. The HTML pages then show the bill,
 * take the payment form and redirect to the thank-you page. Both sides share
 * state.orders.checkouts, keyed by the id that createCheckout draws, so a checkout has to be
 * created before its details or payment page can be found.
 */
import { randomUUID } from 'node:crypto';

import type {
  CheckoutDetails,
  CheckoutReply,
  CheckoutRequest,
  DiscountValidateRequest,
} from '@/features/cart/types';

import { refusal, type Call, type Route } from '../../frame';
import { coupons, firstOrderCode } from '../../state/coupons';
import { ordersOf, placeOrder } from '../../state/orders';
import { checkoutPage, thankYouPage } from './pages';

/**
 * Just the typed code is put in upper case, so a coupon's stored name has to be upper case to
 * match.
 */
const findCoupon = (code: string) => coupons().find(({ name }) => name === code.toUpperCase());

function validateCoupon({ state, body, user, context }: Call) {
  const { discountCode, cartAmount } = body as unknown as DiscountValidateRequest;
  const coupon = findCoupon(discountCode);
  // The first-order coupon is used up as soon as the user has a single order.
  const isTaken = coupon?.name === firstOrderCode && ordersOf(state.orders, user).length > 0;
  // A cart that costs exactly the minimum still passes.
  if (!coupon || isTaken || cartAmount < Number(coupon.minimumPurchaseRequirements)) {
    throw refusal(400, 'This coupon does not go with this cart');
  }
  return context.body(null);
}

/**
 * The tolerance absorbs floating-point noise: 0.1 * 3 gives 0.30000000000000004 and still matches
 * '0.30'. A text that is no number gives NaN, which is never below the limit, so it counts as
 * different.
 */
const isSame = (sum: number, text: string) => Math.abs(sum - Number(text)) < 0.005;

/** The store counts for itself and takes no checkout whose sums are wrong. */
function checkSums({ cart }: CheckoutRequest) {
  const total = cart.lineItems.reduce(
    (sum, { price, quantity }) => sum + Number(price) * quantity,
    0,
  );
  // The discount may come with either sign and can't push the rest below zero. Items for 500, a
  // discount of -50 and shipping of 40 give a rest of 450 and a net of 490.
  const rest = Math.max(0, total - Math.abs(Number(cart.discountAmount)));
  const net = rest + Number(cart.shippingCharges);
  // An empty cart adds up to 0 and a bad price to NaN; both are refused here by !total.
  if (!total || !isSame(total, cart.totalCost) || !isSame(net, cart.totalNetCost)) {
    throw refusal(400, `The sums are wrong: the items cost ${total}, to pay are ${net}`);
  }
  if (cart.discountCode && !findCoupon(cart.discountCode)) {
    throw refusal(400, `There is no coupon ${cart.discountCode}`);
  }
}

function createCheckout({ state, body, user, origin }: Call): CheckoutReply {
  const request = body as unknown as CheckoutRequest;
  checkSums(request);
  const id = randomUUID();
  state.orders.checkouts.set(id, { id, userId: user.id, request });
  // The reply carries the whole address of the payment page, while the details route looks up the
  // bare id inside it.
  return { checkoutId: `${origin}checkout-store/checkout/${id}/payment-mode?channel=app` };
}

function readDetails({ state, query, user }: Call): CheckoutDetails {
  const checkout = state.orders.checkouts.get(query.checkoutId!);
  // For an unknown id the left side is undefined, so a missing checkout and one of another user
  // end in the same 404.
  if (checkout?.userId !== user.id) throw refusal(404, 'There is no such checkout');
  const { cart } = checkout.request;
  return {
    cart: {
      totalCost: cart.totalCost,
      totalNetCost: cart.totalNetCost,
      discountAmount: cart.discountAmount,
      discountCode: cart.discountCode,
      shippingCharges: cart.shippingCharges,
      lineItems: cart.lineItems.map(({ deepLinkUrl, price, ...line }) => ({
        ...line,
        deeplinkUrl: deepLinkUrl,
        newPrice: price,
      })),
    },
  };
}

function openedCheckout({ state, context }: Call) {
  const checkout = state.orders.checkouts.get(context.req.param('id') ?? '');
  if (!checkout) throw refusal(404, 'There is no such checkout');
  return checkout;
}

/** A page of the store, for everybody who has its address. */
const page = (method: 'GET' | 'POST', path: string, reply: Route['reply']): Route => ({
  method,
  path: `checkout-store/${path}`,
  access: 'none',
  reply,
});

export const checkoutRoutes: Route[] = [
  {
    method: 'GET',
    path: 'native-service/api/discounts/by-type',
    requires: { query: ['discountClass'] },
    reply: coupons,
  },
  {
    method: 'POST',
    path: 'native-service/api/discounts/validate',
    requires: { body: ['discountCode', 'discountType', 'source', 'cartAmount'] },
    reply: validateCoupon,
  },
  {
    method: 'POST',
    path: 'native-service/api/checkout/create',
    requires: { body: ['source', 'cart', 'userIdentity'] },
    reply: createCheckout,
  },
  {
    method: 'GET',
    path: 'native-service/api/checkout/details',
    requires: { query: ['checkoutId'] },
    reply: readDetails,
  },
  page('GET', 'checkout/:id/payment-mode', (call) => {
    const checkout = openedCheckout(call);
    // Whoever comes back to a checkout that is paid for sees its order, not a second bill.
    return checkout.orderId
      ? call.context.redirect(`/checkout-store/orders/${checkout.orderId}/thank_you`, 303)
      : call.context.html(checkoutPage(checkout, call.origin));
  }),
  page('POST', 'checkout/:id/pay', (call) => {
    const checkout = openedCheckout(call);
    // A refused card leaves the checkout without an order, so the same page can be sent again with
    // the other button.
    if (call.body.card === 'refused' && !checkout.orderId) {
      return call.context.html(
        checkoutPage(checkout, call.origin, 'Your bank refused the payment'),
      );
    }
    const orderId = placeOrder(call.state.orders, checkout);
    // Status 303 makes the browser fetch the next page with GET, so reloading it doesn't send the
    // payment form again.
    return call.context.redirect(`/checkout-store/orders/${orderId}/thank_you`, 303);
  }),
  page('GET', 'orders/:id/thank_you', ({ context }) =>
    context.html(thankYouPage(context.req.param('id') ?? '')),
  ),
];
