export interface Linking {
  /**
   * Opens an address outside the app (web page, "tel:", "whatsapp:", "market:", …). Rejects when
   * nothing on the phone can open it. Callers check addresses that come from outside first.
   */
  open(url: string): Promise<void>;
  canOpen(url: string): Promise<boolean>;
  /** The address that started the app, or null. */
  getInitialUrl(): Promise<string | null>;
  /** Calls back for each address that opens the running app. Returns the way to stop. */
  subscribe(listener: (url: string) => void): () => void;
  /** The app's own page in the phone's settings. */
  openSettings(): Promise<void>;
}
