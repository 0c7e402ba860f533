import { Asset } from 'expo-asset';
import type { Sound } from './types';

export type * from './types';

export const sound: Sound = {
  play(source) {
    const address = typeof source === 'string' ? source : Asset.fromModule(source).uri;
    new Audio(address).play().catch(() => undefined);
  },
};
