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

interface TextBoxProps extends TextInputProps {
  /** For giving it the focus. */
  ref?: Ref<TextInput>;
}

/** The bare box to type in, as every field of the app has it. Its hint can be read in the sun. */
export function TextBox({ style, ...textInput }: TextBoxProps) {
  return (
    <TextInput
      accessibilityLabel={textInput.placeholder}
      placeholderTextColor={appColors.mamba}
      selectionColor={appColors.mediumGreen}
      {...textInput}
      style={[textBoxText, style]}
    />
  );
}
