/*
 * Draws a chip from an item's name and hands its taps on without arguments. Whoever renders it
 * holds the active state; nothing is kept here. A missing item leaves the text empty and the chip
 * without a label.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { appColors, globalStyles } from '@/core/theme';

import { Touchable } from './Touchable';

interface ZUDChipsProps {
  item?: { name?: string };
  isActive?: boolean;
  iconComponent?: ReactNode;
  onPressHandler?: () => void;
  chipContainerStyle?: StyleProp<ViewStyle>;
  innerTextStyle?: StyleProp<TextStyle>;
}

/** A chip with an optional leading icon. Active changes its border alone. */
export function ZUDChips({
  item,
  isActive = false,
  iconComponent,
  onPressHandler,
  chipContainerStyle,
  innerTextStyle,
}: ZUDChipsProps) {
  // The caller's container style comes last, so a border colour in it also hides the active one.
  return (
    <Touchable
      onPress={() => onPressHandler?.()}
      accessibilityLabel={item?.name}
      accessibilityState={{ selected: isActive }}
      hitSlop={4}
      style={[styles.chip, isActive && styles.active, chipContainerStyle]}
    >
      {iconComponent}
      <Text style={[globalStyles.defaultText, styles.name, innerTextStyle]}>{item?.name}</Text>
    </Touchable>
  );
}

/**
 * The border is 1 wide in both states, so a chip doesn't shift its neighbours when it turns
 * active.
 */
const styles = StyleSheet.create({
  chip: {
    minWidth: 60,
    minHeight: 38,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: appColors.sfBorder,
    backgroundColor: appColors.white,
  },
  active: { borderColor: appColors.mediumGreen },
  name: { flexShrink: 1, textAlign: 'center' },
});
