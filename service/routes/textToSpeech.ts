/*
 * Answers a request for speech with a WAV file in base64, which speak makes without another
 * service.
 */
import { deployment } from '@/core/config/deployment';

import { refusal, type Route } from '../frame';
import { isLanguage } from '../languages';
import { speak } from '../speech';

interface SpeechRequest {
  input?: { text?: string };
  voice?: { languageCode?: string };
}

/** Entities stay in the text that the app sends; spoken they would be letter salad. */
const readable = (text: string) => text.replace(/&nbsp;/g, ' ').replace(/&amp;/g, '&');

export const textToSpeechRoutes: Route[] = [
  {
    method: 'POST',
    path: 'text-to-speech/v1/text:synthesize',
    access: 'none',
    requires: { query: ['key'], body: ['input', 'voice', 'audioConfig'] },
    reply: async ({ query, body }) => {
      if (query.key !== deployment.googleApiKey) throw refusal(403, 'The key is wrong');
      const { input, voice } = body as SpeechRequest;
      // The region is cut off: 'te-IN' becomes 'te', while a missing voice gives undefined.
      const language = voice?.languageCode?.split('-')[0];
      if (!input?.text || !isLanguage(language)) throw refusal(400, 'No text, or no such voice');
      // JSON has no type for bytes, hence the base64. Entities are replaced before speaking.
      return { audioContent: (await speak(readable(input.text), language)).toString('base64') };
    },
  },
];
