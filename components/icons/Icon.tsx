/*
 * Draws one character of an icon font as an icon. The set picks the font family, and set and name
 * together lead to a code point, which is looked up once and then kept as a string for all icons
 * of the app.
 */
import type materialNames from '@expo/vector-icons/build/vendor/react-native-vector-icons/glyphmaps/MaterialIcons.json';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { appColors } from '@/core/theme';
import type { IconFont } from '@/platform/fonts';

import { glyphs } from './glyphs';
import { materialGlyphs } from './materialGlyphs';

type Names = {
  [Set in keyof typeof glyphs]: keyof (typeof glyphs)[Set];
} & { material: keyof typeof materialNames };

export type IconSet = keyof Names;
export type IconName<Set extends IconSet = 'material'> = Names[Set];

/**
 * A set added to the glyphs won't compile until it has its font here.
 */
const families: Record<IconSet, IconFont> = {
  material: 'MaterialIcons',
  community: 'MaterialCommunityIcons',
  awesome: 'FontAwesome',
  awesome5: 'FontAwesome5',
};

const found = new Map<string, string>();

/**
 * The space and the colon around the name keep it from matching inside a longer one. parseInt
 * stops at the first character that is no hex digit, so shorter codes can share the slice of 6.
 */
function findCode(set: IconSet, name: string): number {
  if (set !== 'material') return (glyphs[set] as Record<string, number>)[name]!;
  const entry = ` ${name}:`;
  const at = materialGlyphs.indexOf(entry) + entry.length;
  return parseInt(materialGlyphs.slice(at, at + 6), 16);
}

/**
 * String.fromCodePoint throws on undefined and NaN, so a code that comes out as either is drawn as
 * a space.
 */
function findGlyph(set: IconSet, name: string): string {
  const key = `${set} ${name}`;
  const glyph = found.get(key) ?? String.fromCodePoint(findCode(set, name) || 0x20);
  found.set(key, glyph);
  return glyph;
}

/** An icon of any set, for components that take one as a prop. */
export type IconReference = {
  /**
   * One member for each set ties the name to its own set. Only material may leave the set out, as
   * Icon falls back to it.
   */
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
  return (
    <View
      style={[styles.box, { width: size, height: size }, style]}
      accessible={false}
      aria-hidden
      importantForAccessibility="no-hide-descendants"
    >
      <Text
        style={{ fontFamily: families[set], fontSize: size, color }}
        allowFontScaling={false}
        selectable={false}
      >
        {findGlyph(set, name)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
});
