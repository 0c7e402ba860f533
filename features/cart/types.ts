import type { ExternalId } from '@/features/account';
import type { CartLine } from '@/features/shop';

/** A delivery address as the service keeps it. The app holds an empty record where there is none. */
export interface UserAddress {
  id?: string;
  userId?: string | null;
  /** The farmer's customer number at the store. */
  userExternalId?: number;
  firstName?: string;
  /** The form has one field for the name; all of it stands here. */
  lastName?: string;
  name?: string;
  /** House, street, area. */
  address1?: string;
  /** Landmark. */
  address2?: string;
  city?: string;
  /** The state. */
  province?: string;
  /** The pincode. */
  zip?: string;
  /** Ten digits. */
  phone?: string;
  country?: string;
  countryCode?: string;
  countryName?: string;
  isDefault?: boolean;
  isDeleted?: boolean;
  addressExternalId?: number;
  /** Tells the service that this address takes the place of the default one. */
  isDefaultAddressUpdated?: boolean;
}

export interface AddressInfoState {
  defaultAddress: UserAddress;
  listOfAddress: UserAddress[];
  /** Where the next order goes. */
  shippingAddress: UserAddress;
}

/** What the service says to a saved, changed or deleted address. */
export interface AddressChangeReply {
  result?: 'Success' | 'Failure';
}

/** The place that belongs to a pincode. */
export interface PincodeDetails {
  state: string;
  city: string;
}

/** A sum in rupees as the store writes it, such as "499.00". */
type Amount = string | number;

export interface OrderLineItem {
  productId: string;
  productImageUrl: string;
  title: string;
  vendor: string;
  quantity: number;
  /** The size. */
  variantTitle: string;
  price: Amount;
  fulfillmentStatus?: string | null;
}

export interface OrderFulfillment {
  status: string;
  /** The courier's word. */
  shipmentStatus: string;
  trackingNumber: string;
  /** The courier's own address; the service asks there. */
  trackingUrl: string;
  lineItems: { productId: string }[];
}

export interface StoreOrder {
  id: number | string;
  /** "#" and the order number. */
  name: string;
  createdAt?: string;
  totalPrice: Amount;
  totalLineItemsPrice: Amount;
  totalDiscounts: Amount;
  cancelledAt?: string | null;
  fulfillmentStatus?: string | null;
  lineItems: OrderLineItem[];
  shippingLines: { title: string; price: Amount }[];
  /** The parcels. */
  fulfillments: OrderFulfillment[];
}

/** One scan of a parcel. */
export interface OrderScan {
  id: number | string;
  statusDateTime?: string;
  scanStatus: string;
  statusLocation: string;
}

export interface OrderTrackingReply {
  /** 500: there is nothing to track. */
  status?: number;
  orderStatusDetails: OrderScan[];
}

/** A bought size, as far as the events tell of it. */
export type PurchasedLine = Pick<
  CartLine,
  'productId' | 'productName' | 'productType' | 'vendorName' | 'productHandle' | 'id' | 'title'
> & { price: string | number; cartQty?: number };

/** What was paid for, for the events of the order. */
export interface Purchase {
  total: string | number;
  netTotal: string | number;
  shipping: string | number;
  discount: string | number;
  coupon: string;
  lines: PurchasedLine[];
}

/** A checkout that the app has opened and whose order it hasn't seen. */
export interface OpenCheckout {
  checkoutUrl: string;
  openedAt: number;
  /** All that was sent to make it, without the farmer's token. */
  request: string;
  lineItems: CheckoutLineItem[];
  purchase: Purchase;
  /** All her orders of before she paid, each as "#" and its id or number; absent while they are unknown. */
  earlierOrders?: string[];
  /** Its order is no longer looked for. */
  isGivenUp?: boolean;
}

export interface OrderTrackingState {
  listOfOrders: StoreOrder[];
  /** Those on their way, for the home screen. */
  activeOrder: StoreOrder[];
  openCheckout?: OpenCheckout;
  /** Ids of products for which something was sent to be paid, and the store hasn't answered. */
  unsureGoods: string[];
  /** Name of the order that the last checkout has come to. */
  lastOrder?: string;
}

/** One size of a product that is ordered. */
export interface CheckoutLineItem {
  /** The size's id at the store's back end. */
  merchandiseId: string;
  variantId: string;
  quantity: number;
  productId: string;
  imageUrl: string;
  productTitle: string;
  variantTitle: string;
  price: number | string;
  productType: string;
  vendorName: string;
  productHandle: string;
  deepLinkUrl: string;
}

export type DeliveryAddress = Pick<
  UserAddress,
  | 'address1'
  | 'address2'
  | 'city'
  | 'country'
  | 'lastName'
  | 'phone'
  | 'province'
  | 'zip'
  | 'countryCode'
>;

/** What a checkout is created from. The sums are the cart's own, as text. */
export interface CheckoutRequest {
  source: 'APP';
  cart: {
    lineItems: CheckoutLineItem[];
    totalCost: string;
    totalNetCost: string;
    discountCode: string;
    isCOD: boolean;
    shippingCharges: string;
    discountAmount: string;
    note: string;
  };
  userIdentity: {
    userExternalId: ExternalId | null;
    customerAccessToken?: string;
    phone: string | null;
    email: string;
    deliveryAddress: DeliveryAddress;
  };
}

export interface CheckoutReply {
  /** The address of the page where the order is paid for. */
  checkoutId: string;
}

/** A checkout that was created earlier, as a push or a link opens it. */
export interface CheckoutDetails {
  cart: {
    totalCost: Amount;
    totalNetCost: Amount;
    discountAmount: Amount;
    discountCode: string;
    shippingCharges: Amount;
    lineItems: {
      productId: string;
      productTitle: string;
      productType: string;
      vendorName: string;
      /** Ends in "/" and the size's id. */
      variantId: string;
      productHandle: string;
      variantTitle: string;
      newPrice: Amount;
      quantity: number;
    }[];
  };
}

/** A coupon of the store; the applied one lies with the cart. */
export interface DiscountCoupon {
  id: string;
  /** The code. */
  name: string;
  type?: string;
  /** Any other type is a sum in rupees. */
  valueType?: 'percentage' | (string & {});
  /** Can carry a minus sign, which means nothing. */
  value?: Amount;
  discountClass?: string;
  /** Without it the coupon doesn't expire. */
  end?: string | null;
  minimumPurchaseRequirements: number;
  /** The setting `maxDiscountOnCart` caps what it takes off. */
  shouldApplyMinimumValue?: boolean;
  description?: { firstLine?: string; secondLine?: string; thirdLine?: string } | null;
}

export interface DiscountValidateRequest {
  discountCode: string;
  discountType: string;
  source: 'app';
  mobileNumber: string | null;
  userId: string | null;
  cartAmount: number;
}

declare module '@/core/state/types' {
  interface RootState {
    orderTracking: OrderTrackingState;
    addressInfo: AddressInfoState;
  }
}
