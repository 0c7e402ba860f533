import type { Ref } from 'react';
import { Platform, TextInput, type TextInputProps, type TextStyle } from 'react-native';

import { appColors, globalStyles } from '@/core/theme';

const { fontFamily, fontSize, color } = globalStyles.defaultText;

/** The border of a box shows the focus; the browser's own ring would double it. */
const withoutRing = Platform.select({ web: { outlineStyle: 'none' } as unknown as TextStyle });

/**
 * The default text style for boxes to type in. A line height would push the text off the middle on
 * some phones, and cut off what stands below the line in Telugu and Kannada.
 */
const textBoxText: TextStyle = { fontFamily, fontSize, color, ...withoutRing };

const numberKeyboards: readonly (string | undefined)[] = [
  'number-pad',
  'numeric',
  'decimal-pad',
  'phone-pad',
];

/** Hindi, Telugu, Tamil and Kannada digits as 0–9. Each script has its zero 6 places into a row of 16. */
const readDigits = (text: string) =>
  text.replace(/[०-९౦-౯௦-௯೦-೯]/g, (digit) => String((digit.charCodeAt(0) % 16) - 6));

interface TextBoxProps extends TextInputProps {
  /** For giving it the focus. */
  ref?: Ref<TextInput>;
}

/**
 * The bare box to type in, as every field of the app has it. Its hint can be read in the sun. One with a
 * number keyboard takes the digits of every script of the app.
 */
export function TextBox({ style, onChangeText, ...textInput }: TextBoxProps) {
  const takesNumbers = numberKeyboards.includes(textInput.keyboardType);
  return (
    <TextInput
      accessibilityLabel={textInput.placeholder}
      placeholderTextColor={appColors.mamba}
      selectionColor={appColors.mediumGreen}
      {...textInput}
      onChangeText={takesNumbers ? (text) => onChangeText?.(readDigits(text)) : onChangeText}
      style={[textBoxText, style]}
    />
  );
}
