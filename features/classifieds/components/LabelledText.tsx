/*
 * Draws the form's text fields: a label, starred if required, above a box whose border shows its
 * state. Both exported inputs share one component and differ in their event name and in being
 * multiline. The text comes in as value and each change goes out through onInputChange together
 * with its validity; only focus, touch and validity are kept here.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, Text, View, type TextInputProps } from 'react-native';

import { TextBox } from '@/components';
import { logEventsIntoExternalSource } from '@/core/analytics';
import { recordErrorHandler } from '@/core/errors';
import { appColors, globalStyles } from '@/core/theme';

import { isFieldValid } from '../sellForm';

interface FieldLabelProps {
  fieldLabel: string;
  required?: boolean;
  children: ReactNode;
}

/** A field of the sell form below its name. */
export const FieldLabel = ({ fieldLabel, required, children }: FieldLabelProps) => (
  <View style={styles.field}>
    <Text style={[globalStyles.defaultText, styles.label]}>
      {fieldLabel}
      {required && <Text style={styles.star}> *</Text>}
    </Text>
    {children}
  </View>
);

/**
 * Other input props are passed on to the box. Its testID, accessibilityLabel, onFocus and onBlur
 * are set after the spread, so values for these from outside have no effect.
 */
interface LabelledTextProps extends Omit<TextInputProps, 'id' | 'style' | 'onChangeText'> {
  id?: string;
  fieldLabel: string;
  /** Whether the field counts as valid before its first change. */
  fieldValid?: boolean;
  required?: boolean;
  onInputChange: (id: string, text: string, isValid: boolean) => void;
}

function LabelledText({
  id = '',
  fieldLabel,
  fieldValid = false,
  required,
  onInputChange,
  eventName,
  ...textInput
}: LabelledTextProps & { eventName: string }) {
  const [isHighlighted, setIsHighlighted] = useState(false);
  const [isTouched, setIsTouched] = useState(false);
  // What is there from the start, in an edited ad or a kept draft, isn't missing.
  const [isValid, setIsValid] = useState(
    fieldValid || isFieldValid(required, textInput.value ?? ''),
  );
  // Touched is set on blur and cleared by each change, so the red border waits until the box is
  // left and goes away with the next typed character. An optional field doesn't get it.
  const isMissing = !isValid && isTouched && required;

  const onTextChangeHandler = (text: string) => {
    try {
      // Logs the start of typing rather than each key. Deleting back to one character logs again,
      // while pasting 'abc' into an empty box doesn't.
      if (text.length === 1) {
        void logEventsIntoExternalSource(eventName, null, id, 'click', undefined, {
          inputValue: text,
        });
      }
      // Kept in a variable because the isValid state still has its old value until the next
      // render, and the parent needs the new one now.
      const isNowValid = isFieldValid(required, text);
      setIsValid(isNowValid);
      setIsHighlighted(true);
      setIsTouched(false);
      onInputChange(id, text, isNowValid);
    } catch (error) {
      recordErrorHandler(error, 'onTextChangeHandler');
    }
  };

  return (
    <FieldLabel fieldLabel={fieldLabel} required={required}>
      <TextBox
        {...textInput}
        testID={id || (textInput.multiline ? 'textarea' : 'input')}
        accessibilityLabel={fieldLabel}
        onChangeText={onTextChangeHandler}
        onFocus={() => setIsHighlighted(true)}
        onBlur={() => {
          setIsHighlighted(false);
          setIsTouched(true);
        }}
        style={[
          styles.box,
          textInput.multiline && styles.area,
          textInput.multiline && { minHeight: 24 + 20 * (textInput.numberOfLines ?? 1) },
          isHighlighted && styles.highlighted,
          isMissing && styles.missing,
        ]}
      />
    </FieldLabel>
  );
}

/** One line of text. */
export const ZUDLabelInput = (props: LabelledTextProps) => (
  <LabelledText {...props} eventName="mobile_app_textinput" />
);

/** Several lines of text. */
export const ZUDTextarea = (props: LabelledTextProps) => (
  <LabelledText {...props} multiline eventName="mobile_app_textarea" />
);

/**
 * Later entries in the box's style list win: a missing field that is focused again stays red, not
 * green, until its text changes. For several lines the list also replaces the minHeight of 50:
 * three lines give 24 + 20 * 3 = 84.
 */
const styles = StyleSheet.create({
  field: { marginBottom: 15 },
  label: { marginBottom: 6, color: appColors.nevada },
  star: { color: appColors.scarlet },
  box: {
    minHeight: 50,
    paddingVertical: 10,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: appColors.borderColor,
    backgroundColor: appColors.white,
  },
  area: { textAlignVertical: 'top' },
  highlighted: { borderColor: appColors.mediumGreen },
  missing: { borderColor: appColors.scarlet },
});
