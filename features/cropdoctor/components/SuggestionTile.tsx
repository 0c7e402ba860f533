import { StyleSheet, Text, View } from 'react-native';

import { appStrings } from '@/core/strings';
import { appColors, globalStyles, shadow } from '@/core/theme';

/** What an expert has added to a diagnosis. */
export function SuggestionTile({ suggestionData }: { suggestionData: string }) {
  if (!suggestionData) return null;
  return (
    <View style={styles.card}>
      <Text style={globalStyles.titleStyle}>{appStrings.diagnosesuggestiontitle}</Text>
      <Text style={[globalStyles.defaultText, styles.text]}>{suggestionData}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 6,
    marginTop: 15,
    marginHorizontal: 5,
    padding: 12,
    borderRadius: 12,
    backgroundColor: appColors.white,
    ...shadow(8),
  },
  text: { color: appColors.dimGray },
});
