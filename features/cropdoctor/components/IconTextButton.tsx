/*
 * Draws a button with an icon beside its title, in one of three looks. The look picks both the ink
 * and the style of the same name, so a new one needs an entry in each table. The title doubles as
 * the accessibility label.
 */
import { StyleSheet, Text } from 'react-native';

import { Icon, RippleSurface, type IconReference } from '@/components';
import { appColors, appFonts, globalStyles, touchTarget } from '@/core/theme';

interface IconTextButtonProps {
  id: string;
  icon: IconReference;
  title: string;
  onPress: () => void;
  /** The main thing to do is orange, a second one green, a third one framed. */
  look?: 'orange' | 'green' | 'framed';
}

/**
 * The colour of icon and title, chosen to stand out against the background that styles gives the
 * same look.
 */
const inks = {
  orange: appColors.black,
  green: appColors.white,
  framed: appColors.sfPrimaryColor,
};

export function IconTextButton({ id, icon, title, onPress, look = 'orange' }: IconTextButtonProps) {
  const color = inks[look];
  return (
    <RippleSurface
      onPress={onPress}
      rippleColor={appColors.greenPea}
      testID={id}
      accessibilityLabel={title}
      style={[styles.button, styles[look]]}
    >
      <Icon {...icon} size={20} color={color} />
      <Text style={[globalStyles.defaultText, styles.title, { color }]}>{title}</Text>
    </RippleSurface>
  );
}

/**
 * Growing from a basis of 0, buttons in one row share it evenly: two in a row of 310 with a gap of
 * 10 get 150 each. The filled looks have a border in their own colour, so they measure the same as
 * the framed one.
 */
const styles = StyleSheet.create({
  button: {
    flexGrow: 1,
    flexBasis: 0,
    minHeight: touchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingVertical: 8,
    paddingHorizontal: 10,
    borderRadius: 6,
    borderWidth: 1,
  },
  orange: { backgroundColor: appColors.sfSecondaryColor, borderColor: appColors.sfSecondaryColor },
  green: { backgroundColor: appColors.sfPrimaryColor, borderColor: appColors.sfPrimaryColor },
  framed: { backgroundColor: appColors.white, borderColor: appColors.sfPrimaryColor },
  title: { flexShrink: 1, fontFamily: appFonts.boldFont, textAlign: 'center' },
});
