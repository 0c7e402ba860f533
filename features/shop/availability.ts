import type { ProductVariant, StoreProduct } from './types';

/**
 * Whether a size can be bought: its stock isn't counted, or it is sold without stock, or there is
 * some. A record that doesn't say how its stock is kept is not for sale.
 */
export const isVariantForSale = ({
  inventoryManagement,
  inventoryPolicy,
  inventoryQuantity,
}: ProductVariant): boolean =>
  inventoryManagement === null ||
  (inventoryManagement === 'shopify' &&
    (inventoryPolicy === 'continue' || (inventoryPolicy === 'deny' && inventoryQuantity > 0)));

/** The size with what the screens tell of it. One without a price can't be bought, nor saves it any. */
export function withAvailability(variant: ProductVariant): ProductVariant {
  const { price, compareAtPrice } = variant;
  const discountAmount = price > 0 ? compareAtPrice - price : 0;
  return {
    ...variant,
    isVariantAvailForSale: price > 0 && isVariantForSale(variant),
    discountAmount,
    discountPer: discountAmount > 0 ? Math.round((discountAmount / compareAtPrice) * 100) : 0,
  };
}

/** The sizes of a product in the store's order. */
export const getVariants = ({ mapVariant }: StoreProduct): ProductVariant[] =>
  Object.values(mapVariant).map(withAvailability);

/** The sizes by id, each with whether it is for sale and its discount. */
export const getVariantAvailStatus = async ({
  variants,
}: {
  variants: Record<string, ProductVariant> | ProductVariant[];
}): Promise<Record<string, ProductVariant>> =>
  Object.fromEntries(
    Object.values(variants).map((variant) => [variant.id, withAvailability(variant)]),
  );
