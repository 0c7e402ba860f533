/*
 * Two text fields, one built on the other: a general box of several lines, and the question's
 * title made from it with speech input beside it. The text belongs to the parent and comes back
 * through the change handler; the box itself remembers just whether it has the focus.
 */
import { useState, type Ref } from 'react';
import { StyleSheet, View, type TextInput } from 'react-native';

import { SpeechConverter, TextBox } from '@/components';
import { appStrings } from '@/core/strings';
import { appColors } from '@/core/theme';

interface WritingBoxProps {
  ref?: Ref<TextInput>;
  id: string;
  value: string;
  onChange: (text: string) => void;
  placeholder: string;
  lines: number;
  returnKey: 'next' | 'done';
  /**
   * Counts as valid when left out, so a field that isn't checked needn't pass it.
   */
  isValid?: boolean;
}

/** Several lines to write in. Its hint goes while it is written in, also while nothing stands there. */
export function WritingBox({
  ref,
  id,
  value,
  onChange,
  placeholder,
  lines,
  returnKey,
  isValid = true,
}: WritingBoxProps) {
  // Drives both the hint and the border, and stays local because the parent has no use for it.
  const [isFocused, setIsFocused] = useState(false);
  // The least height follows from `lines`: 4 lines give 4 * 24 = 96. Later styles win, so an
  // invalid box has a scarlet border until it gets the focus, and a green one while it is written
  // in.
  return (
    <TextBox
      ref={ref}
      testID={id}
      accessibilityLabel={placeholder}
      multiline
      numberOfLines={lines}
      maxLength={1000}
      returnKeyType={returnKey}
      submitBehavior="blurAndSubmit"
      placeholder={isFocused ? '' : placeholder}
      value={value}
      onChangeText={onChange}
      onFocus={() => setIsFocused(true)}
      onBlur={() => setIsFocused(false)}
      style={[
        styles.box,
        { minHeight: lines * 24 },
        !isValid && styles.invalid,
        isFocused && styles.focused,
      ]}
    />
  );
}

interface QuestionBoxProps {
  ref?: Ref<TextInput>;
  title: string;
  isTitleValid: boolean;
  /**
   * Typed and spoken text both arrive here, so a check made in this handler covers the two.
   */
  onTitleChangeHandler: (text: string) => void;
}

/** The question itself, written or spoken. */
export const QuestionBox = ({
  ref,
  title,
  isTitleValid,
  onTitleChangeHandler,
}: QuestionBoxProps) => (
  <View style={styles.row}>
    <WritingBox
      ref={ref}
      id="questionTitle"
      value={title}
      onChange={onTitleChangeHandler}
      placeholder={appStrings.postyourideas}
      lines={4}
      returnKey="next"
      isValid={isTitleValid}
    />
    <SpeechConverter speechContext="AskPranelTitle" onSaveTextHandler={onTitleChangeHandler} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  box: {
    flex: 1,
    minWidth: 0,
    padding: 12,
    borderWidth: 1,
    borderColor: appColors.borderColor,
    borderRadius: 10,
    backgroundColor: appColors.white,
    textAlignVertical: 'top',
  },
  invalid: { borderColor: appColors.scarlet },
  focused: { borderColor: appColors.mediumGreen },
});
