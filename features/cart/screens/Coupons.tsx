/*
 * The screen lists the store's coupons and puts the tapped one on the cart, once the server has
 * accepted it. A tap asks the server, then dispatches the coupon and looks in the store to see
 * whether it was really taken. Several taps can be under way together; a shared marker makes all
 * but the last give up when their answers come. Success leads back to the cart, and refusal leaves
 * her on the list with a message.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ZUDList, ZUDScreen } from '@/components';
import { apiEndpoints } from '@/core/endpoints';
import { recordErrorHandler } from '@/core/errors';
import type { ScreenProps } from '@/core/navigation';
import { newestOnly } from '@/core/requests';
import { getStoreState, useAppDispatch } from '@/core/state';
import { appStrings } from '@/core/strings';
import { forgetFailure, showToaster } from '@/core/toasts';
import { addApplyDiscounts, productsApiSlice, useGetAddTotalAmountFromCart } from '@/features/shop';

import { ZUDCouponCard } from '../components/ZUDCouponCard';
import { buildCouponRequest } from '../coupon';
import { logStoreEvent } from '../logStoreEvent';
import type { DiscountCoupon } from '../types';

/**
 * Lives outside the component, so a choice made after reopening the screen also outdates one that
 * is still waiting from before.
 */
const beginChoice = newestOnly();

/** The coupons of the store; one of them can go with the cart. */
export default function Coupons({ navigation }: ScreenProps<'Coupons'>) {
  const dispatch = useAppDispatch();
  const total = useGetAddTotalAmountFromCart();
  // Asks again at each opening instead of settling for a cached list.
  const coupons = productsApiSlice.useGetVivuDavedAvailableDiscountsQuery(undefined, {
    refetchOnMountOrArgChange: true,
  });
  const [validateDiscountCoupon] = productsApiSlice.useValidateDiscountCouponMutation();
  const [chosen, setChosen] = useState<DiscountCoupon>();

  // In an effect that depends on the error, so a failure is recorded once and not at each redraw.
  useEffect(() => {
    const address = `${apiEndpoints.getDiscountCoupons}?discountClass=''`;
    if (coupons.error) recordErrorHandler(coupons.error, `couponsDataFetchAPI | API: ${address}`);
  }, [coupons.error]);

  /** The store is asked at every tap; the coupon that she has tapped last is the one that counts. */
  const validateAndApply = async (coupon: DiscountCoupon) => {
    const isLatest = beginChoice();
    // The list marks the coupon being applied by comparing objects, so the very item from the list
    // is kept here.
    setChosen(coupon);
    forgetFailure();
    logStoreEvent('store_coupon_apply', 'coupon applied', 'apply', {
      couponId: coupon.id,
      couponCode: coupon.name,
      couponType: coupon.type,
      couponValueType: coupon.valueType,
      couponValue: coupon.value,
      couponDiscountType: coupon.discountClass,
    });
    // Taken before the wait: the request and the later dispatch both use the state of the tap.
    const state = getStoreState()!;
    const { error } = await validateDiscountCoupon(buildCouponRequest(coupon, state));
    // Must come before chosen is cleared. If she taps A and then B, A's answer ends here and B
    // keeps its progress mark; B's own answer clears it.
    if (!isLatest()) return;
    setChosen(undefined);
    if (!error) dispatch(addApplyDiscounts({ item: coupon, auth: state.auth }));
    // The dispatch alone doesn't prove that the coupon was taken, so the store is asked
    // afterwards. The comparison is by identity: an equal copy in the store would count as a
    // refusal.
    if (error || getStoreState()!.newVivuDaved.appliedDiscount !== coupon) {
      showToaster(appStrings.errorinvaliddiscountcode, 'LONG', 'TOP', 'ERROR');
      return;
    }
    navigation.popTo('Cart');
  };
  // Whatever is thrown on the way is recorded here, so the card gets a promise that doesn't
  // reject.
  const applyDiscounts = (coupon: DiscountCoupon) =>
    validateAndApply(coupon).catch((error) => recordErrorHandler(error, 'applyDiscounts'));

  return (
    <ZUDScreen errorTitle={appStrings.errorboundaryinappnotification}>
      <ZUDList
        data={coupons.data}
        isLoading={coupons.isLoading}
        hasFailed={coupons.isError}
        reload={coupons.refetch}
        renderItem={({ item, index }) => (
          <ZUDCouponCard
            item={item}
            index={index}
            applyDiscount={applyDiscounts}
            isApplying={item === chosen}
            priceOfCart={total}
          />
        )}
        ItemSeparatorComponent={Gap}
        contentContainerStyle={styles.list}
        errorText={appStrings.errorwentwrong}
        emptyText={appStrings.nocoupons}
      />
    </ZUDScreen>
  );
}

/**
 * Defined outside the screen, so the list gets the same component at each render and needn't mount
 * the gaps anew.
 */
const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({ list: { padding: 12 }, gap: { height: 10 } });
