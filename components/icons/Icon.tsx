import createIconSet from '@expo/vector-icons/createIconSet';
import type MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ComponentType } from 'react';
import {
  StyleSheet,
  View,
  type OpaqueColorValue,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { appColors } from '@/core/theme';

import { glyphs } from './glyphs';

/* eslint-disable @typescript-eslint/no-require-imports -- a static import would load every set at once */
type Glyph = ComponentType<{ name: string; size?: number; color?: string | OpaqueColorValue }>;

const made: Partial<Record<IconSet, Glyph>> = {};

/** Each set with its font is read in when its first icon is drawn. */
const make: Record<IconSet, () => Glyph> = {
  material: () => require('@expo/vector-icons/MaterialIcons').default,
  community: () =>
    createIconSet<string, string>(
      glyphs.community,
      'material-community',
      require('@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/MaterialCommunityIcons.ttf'),
    ),
  awesome: () =>
    createIconSet<string, string>(
      glyphs.awesome,
      'FontAwesome',
      require('@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/FontAwesome.ttf'),
    ),
  awesome5: () =>
    createIconSet<string, string>(
      glyphs.awesome5,
      'FontAwesome5Free-solid',
      require('@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/FontAwesome5_Solid.ttf'),
    ),
};
/* eslint-enable @typescript-eslint/no-require-imports */

type Names = {
  [Set in keyof typeof glyphs]: keyof (typeof glyphs)[Set];
} & { material: keyof typeof MaterialIcons.glyphMap & string };

export type IconSet = keyof Names;
export type IconName<Set extends IconSet = 'material'> = Names[Set];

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
  const Glyph = (made[set] ??= make[set]());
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
