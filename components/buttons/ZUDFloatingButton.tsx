/*
 * Draws a pill with a bold title and, before it, an icon, an image or both. It has no position of
 * its own: whoever uses it must place it.
 */
import { Image, StyleSheet, Text, type ImageSourcePropType } from 'react-native';

import { appColors, appFonts, globalStyles, isNarrowPhone } from '@/core/theme';

import { Icon, type IconName } from '../icons/Icon';
import { RippleSurface } from './RippleSurface';

interface ZUDFloatingButtonProps {
  id?: string;
  title?: string;
  /**
   * Without this neither `iconName` nor `imagePath` is drawn. With it, each one given is.
   */
  hasIcon?: boolean;
  iconName?: IconName;
  imagePath?: ImageSourcePropType;
  onSelect?: () => void;
}

export function ZUDFloatingButton({
  id = 'zudFloatingButton',
  title = '',
  hasIcon = false,
  iconName,
  imagePath,
  onSelect,
}: ZUDFloatingButtonProps) {
  // A missing `id` takes the default and an empty one falls back to 'floatingbutton'. So without
  // title and `id` the button is named 'zudFloatingButton'. The touch area is at least 48 high: 40
  // and 4 on either side.
  return (
    <RippleSurface
      rippleColor={appColors.sfPrimaryColor}
      onPress={() => onSelect?.()}
      testID={id || 'floatingbutton'}
      accessibilityLabel={title || id || 'floatingbutton'}
      hitSlop={4}
      style={styles.pill}
    >
      {hasIcon && iconName && (
        <Icon name={iconName} size={isNarrowPhone ? 14 : 16} style={styles.gap} />
      )}
      {hasIcon && imagePath && (
        <Image source={imagePath} style={[globalStyles.icon16, styles.gap]} accessible={false} />
      )}
      <Text style={[globalStyles.defaultText, styles.label]}>{title}</Text>
    </RippleSurface>
  );
}

const styles = StyleSheet.create({
  pill: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 20,
    backgroundColor: appColors.sfSecondaryColor,
  },
  gap: { marginRight: 5 },
  label: { flexShrink: 1, fontFamily: appFonts.boldFont, textAlign: 'center' },
});
