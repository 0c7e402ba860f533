import { StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components';
import { appColors, globalStyles } from '@/core/theme';

/** When something was published: its age in a list, its date on its own page. */
export function Age({ children }: { children: string }) {
  return (
    <View style={styles.row}>
      <Icon set="community" name="calendar" size={14} color={appColors.nevada} />
      <Text style={[globalStyles.defaultSmallText, styles.text]}>{children}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  text: { color: appColors.nevada },
});
