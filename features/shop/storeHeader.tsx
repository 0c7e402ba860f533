/*
 * Builds native stack options for the store's screens in two parts, one for the bar with its
 * controls and one for the title. The two set different keys, so a screen can spread both into its
 * options. The controls get the screen's navigation and route, and the name of the route decides
 * whether search and cart are drawn. A tap is logged first and then either navigates inside the
 * store's tab or starts a support call.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { StyleSheet, Text, View } from 'react-native';

import { Icon, IconButton, LinearHeader, Touchable } from '@/components';
import { logEventsIntoExternalSource } from '@/core/analytics';
import { recordErrorHandler } from '@/core/errors';
import { startAndForget } from '@/core/requests';
import { getStoreState } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';
import { callSupport, getTrimmedHeaderTitle } from '@/core/utils';

import { useGetTotalItemsInCart } from './selectors';

/**
 * Without navigation the controls are still drawn and their taps logged, but search, wishlist and
 * cart open nothing.
 */
interface StoreHeaderContext {
  navigation?: { navigate: (name: string, params: object) => void };
  route: { name: string };
}

/**
 * Route names are compared whole, so a renamed screen has to be renamed here too or its hidden
 * control comes back.
 */
const withoutSearch = ['VivuDavedHome', 'UserAddressList', 'AddUserAddress', 'Cart'];
const withoutCart = ['Cart', 'OrderSuccess'];

/**
 * The auth state is read at the moment of the tap, not when the header was drawn. Nothing waits
 * for the log, so it can't hold up the navigation or the call.
 */
const logTap = (control: string) =>
  startAndForget(
    logEventsIntoExternalSource(
      'store_header_icons',
      null,
      control,
      'click',
      getStoreState()?.auth,
    ),
  );

/**
 * The tap is logged even if the call then fails. A failure is recorded here, as the press
 * handler's promise has nobody waiting for it.
 */
async function callPressHandler() {
  logTap('supportCall');
  try {
    await callSupport();
  } catch (error) {
    recordErrorHandler(error, 'callPressHandler');
  }
}

function CartButton({ onPress }: { onPress: () => void }) {
  // The hook sits in this small component so that a new count redraws the button and not the whole
  // row of controls.
  const count = useGetTotalItemsInCart();
  return (
    <Touchable
      onPress={onPress}
      style={styles.control}
      accessibilityLabel={count > 0 ? 'cartIconWithQty' : 'cartIcon'}
    >
      <Icon name="shopping-cart" size={24} color={appColors.white} />
      {count > 0 && (
        <View style={[globalStyles.countSection, styles.badge]}>
          <Text style={globalStyles.countTextStyle}>{count}</Text>
        </View>
      )}
    </Touchable>
  );
}

function StoreControls({ navigation, route }: StoreHeaderContext) {
  // Makes the press handler for one control. With initial: false the tab's own first screen is put
  // beneath the opened one, so going back leads there; search goes without it and hands hasHeader
  // to its screen instead.
  const open = (control: string, screen: string, options: object) => () => {
    logTap(control);
    navigation?.navigate('VivuDavedTab', { screen, ...options });
  };
  return (
    <View style={globalStyles.rowItemCenter}>
      {!withoutSearch.includes(route.name) && (
        <IconButton
          icon={{ name: 'search' }}
          size={22}
          color={appColors.white}
          label={appStrings.search}
          style={styles.control}
          onPress={open('search', 'ProductSearch', { params: { hasHeader: false } })}
        />
      )}
      <IconButton
        icon={{ name: 'favorite-border' }}
        size={22}
        color={appColors.white}
        label="wishlistIcon"
        style={styles.control}
        onPress={open('wishlist', 'Wishlist', { initial: false })}
      />
      {!withoutCart.includes(route.name) && (
        <CartButton onPress={open('cart', 'Cart', { initial: false })} />
      )}
      <Touchable style={styles.control} onPress={callPressHandler} accessibilityLabel="call">
        <View style={styles.disc}>
          <Icon name="phone" size={14} color={appColors.sfPrimaryColor} />
        </View>
      </Touchable>
    </View>
  );
}

/** The header that all store screens share: search, wishlist, cart and support call on green. */
export const commonVivudavedHeader = (
  context: StoreHeaderContext,
): NativeStackNavigationOptions => ({
  headerShown: true,
  header: LinearHeader,
  headerTintColor: appColors.white,
  headerRight: () => <StoreControls {...context} />,
});

/** The title of a store screen: short, so that the controls have their place. */
export const vivuDavedHeaderTitle = ({
  title = '',
}: {
  title?: string;
}): NativeStackNavigationOptions => ({
  headerTitleAlign: 'left',
  headerTitle: () => (
    <Text
      numberOfLines={1}
      accessibilityLabel="vivudavedTitle"
      accessibilityRole="header"
      style={[globalStyles.header5Style, styles.title]}
    >
      {getTrimmedHeaderTitle(title)}
    </Text>
  ),
});

const styles = StyleSheet.create({
  // Telugu and Kannada have letters below the line.
  title: { lineHeight: 34, color: appColors.white },
  control: { width: 38, height: 44, alignItems: 'center', justifyContent: 'center' },
  badge: { top: 4, right: 0 },
  disc: {
    width: 22,
    height: 22,
    borderRadius: 11,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: appColors.white,
  },
});
