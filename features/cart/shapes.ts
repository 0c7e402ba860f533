import type { Shape } from '@/core/requests';

import type { CheckoutDetails, OrderTrackingReply, StoreOrder, UserAddress } from './types';

/** How the records of orders are where they arrive: with every field that the screens rely on. */

/** Addresses go back to the service as they came: nothing in them is changed. */
export const addressShape: Shape<UserAddress> = {};

export const orderShape: Shape<StoreOrder> = {
  id: '',
  name: '',
  totalPrice: '',
  totalLineItemsPrice: '',
  totalDiscounts: '',
  lineItems: [
    {
      productId: '',
      productImageUrl: '',
      title: '',
      vendor: '',
      quantity: 0,
      variantTitle: '',
      price: '',
    },
  ],
  shippingLines: [{ title: '', price: '' }],
  fulfillments: [
    {
      status: '',
      shipmentStatus: '',
      trackingNumber: '',
      trackingUrl: '',
      lineItems: [{ productId: '' }],
    },
  ],
};

export const trackingShape: Shape<OrderTrackingReply> = {
  orderStatusDetails: [{ id: '', scanStatus: '', statusLocation: '' }],
};

export const checkoutShape: Shape<CheckoutDetails> = {
  cart: {
    totalCost: 0,
    totalNetCost: 0,
    discountAmount: 0,
    discountCode: '',
    shippingCharges: 0,
    lineItems: [
      {
        productId: '',
        productTitle: '',
        productType: '',
        vendorName: '',
        variantId: '',
        productHandle: '',
        variantTitle: '',
        newPrice: 0,
        quantity: 1,
      },
    ],
  },
};
