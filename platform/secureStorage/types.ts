/**
 * Protected storage for small secrets (the token record). Operations take effect in the order in
 * which they were called, as in the key-value store. Keys may hold letters, digits, ".", "-", "_".
 */
export interface SecureStore {
  /** The stored text, or null when there is none or when it can't be deciphered any more. */
  getItem(key: string): Promise<string | null>;
  setItem(key: string, text: string): Promise<void>;
  removeItem(key: string): Promise<void>;
}
