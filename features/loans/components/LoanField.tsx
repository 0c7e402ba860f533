/*
 * Gives the loan forms their labelled inputs and titled sections. LoanInput joins a form's record
 * to one input: the id picks the value and validity to start from, and a change goes back through
 * setField under the field's name. LoanField puts the label and its star around whatever input it
 * is given, so it also serves inputs that aren't typed text.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View, type TextInputProps } from 'react-native';

import { FormPlace, ZUDInput } from '@/components';
import { appColors, appFonts, globalStyles } from '@/core/theme';

interface LoanFieldProps {
  label: string;
  isMissing?: boolean;
  children: ReactNode;
}

/** The label of a field that must be filled, above its input. */
export const LoanField = ({ label, isMissing = false, children }: LoanFieldProps) => (
  <FormPlace isMissing={isMissing}>
    <View style={styles.field}>
      <Text style={globalStyles.defaultText}>
        {label}
        <Text style={styles.star}> *</Text>
      </Text>
      {children}
    </View>
  </FormPlace>
);

export function LoanSection({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View>
      <Text style={styles.title} accessibilityRole="header">
        {title}
      </Text>
      {children}
    </View>
  );
}

/** What the farmer may type, and what her phone shows her to type it with. */
const kinds = {
  text: {},
  digits: { inputType: 'number', regEx: /^\d+$/, keyboardType: 'number-pad' },
  decimal: { inputType: 'number', regEx: /^\d*\.?\d*$/, keyboardType: 'decimal-pad' },
} as const;

interface LoanInputProps<Field extends string> extends Pick<TextInputProps, 'maxLength'> {
  id: Field;
  label: string;
  placeholder: string;
  /**
   * Left out, it is 'text', which adds no pattern. The digits pattern takes "12" but not "1.5";
   * the decimal one takes "1.5", and also "." and an empty text, so matching it doesn't prove that
   * there is a number.
   */
  kind?: keyof typeof kinds;
  form: {
    values: Record<Field, string>;
    validities: Record<Field, boolean>;
    /**
     * isValid is stored beside the value, and its opposite marks the field as missing.
     */
    setField: (field: Field, value: string, isValid: boolean) => void;
  };
  /** Stands below the input. */
  note?: string;
}

/**
 * A change counts as valid only if the input says so and something other than blanks was typed: "
 * " is handed on as it is, but as invalid. The props spread first are placeholder and maxLength;
 * those of the kind come after them.
 */
export function LoanInput<Field extends string>({
  id,
  label,
  kind = 'text',
  form,
  note,
  ...input
}: LoanInputProps<Field>) {
  return (
    <LoanField label={label} isMissing={!form.validities[id]}>
      <ZUDInput
        {...input}
        {...kinds[kind]}
        id={id}
        required
        accessibilityLabel={label}
        hasIcon={id === 'mobileNo'}
        initialValue={form.values[id]}
        initiallyValid={form.validities[id]}
        onInputChange={(field, value, isValid) =>
          form.setField(field, value, isValid && value.trim() !== '')
        }
      />
      {!!note && <Text style={[globalStyles.defaultText, styles.note]}>{note}</Text>}
    </LoanField>
  );
}

const styles = StyleSheet.create({
  field: { gap: 6, marginBottom: 15 },
  star: { color: appColors.scarlet },
  title: {
    ...globalStyles.titleStyle,
    fontFamily: appFonts.boldFont,
    color: appColors.hdfcBlue,
    marginTop: 10,
    marginBottom: 12,
  },
  note: { color: appColors.scarlet },
});
