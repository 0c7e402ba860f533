import { StyleSheet, Text, View } from 'react-native';

import { appColors, globalStyles, isNarrowPhone } from '@/core/theme';

import { RippleSurface } from '../buttons/RippleSurface';
import { Icon, type IconName } from '../icons/Icon';
import { SecondTapShield } from '../screen/SecondTapShield';

interface ZUDHeaderButtonProps {
  title?: string;
  iconName?: IconName;
  backgroundColor?: string;
  color?: string;
  onSelect?: () => void;
}

/** A labelled pill for the right side of a navigation header. */
export function ZUDHeaderButton({
  title,
  iconName,
  backgroundColor,
  color = appColors.white,
  onSelect,
}: ZUDHeaderButtonProps) {
  return (
    <View style={styles.room}>
      <RippleSurface
        rippleColor={appColors.greenPea}
        onPress={() => onSelect?.()}
        testID={title}
        accessibilityLabel={title}
        hitSlop={5}
        style={[styles.pill, { backgroundColor }]}
      >
        {iconName && <Icon name={iconName} size={18} color={color} style={styles.icon} />}
        <Text style={[globalStyles.defaultText, { color }]}>{title}</Text>
      </RippleSurface>
      {/* "Edit" opens a screen that has "Delete" or "Sold out" in the same place. */}
      <SecondTapShield />
    </View>
  );
}

const styles = StyleSheet.create({
  // The pill's hit slop ends where its parent does.
  room: { paddingVertical: 5 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: isNarrowPhone ? 6 : 8,
    paddingHorizontal: isNarrowPhone ? 10 : 12,
    marginHorizontal: isNarrowPhone ? 8 : 10,
    borderRadius: isNarrowPhone ? 18 : 20,
  },
  icon: { marginRight: 5 },
});
