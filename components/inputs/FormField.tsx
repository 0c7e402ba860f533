/*
 * Stacks a label over whatever input it is given, with a red star after the label of a required
 * field. The star is only a sign: nothing here checks the input.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { appColors, globalStyles } from '@/core/theme';

interface FormFieldProps {
  label: string;
  isRequired?: boolean;
  children: ReactNode;
}

/** A field of a form under its name. */
export function FormField({ label, isRequired, children }: FormFieldProps) {
  // The star is nested in the label's Text, so it wraps along with the words.
  return (
    <View style={styles.field}>
      <Text style={globalStyles.defaultBoldText}>
        {label}
        {isRequired && <Text style={styles.star}> *</Text>}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { flexGrow: 1, flexShrink: 1, flexBasis: 'auto', gap: 8 },
  star: { color: appColors.red },
});
