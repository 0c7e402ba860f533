/*
 * Confirms a placed order by its id and sends the user on, either to her orders or back to the
 * store. The header arrow, the device's back button and the continue button share `openStore`, so
 * each leads to `VivuDavedHome` rather than one screen back. Meanwhile the active orders are
 * fetched into the store; nothing here waits for them or shows them.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useLayoutEffect } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { TickIconSvg, ZUDButton, ZUDHeaderIcon, ZUDScreen } from '@/components';
import type { ScreenProps } from '@/core/navigation';
import { startAndForget } from '@/core/requests';
import { useAppDispatch } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';
import { hardwareBack } from '@/platform/hardwareBack';

import { logStoreEvent } from '../logStoreEvent';
import { fetchActiveOrdersOfUserApi } from '../orderActions';

/** Thanks for an order. The way back leads to the store: what lies below is done with. */
export default function OrderSuccess({ navigation, route }: ScreenProps<'OrderSuccess'>) {
  // Params are optional here: without them the screen still renders, with no id to show.
  const orderId = route.params?.orderId ?? '';
  // `popTo` goes back to the home screen instead of putting a second one on top. The callback has
  // to stay the same between renders, as the header and focus effects below depend on it and would
  // otherwise run again each time.
  const openStore = useCallback(() => navigation.popTo('VivuDavedHome'), [navigation]);

  // The home screen has it in its place before she returns there, and doesn't move under her finger.
  const dispatch = useAppDispatch();
  // The effect doesn't read `orderId`; it is a dependency so that the fetch runs again if the
  // mounted screen is given another order.
  useEffect(() => startAndForget(dispatch(fetchActiveOrdersOfUserApi())), [dispatch, orderId]);

  // A layout effect runs before the paint, so the default back button doesn't show first.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerLeft: () => (
        <ZUDHeaderIcon title={appStrings.back} iconName="arrow-back" onPress={openStore} />
      ),
    });
  }, [navigation, openStore]);
  // Holds only while the screen has focus. What `subscribe` returns serves as the cleanup, so with
  // OrdersList opened on top this handler no longer decides where back leads.
  useFocusEffect(
    useCallback(
      () =>
        hardwareBack.subscribe(() => {
          openStore();
          return true;
        }),
      [openStore],
    ),
  );

  return (
    <ZUDScreen errorTitle={appStrings.errorboundaryinappnotification}>
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <Text style={[globalStyles.titleStyle, styles.text]}>
          {appStrings.yourorderhasbeenrecieved}
        </Text>
        <View style={styles.disc}>
          <TickIconSvg width={36} height={36} fillColor={appColors.white} />
        </View>
        <Text style={[globalStyles.titleStyle, styles.text]}>
          {appStrings.thankyouforyourpurchase}
        </Text>
        <Text style={[globalStyles.defaultText, styles.text]}>
          {appStrings.youwillreceiveanorderconfirmation}
        </Text>
        <Text style={[globalStyles.titleStyle, styles.text, styles.orderId]} testID="orderId">
          {`${appStrings.yourorderid}: ${orderId}`}
        </Text>
        <ZUDButton
          id="MyOrdersBtn"
          title={appStrings.myorders}
          btnStyle={styles.button}
          onSelect={() => {
            logStoreEvent('mobile_app_generic_events', 'myOrders', 'click');
            navigation.navigate('OrdersList');
          }}
        />
        <ZUDButton
          id="ContinueShopifyBtn"
          title={appStrings.continueshopping}
          buttonColor={appColors.sfSecondaryColor}
          btnStyle={styles.button}
          onSelect={() => {
            logStoreEvent('store_continue_shopping', 'order success', 'click');
            openStore();
          }}
        />
      </ScrollView>
    </ZUDScreen>
  );
}

/**
 * The disc's radius is half of its 72, which makes it a circle; the tick of 36 leaves 18 on either
 * side.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: appColors.white },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 20 },
  text: { textAlign: 'center' },
  disc: {
    width: 72,
    height: 72,
    borderRadius: 36,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: appColors.sfPrimaryColor,
  },
  orderId: { color: appColors.sfPrimaryColor },
  button: { alignSelf: 'stretch' },
});
