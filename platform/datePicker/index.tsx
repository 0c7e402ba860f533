import DateTimePicker from '@react-native-community/datetimepicker';
import { useCallback, useEffect, useRef } from 'react';
import type { DatePickerProps } from './types';

export type * from './types';

export function DatePicker({ onChange, mode = 'date', ...picker }: DatePickerProps) {
  // The native dialog opens anew for every new handler, so it gets the same ones throughout.
  const latest = useRef(onChange);
  useEffect(() => {
    latest.current = onChange;
  });
  const onValueChange = useCallback(
    (_: unknown, pickedDate: Date) => latest.current({ type: 'set' }, pickedDate),
    [],
  );
  const onDismiss = useCallback(() => latest.current({ type: 'dismissed' }), []);

  return (
    <DateTimePicker {...picker} mode={mode} onValueChange={onValueChange} onDismiss={onDismiss} />
  );
}
