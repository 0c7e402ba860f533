import { useEffect } from 'react';
import { openDomDialog } from '../alert/domDialog';
import { useLatest } from '../useLatest';
import { fromField, toField, toShown } from './localFields';
import type { DatePickerProps } from './types';

export type * from './types';

/**
 * A browser writes a date in the order of its own language, month first in most. So the field's text
 * is left unseen, and what is chosen stands over it.
 */
function frameField(input: HTMLInputElement, mode: 'date' | 'time'): HTMLElement {
  const frame = document.createElement('label');
  frame.className = 'date-field';
  const shown = document.createElement('span');
  shown.setAttribute('aria-hidden', 'true');
  const show = () => {
    shown.textContent = toShown(input.value, mode);
  };
  input.addEventListener('input', show);
  input.addEventListener('click', () => input.showPicker?.());
  show();
  frame.append(input, shown);
  return frame;
}

/** The browser's own date field in a dialog, since on a phone the picker is a dialog too. */
export function DatePicker(props: DatePickerProps) {
  const latest = useLatest(props);

  useEffect(() => {
    const {
      value,
      mode = 'date',
      minimumDate,
      maximumDate,
      testID,
      okText,
      cancelText,
    } = latest.current;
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
      content: frameField(input, mode),
      onBackButton: dismiss,
      buttons: [
        { text: cancelText, style: 'cancel', onPress: dismiss },
        {
          text: okText,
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
