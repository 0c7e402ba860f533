/*
 * Lays out a back arrow, a title and an optional element on the right in one row. The title's size
 * is worked out first from the styles and the window's width, then applied over them. Navigation
 * is left to `onPressBack`.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { appStrings } from '@/core/strings';
import { appColors, deviceDimensions, fitFontSize, globalStyles, touchTarget } from '@/core/theme';

import { IconButton } from '../buttons/IconButton';
import { Touchable } from '../buttons/Touchable';
import { CutText } from '../text/CutText';

interface ZUDHeaderProps {
  onPressBack?: () => void;
  title?: string;
  /**
   * With `false` no touch target is drawn and the title takes the free width.
   */
  rightIcon?: ReactElement | false;
  onPressRightIcon?: () => void;
  /** Says what the right element does. */
  rightIconLabel?: string;
  /**
   * Colours the arrow only; the title and the right element bring their own colours.
   */
  iconColor?: string;
  headerTitleStyle?: StyleProp<TextStyle>;
}

/** Header row inside a screen's content, for screens without a navigation header. */
export function ZUDHeader({
  onPressBack,
  title = '',
  rightIcon = false,
  onPressRightIcon,
  rightIconLabel,
  iconColor = appColors.white,
  headerTitleStyle,
}: ZUDHeaderProps) {
  // The later style wins, so a size in `headerTitleStyle` replaces the usual one; 18 serves when
  // neither sets a size.
  const { fontSize: usualSize = 18 } = StyleSheet.flatten([
    globalStyles.header5Style,
    headerTitleStyle,
  ]);
  // On a window 360 wide the title is fitted to 220. The result stands last in the title's style
  // list, or `headerTitleStyle` would undo it.
  const fontSize = fitFontSize(title, usualSize, deviceDimensions.deviceWidth - 140);
  return (
    <View style={styles.row}>
      <IconButton
        icon={{ name: 'arrow-back' }}
        label={appStrings.back}
        onPress={onPressBack}
        color={iconColor}
        style={styles.back}
      />
      <CutText
        accessibilityRole="header"
        numberOfLines={2}
        style={[globalStyles.header5Style, styles.title, headerTitleStyle, { fontSize }]}
      >
        {title}
      </CutText>
      {rightIcon && (
        <Touchable
          style={styles.right}
          onPress={() => onPressRightIcon?.()}
          accessibilityLabel={rightIconLabel}
        >
          {rightIcon}
        </Touchable>
      )}
    </View>
  );
}

/**
 * The row has a least height, not a fixed one, so that a title of two lines can stretch it.
 */
const styles = StyleSheet.create({
  row: { minHeight: 60, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 15 },
  // The arrow itself stands at the padding; its touch target reaches beyond it.
  back: { marginLeft: -10 },
  title: { flex: 1, marginLeft: 5, color: appColors.white },
  right: {
    minWidth: touchTarget,
    minHeight: touchTarget,
    alignItems: 'flex-end',
    justifyContent: 'center',
  },
});
