import { createSpeech, type EngineEvents } from './session';

export type * from './types';

interface BrowserRecogniser extends EventTarget {
  lang: string;
  maxAlternatives: number;
  start(): void;
  stop(): void;
  abort(): void;
}

type HeardEvent = Event & { results: ArrayLike<ArrayLike<{ transcript: string }>> };

/** Only some browsers have it, and under this name. */
const Recogniser = (window as { webkitSpeechRecognition?: new () => BrowserRecogniser })
  .webkitSpeechRecognition;

let events: EngineEvents | undefined;
let current: BrowserRecogniser | undefined;

export const speech = createSpeech({
  isAvailable: () => Recogniser !== undefined,
  connect(given) {
    events = given;
  },
  start(language) {
    if (!Recogniser) {
      return;
    }
    current?.abort();
    const recogniser = new Recogniser();
    const ifCurrent = (report: () => void) => () => {
      if (recogniser === current) {
        report();
      }
    };
    recogniser.lang = language;
    recogniser.maxAlternatives = 5;
    recogniser.addEventListener(
      'speechstart',
      ifCurrent(() => events?.speechStarted()),
    );
    recogniser.addEventListener(
      'end',
      ifCurrent(() => events?.speechEnded()),
    );
    recogniser.addEventListener('result', (event) => {
      const heard = (event as HeardEvent).results[0];
      if (heard && recogniser === current) {
        events?.heard(Array.from(heard, ({ transcript }) => transcript));
      }
    });
    current = recogniser;
    recogniser.start();
  },
  stop: () => current?.stop(),
  abort: () => current?.abort(),
});
