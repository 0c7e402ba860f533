import { StyleSheet, Text, View } from 'react-native';

import { Icon, Touchable } from '@/components';
import { appStrings } from '@/core/strings';
import { appColors, appFonts, globalStyles } from '@/core/theme';

import type { MenuItem } from './menuItems';

interface MenuRowProps {
  item: MenuItem;
  onPress: (item: MenuItem) => void;
}

export function MenuRow({ item, onPress }: MenuRowProps) {
  return (
    <Touchable style={styles.row} onPress={() => onPress(item)} testID={item.handler}>
      <View style={styles.icon}>
        <Icon {...item.icon} color={appColors.sfPrimaryColor} />
      </View>
      <Text style={[globalStyles.defaultText, styles.label]}>{appStrings[item.label]}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    // On a small phone this cuts the last visible row in half: there is more below.
    minHeight: 45,
    paddingHorizontal: 16,
    paddingVertical: 6,
  },
  icon: { width: 20, height: 20, alignItems: 'center', justifyContent: 'center', marginRight: 16 },
  // Indian scripts are taller than the theme's line for this size.
  label: {
    flex: 1,
    fontFamily: appFonts.mediumFont,
    lineHeight: 21,
    color: appColors.bokaraGrey,
  },
});
