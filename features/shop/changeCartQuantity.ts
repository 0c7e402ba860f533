/*
 * Carries a press on the cart button through to the cart. The thunk reads the login and cart
 * state, refuses a quantity above the stock with a message, and otherwise logs the change and
 * dispatches `addRemoveToFromCart`. The stock check must stay first, so that a refused press is
 * neither logged as a purchase step nor put into the cart.
 */
import {
  logAddToCartEventIntoGA4,
  logEventsIntoExternalSource,
  logRemoveFromCartEventIntoGA4,
  type ProductEventData,
} from '@/core/analytics';
import { recordErrorHandler } from '@/core/errors';
import type { AppThunk } from '@/core/state';
import { appStrings } from '@/core/strings';
import { showToaster } from '@/core/toasts';

import type { QuantityAction } from './components/ZUDCartButton';
import { addRemoveToFromCart } from './storeReducer';
import type { ProductVariant, StoreProduct } from './types';

const events: Record<QuantityAction, string> = {
  add: 'store_add_to_cart',
  update: 'store_update_to_cart',
  remove: 'store_remove_from_cart',
};

/** More than there is can't be bought; less than the cart holds always can. */
export const isAboveStock = (
  { inventoryManagement, inventoryPolicy, inventoryQuantity }: ProductVariant,
  quantity: number,
  cartQty: number,
): boolean =>
  inventoryManagement === 'shopify' &&
  inventoryPolicy === 'deny' &&
  quantity > Math.max(inventoryQuantity, cartQty);

interface QuantityChange {
  product: StoreProduct;
  variant: ProductVariant;
  /**
   * The count wanted in the cart, not the step towards it: `isAboveStock` compares it with what
   * the cart holds.
   */
  quantity: number;
  action: QuantityAction;
  /** Source of the list that shows the product. */
  type: string;
  isVarientAvailable?: boolean;
}

/** What a press of `ZUDCartButton` does, wherever it stands. */
export const changeCartQuantity =
  ({ product, variant, quantity, action, type, isVarientAvailable }: QuantityChange): AppThunk =>
  (dispatch, getState) => {
    try {
      const { auth, newVivuDaved } = getState();
      const values: ProductEventData = {
        productId: variant.productId,
        productName: product.productName,
        productType: product.productType,
        productBrand: product.vendor,
        productHandle: product.handle,
        productPrice: variant.price,
        productVariantId: variant.id,
        productVariantTitle: variant.title,
        productDeeplinkUrl: product.deepLinkUrl,
        quantity,
      };
      // The promise isn't awaited, so logging doesn't hold up the cart.
      const logEvent = (name: string) =>
        void logEventsIntoExternalSource(name, null, product.productName, 'click', auth, values);

      // The cart is keyed by product, then by size. Either may be missing, which counts as 0.
      const held = newVivuDaved.cart[product.productId]?.mapVariant?.[variant.id];
      // With 3 in stock and 5 in the cart, 4 passes, since it lowers the count, and 6 is refused.
      if (isAboveStock(variant, quantity, held?.cartQty ?? 0)) {
        const text = `${appStrings.notelimitedstock}${variant.inventoryQuantity}`;
        showToaster(text, 'LONG', 'TOP', 'NOTE');
        logEvent('store_product_unavailable');
        return;
      }
      // Here `update` is logged like `add`; the name from `events` keeps the three actions apart.
      if (action === 'remove') logRemoveFromCartEventIntoGA4(values);
      else logAddToCartEventIntoGA4(values);
      logEvent(events[action]);
      dispatch(
        addRemoveToFromCart({
          productId: variant.productId,
          pDetails: product,
          variantId: variant.id,
          qty: quantity,
          type,
          auth,
          isVarientAvailable,
        }),
      );
    } catch (error) {
      recordErrorHandler(error, 'addToCartHandler');
    }
  };
