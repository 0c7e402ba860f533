export interface SmsRetriever {
  /** The texts that let the phone hand a message to this app; the first is the one in use. */
  getHash(): Promise<string[]>;
  /** Waits for one message, at most five minutes (the phone's limit). */
  startRetriever(): Promise<void>;
  /** Receives each message's whole text. Returns the removal of this listener. */
  addMessageListener(listener: (message: string) => void): () => void;
}
