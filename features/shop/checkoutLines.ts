/*
 * Flattens the cart into one order line per size, with the product's own fields repeated on each.
 * A product with two of one size and none of another gives a single line. Missing texts become
 * empty strings.
 */
import { recordErrorHandler } from '@/core/errors';
import type { CheckoutLineItem } from '@/features/cart';

import type { CartProduct } from './types';

/** What of the cart can be ordered, size by size. Sizes that are sold out stay behind. */
export function getFormatedCartLineItems(
  cart: Readonly<Record<string, CartProduct>>,
): CheckoutLineItem[] | undefined {
  try {
    return Object.values(cart).flatMap((product) =>
      Object.values(product.mapVariant)
        .filter(({ cartQty = 0, isVariantAvailForSale }) => cartQty > 0 && isVariantAvailForSale)
        .map((size) => ({
          merchandiseId: size.adminGraphqlApiId ?? '',
          variantId: size.adminGraphqlApiId ?? '',
          quantity: size.cartQty ?? 0,
          productId: size.productId,
          imageUrl: product.productImages?.[0] ?? '',
          productTitle: product.productName ?? '',
          variantTitle: size.title,
          price: size.price,
          productType: product.productType ?? '',
          vendorName: product.vendor ?? '',
          productHandle: product.handle ?? '',
          deepLinkUrl: product.deepLinkUrl ?? '',
        })),
    );
  } catch (error) {
    recordErrorHandler(error, 'getFormatedCartLineItems');
    // Undefined means that building the lines failed. An empty cart, or one with nothing for sale,
    // gives an empty list instead, so callers can tell the two apart.
    return undefined;
  }
}
