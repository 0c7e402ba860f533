import type { TextBackend } from './keyValueStore';

/** Texts that live as long as the program; for tests. */
export function createMemoryBackend(): TextBackend {
  const texts = new Map<string, string>();
  return {
    get: async (key) => texts.get(key) ?? null,
    set: async (key, text) => void texts.set(key, text),
    getAllKeys: async () => [...texts.keys()],
    removeMany: async (keys) => keys.forEach((key) => texts.delete(key)),
  };
}
