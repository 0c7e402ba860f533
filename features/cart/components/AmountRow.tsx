import { StyleSheet, Text, View } from 'react-native';

import { appColors, globalStyles } from '@/core/theme';

interface AmountRowProps {
  label: string;
  value: string;
  /** The last line of a bill. */
  isSum?: boolean;
  testID?: string;
}

/** A line of a bill or a record: what it is on the left, how much on the right. */
export function AmountRow({ label, value, isSum = false, testID }: AmountRowProps) {
  const look = [
    isSum ? globalStyles.defaultBoldText : globalStyles.defaultText,
    isSum && styles.sumText,
  ];
  return (
    <View style={[styles.row, isSum && styles.sum]}>
      <Text style={[look, styles.label]}>{label}</Text>
      <Text style={look} testID={testID}>
        {value}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 12,
    paddingVertical: 5,
  },
  label: { flexShrink: 1 },
  sum: {
    marginTop: 5,
    paddingTop: 10,
    borderTopWidth: 1,
    borderTopColor: appColors.borderColor,
  },
  sumText: { color: appColors.sfPrimaryColor },
});
