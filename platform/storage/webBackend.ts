import type { TextBackend } from './keyValueStore';

/** Texts in the browser's local storage, apart from others by a prefix of their own. */
export function createWebBackend(prefix: string): TextBackend {
  return {
    get: async (key) => window.localStorage.getItem(prefix + key),
    set: async (key, text) => window.localStorage.setItem(prefix + key, text),
    getAllKeys: async () =>
      Object.keys(window.localStorage)
        .filter((key) => key.startsWith(prefix))
        .map((key) => key.slice(prefix.length)),
    removeMany: async (keys) => keys.forEach((key) => window.localStorage.removeItem(prefix + key)),
  };
}
