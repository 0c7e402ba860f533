export interface HardwareBack {
  /**
   * Listens to the phone's back button (the Escape key in the browser). The newest listener is asked
   * first; one that returns true has handled the press, and nobody else hears of it. Screens
   * subscribe while they have focus. Returns the way to stop.
   */
  subscribe(listener: () => boolean): () => void;
  /**
   * Called after each change of screen. The browser's Back button would leave the app unless the
   * browser knows how many steps the app can go back. `goBack` takes one of them where no listener
   * has the press. The phone needs none of it.
   */
  followScreens(countSteps: () => number, goBack: () => void): void;
  /**
   * Called when a dialog opens: until it closes, the browser's Back is for `onBack` alone, on the
   * first screen too. Returns what to call then. A phone gives a dialog the press by itself.
   */
  coverScreen(onBack?: () => void): () => void;
  /** Closes the app. */
  exitApp(): void;
}
