export interface SplashScreen {
  /** Keeps the start picture until `hide`; called before the first screen is drawn. */
  keep(): void;
  /** Safe to call more than once. */
  hide(): void;
}
