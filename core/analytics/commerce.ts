import { recordErrorHandler } from '@/core/errors';
import { analytics, type AnalyticsItem, type ItemEvent } from '@/platform/firebase';

type Maybe<Value> = Value | null | undefined;

/** What the shop tells of one product, both here and as the extra values of its own events. */
export interface ProductEventData {
  productId?: Maybe<string | number>;
  productName?: Maybe<string>;
  productType?: Maybe<string>;
  /** The product's vendor. */
  productBrand?: Maybe<string>;
  productHandle?: Maybe<string>;
  /** Price of the chosen variant, or of the first one. */
  productPrice?: Maybe<string | number>;
  productVariantId?: Maybe<string | number>;
  productVariantTitle?: Maybe<string>;
  productDeeplinkUrl?: Maybe<string>;
  /** For the cart: the new quantity. */
  quantity?: Maybe<number>;
  /** The list from which the product was opened. */
  eventFrom?: Maybe<string>;
  productSoldOut?: Maybe<boolean>;
  collectionHandleName?: Maybe<string>;
  collectionTitle?: Maybe<string>;
}

/** The fields of a cart line that the checkout events read. */
export interface CartLineEventData {
  productId?: Maybe<string | number>;
  productName?: Maybe<string>;
  productType?: Maybe<string>;
  /** The variant's title. */
  title?: Maybe<string>;
  vendorName?: Maybe<string>;
  price?: Maybe<string | number>;
  cartQty?: Maybe<number>;
}

const CURRENCY = 'INR';
/** Firebase cuts longer names. */
const NAME_LENGTH = 98;

const toNumber = (value: Maybe<string | number>) => Number(value) || 0;

const productItem = (product: ProductEventData, quantity: Maybe<number>): AnalyticsItem => ({
  item_id: String(product.productId ?? ''),
  item_name: (product.productName ?? '').slice(0, NAME_LENGTH),
  item_category: product.productType || '',
  item_brand: product.productBrand || '',
  item_variant: product.productVariantTitle || '',
  price: toNumber(product.productPrice),
  quantity: quantity ?? 1,
});

const lineItem = (line: CartLineEventData): AnalyticsItem =>
  productItem(
    {
      productId: line.productId,
      productName: line.productName,
      productType: line.productType,
      productBrand: line.vendorName,
      productVariantTitle: line.title,
      productPrice: line.price,
    },
    line.cartQty || 1,
  );

const productEvent = (product: ProductEventData, quantity: Maybe<number>): ItemEvent => ({
  currency: CURRENCY,
  // The price of one, whatever the quantity.
  value: toNumber(product.productPrice),
  items: [productItem(product, quantity)],
});

/** Callers don't wait and never fail; a failure is reported under the name of the event's function. */
function send(context: string, log: () => Promise<void>): void {
  (async () => log())().catch((error) => recordErrorHandler(error, context));
}

export function logProductViewedEventIntoGA4(product: ProductEventData): void {
  send('logProductViewedEventIntoGA4', () => analytics.logViewItem(productEvent(product, 1)));
}

export function logAddToCartEventIntoGA4(product: ProductEventData): void {
  send('logAddToCartEventIntoGA4', () =>
    analytics.logAddToCart(productEvent(product, product.quantity)),
  );
}

export function logRemoveFromCartEventIntoGA4(product: ProductEventData): void {
  send('logRemoveFromCartEventIntoGA4', () =>
    analytics.logRemoveFromCart(productEvent(product, product.quantity)),
  );
}

export function logBeginCheckoutEventIntoGA4(
  cartLines: readonly CartLineEventData[] = [],
  value = 0,
  coupon = '',
): void {
  send('logBeginCheckoutEventIntoGA4', () =>
    analytics.logBeginCheckout({
      currency: CURRENCY,
      value,
      coupon,
      items: cartLines.map(lineItem),
    }),
  );
}

export function logPurchaseEventIntoGA4(
  cartLines: readonly CartLineEventData[] = [],
  transaction_id = '',
  value = 0,
  coupon = '',
  tax = 0,
  shipping = 0,
): void {
  send('logPurchaseEventIntoGA4', () =>
    analytics.logPurchase({
      currency: CURRENCY,
      transaction_id,
      value,
      coupon,
      tax,
      shipping,
      items: cartLines.map(lineItem),
    }),
  );
}
