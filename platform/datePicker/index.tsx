import DateTimePicker from '@react-native-community/datetimepicker';
import { useCallback } from 'react';
import { useLatest } from '../useLatest';
import type { DatePickerProps } from './types';

export type * from './types';

export function DatePicker({ onChange, mode = 'date', ...picker }: DatePickerProps) {
  // The native dialog opens anew for every new handler, so it gets the same ones throughout.
  const latest = useLatest(onChange);
  const onValueChange = useCallback(
    (_: unknown, pickedDate: Date) => latest.current({ type: 'set' }, pickedDate),
    [latest],
  );
  const onDismiss = useCallback(() => latest.current({ type: 'dismissed' }), [latest]);

  return (
    <DateTimePicker {...picker} mode={mode} onValueChange={onValueChange} onDismiss={onDismiss} />
  );
}
