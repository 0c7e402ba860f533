/*
 * Jest mock that runs the key-value store on a memory backend instead of the phone's key store.
 */
import { createKeyValueStore } from '../../storage/keyValueStore';
import { createMemoryBackend } from '../../storage/memoryBackend';
import type { SecureStore } from '../types';

export const secureStorage: SecureStore = createKeyValueStore(createMemoryBackend());
