/*
 * Shows the symptoms of a disease as a titled text, with a player above it where speech is
 * available. The same HTML feeds both the player and the visible text, so what is heard matches
 * what is read.
 */
import { StyleSheet, Text, View } from 'react-native';

import { appStrings } from '@/core/strings';
import { globalStyles } from '@/core/theme';

import { SectionText, SpokenRow, type SpokenSectionProps } from './SpokenHtml';

interface SymptomsTileProps extends SpokenSectionProps {
  /** HTML. */
  symptomsData: string;
}

/** What to look for on the plant. */
export function SymptomsTile({ symptomsData, ...spoken }: SymptomsTileProps) {
  return (
    <View style={styles.section}>
      <SpokenRow {...spoken} html={symptomsData} audioContext="symptoms" />
      <Text style={globalStyles.titleStyle} accessibilityRole="header">
        {appStrings.checkifsymptomsapper}
      </Text>
      <SectionText html={symptomsData} />
    </View>
  );
}

const styles = StyleSheet.create({ section: { marginTop: 10 } });
