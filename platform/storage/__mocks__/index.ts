/*
 * Under Jest, records live in memory and vanish with the module.
 */
import { createKeyValueStore } from '../keyValueStore';
import { createMemoryBackend } from '../memoryBackend';

export const storage = createKeyValueStore(createMemoryBackend());
