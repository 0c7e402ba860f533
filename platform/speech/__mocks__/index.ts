import { createSpeech } from '../session';

/** Hears only what a test says through the development door `speak`. */
export const speech = createSpeech({
  isAvailable: () => true,
  connect: () => undefined,
  start: () => undefined,
  stop: () => undefined,
  abort: () => undefined,
});
