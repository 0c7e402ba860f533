import { StyleSheet, Text, View } from 'react-native';

import { Icon, Touchable, useOneAtATime, ZUDButton } from '@/components';
import { useAppDispatch } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles, touchTarget } from '@/core/theme';
import { showToaster } from '@/core/toasts';

import { lookForOrder } from '../payment';

interface UnsurePaymentProps {
  onFound: (orderId: string) => void;
  onPayAgain: () => void;
}

/** Her last payment may have gone through: she looks again, or decides to pay once more. */
export function UnsurePayment({ onFound, onPayAgain }: UnsurePaymentProps) {
  const dispatch = useAppDispatch();
  const [isLooking, lookOnce] = useOneAtATime();

  const look = async () => {
    const { orderId, isUnread } = await dispatch(lookForOrder());
    if (orderId !== undefined) {
      onFound(orderId);
      return;
    }
    const text = isUnread ? 'errorfetchalluserordersapibystate' : 'notenoorderyet';
    showToaster(appStrings[text], 'LONG', 'TOP', 'NOTE');
  };

  return (
    <View style={styles.card} testID="unsurePayment" accessibilityRole="alert">
      <View style={styles.row}>
        <Icon name="info-outline" size={22} color={appColors.scarlet} />
        <Text style={[globalStyles.defaultText, styles.text]}>{appStrings.notepaymentunsure}</Text>
      </View>
      <ZUDButton
        id="lookAgain"
        title={appStrings.lookagain}
        isLoading={isLooking}
        onSelect={() => void lookOnce(look)}
      />
      <Touchable style={styles.again} disabled={isLooking} onPress={onPayAgain} testID="payAgain">
        <Text style={globalStyles.textButton}>{appStrings.payagain}</Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 10, padding: 15, paddingBottom: 4, backgroundColor: appColors.lightOrange },
  row: { flexDirection: 'row', gap: 10 },
  text: { flex: 1 },
  again: { minHeight: touchTarget, alignItems: 'center', justifyContent: 'center' },
});
