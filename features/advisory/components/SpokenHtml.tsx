/*
 * Offers the two halves of a section that can be read aloud: its player and its formatted text.
 * SpokenRow decides whether there is a player at all, and SpokenText then joins the speech hook to
 * the slider. The playing state belongs to the page; the audio context tells it which section is
 * calling.
 */
import { StyleSheet, View } from 'react-native';

import type { SpeechVoice } from '@/core/config/settings';
import { useAppSelector } from '@/core/state';
import { globalStyles } from '@/core/theme';
import { Html } from '@/platform/html';

import type { SpokenContext } from '../hooks/useSpeakingSection';
import { useSpokenText } from '../hooks/useSpokenText';

import { AudioSlider } from './AudioSlider';

/** What the page hands to each of its spoken sections. */
export interface SpokenSectionProps {
  /** Voice of the farmer's language. */
  audioFormat: SpeechVoice | undefined;
  isPlaying: boolean;
  setIsPlaying: (context: SpokenContext, value: boolean) => void;
  toogleAudioPlay: (context: SpokenContext) => void;
}

interface SpokenRowProps extends SpokenSectionProps {
  html: string;
  audioContext: SpokenContext;
}

/** The player of a section's text, where reading aloud is switched on. */
export function SpokenRow(props: SpokenRowProps) {
  // Settings without the additional part count as switched off.
  const isOn = useAppSelector(
    ({ auth }) => !!auth.appSettings.additionalSettings?.enableTextToSpeechConversion,
  );
  // The hook sits in a component of its own because hooks can't be called conditionally. With
  // speech off or an empty text SpokenText is never mounted, so its hook doesn't run.
  return isOn && props.html ? <SpokenText {...props} /> : null;
}

function SpokenText({
  html,
  audioContext,
  audioFormat,
  isPlaying,
  setIsPlaying,
  toogleAudioPlay,
}: SpokenRowProps) {
  const { audioUrl, generateAudioFromContent } = useSpokenText(html, audioFormat);
  return (
    <AudioSlider
      playFlag={isPlaying}
      setPlayFlag={setIsPlaying}
      audioContext={audioContext}
      audioUrl={audioUrl}
      togglePlay={toogleAudioPlay}
      audioGenerator={generateAudioFromContent}
    />
  );
}

export function SectionText({ html }: { html: string }) {
  return (
    <View style={styles.text}>
      <Html html={html} textStyle={globalStyles.defaultText} />
    </View>
  );
}

const styles = StyleSheet.create({ text: { marginTop: 8 } });
