import { ActivityIndicator, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { appColors } from '@/core/theme';

import type { SpinnerProps } from './ZUDLoader';

interface ZUDActivityIndicatorProps extends SpinnerProps {
  iconStyle?: StyleProp<ViewStyle>;
}

/** A spinner in the middle of the space that it is given: a screen or a section is loading. */
export function ZUDActivityIndicator({
  iconSize = 'small',
  iconColor = appColors.sfPrimaryColor,
  iconStyle,
}: ZUDActivityIndicatorProps) {
  return (
    <View style={styles.fill}>
      <ActivityIndicator size={iconSize} color={iconColor} style={iconStyle} />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
});
