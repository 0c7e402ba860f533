import { logUserEvent } from '@/core/analytics';
import type { SpeechVoice } from '@/core/config/settings';
import { AudioSlider, useSpokenText } from '@/features/advisory';

interface SpokenOutcomeProps {
  text: string;
  voice: SpeechVoice | undefined;
  kind: 'Detected' | 'Undetected';
  /** The disease, or the diagnosis that has found none. */
  id: string;
  playFlag: boolean;
  setPlayFlag: (value: boolean) => void;
  /** The farmer has turned to it. */
  isInFront?: boolean;
}

/** How the error log knows a speech that couldn't be made. */
const failureNames = {
  Detected: 'generateAudioFromCropDocData',
  Undetected: 'generateUndetectedAudioFromCropDocData',
};

/** The player of what a photo has come to. */
export function SpokenOutcome({
  text,
  voice,
  kind,
  id,
  playFlag,
  setPlayFlag,
  isInFront,
}: SpokenOutcomeProps) {
  const { audioUrl, generateAudioFromContent } = useSpokenText(text, voice, failureNames[kind]);

  const audioPlayHandler = () => {
    if (!playFlag) logUserEvent('text_to_speech', id, kind, 'play');
    setPlayFlag(!playFlag);
  };
  return (
    <AudioSlider
      playFlag={playFlag}
      setPlayFlag={setPlayFlag}
      audioUrl={audioUrl}
      togglePlay={audioPlayHandler}
      audioGenerator={generateAudioFromContent}
      isInFront={isInFront}
    />
  );
}
