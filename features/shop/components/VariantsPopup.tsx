import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BottomSheet, IconButton, ZUDButton, ZUDLoader } from '@/components';
import { logAddToCartEventIntoGA4 } from '@/core/analytics';
import { recordErrorHandler } from '@/core/errors';
import { useNavigate } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';
import { showToaster } from '@/core/toasts';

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
  setModalVisible: (isVisible: boolean) => void;
  /** Source of the list that shows the product; in the wish list sizes are bought at once. */
  from?: string;
}

/** Takes a size from the wish list into the cart and goes there. */
function useBuyNow({ productDetails, setModalVisible }: VariantsPopupProps) {
  const navigate = useNavigate();
  const dispatch = useAppDispatch();
  const [isRemoving, setIsRemoving] = useState(false);

  const buyNow = async (variant: ProductVariant) => {
    setIsRemoving(true);
    try {
      await dispatch(removeFromWishlist(productDetails.productId));
      const event = { ...getProductEventData(productDetails, variant), quantity: 1 };
      logAddToCartEventIntoGA4(event);
      logShopEvent('store_buy_now', productDetails.productName, 'click', event);
      dispatch((change, getState) =>
        change(
          addRemoveToFromCart({
            productId: variant.productId,
            pDetails: productDetails,
            variantId: variant.id,
            // What lies in the cart already stays.
            qty: getCartQuantity(getState(), variant) || 1,
            type: PRODUCTS_FROM.OTHER,
            auth: getState().auth,
          }),
        ),
      );
      setModalVisible(false);
      navigate('Cart');
    } catch (error) {
      showToaster(appStrings.errorwentwrong, 'LONG', 'TOP', 'ERROR');
      recordErrorHandler(error, 'removeProductFromWishlist In VarientPopUp');
    }
    setIsRemoving(false);
  };
  return { buyNow, isRemoving };
}

/** The sheet in which a size is chosen. */
export function VariantsPopup(props: VariantsPopupProps) {
  const {
    productDetails,
    variantsData = [],
    modalVisible = false,
    setModalVisible,
    from = PRODUCTS_FROM.OTHER,
  } = props;
  const navigate = useNavigate();
  const { bottom } = useSafeAreaInsets();
  const { buyNow, isRemoving } = useBuyNow(props);
  const isWishlist = from === PRODUCTS_FROM.WISHLIST;
  const isInCart = useAppSelector((state) =>
    variantsData.some((variant) => getCartQuantity(state, variant) > 0),
  );
  const close = () => setModalVisible(false);

  const goToCart = () => {
    logShopEvent('store_go_to_cart', productDetails.productName, 'click', {
      ...getProductEventData(productDetails),
      quantity: 1,
    });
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
        {isRemoving ? (
          <View style={styles.loading}>
            <ZUDLoader />
          </View>
        ) : (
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
        )}
      </View>
    </BottomSheet>
  );
}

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
  loading: { height: 100 },
  rows: { flexGrow: 0, maxHeight: 360, paddingHorizontal: 15 },
});
