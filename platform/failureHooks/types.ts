export interface FailureHooks {
  /**
   * Uncaught failures of the app's own code, unhandled rejections excepted. Takes the place of the
   * platform's handler, and does nothing in development builds, where the red screen tells more.
   */
  setLogicFailureHandler(handler: (error: unknown) => void): void;
  /**
   * What went wrong in native code and ended the app before this start; told once. Android ends it at
   * once: after such a failure the screen may be frozen, and no alert is sure to appear.
   */
  takeNativeFailure(): string | null;
}
