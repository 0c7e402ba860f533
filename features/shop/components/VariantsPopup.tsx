/*
 * Shows a product's sizes in a bottom sheet, one VariantRow for each, and leads on to the cart.
 * The parent owns the visibility; the sheet only asks to be closed and keeps no state of its own.
 * For most sources the rows change the cart themselves, and a button to the cart appears once a
 * size is in it. With the wish list as source the rows get `buyNow` instead, which fills the cart,
 * takes the product off the list and navigates in one go.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BottomSheet, IconButton, ZUDButton } from '@/components';
import { logAddToCartEventIntoGA4 } from '@/core/analytics';
import { useNavigate } from '@/core/navigation';
import { startAndForget } from '@/core/requests';
import { getStoreState, useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';

import { PRODUCTS_FROM } from '../constants';
import { getProductEventData, logShopEvent } from '../productEvents';
import { getCartQuantity } from '../selectors';
import { addRemoveToFromCart } from '../storeReducer';
import type { ProductVariant, StoreProduct } from '../types';
import { removeFromWishlist } from '../wishlist';
import { ProductPicture } from './ProductPicture';
import { VariantRow } from './VariantRow';

interface VariantsPopupProps {
  productDetails: StoreProduct;
  /** The sizes with what `withAvailability` tells of them. */
  variantsData?: readonly ProductVariant[];
  modalVisible?: boolean;
  /**
   * Only ever called with false from here; opening is up to the parent.
   */
  setModalVisible: (isVisible: boolean) => void;
  /** Source of the list that shows the product; in the wish list sizes are bought at once. */
  from?: string;
}

/** The sheet in which a size is chosen. */
export function VariantsPopup({
  productDetails,
  variantsData = [],
  modalVisible = false,
  setModalVisible,
  from = PRODUCTS_FROM.OTHER,
}: VariantsPopupProps) {
  const navigate = useNavigate();
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const isWishlist = from === PRODUCTS_FROM.WISHLIST;
  // True as soon as one size has a quantity above zero, and false for an empty list. The selector
  // gives a plain boolean, so going from 2 to 3 pieces doesn't draw the whole sheet again, only
  // the row concerned.
  const isInCart = useAppSelector((state) =>
    variantsData.some((variant) => getCartQuantity(state, variant) > 0),
  );
  const close = () => setModalVisible(false);

  // The event tells of the product as a whole and of quantity 1, whatever the cart holds.
  const goToCart = () => {
    logShopEvent('store_go_to_cart', productDetails.productName, 'click', {
      ...getProductEventData(productDetails),
      quantity: 1,
    });
    // Navigating doesn't change the parent's state, so the sheet has to be closed explicitly.
    close();
    navigate('Cart');
  };
  // The order matters: the size goes into the cart first, and only then does the product leave the
  // wish list. No step is awaited, so the cart opens at once.
  const buyNow = (variant: ProductVariant) => {
    // The variant goes along here, unlike in `goToCart`, as a certain size was chosen. Both logs
    // below share this object.
    const event = { ...getProductEventData(productDetails, variant), quantity: 1 };
    logAddToCartEventIntoGA4(event);
    logShopEvent('store_buy_now', productDetails.productName, 'click', event);
    // Taken fresh at the tap, so that quantity and `auth` belong to this moment and not to the
    // last render. With 3 of the size in the cart `qty` is 3; with none, `||` turns the 0 into 1,
    // which `??` would not do.
    const state = getStoreState()!;
    dispatch(
      addRemoveToFromCart({
        productId: variant.productId,
        pDetails: productDetails,
        variantId: variant.id,
        // What lies in the cart already stays.
        qty: getCartQuantity(state, variant) || 1,
        type: PRODUCTS_FROM.OTHER,
        auth: state.auth,
      }),
    );
    // Only now, and nobody waits for it: a lost answer must not leave her with the product in neither place.
    const failureName = 'removeProductFromWishlist In VarientPopUp';
    // Removal goes by the product's id, not the variant's: buying one size takes the whole product
    // off the list.
    startAndForget(dispatch(removeFromWishlist(productDetails.productId, failureName)));
    close();
    navigate('Cart');
  };

  return (
    <BottomSheet visible={modalVisible} onClose={close} animation="slide" style={styles.sheet}>
      <IconButton
        icon={{ name: 'close' }}
        label="close-variants-popup"
        testID="close-variants-popup"
        color={appColors.white}
        onPress={close}
        style={styles.close}
      />
      <View style={[styles.content, { paddingBottom: 10 + bottom }]}>
        <View style={styles.head}>
          <View style={styles.picture}>
            <ProductPicture product={productDetails} size={80} missingSize={60} />
          </View>
          <View style={styles.names}>
            <Text style={[globalStyles.defaultSmallText, styles.vendor]} numberOfLines={1}>
              {productDetails.vendor}
            </Text>
            <Text style={[globalStyles.defaultBoldText, styles.name]} numberOfLines={2}>
              {productDetails.productName}
            </Text>
          </View>
          {isInCart && !isWishlist && (
            <ZUDButton
              id="go-to-cart-variants-popup"
              title={appStrings.gotocart}
              disableLeafCurve
              onSelect={goToCart}
            />
          )}
        </View>
        <Text style={[globalStyles.defaultBoldText, styles.label]}>{appStrings.chooseasize}</Text>
        <ScrollView style={styles.rows}>
          {variantsData.map((variant) => (
            <VariantRow
              key={variant.id}
              product={productDetails}
              variant={variant}
              from={from}
              onBuyNow={isWishlist ? buyNow : undefined}
            />
          ))}
        </ScrollView>
      </View>
    </BottomSheet>
  );
}

/**
 * The `sheet` has no bottom padding because `content` brings its own, 10 plus the safe area's
 * inset, so that the white reaches the screen's edge. In `rows`, `flexGrow: 0` keeps a short list
 * as low as its rows. From 360 on it scrolls: with rows at least 64 high, no more than five fit
 * whole.
 */
const styles = StyleSheet.create({
  // The cross stands above the white part.
  sheet: { paddingBottom: 0, backgroundColor: 'transparent' },
  close: { alignSelf: 'flex-end', marginRight: 6 },
  content: {
    flexShrink: 1,
    paddingTop: 15,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: appColors.white,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 15 },
  picture: {
    padding: 4,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: appColors.borderColor,
  },
  names: { flex: 1 },
  vendor: { color: appColors.nevada },
  name: { marginTop: 2, textTransform: 'capitalize' },
  label: { marginTop: 15, marginBottom: 5, paddingHorizontal: 15 },
  rows: { flexGrow: 0, maxHeight: 360, paddingHorizontal: 15 },
});
