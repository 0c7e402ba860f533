import { StyleSheet, Text, View, type StyleProp, type TextStyle } from 'react-native';

import { appStrings } from '@/core/strings';
import { appColors, appFonts, globalStyles } from '@/core/theme';

interface PriceProps {
  /** Rupees a quintal. */
  amount: number | string;
  /** Which of the day's prices it is. */
  label: string;
  style?: StyleProp<TextStyle>;
}

export function Price({ amount, label, style }: PriceProps) {
  return (
    <View style={styles.column} accessible>
      <Text style={[globalStyles.defaultSmallText, styles.grey]}>{label}</Text>
      <Text style={[globalStyles.defaultText, styles.amount, style]}>
        ₹{amount}
        <Text style={[globalStyles.defaultSmallText, styles.grey]}>{appStrings.perquintal}</Text>
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flexShrink: 1 },
  amount: { fontFamily: appFonts.mediumFont },
  grey: { color: appColors.dimGray },
});
