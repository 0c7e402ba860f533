import { requireOptionalNativeModule } from 'expo';
import type { WebPages } from './types';

export type * from './types';

export const webPages: WebPages = {
  // Absent in Expo Go and wherever else the app's own native code isn't built in.
  forgetAll: async () => requireOptionalNativeModule<WebPages>('WebPages')?.forgetAll(),
};
