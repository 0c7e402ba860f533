/*
 * Gives the shared `TextBox` the label, role, return key and compact style of a search.
 */
import { StyleSheet, type TextInputProps } from 'react-native';

import { appStrings } from '@/core/strings';

import { TextBox } from '../inputs/TextBox';

/** The text box inside a search bar. */
export function SearchBox(props: TextInputProps) {
  // The caller's props come last and win over these defaults: a `style` passed in replaces
  // `styles.text` whole instead of being merged with it.
  return (
    <TextBox
      accessibilityLabel={props.placeholder || appStrings.search}
      accessibilityRole="search"
      returnKeyType="search"
      autoCorrect={false}
      style={styles.text}
      {...props}
    />
  );
}

const styles = StyleSheet.create({
  text: { flex: 1, minWidth: 0, minHeight: 40, paddingVertical: 0, paddingHorizontal: 8 },
});
