export interface HardwareBack {
  /**
   * Listens to the phone's back button (the Escape key in the browser). The newest listener is asked
   * first; one that returns true has handled the press, and nobody else hears of it. Screens
   * subscribe while they have focus. Returns the way to stop.
   */
  subscribe(listener: () => boolean): () => void;
  /**
   * Tells the browser, whose Back button would leave the app, how many steps the app can go back.
   * `goBack` takes one of them, unless a listener has. The phone knows by itself.
   */
  followScreens(depth: number, goBack: () => void): void;
  /** Closes the app. */
  exitApp(): void;
}
