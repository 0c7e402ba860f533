/*
 * Turns a backend of plain texts into a store of JSON records. Every operation goes through one
 * queue, so the read and the write of a merge or an update form a single step that no other call
 * of this store can split. What `setJson`, `mergeJson` and `removeMany` are given is copied or
 * made into text before it is queued, so callers may change it straight afterwards.
 */
import { createQueue } from '../queue';
import type { KeyValueStore } from './types';

/** What a platform has to bring: plain texts under keys. */
export interface TextBackend {
  get(key: string): Promise<string | null>;
  set(key: string, text: string): Promise<void>;
  getAllKeys(): Promise<string[]>;
  removeMany(keys: readonly string[]): Promise<void>;
}

type JsonRecord = Record<string, unknown>;

const isRecord = (value: unknown): value is JsonRecord =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/**
 * Broken text counts as missing, so a damaged record can be written over instead of failing each
 * read.
 */
function parse(text: string | null): unknown {
  if (text === null) {
    return null;
  }
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
}

/**
 * With {a: 1, b: {c: 2, d: 3}} stored, the fields {b: {c: 5}} give {a: 1, b: {c: 5, d: 3}}.
 */
function merge(stored: unknown, fields: unknown): unknown {
  if (!isRecord(stored) || !isRecord(fields)) {
    return fields;
  }
  const merged = Object.entries(fields)
    .filter(([, value]) => value !== undefined)
    .map(([key, value]) => [key, merge(stored[key], value)]);
  return { ...stored, ...Object.fromEntries(merged) };
}

/** JSON has no text for undefined; such a value is kept as null. */
const toText = (value: unknown) => JSON.stringify(value) ?? 'null';

export function createKeyValueStore(backend: TextBackend): KeyValueStore {
  const enqueue = createQueue();

  return {
    getItem: (key) => enqueue(() => backend.get(key)),
    setItem: (key, text) => enqueue(() => backend.set(key, text)),
    removeItem: (key) => enqueue(() => backend.removeMany([key])),

    getJson: <T>(key: string) => enqueue(async () => parse(await backend.get(key)) as T | null),
    // The text is made at once, so that a later change of the record doesn't slip in.
    setJson: async (key, value) => {
      const text = toText(value);
      return enqueue(() => backend.set(key, text));
    },
    mergeJson: async (key, fields) => {
      // The round trip through text copies the fields deeply and drops undefined ones, so those
      // leave the stored values alone.
      const copy: unknown = JSON.parse(toText(fields));
      return enqueue(async () =>
        backend.set(key, toText(merge(parse(await backend.get(key)), copy))),
      );
    },
    updateJson: <T>(key: string, change: (stored: T | null) => T) =>
      enqueue(async () =>
        backend.set(key, toText(change(parse(await backend.get(key)) as T | null))),
      ),

    getAllKeys: () => enqueue(() => backend.getAllKeys()),
    removeMany: async (keys) => {
      const copy = [...keys];
      return enqueue(() => backend.removeMany(copy));
    },
  };
}
