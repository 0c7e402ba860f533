/*
 * Draws one size of a product as a row, with title, prices and discount on the left and one button
 * on the right. `onBuyNow` decides which button that is: with it the row hands its variant back to
 * the parent, without it the row dispatches `changeCartQuantity` itself and shows the quantity it
 * reads from the store. Both buttons share their styles and the same for-sale flag.
 */
import { StyleSheet, Text, View } from 'react-native';

import { ZUDButton } from '@/components';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';

import { changeCartQuantity } from '../changeCartQuantity';
import { getCartQuantity } from '../selectors';
import type { ProductVariant, StoreProduct } from '../types';
import { Prices, SavedPrice } from './Prices';
import { ZUDCartButton } from './ZUDCartButton';

interface VariantRowProps {
  product: StoreProduct;
  variant: ProductVariant;
  /**
   * Source of the list. It travels into the cart change as `type`.
   */
  from: string;
  /** In the wish list: buys this size at once. */
  onBuyNow?: (variant: ProductVariant) => void;
}

/** One size of the sheet, with its way into the cart. */
export function VariantRow({ product, variant, from, onBuyNow }: VariantRowProps) {
  const dispatch = useAppDispatch();
  // Selected for this variant alone, so the row follows its quantity in the store and needs no
  // count from the parent.
  const quantityInCart = useAppSelector((state) => getCartQuantity(state, variant));
  // Missing fields count as not for sale and without a discount, so a size of unknown availability
  // shows as sold out and can't be bought.
  const { isVariantAvailForSale: isForSale = false, discountPer = 0, discountAmount = 0 } = variant;
  const color = isForSale ? appColors.sfPrimaryColor : appColors.disableText;
  // Spread as the last props into either button, so these styles win over any of the same name set
  // before them.
  const button = {
    btnStyle: [styles.button, { backgroundColor: color }],
    buttonTextStyle: styles.buttonText,
  };

  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text style={globalStyles.defaultText} numberOfLines={2} testID="variantTitle">
          {variant.title}
        </Text>
        <View style={styles.prices}>
          <Prices variant={variant} part="variant" />
          {isForSale && discountPer > 0 && (
            <View style={globalStyles.offerCardSquareStyle}>
              <Text style={globalStyles.defaultXSText}>{`${discountPer}% OFF`}</Text>
            </View>
          )}
        </View>
        {isForSale && discountAmount > 0 && (
          <SavedPrice amount={discountAmount} testID="savedPriceLabel" />
        )}
      </View>
      {onBuyNow ? (
        <ZUDButton
          id="buyNowBtn"
          title={isForSale ? appStrings.buynow : appStrings.soldout}
          disableLeafCurve
          disabledClickEvent={!isForSale}
          onSelect={() => onBuyNow(variant)}
          {...button}
        />
      ) : (
        <ZUDCartButton
          id={isForSale ? 'addToCartBtn' : 'soldOutBtn'}
          title={isForSale ? appStrings.addtocart : appStrings.soldout}
          productCount={quantityInCart}
          disabled={!isForSale}
          onClick={(quantity, action) =>
            dispatch(changeCartQuantity({ product, variant, quantity, action, type: from }))
          }
          {...button}
        />
      )}
    </View>
  );
}

/**
 * The button's 108 by 36 is also the `default` size of the stepper in ZUDCartButton. Change both
 * together, or the row shifts when the add button turns into the stepper.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 8,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: appColors.borderColor,
  },
  texts: { flex: 1, gap: 2 },
  prices: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap' },
  button: {
    minWidth: 108,
    minHeight: 36,
    marginVertical: 0,
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 10,
  },
  buttonText: { color: appColors.white },
});
