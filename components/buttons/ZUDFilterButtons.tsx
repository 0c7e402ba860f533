/*
 * Lays two main buttons side by side, each with its own title, handler and style. Both are the
 * plain form with even corners, and `loading` reaches the apply button alone.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { appColors, globalStyles } from '@/core/theme';

import { ZUDButton } from './ZUDButton';

interface ZUDFilterButtonsProps {
  resetButtonTitle?: string;
  resetButtonOnPress?: () => void;
  resetButtonStyle?: StyleProp<ViewStyle>;
  applyButtonTitle?: string;
  applyButtonOnPress?: () => void;
  applyButtonStyle?: StyleProp<ViewStyle>;
  loading?: boolean;
}

/** The reset and apply pair at the foot of filter and edit panels. */
export function ZUDFilterButtons({
  resetButtonTitle = '',
  resetButtonOnPress,
  resetButtonStyle,
  applyButtonTitle = '',
  applyButtonOnPress,
  applyButtonStyle,
  loading = false,
}: ZUDFilterButtonsProps) {
  // The caller's style stands last in both lists, so it can change fill and margins. Apply gets
  // its white label from its fill: another background in `applyButtonStyle` takes the white away
  // too.
  return (
    <View style={styles.row}>
      <ZUDButton
        id="reset"
        title={resetButtonTitle}
        onSelect={resetButtonOnPress}
        buttonColor={appColors.sfSecondaryColor}
        disableLeafCurve
        btnStyle={[globalStyles.buttonStyle, styles.reset, resetButtonStyle]}
      />
      <ZUDButton
        id="apply"
        title={applyButtonTitle}
        onSelect={applyButtonOnPress}
        isLoading={loading}
        disableLeafCurve
        btnStyle={[globalStyles.buttonStyle, styles.apply, applyButtonStyle]}
      />
    </View>
  );
}

/**
 * Equal `flex` halves the row, and the inner margins of 10 make a gap of 20.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  reset: { flex: 1, marginRight: 10, backgroundColor: appColors.sfSecondaryColor },
  apply: { flex: 1, marginLeft: 10, backgroundColor: appColors.sfPrimaryColor },
});
