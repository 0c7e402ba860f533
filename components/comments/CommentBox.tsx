import type { Ref } from 'react';
import {
  Platform,
  StyleSheet,
  Text,
  View,
  type TextInput,
  type TextInputProps,
  type TextStyle,
} from 'react-native';

import { globalStyles } from '@/core/theme';

import { TextBox } from '../inputs/TextBox';
import { styleOfPart } from './CommentText';
import type { CommentPart } from './markup';

interface CommentBoxProps extends Omit<TextInputProps, 'value' | 'children' | 'style'> {
  ref?: Ref<TextInput>;
  parts: readonly CommentPart[];
}

/**
 * The box to type a comment in, with its mentions in colour. A phone draws such a text in the box
 * itself; a browser can't, so there it lies beneath a box whose own letters can't be seen.
 */
export function CommentBox({ parts, ...textInput }: CommentBoxProps) {
  const text = parts.map((part, index) => (
    <Text key={index} style={[styleOfPart(part), styles.sameWidth]}>
      {part.text}
    </Text>
  ));
  if (Platform.OS !== 'web') {
    return (
      <TextBox {...textInput} multiline submitBehavior="submit" style={styles.box}>
        <Text>{text}</Text>
      </TextBox>
    );
  }
  return (
    <View style={[styles.box, styles.scroll]}>
      <View>
        <Text style={[styles.text, styles.mirror]} aria-hidden>
          {text}
          {/* Gives an empty last line its height. */}
          {'\u200b'}
        </Text>
        <TextBox
          {...textInput}
          multiline
          blurOnSubmit
          value={parts.map((part) => part.text).join('')}
          style={[styles.text, StyleSheet.absoluteFill, styles.unseen]}
        />
      </View>
    </View>
  );
}

const { fontFamily, fontSize, color } = globalStyles.defaultText;

const styles = StyleSheet.create({
  box: { maxHeight: 110, paddingVertical: 10, paddingHorizontal: 12 },
  // Bold letters are wider than those that the browser's box lays out above them.
  sameWidth: Platform.select<TextStyle>({ web: { fontFamily }, default: {} }),
  scroll: { overflow: 'scroll' },
  text: { fontFamily, fontSize, lineHeight: 20, color, padding: 0 },
  mirror: { minHeight: 20 },
  unseen: {
    color: 'transparent',
    overflow: 'hidden',
    ...(Platform.OS === 'web' && ({ caretColor: color } as TextStyle)),
  },
});
