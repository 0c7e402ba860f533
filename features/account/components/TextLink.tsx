/*
 * Draws the title as underlined text inside a Touchable, whose style gives the pressable area at
 * least the height touchTarget, however small the text in it is. The same title serves as the
 * accessibility label.
 */
import { StyleSheet, Text } from 'react-native';

import { Touchable } from '@/components';
import { appColors, globalStyles, touchTarget } from '@/core/theme';

interface TextLinkProps {
  id: string;
  title: string;
  disabled?: boolean;
  onPress: () => void;
}

/** Underlined text to press. */
export function TextLink({ id, title, disabled, onPress }: TextLinkProps) {
  return (
    <Touchable
      testID={id}
      accessibilityLabel={title}
      disabled={disabled}
      onPress={() => onPress()}
      style={styles.target}
    >
      <Text style={[globalStyles.defaultText, styles.text]}>{title}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  target: { flexShrink: 1, minHeight: touchTarget, justifyContent: 'center' },
  text: { color: appColors.greenPea, textDecorationLine: 'underline' },
});
