import * as SecureStore from 'expo-secure-store';
import { createQueue } from '../queue';
import type { SecureStore as SecureStoreContract } from './types';

export type * from './types';

const enqueue = createQueue();

export const secureStorage: SecureStoreContract = {
  // The phone's key store can refuse for a moment. Or its key is gone (a restored backup, a changed
  // screen lock): the text is lost then, and the user signs in again.
  getItem: (key) => {
    const read = () => SecureStore.getItemAsync(key);
    return enqueue(() =>
      read()
        .catch(read)
        .catch(() => null),
    );
  },
  setItem: (key, text) => enqueue(() => SecureStore.setItemAsync(key, text)),
  removeItem: (key) => enqueue(() => SecureStore.deleteItemAsync(key)),
};
