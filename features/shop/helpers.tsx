import { View, type StyleProp, type ViewStyle } from 'react-native';

/** A rule between two sections of a page. */
export const seperatorView = ({
  height = 2,
  color = '#ededed',
  style,
}: {
  height?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
} = {}) => <View style={[{ height, backgroundColor: color }, style]} />;

const weightUnits: Readonly<Record<string, string>> = { GRAMS: 'gms', KGS: 'kg', KILOGRAMS: 'kg' };

export const getWeightUnit = ({ unit }: { unit?: string | null }): string =>
  weightUnits[unit ?? ''] ?? '';

/** A key for an item of a list: "Drip Kit" at 2 gives "drip-kit-2". */
export const getKeyFromText = ({
  text = '',
  index = 0,
  appendText,
}: {
  text?: string;
  index?: number;
  appendText?: string;
}): string =>
  [text.replace(' ', '-').toLowerCase(), ...(appendText ? [appendText] : []), index].join('-');
