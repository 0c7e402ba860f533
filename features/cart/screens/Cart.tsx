/*
 * The cart lists its lines with their bill and offers, and leads on to paying. The rows are
 * derived from the cart in the store, and the handlers read the store again at the tap instead of
 * relying on what was drawn. Proceeding logs the start and then goes one of three ways: straight
 * to the checkout, to the form for a first address, or to the address list. Each time the screen
 * is focused while online, it also looks for an order that was placed unseen; until a doubtful
 * payment is settled, the ordinary proceed button is hidden.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useMemo } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { Touchable, useOneAtATime, ZUDButton, ZUDScreen } from '@/components';
import { logBeginCheckoutEventIntoGA4 } from '@/core/analytics';
import type { ScreenProps } from '@/core/navigation';
import { startAndForget } from '@/core/requests';
import { getStoreState, useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles, touchTarget } from '@/core/theme';
import { getShopifyAccessToken, selectAdditionalSetting } from '@/features/account';
import {
  addRemoveToFromCart,
  changeCartQuantity,
  hideDiscountModel,
  updateStoreCartItemsForEventsData,
  useGetAppliedDiscountCart,
  useGetItemsInCart,
  useGetShowDiscountModelPopUp,
  type CartLine,
  type QuantityAction,
} from '@/features/shop';

import { getCartLines } from '../cartLines';
import { emptyDelivery } from '../checkout';
import { AddressBar } from '../components/AddressBar';
import { Bill } from '../components/Bill';
import { CartRow } from '../components/CartRow';
import { DiscountModal } from '../components/DiscountModal';
import { OffersBlock } from '../components/OffersBlock';
import { UnsurePayment } from '../components/UnsurePayment';
import { ADDRESS_FROM } from '../constants';
import { logStoreEvent } from '../logStoreEvent';
import { allowSecondPayment, lookForOrder, selectIsUnsure } from '../payment';
import { describeLines, roundAmount } from '../purchase';
import { getUserListOfAddress, getUserShippingAddress, isHeld } from '../selectors';
import { tellOrder } from '../tellOrder';
import { useCheckout } from '../useCheckout';
import { useDefaultAddress } from '../useDefaultAddress';
import { usePriceCheck } from '../usePriceCheck';

/**
 * Made once, outside the component, so the same selector serves every render.
 */
const selectHasAddressStep = selectAdditionalSetting('enableAddressScreen');

/**
 * The amounts are read from the store at the tap, while the lines come from the caller. It runs
 * ahead of the choice of way, so a start is logged even if she then stops at the address.
 */
function logStart(lines: CartLine[], cartProductsFetchValidate: string) {
  const { total, totalShippingCharges, discount, totalNetAmount, appliedDiscount } =
    getStoreState()!.newVivuDaved;
  // Rounded once and used for both events, so they report the same net price.
  const netPrice = roundAmount(totalNetAmount);
  // Without an applied discount name the event gets an empty text instead of undefined.
  logBeginCheckoutEventIntoGA4(lines, netPrice, appliedDiscount.name ?? '');
  logStoreEvent('store_checkout_started', 'checkout started', 'click', {
    totalPrice: roundAmount(total),
    shippingCharges: roundAmount(totalShippingCharges),
    discount: roundAmount(discount),
    netPrice,
    ...describeLines(lines),
    cartProductsFetchValidate,
  });
}

/** Keeps the default address at hand, also where no store home holds it. */
function useAddressStep() {
  // This is the address for the order, which follows the default one until another is picked.
  const address = useAppSelector(getUserShippingAddress);
  const hasAddresses = useAppSelector((state) => getUserListOfAddress(state).length > 0);
  const { isSuccess } = useDefaultAddress();
  // All three must hold: the default address was answered, none is held for the order, and the
  // list is empty. While the answer is pending or has failed this is false, so the cart leads to
  // the list and not to a form for a supposed first address.
  return { address, isFirstAddress: isSuccess && !isHeld(address) && !hasAddresses };
}

