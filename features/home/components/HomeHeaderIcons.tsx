/*
 * Draws the home header's controls and their badges. Both counts come from hooks on shared state,
 * so a badge follows them without props from the parent. HeaderIcon draws what alerts and cart
 * have in common and lets count decide on the badge, while the support call has its own markup for
 * the white disc. The presses go straight to the handlers in taps.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Icon, Touchable, type IconName } from '@/components';
import { useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';
import { selectHasNativeStore, useGetTotalItemsInCart } from '@/features/shop';

import { callPressHandler, notificationPress, openCart } from '../taps';

interface HeaderIconProps {
  icon: IconName;
  label: string;
  testID: string;
  /** Absent without a badge. */
  count?: number;
  onPress: () => void;
}

/**
 * Zero and undefined differ here: a count of 0 draws a badge and is read out after the label,
 * undefined leaves out both.
 */
const HeaderIcon = ({ icon, label, testID, count, onPress }: HeaderIconProps) => (
  <Touchable
    style={styles.control}
    onPress={onPress}
    testID={testID}
    accessibilityLabel={count === undefined ? label : `${label}, ${count}`}
  >
    <Icon name={icon} size={24} color={appColors.white} />
    {count !== undefined && (
      <View style={[globalStyles.countSection, styles.badge]}>
        <Text style={globalStyles.countTextStyle}>{count}</Text>
      </View>
    )}
  </Touchable>
);

/** Alerts, cart and support call. */
export function HomeHeaderIcons() {
  // While alertsCount is absent this is undefined, and the badge shows 0.
  const alerts = useAppSelector(({ alerts: { alertsCount } }) => alertsCount?.notificationsCount);
  const hasNativeStore = useAppSelector(selectHasNativeStore);
  // The hook runs in either mode of the store, as hooks must keep their order; the mode is weighed
  // only where the badge is chosen.
  const inCart = useGetTotalItemsInCart();
  return (
    <View style={globalStyles.rowItemCenter}>
      <HeaderIcon
        icon="notifications"
        label={appStrings.myalerts}
        testID="notifications"
        count={alerts ?? 0}
        onPress={notificationPress}
      />
      <HeaderIcon
        icon="shopping-cart"
        label={appStrings.cart}
        testID="homeCart"
        count={hasNativeStore && inCart > 0 ? inCart : undefined}
        onPress={openCart}
      />
      <Touchable
        style={styles.control}
        onPress={callPressHandler}
        testID="tag_call_support"
        accessibilityLabel={appStrings.contactus}
      >
        <View style={styles.disc}>
          <Icon name="phone" size={14} color={appColors.sfPrimaryColor} />
        </View>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  control: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  badge: { top: 4, right: 2 },
  disc: {
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: appColors.white,
  },
});
