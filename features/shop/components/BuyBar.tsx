/*
 * Offers the buttons that put a size of the product into the cart. The cart button sends its new
 * quantity through `changeCartQuantity`; the other runs `buyNow`, which adds a first unit if there
 * is none and then opens the cart. Both check the stock with `isAboveStock` before they change
 * anything. A size that isn't for sale gets a single disabled button instead.
 */
import { StyleSheet, View } from 'react-native';

import { ZUDButton } from '@/components';
import { logAddToCartEventIntoGA4 } from '@/core/analytics';
import { navigate } from '@/core/navigation';
import { useAppDispatch, useAppSelector, type AppThunk } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, shadow } from '@/core/theme';
import { showToaster } from '@/core/toasts';

import { changeCartQuantity, isAboveStock } from '../changeCartQuantity';
import { getProductEventData, logShopEvent } from '../productEvents';
import { getCartQuantity } from '../selectors';
import { addRemoveToFromCart } from '../storeReducer';
import type { ProductVariant, StoreProduct } from '../types';
import { ZUDCartButton } from './ZUDCartButton';

interface BuyBarProps {
  product: StoreProduct;
  /**
   * Undefined while no size is chosen; the bar then shows the button for sold out.
   */
  variant: ProductVariant | undefined;
  /** Source of the list that the product came from. */
  from: string;
}

/** Puts one into the cart unless some are there, and opens the cart. */
const buyNow =
  ({ product, variant, from }: BuyBarProps & { variant: ProductVariant }): AppThunk =>
  (dispatch, getState) => {
    const held = getCartQuantity(getState(), variant);
    const event = { ...getProductEventData(product, variant), quantity: 1 };
    // Refuses only when the cart holds none and the counted stock is empty: with one held, 1 is
    // not above the larger of stock and cart. The way to a filled cart thus stays open.
    if (isAboveStock(variant, 1, held)) {
      const text = `${appStrings.notelimitedstock}${variant.inventoryQuantity}`;
      showToaster(text, 'LONG', 'TOP', 'NOTE');
      logShopEvent('store_product_unavailable', product.productName, 'click', event);
      // Leaves before `navigate`, so a refused press doesn't open the cart.
      return;
    }
    // What is already there keeps its quantity; a second press on the button must not add another
    // unit.
    if (held > 0) {
      logShopEvent('store_go_to_cart', product.productName, 'click', event);
    } else {
      logShopEvent('store_buy_now', product.productName, 'click', event);
      logAddToCartEventIntoGA4(event);
      dispatch(
        addRemoveToFromCart({
          productId: variant.productId,
          variantId: variant.id,
          pDetails: product,
          qty: 1,
          type: from,
          auth: getState().auth,
        }),
      );
    }
    // Comes after the dispatch, so the new unit is handed to the store before the cart opens.
    navigate('Cart');
  };

/** The way into the cart, below a product's page. */
export function BuyBar({ product, variant, from }: BuyBarProps) {
  const dispatch = useAppDispatch();
  // Selected from the state, so the count and the title of the second button follow changes made
  // elsewhere.
  const inCart = useAppSelector((state) => (variant ? getCartQuantity(state, variant) : 0));
  // Undefined without a variant, which counts as not for sale. Being true, it also tells
  // TypeScript that `variant` is set in the branch below.
  const canBuy = variant?.isVariantAvailForSale;

  return (
    <View style={styles.bar}>
      {canBuy ? (
        <>
          <View style={styles.half}>
            <ZUDCartButton
              size="LG"
              title={appStrings.addtocart}
              productCount={inCart}
              btnStyle={styles.add}
              onClick={(quantity, action) =>
                dispatch(changeCartQuantity({ product, variant, quantity, action, type: from }))
              }
            />
          </View>
          <View style={styles.half}>
            <ZUDButton
              id="buyNow"
              title={inCart > 0 ? appStrings.gotocart : appStrings.buynow}
              disableLeafCurve
              buttonColor={appColors.sfSecondaryColor}
              onSelect={() => dispatch(buyNow({ product, variant, from }))}
            />
          </View>
        </>
      ) : (
        <View style={styles.half}>
          <ZUDCartButton id="soldOut" title={appStrings.soldout} disabled btnStyle={styles.off} />
        </View>
      )}
    </View>
  );
}

/**
 * `half` shares the row by `flex: 1`: two buttons get equal widths, and the disabled one alone
 * fills it.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 15,
    paddingVertical: 8,
    paddingHorizontal: 15,
    backgroundColor: appColors.white,
    ...shadow(15),
  },
  half: { flex: 1 },
  add: { backgroundColor: appColors.sfPrimaryColor },
  off: { backgroundColor: appColors.disableText },
});
