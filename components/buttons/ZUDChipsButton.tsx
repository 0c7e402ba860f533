/*
 * Draws a pill whose selected state comes from outside: a tap calls the handler, and the look
 * changes when `isSelected` does.
 */
import { StyleSheet, Text, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { appColors, appFonts, globalStyles } from '@/core/theme';

import { Touchable } from './Touchable';

interface ZUDChipsButtonProps {
  title?: string;
  isSelected?: boolean;
  onPressHandler?: () => void;
  chipContainerStyle?: StyleProp<ViewStyle>;
  innerTextStyle?: StyleProp<TextStyle>;
  /**
   * Stops taps and is told to screen readers, but leaves the look as it is.
   */
  disableClickEvent?: boolean;
}

/** A pill that can be selected. */
export function ZUDChipsButton({
  title = '',
  isSelected = false,
  onPressHandler,
  chipContainerStyle,
  innerTextStyle,
  disableClickEvent = false,
}: ZUDChipsButtonProps) {
  // The two style lists differ in order: the caller's container style beats the selected one,
  // while the selected text style beats the caller's.
  return (
    <Touchable
      onPress={() => onPressHandler?.()}
      disabled={disableClickEvent}
      accessibilityLabel={title}
      accessibilityState={{ selected: isSelected, disabled: disableClickEvent }}
      hitSlop={4}
      style={[styles.pill, isSelected && styles.selected, chipContainerStyle]}
    >
      <Text style={[globalStyles.defaultText, innerTextStyle, isSelected && styles.selectedText]}>
        {title}
      </Text>
    </Touchable>
  );
}

/**
 * The margins of 15 leave room for the touch areas: two neighbours reach 4 each into the gap, 8
 * together, so they don't overlap.
 */
const styles = StyleSheet.create({
  pill: {
    minHeight: 38,
    justifyContent: 'center',
    paddingVertical: 8,
    paddingHorizontal: 16,
    marginRight: 15,
    marginBottom: 15,
    borderRadius: 36,
    borderWidth: 1,
    borderColor: appColors.borderColor,
    backgroundColor: appColors.white,
  },
  selected: { borderColor: appColors.mediumGreen, backgroundColor: appColors.mediumGreen },
  selectedText: { fontFamily: appFonts.mediumFont, color: appColors.white },
});
