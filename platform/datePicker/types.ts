/** The answer of the picker; "dismissed" comes without a date. */
export interface DatePickerEvent {
  type: 'set' | 'dismissed';
}

/**
 * A dialog that is open as long as the component is drawn: the owner stops drawing it when
 * `onChange` is called.
 */
export interface DatePickerProps {
  /** Where the dialog begins; a later one changes nothing. */
  value: Date;
  /** "date" unless given. A picked time has the day of `value`, and a picked day its time. */
  mode?: 'date' | 'time';
  is24Hour?: boolean;
  minimumDate?: Date;
  maximumDate?: Date;
  /** Labels of its buttons, in the language of the app. */
  okText: string;
  cancelText: string;
  onChange: (event: DatePickerEvent, pickedDate?: Date) => void;
  testID?: string;
}
