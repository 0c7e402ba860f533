import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { logUserEvent } from '@/core/analytics';

/** The sections of a disease page that can be read aloud. */
export type SpokenContext = 'symptoms' | 'preventiveMeasures' | 'diseaseCauses';

/**
 * Which section of a page speaks: one at a time, and none once the farmer has left the page.
 * `contextId` is what the event of a start names.
 */
export function useSpeakingSection(contextId: string) {
  const [held, setHeld] = useState<{ contextId: string; section: SpokenContext | null }>();
  // A push can open another disease in the same page: it begins silent.
  const speaking = held?.contextId === contextId ? held.section : null;
  const setSpeaking = (section: SpokenContext | null) => setHeld({ contextId, section });
  const stopSpeaking = useCallback(() => setHeld(undefined), []);
  useFocusEffect(useCallback(() => stopSpeaking, [stopSpeaking]));

  /** The press on a section's play or pause button. */
  const audioPlayHandler = (context: SpokenContext) => {
    const isStarting = speaking !== context;
    setSpeaking(isStarting ? context : null);
    if (isStarting) logUserEvent('text_to_speech', contextId, context, 'play');
  };

  /** A section has come to its end, or was moved on its slider. */
  const setAudioPlaying = (context: SpokenContext, value: boolean) =>
    setSpeaking(value ? context : null);

  return { speaking, audioPlayHandler, setAudioPlaying, stopSpeaking };
}

export type SpeakingSection = ReturnType<typeof useSpeakingSection>;
