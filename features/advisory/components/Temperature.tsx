import { Text, type StyleProp, type TextStyle } from 'react-native';

import { globalStyles } from '@/core/theme';

interface TemperatureProps {
  /** One value, or the lowest and the highest. */
  degrees: number | readonly number[];
  style?: StyleProp<TextStyle>;
}

/** Rounded up to whole degrees. */
export const Temperature = ({ degrees, style }: TemperatureProps) => (
  <Text style={[globalStyles.defaultText, style]}>
    {`${[degrees].flat().map(Math.ceil).join('/')}°C`}
  </Text>
);
