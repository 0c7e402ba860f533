import { View } from 'react-native';
import type { DatePickerProps } from '../types';

/** An empty box; tests fire "change" on it. */
export function DatePicker({ testID = 'date-picker' }: DatePickerProps) {
  return <View testID={testID} />;
}
