/*
 * Switches the offers card between two states by the coupon that the shop feature's hook returns:
 * an empty object offers the way to the coupons, anything else shows the applied code with a
 * button to remove it. Choosing a coupon is left to the parent, while removing one is dispatched
 * from here.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Icon, Touchable } from '@/components';
import { recordErrorHandler } from '@/core/errors';
import { useAppDispatch } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles, touchTarget } from '@/core/theme';
import { clearAppliedDiscounts, useGetAppliedDiscountCart } from '@/features/shop';

import { logStoreEvent } from '../logStoreEvent';
import { Card } from './Card';

/** The coupon of the cart, or the way to one. */
export function OffersBlock({ onOpenCoupons }: { onOpenCoupons: () => void }) {
  const dispatch = useAppDispatch();
  const coupon = useGetAppliedDiscountCart();
  // One element serves both branches, since only one of them is rendered at a time.
  const icon = <Icon name="local-offer" size={22} color={appColors.sfSecondaryColor} />;

  const removeAppliedDiscount = () => {
    // Both calls share one try: whichever throws is recorded and does not reach the press handler,
    // and the dispatch runs only after the logging has returned.
    try {
      // Logged before the dispatch, so the event tells of the tap and not of a finished removal.
      logStoreEvent('store_coupon_apply', 'remove coupon', 'remove');
      dispatch(clearAppliedDiscounts());
    } catch (error) {
      recordErrorHandler(error, 'removeAppliedDiscount');
    }
  };
  const openCoupons = () => {
    logStoreEvent('store_coupon_apply', 'select coupon', 'select');
    onOpenCoupons();
  };

  // Object.keys throws on undefined, so the hook has to return an object even without a coupon. An
  // empty one has 0 keys and leads to the coupons; { name: 'save10' } has 1 and shows 'SAVE10'.
  return (
    <Card title={appStrings.offers}>
      {Object.keys(coupon).length === 0 ? (
        <Touchable style={styles.row} onPress={openCoupons} testID="applyCoupon">
          {icon}
          <View style={styles.texts}>
            <Text style={globalStyles.defaultBoldText}>{appStrings.applycoupon}</Text>
            <Text style={[globalStyles.defaultSmallText, styles.grey]}>
              {appStrings.checkoutoffersandcoupons}
            </Text>
          </View>
          <Icon name="chevron-right" color={appColors.nevada} />
        </Touchable>
      ) : (
        <View style={styles.row} testID="appliedCoupon">
          {icon}
          <View style={styles.texts}>
            <Text style={globalStyles.defaultBoldText}>
              {`'${coupon.name?.toUpperCase() ?? ''}' ${appStrings.applied}`}
            </Text>
            <Text style={[globalStyles.defaultSmallText, styles.grey]}>
              {appStrings.appliedoffermsg}
            </Text>
          </View>
          <Touchable style={styles.remove} onPress={removeAppliedDiscount} testID="removeCoupon">
            <Text style={globalStyles.textButton}>{appStrings.remove}</Text>
          </Touchable>
        </View>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: touchTarget, flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 2 },
  grey: { color: appColors.nevada },
  remove: { minHeight: touchTarget, justifyContent: 'center', paddingLeft: 12 },
});
