import { recordErrorHandler } from '@/core/errors';
import type { AppThunk } from '@/core/state';
import { appStrings } from '@/core/strings';
import { showToaster } from '@/core/toasts';
import {
  addRemoveToFromCart,
  isVariantForSale,
  type CartChange,
  type CartProduct,
  type ProductMap,
  type ProductVariant,
} from '@/features/shop';

import { logStoreEvent } from './logStoreEvent';

type Cart = Readonly<Record<string, CartProduct>>;

export interface CheckedSize {
  product: CartProduct;
  /** The size as it lies in the cart. */
  held: ProductVariant;
  change: Omit<CartChange, 'auth'>;
  /** What the farmer has to hear of. */
  news?: 'fewer' | 'soldOut';
}

const sizesInCart = ({ mapVariant }: CartProduct) =>
  Object.values(mapVariant ?? {}).filter(({ cartQty = 0 }) => cartQty > 0);

const takeOut = (product: CartProduct, held: ProductVariant): CheckedSize => ({
  product,
  held,
  change: {
    productId: product.productId,
    variantId: held.id,
    qty: 0,
    type: product.type,
    isVarientAvailable: false,
  },
});

/** What the store's current prices and stock make of one size in the cart. */
function checkSize(
  product: CartProduct,
  held: ProductVariant,
  current: ProductVariant,
): CheckedSize {
  const { price, inventoryManagement, inventoryPolicy, inventoryQuantity = 0 } = current;
  const isAvailable = isVariantForSale(current);
  const cartQty = held.cartQty ?? 0;
  const isTooMuch =
    isAvailable &&
    inventoryManagement === 'shopify' &&
    inventoryPolicy === 'deny' &&
    cartQty > inventoryQuantity;
  // A reply without a price gives nothing away for free. "480.00" is the price of before, not a new one.
  const hasNewPrice = Number(price) > 0 && Number(held.price) !== Number(price);
  return {
    product,
    held,
    change: {
      productId: product.productId,
      variantId: held.id,
      // A size that is sold out stays in the cart, so that she sees it.
      qty: isTooMuch ? inventoryQuantity : isAvailable ? cartQty : 1,
      type: product.type,
      isVarientAvailable: isAvailable,
      shouldUpdatedPrice: hasNewPrice,
      updatedPrice: hasNewPrice ? price : 0,
      updateStockInfo: true,
      varientInventoryQty: inventoryQuantity,
      varientInventoryMgt: inventoryManagement,
      varientInventoryPolicy: inventoryPolicy,
    },
    news: isTooMuch ? 'fewer' : isAvailable ? undefined : 'soldOut',
  };
}

/**
 * First the products that the store no longer has, then the sizes, then what has changed. `asked` are
 * the products that the store was asked for: one that was added since is not lost. A reply without any
 * of them, or a product without its sizes, says nothing.
 */
export function checkCart(
  cart: Cart,
  current: ProductMap,
  asked: readonly string[],
): CheckedSize[] {
  if (!asked.some((productId) => current[productId])) return [];
  const lostProducts = asked
    .filter((productId) => !current[productId])
    .flatMap((productId) => cart[productId] ?? [])
    .flatMap((product) => sizesInCart(product).map((held) => takeOut(product, held)));
  const sizes = Object.keys(current).flatMap((productId) => {
    const product = cart[productId];
    const variants = Object.values(current[productId]?.mapVariant ?? {}).filter(Boolean);
    if (!product || !variants.length) return [];
    return sizesInCart(product).map((held) => {
      const found = variants.find(({ id }) => String(id) === String(held.id));
      return found ? checkSize(product, held, found) : takeOut(product, held);
    });
  });
  const isLost = ({ change }: CheckedSize) => !change.updateStockInfo;
  return [...lostProducts, ...sizes.filter(isLost), ...sizes.filter((size) => !isLost(size))];
}

function tellNews({ product, held, change, news }: CheckedSize, price: number) {
  const values = {
    productId: product.productId,
    productName: product.productName,
    productType: product.productType,
    productBrand: product.vendor,
    productHandle: product.handle,
    productDeeplinkUrl: product.deepLinkUrl ?? '',
    productPrice: price,
    productVariantId: held.id,
    productVariantTitle: held.title,
    quantity: held.cartQty,
  };
  if (news === 'soldOut') {
    logStoreEvent('store_product_out_of_stock', product.productName, 'click', values);
    return;
  }
  showToaster(
    `${appStrings.notestockadjusted1}${product.productName}${appStrings.notestockadjusted2}${change.qty}`,
    'EXTRALONG',
    'TOP',
    'NOTE',
  );
  logStoreEvent('store_product_unavailable', product.productName, 'auto', values);
}

/**
 * Brings the cart up to the store's current prices and stock. Returns whether the farmer was told of
 * something.
 */
export const updateCartPrice =
  (current: ProductMap | null | undefined, asked: readonly string[]): AppThunk<boolean> =>
  (dispatch, getState) => {
    let hasTold = false;
    if (!current) return hasTold;
    try {
      const { newVivuDaved, auth } = getState();
      for (const size of checkCart(newVivuDaved.cart, current, asked)) {
        const { change, held, news } = size;
        if (news) tellNews(size, change.shouldUpdatedPrice ? change.updatedPrice! : held.price);
        hasTold ||= news === 'fewer';
        dispatch(addRemoveToFromCart({ ...change, auth }));
      }
    } catch (error) {
      recordErrorHandler(error, 'CartPriceUpdateCheck');
    }
    return hasTold;
  };
