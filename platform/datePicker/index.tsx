import DateTimePicker from '@react-native-community/datetimepicker';
import { useCallback, useState } from 'react';
import { useLatest } from '../useLatest';
import type { DatePickerProps } from './types';

export type * from './types';

export function DatePicker({ onChange, mode = 'date', value, ...picker }: DatePickerProps) {
  // The native dialog opens anew for every new handler, and forgets what she has turned to for every
  // other value, so it gets the same ones throughout.
  const [firstValue] = useState(value);
  const latest = useLatest(onChange);
  const onValueChange = useCallback(
    (_: unknown, pickedDate: Date) => latest.current({ type: 'set' }, pickedDate),
    [latest],
  );
  const onDismiss = useCallback(() => latest.current({ type: 'dismissed' }), [latest]);

  return (
    <DateTimePicker
      {...picker}
      value={firstValue}
      mode={mode}
      onValueChange={onValueChange}
      onDismiss={onDismiss}
    />
  );
}
