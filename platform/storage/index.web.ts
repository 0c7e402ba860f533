import { createKeyValueStore } from './keyValueStore';
import { createWebBackend } from './webBackend';
import type { KeyValueStore } from './types';

export type * from './types';

export const storage: KeyValueStore = createKeyValueStore(createWebBackend('store:'));
