/*
 * Lays out a sheet's title as a header for screen readers, with a close button beside it that
 * calls the handler it was given.
 */
import { StyleSheet, Text, View } from 'react-native';

import { IconButton } from '@/components';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';

/** The title of a sheet, with the icon that closes it. */
export const SheetHeader = ({ title, onClose }: { title: string; onClose: () => void }) => (
  <View style={styles.row}>
    <Text style={[globalStyles.titleStyle, styles.title]} accessibilityRole="header">
      {title}
    </Text>
    <IconButton
      icon={{ name: 'close' }}
      label={appStrings.close}
      testID="closeSheet"
      onPress={onClose}
    />
  </View>
);

/**
 * The title takes the free width, which keeps the button at the end of the row however short the
 * title is.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 20,
    paddingRight: 8,
    paddingVertical: 4,
    borderBottomWidth: 1,
    borderBottomColor: appColors.sfBorder,
  },
  title: { flex: 1 },
});