/** An order that was placed without the app seeing it is found when she is back. */
function useUnseenOrder(onFound: (orderId: string) => void) {
  // The callback handed in has to keep its identity between renders: it is a dependency of the
  // focus effect, and a new one would start another search.
  const dispatch = useAppDispatch();
  const isOnline = useAppSelector(({ auth }) => auth.isConnectedToNetwork);
  // Runs on focus, and again while focused when a dependency changes. So coming back online with
  // the cart open starts a search without her leaving the screen.
  useFocusEffect(
    useCallback(() => {
      const look = async () => {
        const orderId = await dispatch(lookForOrder());
        // Undefined means that no order was found, and then nothing is shown.
        if (orderId !== undefined) onFound(orderId);
      };
      // Offline nothing is asked; the change of isOnline makes up for it later.
      if (isOnline) startAndForget(look());
    }, [dispatch, isOnline, onFound]),
  );
}

/** What the farmer is about to buy. */
export default function Cart({ navigation }: ScreenProps<'Cart'>) {
  const dispatch = useAppDispatch();
  const cart = useGetItemsInCart();
  const coupon = useGetAppliedDiscountCart();
  const showsCoupon = useGetShowDiscountModelPopUp();
  const hasAddressStep = !!useAppSelector(selectHasAddressStep);
  const { address, isFirstAddress } = useAddressStep();
  // Kept until the cart changes. The effect that passes the lines on for events depends on this
  // array, and a new one at each render would make it dispatch every time.
  const lines = useMemo(() => getCartLines(cart), [cart]);
  // A function and not a value: it is called at the tap, so the log gets the state of the price
  // check at that moment.
  const getPriceCheckState = usePriceCheck(Object.keys(cart));
  // isBusy closes over the direct checkout only. The two ways by way of an address just navigate
  // and have nothing to wait for.
  const [isBusy, createOnce] = useOneAtATime();
  const checkout = useCheckout('onProceedClickHandler');

  const isUnsure = useAppSelector(selectIsUnsure);
  // Memoised for the sake of the focus effect in useUnseenOrder.
  const onFound = useCallback((orderId: string) => tellOrder(navigation, orderId), [navigation]);
  useUnseenOrder(onFound);

  useEffect(() => startAndForget(dispatch(getShopifyAccessToken())), [dispatch]);
  useEffect(() => {
    dispatch(updateStoreCartItemsForEventsData({ cartData: lines }));
  }, [dispatch, lines]);

  // This and the two handlers below keep their identity and take the line as an argument, so one
  // function serves all rows.
  const openProduct = useCallback(
    (line: CartLine) =>
      navigation.navigate('ProductDetail', {
        productId: line.productUniqueId,
        isFetch: false,
        from: line.type,
        trackProductViewedEvent: true,
      }),
    [navigation],
  );
  const changeQuantity = useCallback(
    (line: CartLine, quantity: number, action: QuantityAction) => {
      // The line is only a view of the cart. The change needs the product and variant as the store
      // holds them: the product by productUniqueId, then the variant by the line's id.
      const product = getStoreState()!.newVivuDaved.cart[line.productUniqueId];
      const variant = product?.mapVariant?.[line.id];
      // If either has left the cart between drawing and tapping, the tap does nothing.
      if (!product || !variant) return;
      const { type, isVariantAvailForSale } = line;
      dispatch(
        changeCartQuantity({
          product,
          variant,
          quantity,
          action,
          type,
          isVarientAvailable: isVariantAvailForSale,
        }),
      );
    },
    [dispatch],
  );
  // Taking out is the same action as changing the amount, with a quantity of 0 for that one
  // variant.
  const takeOut = useCallback(
    ({ productUniqueId, id, type }: CartLine) =>
      dispatch(
        addRemoveToFromCart({
          productId: productUniqueId,
          variantId: id,
          qty: 0,
          type,
          auth: getStoreState()!.auth,
          isVarientAvailable: false,
        }),
      ),
    [dispatch],
  );

  // Also the second half of paying again, so that way logs a start and chooses its route just like
  // the button.
  const onProceedClickHandler = () => {
    logStart(lines, getPriceCheckState());
    if (!hasAddressStep) {
      // The empty delivery supplies the fields and the held address overwrites those it has. With
      // no address held, the checkout still gets a complete, empty one.
      void createOnce(() => checkout({ ...emptyDelivery, ...address }));
    } else if (isFirstAddress) {
      // The form carries on to the checkout by itself because of intiateCheckout; the source marks
      // the new address as meant for this order.
      navigation.navigate('AddUserAddress', {
        isEditMode: false,
        source: ADDRESS_FROM.CART,
        intiateCheckout: true,
      });
    } else {
      navigation.navigate('UserAddressList', { source: ADDRESS_FROM.CART });
    }
  };
  const payAgain = () => {
    // Dispatched before proceeding, so the leave to pay again is on its way before a new checkout
    // is asked for.
    dispatch(allowSecondPayment());
    onProceedClickHandler();
  };
  // Returns the handler, so the empty cart and the bottom of the page can each log their own
  // context.
  const continueShopping = (contextName: string) => () => {
    logStoreEvent('store_continue_shopping', contextName, 'click');
    navigation.popTo('VivuDavedHome');
  };

  // One line that can be bought is enough: with three lines of which two are sold out, this is
  // true. For an empty cart it is false.
  const canProceed = lines.some(({ isVariantAvailForSale }) => isVariantAvailForSale);
  // While a payment is unsure, the notice takes the place of the proceed button, and paying again
  // runs through payAgain.
  return (
    <ZUDScreen errorTitle={appStrings.errorboundaryinappnotification}>
      {hasAddressStep && <AddressBar source={ADDRESS_FROM.OTHER} />}
      {isUnsure && canProceed && (
        <UnsurePayment
          onOpenOrders={() => navigation.navigate('OrdersList')}
          onPayAgain={payAgain}
        />
      )}
      {lines.length === 0 ? (
        <View style={styles.empty}>
          <Text style={[globalStyles.titleStyle, styles.emptyText]}>
            {appStrings.noitemsincart}
          </Text>
          <ZUDButton
            id="continueShopping"
            title={appStrings.continueshopping}
            onSelect={continueShopping('cart empty')}
          />
        </View>
      ) : (
        <ScrollView contentContainerStyle={styles.page}>
          <View>
            {lines.map((line) => (
              <CartRow
                key={line.id}
                line={line}
                isBusy={isBusy}
                onOpen={openProduct}
                onChange={changeQuantity}
                onTakeOut={takeOut}
              />
            ))}
          </View>
          <OffersBlock onOpenCoupons={() => navigation.navigate('Coupons')} />
          <Bill />
          <View style={styles.proceed}>
            {!isUnsure && (
              <ZUDButton
                id="proceed"
                title={hasAddressStep ? appStrings.proceed : appStrings.proceedtocheckout}
                isReady={canProceed}
                disabledClickEvent={!canProceed}
                isLoading={isBusy}
                onSelect={onProceedClickHandler}
              />
            )}
            <Touchable
              style={styles.more}
              onPress={continueShopping('cart bottom')}
              testID="continueShopping"
            >
              <Text style={globalStyles.textButton}>{appStrings.continueshopping}</Text>
            </Touchable>
          </View>
        </ScrollView>
      )}
      <DiscountModal
        isVisible={showsCoupon}
        discountInfo={coupon}
        onRequestClose={() => dispatch(hideDiscountModel())}
      />
    </ZUDScreen>
  );
}

const styles = StyleSheet.create({
  page: { gap: 8, paddingBottom: 8 },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20, padding: 20 },
  emptyText: { textAlign: 'center' },
  proceed: { padding: 15, backgroundColor: appColors.white },
  more: { minHeight: touchTarget, alignItems: 'center', justifyContent: 'center', marginTop: 6 },
});
