import AsyncStorage from '@react-native-async-storage/async-storage';
import { createKeyValueStore } from './keyValueStore';
import type { KeyValueStore } from './types';

export type * from './types';

export const storage: KeyValueStore = createKeyValueStore({
  get: (key) => AsyncStorage.getItem(key),
  set: (key, text) => AsyncStorage.setItem(key, text),
  getAllKeys: async () => [...(await AsyncStorage.getAllKeys())],
  removeMany: (keys) => AsyncStorage.multiRemove([...keys]),
});
