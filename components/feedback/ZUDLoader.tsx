import { ActivityIndicator, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { appColors, shadow } from '@/core/theme';

export interface SpinnerProps {
  iconSize?: 'small' | 'large';
  iconColor?: string;
}

interface ZUDLoaderProps extends SpinnerProps {
  bgColor?: string;
  styleFromParent?: StyleProp<ViewStyle>;
}

/** The small round card with a spinner, for a list or a block that is still loading. */
export function ZUDLoader({
  iconSize = 'small',
  iconColor = appColors.sfPrimaryColor,
  bgColor = appColors.white,
  styleFromParent,
}: ZUDLoaderProps) {
  return (
    <View style={[styles.row, styleFromParent]}>
      <View style={[loaderCard, { backgroundColor: bgColor }]}>
        <ActivityIndicator size={iconSize} color={iconColor} />
      </View>
    </View>
  );
}

export const loaderCard: ViewStyle = {
  width: 50,
  height: 50,
  borderRadius: 25,
  alignItems: 'center',
  justifyContent: 'center',
  ...shadow(4),
};

const styles = StyleSheet.create({
  row: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    // Room for the card's shadow where the parent clips.
    paddingVertical: 6,
  },
});
