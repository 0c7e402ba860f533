/*
 * Shares one recogniser between screens. `setHandlers` names the owner, `start` connects the
 * engine the first time it finds one available and sets `active`, and reports reach the owner only
 * while `active` is true. Phrases from the development door take the same path, so before a start
 * they are dropped too.
 */
import { listenAtDoor } from '../doors';
import type { SpeechHandlers, SpeechRecognition } from './types';

export interface EngineEvents {
  speechStarted(): void;
  speechEnded(): void;
  heard(phrases: string[]): void;
}

export interface SpeechEngine {
  isAvailable(): boolean;
  /** Called once, before the first start. */
  connect(events: EngineEvents): void;
  start(language: string): void;
  stop(): void;
  abort(): void;
}

const languages = { te: 'te-IN', hi: 'hi-IN', 'en-us': 'en-US' };

export function createSpeech(engine: SpeechEngine): SpeechRecognition {
  let owner: SpeechHandlers | null = null;
  let connected = false;
  /** False after a cancel: what the recogniser still reports belongs to nobody. */
  let active = false;

  const events: EngineEvents = {
    speechStarted: () => active && owner?.onSpeechStart?.(),
    speechEnded: () => active && owner?.onSpeechEnd?.(),
    heard(phrases) {
      // Empty phrases are left out; when none remains the handler isn't called, so it never gets
      // an empty list.
      const spoken = phrases.filter(Boolean);
      if (active && spoken.length > 0) {
        owner?.onSpeechResults?.(spoken);
      }
    },
  };

  listenAtDoor('speech', (phrase) => {
    events.speechStarted();
    events.speechEnded();
    events.heard([phrase]);
  });

  const cancel = async () => {
    const wasActive = active;
    // Set before the abort, so that whatever the engine reports while aborting is already ignored.
    active = false;
    if (wasActive) {
      engine.abort();
    }
  };

  return {
    isAvailable: engine.isAvailable,
    setHandlers(handlers) {
      // The object is the key: the same functions may be registered twice.
      const own = { ...handlers };
      owner = own;
      return () => {
        if (owner === own) {
          owner = null;
          void cancel();
        }
      };
    },
    async start(locale) {
      if (!engine.isAvailable()) {
        throw new Error('Speech recognition is not available');
      }
      if (!connected) {
        connected = true;
        engine.connect(events);
      }
      // Set before the engine starts, so that a report made during its `start` isn't lost.
      active = true;
      engine.start(languages[locale]);
    },
    // Leaves `active` true, which lets the last result through.
    async stop() {
      if (active) {
        engine.stop();
      }
    },
    cancel,
    async destroy() {
      owner = null;
      await cancel();
    },
  };
}
