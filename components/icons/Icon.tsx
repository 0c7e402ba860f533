import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { appColors } from '@/core/theme';

/* eslint-disable @typescript-eslint/no-require-imports -- a static import would load every set at once */
/** Each set with its font is read in when its first icon is drawn. */
const sets = {
  material: () =>
    (
      require('@expo/vector-icons/MaterialIcons') as typeof import('@expo/vector-icons/MaterialIcons')
    ).default,
  community: () =>
    (
      require('@expo/vector-icons/MaterialCommunityIcons') as typeof import('@expo/vector-icons/MaterialCommunityIcons')
    ).default,
  awesome: () =>
    (require('@expo/vector-icons/FontAwesome') as typeof import('@expo/vector-icons/FontAwesome'))
      .default,
  awesome5: () =>
    (require('@expo/vector-icons/FontAwesome5') as typeof import('@expo/vector-icons/FontAwesome5'))
      .default,
};
/* eslint-enable @typescript-eslint/no-require-imports */

type Sets = typeof sets;
export type IconSet = keyof Sets;
export type IconName<Set extends IconSet = 'material'> = keyof ReturnType<Sets[Set]>['glyphMap'] &
  string;

/** An icon of any set, for components that take one as a prop. */
export type IconReference = {
  [Set in IconSet]: Set extends 'material'
    ? { set?: Set; name: IconName<Set> }
    : { set: Set; name: IconName<Set> };
}[IconSet];

export type IconProps = IconReference & {
  size?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
};

/**
 * One glyph. It is decoration: the control around it carries the label. Its box has its size from
 * the start, so nothing moves when the font arrives.
 */
export function Icon({
  set = 'material',
  name,
  size = 24,
  color = appColors.black,
  style,
}: IconProps) {
  const Glyph = sets[set]() as React.ComponentType<{ name: string; size: number; color: string }>;
  return (
    <View
      style={[styles.box, { width: size, height: size }, style]}
      accessible={false}
      aria-hidden
      importantForAccessibility="no-hide-descendants"
    >
      <Glyph name={name} size={size} color={color} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
});
