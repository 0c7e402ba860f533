import type { RootState } from '@/core/state';
import { withoutCountryPrefix } from '@/features/account';

import type { CheckoutLineItem, CheckoutRequest, DeliveryAddress, UserAddress } from './types';

const deliveryFields = [
  'address1',
  'address2',
  'city',
  'country',
  'lastName',
  'phone',
  'province',
  'zip',
  'countryCode',
] as const satisfies (keyof DeliveryAddress)[];

/** For a checkout without the address step, which sends every field. */
export const emptyDelivery = Object.fromEntries(
  deliveryFields.map((field) => [field, '']),
) as DeliveryAddress;

/** An order from the cart as it is, to this address. Fields that the address lacks are left out. */
export function buildCheckoutRequest(
  { newVivuDaved, auth }: RootState,
  lineItems: CheckoutLineItem[],
  address: UserAddress,
): CheckoutRequest {
  const { total, totalNetAmount, totalShippingCharges, discount, appliedDiscount } = newVivuDaved;
  return {
    source: 'APP',
    cart: {
      lineItems,
      totalCost: String(total),
      totalNetCost: String(totalNetAmount),
      discountCode: appliedDiscount.name ?? '',
      isCOD: true,
      shippingCharges: String(totalShippingCharges),
      discountAmount: String(discount),
      note: '',
    },
    userIdentity: {
      userExternalId: auth.userExternalId,
      customerAccessToken: auth.shopifyAccessToken.accessToken ?? undefined,
      phone: withoutCountryPrefix(auth.mobileNumber),
      email: '',
      deliveryAddress: Object.fromEntries(deliveryFields.map((field) => [field, address[field]])),
    },
  };
}

/** Where the farmer pays: the page that the service has made, told of her coupon. */
export const getCheckoutUrl = (page: string, coupon: string | undefined): string =>
  coupon ? `${page}&discount=${encodeURIComponent(coupon)}` : page;

/** The request as a text for error reports and comparisons, without the farmer's token. */
export const describeCheckout = (request: CheckoutRequest): string =>
  JSON.stringify(request, (key, value) =>
    key === 'customerAccessToken' ? undefined : value,
  ).replace(/"/g, "'");
