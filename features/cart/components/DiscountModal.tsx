/*
 * Shows a card telling that a coupon was applied. It applies nothing itself and holds no state:
 * visibility comes from the parent, and the cross, the button and the modal's own close request
 * all call the same callback, so the card stays until the parent sets isVisible to false.
 */
import { StyleSheet, Text } from 'react-native';

import { CardModal, Icon, IconButton, ZUDButton } from '@/components';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';

import type { DiscountCoupon } from '../types';

interface DiscountModalProps {
  isVisible: boolean;
  /**
   * May be missing or incomplete, so the parent can keep the modal mounted before a coupon is
   * known.
   */
  discountInfo?: Partial<DiscountCoupon>;
  onRequestClose: () => void;
}

/** Confirms a coupon. */
export function DiscountModal({
  isVisible,
  discountInfo = {},
  onRequestClose,
}: DiscountModalProps) {
  // "save10" becomes SAVE10; a missing name gives empty text instead of an error.
  const code = discountInfo.name?.toUpperCase() ?? '';
  return (
    <CardModal visible={isVisible} onClose={onRequestClose} cardStyle={styles.card}>
      <IconButton
        icon={{ name: 'close' }}
        label={appStrings.close}
        color={appColors.disableText}
        onPress={onRequestClose}
        style={styles.close}
      />
      <Icon name="local-offer" size={48} color={appColors.sfSecondaryColor} />
      <Text style={[globalStyles.header3Style, styles.text]}>{appStrings.wow}</Text>
      <Text style={[globalStyles.defaultBoldText, styles.text]}>
        {`${appStrings.yourcoupon}'${code}' ${appStrings.applied}.`}
      </Text>
      <Text style={[globalStyles.defaultSmallText, styles.text, styles.note]}>
        {appStrings.actualsavingswillreflect}
      </Text>
      <ZUDButton
        id="closeDiscount"
        title={appStrings.ok}
        onSelect={onRequestClose}
        btnStyle={styles.button}
      />
    </CardModal>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 10, padding: 20 },
  close: { alignSelf: 'flex-end', marginTop: -10, marginRight: -10, marginBottom: -16 },
  text: { textAlign: 'center' },
  note: { color: appColors.nevada },
  button: { alignSelf: 'stretch', marginTop: 6 },
});
