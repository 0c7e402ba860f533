/*
 * Draws a pressable row with the name of a place and an arrow. The caller holds the open state and
 * changes it on a press.
 */
import { StyleSheet, Text } from 'react-native';

import { Icon, Touchable } from '@/components';
import { appColors, globalStyles } from '@/core/theme';

interface PlaceRowProps {
  name: string;
  onPress: () => void;
  /** For a row that unfolds in its place. */
  isOpen?: boolean;
}

/** A state or district to choose markets in. */
export function PlaceRow({ name, onPress, isOpen }: PlaceRowProps) {
  // Without `isOpen` the row tells screen readers of no expanded state and has the arrow to the
  // right; false gives the same arrow but is announced as collapsed.
  return (
    <Touchable
      style={styles.row}
      onPress={onPress}
      accessibilityLabel={name}
      accessibilityState={{ expanded: isOpen }}
    >
      <Text style={[globalStyles.defaultText, styles.name]}>{name}</Text>
      <Icon name={isOpen ? 'expand-more' : 'chevron-right'} color={appColors.dimGray} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 15,
    borderBottomWidth: 1,
    borderBottomColor: appColors.sfBorder,
    backgroundColor: appColors.white,
  },
  name: { flex: 1 },
});
