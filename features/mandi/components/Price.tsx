import { StyleSheet, Text, View, type StyleProp, type TextStyle } from 'react-native';

import { Icon, type IconName } from '@/components';
import { appColors, appFonts, globalStyles } from '@/core/theme';

const marks = {
  min: { icon: 'arrow-downward', color: appColors.alizarin },
  max: { icon: 'arrow-upward', color: appColors.olivine },
  modal: { icon: 'swap-horiz', color: appColors.sfSecondaryText },
} as const satisfies Record<string, { icon: IconName; color: string }>;

interface PriceProps {
  /** Rupees a quintal. */
  amount: number | string;
  /** Marks it as the lowest, the highest or the usual price of the day. */
  mark?: keyof typeof marks;
  style?: StyleProp<TextStyle>;
}

export function Price({ amount, mark, style }: PriceProps) {
  return (
    <View style={globalStyles.rowItemCenter}>
      <Text style={[globalStyles.defaultText, styles.amount, style]}>
        ₹{amount}
        <Text style={styles.unit}>/Q</Text>
      </Text>
      {mark && <Icon name={marks[mark].icon} color={marks[mark].color} size={16} />}
    </View>
  );
}

const styles = StyleSheet.create({
  amount: { fontFamily: appFonts.mediumFont },
  unit: { ...globalStyles.defaultSmallText, color: appColors.dimGray },
});
