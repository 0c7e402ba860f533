export type SpeechLocale = 'te' | 'hi' | 'en-us';

export interface SpeechHandlers {
  onSpeechStart?: () => void;
  onSpeechEnd?: () => void;
  /** Candidate phrases, best first; never empty. */
  onSpeechResults?: (phrases: string[]) => void;
}

/** There is one recogniser for the whole app, and one listener at a time: the latest. */
export interface SpeechRecognition {
  isAvailable(): boolean;
  /**
   * Takes the recogniser over. Call it when listening begins (the modal opens). The returned
   * release cancels the recogniser and detaches these handlers, unless somebody else has taken over
   * meanwhile: then it does nothing.
   */
  setHandlers(handlers: SpeechHandlers): () => void;
  /** Rejects when the phone or browser has no speech recognition. */
  start(locale: SpeechLocale): Promise<void>;
  /** Ends listening; what was heard so far still arrives. */
  stop(): Promise<void>;
  /** Ends listening; nothing more arrives. */
  cancel(): Promise<void>;
  /** Cancels and detaches whoever listens. A screen that leaves calls its own release instead. */
  destroy(): Promise<void>;
}
