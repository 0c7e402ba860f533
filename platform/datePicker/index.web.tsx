import { useEffect } from 'react';
import { openDomDialog } from '../alert/domDialog';
import { useLatest } from '../useLatest';
import { fromField, toField } from './localFields';
import type { DatePickerProps } from './types';

export type * from './types';

/** The browser's own date field in a dialog, since on a phone the picker is a dialog too. */
export function DatePicker(props: DatePickerProps) {
  const latest = useLatest(props);

  useEffect(() => {
    const { value, mode = 'date', minimumDate, maximumDate, testID } = latest.current;
    const input = document.createElement('input');
    input.type = mode;
    input.value = toField(value, mode);
    input.min = minimumDate ? toField(minimumDate, mode) : '';
    input.max = maximumDate ? toField(maximumDate, mode) : '';
    input.setAttribute('aria-label', mode === 'time' ? 'Time' : 'Date');
    if (testID) {
      input.dataset.testid = testID;
    }
    const dismiss = () => latest.current.onChange({ type: 'dismissed' });
    return openDomDialog({
      title: '',
      content: input,
      buttons: [
        { text: 'Cancel', style: 'cancel', onPress: dismiss },
        {
          text: 'OK',
          onPress: () => {
            const picked = input.validity.valid ? fromField(input.value, mode, value) : null;
            if (picked) {
              latest.current.onChange({ type: 'set' }, picked);
            } else {
              dismiss();
            }
          },
        },
      ],
    });
  }, [latest]);

  return null;
}
