import { ExpoSpeechRecognitionModule as recogniser } from 'expo-speech-recognition';
import { createSpeech } from './session';

export type * from './types';

export const speech = createSpeech({
  isAvailable: () => recogniser.isRecognitionAvailable(),
  connect(events) {
    recogniser.addListener('speechstart', events.speechStarted);
    recogniser.addListener('speechend', events.speechEnded);
    // Some phones end without saying that the speech did.
    recogniser.addListener('end', events.speechEnded);
    recogniser.addListener('result', ({ isFinal, results }) => {
      if (isFinal) {
        events.heard(results.map((result) => result.transcript));
      }
    });
  },
  start: (lang) => recogniser.start({ lang, interimResults: false, maxAlternatives: 5 }),
  stop: () => recogniser.stop(),
  abort: () => recogniser.abort(),
});
