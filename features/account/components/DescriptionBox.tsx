import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { TextBox } from '@/components';
import { appStrings } from '@/core/strings';
import { appColors } from '@/core/theme';

interface DescriptionBoxProps {
  value: string;
  onChange: (text: string) => void;
}

/** Room for a few lines of the farmer about herself. */
export function DescriptionBox({ value, onChange }: DescriptionBoxProps) {
  const [isFocused, setIsFocused] = useState(false);
  return (
    <TextBox
      multiline
      numberOfLines={3}
      value={value}
      onChangeText={onChange}
      onFocus={() => setIsFocused(true)}
      onBlur={() => setIsFocused(false)}
      placeholder={appStrings.description}
      testID="description"
      style={[styles.box, isFocused && styles.focused]}
    />
  );
}

const styles = StyleSheet.create({
  box: {
    minHeight: 90,
    padding: 12,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: appColors.borderColor,
    textAlignVertical: 'top',
  },
  focused: { borderColor: appColors.greenPea },
});
