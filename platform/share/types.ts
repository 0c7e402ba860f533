export interface ShareSheet {
  /**
   * Offers the text to other apps. Resolves when the sheet is closed, shared or not; rejects only
   * when no sheet could be shown.
   */
  share(message: string): Promise<void>;
}
