/** What the pages in the app's web views have kept on the phone. */
export interface WebPages {
  /**
   * Removes their cookies and their storage, whosever pages they are. A browser gives the app only those
   * of its own address.
   */
  forgetAll(): Promise<void>;
}
