import { listenAtDoor } from '../doors';
import type { SmsRetriever } from './types';

export type * from './types';

/** A browser reads no SMS: messages come through the development door only. */
export const smsRetriever: SmsRetriever = {
  getHash: async () => ['browser0000'],
  startRetriever: async () => undefined,
  addMessageListener: (listener) => listenAtDoor('sms', listener),
};
