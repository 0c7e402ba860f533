export interface FailureHooks {
  /**
   * Uncaught failures of the app's own code, unhandled rejections excepted. Takes the place of the
   * platform's handler, and does nothing in development builds, where the red screen tells more.
   */
  setLogicFailureHandler(handler: (error: unknown, isFatal: boolean) => void): void;
  /** Failures of native components, as text. The app isn't forced to quit. */
  setNativeFailureHandler(handler: (description: string) => void): void;
}
