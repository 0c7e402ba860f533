/*
 * Stacks a picture, a title, the audio row and the text into one section. `SpokenRow` gets the
 * remaining props whole and `SectionText` only the `html`, so both work from the same text.
 */
import { Image, StyleSheet, Text, View, type ImageSourcePropType } from 'react-native';

import { appColors, globalStyles } from '@/core/theme';

import type { SpokenContext } from '../hooks/useSpeakingSection';

import { SectionText, SpokenRow, type SpokenSectionProps } from './SpokenHtml';

interface PicturedSectionProps extends SpokenSectionProps {
  picture: ImageSourcePropType;
  title: string;
  html: string;
  /**
   * Has to be the context for which the caller worked out `isPlaying`, or the row would show the
   * state of another section.
   */
  audioContext: SpokenContext;
}

/** A text of a disease page below its picture and title. */
export function PicturedSection({ picture, title, ...spoken }: PicturedSectionProps) {
  // The picture is hidden from screen readers because the title below it, marked as a header,
  // already names the section.
  return (
    <View style={styles.section}>
      <Image source={picture} resizeMode="contain" style={styles.picture} accessible={false} />
      <HeadingChip title={title} />
      <SpokenRow {...spoken} />
      <SectionText html={spoken.html} />
    </View>
  );
}

/** Title on light green, as the parts of a disease page bear it. */
export function HeadingChip({ title }: { title: string }) {
  return (
    <View style={styles.chip}>
      <Text style={[globalStyles.titleStyle, styles.title]} accessibilityRole="header">
        {title}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginTop: 20 },
  picture: { width: 120, height: 120, alignSelf: 'center' },
  chip: {
    marginTop: 5,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: appColors.lightGreen,
  },
  title: { textAlign: 'center' },
});
