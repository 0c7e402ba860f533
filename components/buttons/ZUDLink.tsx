/*
 * Shows centred text that is pressed like a link and calls `onSelect` without arguments. Its
 * spoken name is the title, else the `id`, else 'link', so it is not left nameless.
 */
import { Pressable, StyleSheet, Text } from 'react-native';

import { appColors, globalStyles } from '@/core/theme';

interface ZUDLinkProps {
  id?: string;
  title?: string;
  textColor?: string;
  onSelect?: () => void;
}

export function ZUDLink({ id, title, textColor = appColors.greenPea, onSelect }: ZUDLinkProps) {
  return (
    <Pressable
      onPress={() => onSelect?.()}
      testID={id || 'link'}
      accessibilityRole="link"
      accessibilityLabel={title || id || 'link'}
      hitSlop={13}
    >
      <Text style={[globalStyles.defaultText, styles.text, { color: textColor }]}>{title}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({ text: { textAlign: 'center' } });
