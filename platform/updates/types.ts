export interface Updates {
  /**
   * Looks for a newer build of the app's code and downloads it; it runs from the next start on. A
   * build that failed to start is rolled back and stays out until it is published anew. Never
   * rejects: without network or update service the app goes on with what it has.
   */
  checkOnStart(): Promise<void>;
  /** Loads the app's code anew. */
  restartApp(): Promise<void>;
}
