import { StyleSheet, Text, type StyleProp, type TextStyle } from 'react-native';

import { globalStyles } from '@/core/theme';

interface TemperatureProps {
  /** One value, or the lowest and the highest. */
  degrees: number | readonly number[];
  style?: StyleProp<TextStyle>;
}

/** Rounded up to whole degrees, with the mark behind them. */
export function Temperature({ degrees, style }: TemperatureProps) {
  const { fontSize = 14 } = StyleSheet.flatten([globalStyles.defaultText, style]);
  const text = [degrees].flat().map(Math.ceil).join('/');
  return (
    <Text style={[globalStyles.defaultText, style]} accessibilityLabel={`${text} °C`}>
      {text}
      <Text style={{ fontSize: fontSize * 0.6, lineHeight: fontSize }}>{' °'}</Text>C
    </Text>
  );
}
