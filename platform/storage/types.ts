export type JsonValue =
  | string
  | number
  | boolean
  | null
  | readonly JsonValue[]
  | { readonly [key: string]: JsonValue | undefined };

/**
 * The phone's key-value store.
 *
 * Operations take effect in the order in which they were called, also when the caller doesn't wait
 * for them: a read sees every write that was started before it. A failed operation rejects for its
 * own caller only and doesn't hold up the ones behind it.
 *
 * `getItem`, `setItem` and `removeItem` are the three calls that redux-persist makes, so the store
 * can be handed to it as it is.
 */
export interface KeyValueStore {
  /** The stored text, or null when there is none. */
  getItem(key: string): Promise<string | null>;
  setItem(key: string, text: string): Promise<void>;
  removeItem(key: string): Promise<void>;

  /** The stored record, or null when there is none or when it can't be read as JSON. */
  getJson<T>(key: string): Promise<T | null>;
  setJson(key: string, value: unknown): Promise<void>;
  /**
   * Lays the given fields over the stored record; records inside it are merged in the same way,
   * lists are replaced. What is no record (or isn't there) is replaced whole.
   */
  mergeJson(key: string, fields: object): Promise<void>;
  /**
   * Replaces the stored record by what `change` makes of it, with no other operation in between.
   * When `change` throws, nothing is written and the call rejects.
   */
  updateJson<T>(key: string, change: (stored: T | null) => T): Promise<void>;

  getAllKeys(): Promise<string[]>;
  removeMany(keys: readonly string[]): Promise<void>;
}
