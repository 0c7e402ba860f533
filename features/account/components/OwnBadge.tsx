/*
 * Shows the badge that selectOwnBadge finds in the state, with its type written beneath or beside
 * it as a row, and draws nothing when there is none.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';

import { BadgeIcon } from '@/components';
import { useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';

import { selectOwnBadge } from '../selectors';

/** The farmer's badge with its name, when she has one. */
export function OwnBadge() {
  const navigation = useNavigation();
  const badge = useAppSelector(selectOwnBadge);
  // Stands after both hooks, since React needs them called in the same order whether or not there
  // is a badge.
  if (!badge) return null;
  return (
    <View style={styles.row}>
      <BadgeIcon badge={badge} navigation={navigation} />
      <Text style={[globalStyles.defaultText, styles.text]}>{badge.type + appStrings.user}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', marginTop: 5 },
  text: { color: appColors.greenPea },
});
