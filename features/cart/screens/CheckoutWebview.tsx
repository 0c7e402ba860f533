/*
 * The store's checkout runs in a web view, and each address it moves to is handed to confirm,
 * which can find the order. Whether the page still counts is read from openCheckout in the store:
 * once that no longer matches, a page with its own order is over and returns to the cart. The same
 * happens if the bill has changed since the page opened, unless a payment is in doubt. The close
 * button and the hardware back button share one way out.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AboveKeyboard, Error, IconButton, ZUDLoader, ZUDScreen } from '@/components';
import { recordErrorHandler } from '@/core/errors';
import type { ScreenProps } from '@/core/navigation';
import { getStoreState, useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';
import { showToaster } from '@/core/toasts';
import { noteMissingApp } from '@/core/utils';
import { tryAgainHandler } from '@/features/shop';
import { hardwareBack } from '@/platform/hardwareBack';
import { WebView } from '@/platform/webView';

import { selectBill } from '../confirmCart';
import { logStoreEvent } from '../logStoreEvent';
import { noteSending, selectIsUnsure } from '../payment';
import { isSameCheckout } from '../purchase';
import { tellOrder } from '../tellOrder';
import { useOrderConfirmation } from '../useOrderConfirmation';

/** The store's own pages, where the order is paid for. */
export default function CheckoutWebview({ navigation, route }: ScreenProps<'CheckoutWebview'>) {
  const { checkoutUrl } = route.params;
  const { top } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const isOnline = useAppSelector(({ auth }) => auth.isConnectedToNetwork);
  // Becomes true with the first connection and never goes back, so the web view isn't mounted
  // without a network but stays mounted when the network drops.
  const [hasOpened, setHasOpened] = useState(isOnline);
  // Set during rendering, which React repeats at once. The check of hasOpened is what keeps that
  // from going on endlessly.
  if (isOnline && !hasOpened) setHasOpened(true);

  const { own, confirm } = useOrderConfirmation(checkoutUrl, (orderId) =>
    tellOrder(navigation, orderId),
  );

  // True as long as the store's open checkout is this page's. A newer checkout or the end of this
  // one makes it false.
  const isWatched = useAppSelector(({ orderTracking }) =>
    isSameCheckout(orderTracking.openCheckout?.checkoutUrl, checkoutUrl),
  );
  // Both parts are needed: without own, a page that isn't watched is left open.
  const isOver = !!own && !isWatched;
  // The function passed to useState runs at the first render only, so this stays the bill the page
  // was opened with.
  const [bill] = useState(() => selectBill(getStoreState()!));
  // Runs on focus and when a dependency changes while focused. That second case closes the page
  // when its order comes in, since isWatched then turns false.
  useFocusEffect(
    useCallback(() => {
      // Read from the store inside the effect, so changes to the cart elsewhere don't redraw this
      // page while it is covered.
      const state = getStoreState()!;
      // Above the page she has changed her cart or her address, and it asks for those of before.
      const isOld =
        isWatched && bill !== selectBill(state) && !selectIsUnsure(state, own?.lineItems);
      if (isOld) showToaster(appStrings.notecartchanged, 'LONG', 'TOP', 'NOTE');
      // Its order has come in, or she pays on a newer page: here it would be the same goods once more.
      if (isOver || isOld) navigation.popTo('Cart');
    }, [isOver, isWatched, own, bill, navigation]),
  );

  // Sending on a page that is no longer the open checkout isn't noted, so it can't affect the
  // payment state of the newer one.
  const onSending = (isSending: boolean, page: string) => {
    if (isWatched) dispatch(noteSending(isSending, page));
  };

  const leave = useCallback(
    (eventAction: 'close' | 'back') => {
      logStoreEvent('store_checkout_cancel', 'cancelled', eventAction, { checkoutUrl });
      // A push can have opened this page over another one, where she was paying.
      const below = navigation.getState().routes.slice(0, -1);
      // The last entry, this page, has been cut off and the search goes from the top down. From
      // Cart, CheckoutWebview, CheckoutWebview it finds the older checkout and goes back one step;
      // from Cart, UserAddressList, CheckoutWebview it finds Cart and drops the address list as
      // well. With neither below, popTo still leads to the cart.
      const last = below.findLast(({ name }) => name === 'Cart' || name === 'CheckoutWebview');
      if (last?.name === 'CheckoutWebview') navigation.goBack();
      else navigation.popTo('Cart');
    },
    [navigation, checkoutUrl],
  );

  // True once the page has been left. If leaving throws, the error is recorded and the answer is
  // false.
  const handleBackButtonClick = useCallback(() => {
    try {
      leave('back');
      return true;
    } catch (error) {
      recordErrorHandler(error, 'handleBackButtonClick');
      return false;
    }
  }, [leave]);
  // Bound to focus, so a page lying under another one doesn't react to the back button. What
  // subscribe returns is handed on as the cleanup.
  useFocusEffect(
    useCallback(() => hardwareBack.subscribe(handleBackButtonClick), [handleBackButtonClick]),
  );

  // Must stay below all hooks, which React needs to be called in the same order at each render.
  if (!checkoutUrl) return <ZUDLoader />;
  // The offline notice is drawn after the web view and beside it, not instead of it: unmounting
  // the view would lose the page she is paying on.
  return (
    <AboveKeyboard>
      <ZUDScreen errorTitle={appStrings.errorboundaryvivudaved}>
        <View style={[styles.header, { paddingTop: top }]}>
          <Text accessibilityRole="header" style={[globalStyles.header5Style, styles.title]}>
            {appStrings.checkout}
          </Text>
          <IconButton
            icon={{ name: 'close' }}
            label="close"
            color={appColors.white}
            onPress={() => leave('close')}
          />
        </View>
        <View style={styles.page}>
          {/* A payment under way outlives a moment without a network. */}
          {hasOpened && (
            <WebView
              url={checkoutUrl}
              onNavigationChange={({ url }) => void confirm(url)}
              onSending={onSending}
              opensEveryApp
              onAppAsked={noteMissingApp}
              cacheEnabled={false}
              layer="software"
              renderError={() => (
                <Error errorMsg={appStrings.errorwentwrong} showTryAgain={false} />
              )}
              spinnerColor={appColors.sfPrimaryColor}
              accessibilityLabel={appStrings.checkout}
            />
          )}
          {!isOnline && (
            <View style={styles.offline}>
              <Error tryAgainHandler={() => tryAgainHandler(dispatch)} />
            </View>
          )}
        </View>
      </ZUDScreen>
    </AboveKeyboard>
  );
}

/**
 * The absolute position of offline lets it cover the whole page area, with its white ground hiding
 * the web view beneath.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: 15,
    paddingRight: 5,
    backgroundColor: appColors.sfPrimaryColor,
  },
  title: { paddingVertical: 12, color: appColors.white },
  page: { flex: 1 },
  offline: {
    position: 'absolute',
    inset: 0,
    justifyContent: 'center',
    backgroundColor: appColors.white,
  },
});
