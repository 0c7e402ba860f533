import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { appColors } from '@/core/theme';

interface ZUDRadioButtonProps {
  isSelected?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Only the ring and its dot: the row around it takes the press and carries the role. */
export function ZUDRadioButton({ isSelected = false, style }: ZUDRadioButtonProps) {
  return (
    <View style={[styles.ring, isSelected && styles.selected, style]}>
      {isSelected && <View style={styles.dot} />}
    </View>
  );
}

const styles = StyleSheet.create({
  ring: {
    width: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 2,
    borderColor: appColors.mamba,
    alignItems: 'center',
    justifyContent: 'center',
  },
  selected: { borderColor: appColors.sfPrimaryColor },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: appColors.sfPrimaryColor },
});
