import { Image } from 'expo-image';
import type { ImageCache } from './types';

export type * from './types';

/** Serves the browser too. Pictures go to the disk only: a cheap phone has little memory to spare. */
export const imageCache: ImageCache = {
  preload: (urls) => {
    const known = urls.filter(Boolean);
    if (known.length > 0) {
      Image.prefetch(known, 'disk').catch(() => undefined);
    }
  },
};
