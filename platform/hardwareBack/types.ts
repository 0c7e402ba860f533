export interface HardwareBack {
  /**
   * Listens to the phone's back button (the Escape key in the browser). The newest listener is asked
   * first; one that returns true has handled the press, and nobody else hears of it. Screens
   * subscribe while they have focus. Returns the way to stop.
   */
  subscribe(listener: () => boolean): () => void;
  /** Closes the app. */
  exitApp(): void;
}
