import { createKeyValueStore } from '../storage/keyValueStore';
import { createWebBackend } from '../storage/webBackend';
import type { SecureStore } from './types';

export type * from './types';

/**
 * A browser has no protected storage that outlives a restart, so this is plain local storage. The
 * browser build is for development, with made-up accounts; it isn't meant for farmers' tokens.
 */
export const secureStorage: SecureStore = createKeyValueStore(createWebBackend('secure:'));
