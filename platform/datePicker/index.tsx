import DateTimePicker from '@react-native-community/datetimepicker';
import { useCallback, useState } from 'react';
import { useLatest } from '../useLatest';
import type { DatePickerProps } from './types';

export type * from './types';

export function DatePicker({
  onChange,
  mode = 'date',
  value,
  okText,
  cancelText,
  ...picker
}: DatePickerProps) {
  // The native dialog opens anew for every new handler or label, and forgets what she has turned to for
  // every other value, so it gets the same ones throughout.
  const [first] = useState({
    value,
    positiveButton: { label: okText },
    negativeButton: { label: cancelText },
  });
  const latest = useLatest(onChange);
  const onValueChange = useCallback(
    (_: unknown, pickedDate: Date) => latest.current({ type: 'set' }, pickedDate),
    [latest],
  );
  const onDismiss = useCallback(() => latest.current({ type: 'dismissed' }), [latest]);

  return (
    <DateTimePicker
      {...picker}
      {...first}
      mode={mode}
      onValueChange={onValueChange}
      onDismiss={onDismiss}
    />
  );
}
