import type { ReactElement } from 'react';
import { StyleSheet, Text, View, type StyleProp, type TextStyle } from 'react-native';

import { appStrings } from '@/core/strings';
import { appColors, globalStyles, touchTarget } from '@/core/theme';

import { IconButton } from '../buttons/IconButton';
import { Touchable } from '../buttons/Touchable';

interface ZUDHeaderProps {
  onPressBack?: () => void;
  title?: string;
  rightIcon?: ReactElement | false;
  onPressRightIcon?: () => void;
  /** Says what the right element does. */
  rightIconLabel?: string;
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
  return (
    <View style={styles.row}>
      <IconButton
        icon={{ name: 'arrow-back' }}
        label={appStrings.back}
        onPress={onPressBack}
        color={iconColor}
        style={styles.back}
      />
      <Text
        accessibilityRole="header"
        numberOfLines={1}
        style={[globalStyles.header5Style, styles.title, headerTitleStyle]}
      >
        {title}
      </Text>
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

const styles = StyleSheet.create({
  row: { minHeight: 60, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 15 },
  // The arrow itself stands at the padding; its touch target reaches beyond it.
  back: { marginLeft: -10 },
  // A cut line needs the script's own height, or the signs below Telugu letters are cut too.
  title: { flex: 1, marginLeft: 5, lineHeight: undefined, color: appColors.white },
  right: {
    minWidth: touchTarget,
    minHeight: touchTarget,
    alignItems: 'flex-end',
    justifyContent: 'center',
  },
});
