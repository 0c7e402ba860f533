import { useEffect, useRef, useState } from 'react';

import { googleTextToSpeechConverterApi } from '@/core/calls';
import type { SpeechVoice } from '@/core/config/settings';
import { recordErrorHandler } from '@/core/errors';
import { uuid } from '@/core/utils';
import { files } from '@/platform/files';

export const stripTags = (html: string): string => html.replace(/<[^>]+>/g, '');

const discard = (path: string) =>
  void files.deleteFile(path).catch((error) => recordErrorHandler(error, 'deleteAudio'));

/**
 * Turns a text into speech, kept in a file while the text is on the screen. Another text has no
 * sound until it is asked for. `failureName` is that of a failure in the error log.
 */
export function useSpokenText(
  html: string,
  voice: SpeechVoice | undefined,
  failureName = 'generateAudioFromContent',
) {
  const text = stripTags(html);
  const [speech, setSpeech] = useState({ text: '', path: '' });
  const isMounted = useRef(false);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);

  const { path } = speech;
  useEffect(() => (path ? () => discard(path) : undefined), [path]);

  /** Resolves to whether there is a sound now. */
  const generateAudioFromContent = async (): Promise<boolean> => {
    try {
      if (!text.trim() || !voice) throw new Error('There is nothing to speak, or no voice for it');
      const { audioContent } = await googleTextToSpeechConverterApi(text, voice);
      if (!audioContent) throw new Error('The reply holds no sound');
      const file = `${files.documentDirectory}/${uuid()}.aac`;
      await files.writeFile(file, audioContent, 'base64');
      if (isMounted.current) setSpeech({ text, path: file });
      else discard(file);
      return isMounted.current;
    } catch (error) {
      recordErrorHandler(error, failureName);
      return false;
    }
  };

  return { audioUrl: speech.text === text ? path : '', generateAudioFromContent };
}
