import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AboveKeyboard, Error, IconButton, ZUDLoader, ZUDScreen } from '@/components';
import { recordErrorHandler } from '@/core/errors';
import { navigate, type ScreenProps } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';
import { noteMissingApp } from '@/core/utils';
import { tryAgainHandler } from '@/features/shop';
import { hardwareBack } from '@/platform/hardwareBack';
import { WebView, type WebViewNavigation } from '@/platform/webView';

import { logStoreEvent } from '../logStoreEvent';
import { leaveUnpaid } from '../unseenOrder';
import { useOrderConfirmation } from '../useOrderConfirmation';

/**
 * Tells whether a payment can be on its way: the page is sending something, or was cut off. Nothing
 * can be paid before the first page is there.
 */
function usePaymentWatch(isOnline: boolean) {
  const [watch] = useState(() => {
    const page = { hasShown: false, isSending: false, wasCut: false };
    return {
      onPage: ({ loading }: WebViewNavigation) => {
        page.hasShown ||= !loading;
        page.isSending = loading && page.hasShown;
      },
      onCut: () => {
        page.wasCut ||= page.hasShown;
      },
      mayBePaid: () => page.isSending || page.wasCut,
    };
  });
  useEffect(() => {
    if (!isOnline) watch.onCut();
  }, [isOnline, watch]);
  return watch;
}

/** The store's own pages, where the order is paid for. */
export default function CheckoutWebview({ navigation, route }: ScreenProps<'CheckoutWebview'>) {
  const { checkoutUrl, navigationSource } = route.params;
  const { top } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const isOnline = useAppSelector(({ auth }) => auth.isConnectedToNetwork);
  const [hasOpened, setHasOpened] = useState(isOnline);
  if (isOnline && !hasOpened) setHasOpened(true);

  const onStateChangeHandler = useOrderConfirmation(checkoutUrl, navigationSource, (orderId) => {
    if (navigation.isFocused()) navigation.replace('OrderSuccess', { orderId });
    // A push has covered the page, perhaps with the cart: it must not offer the same goods once more.
    // eslint-disable-next-line own/moves
    else navigate('OrderSuccess', { orderId });
  });

  const { onPage, onCut, mayBePaid } = usePaymentWatch(isOnline);

  const leave = useCallback(
    (eventAction: 'close' | 'back') => {
      // A push opens a checkout of its own, not the one of this cart.
      if (!navigationSource && !mayBePaid()) dispatch(leaveUnpaid());
      logStoreEvent('store_checkout_cancel', 'cancelled', eventAction, { checkoutUrl });
      navigation.popTo('Cart');
    },
    [navigation, checkoutUrl, navigationSource, mayBePaid, dispatch],
  );

  const handleBackButtonClick = useCallback(() => {
    try {
      leave('back');
      return true;
    } catch (error) {
      recordErrorHandler(error, 'handleBackButtonClick');
      return false;
    }
  }, [leave]);
  useFocusEffect(
    useCallback(() => hardwareBack.subscribe(handleBackButtonClick), [handleBackButtonClick]),
  );

  if (!checkoutUrl) return <ZUDLoader />;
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
              onNavigationChange={(page) => {
                onPage(page);
                void onStateChangeHandler(page);
              }}
              onError={onCut}
              opensEveryApp
              onAppAsked={(hasOpened) => {
                // She pays in that app, and the page hears of it later.
                if (hasOpened) onCut();
                noteMissingApp(hasOpened);
              }}
              cacheEnabled={false}
              layer="software"
              renderError={() => (
                <Error errorMsg={appStrings.errorwentwrong} showTryAgain={false} />
              )}
              showsLoading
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
