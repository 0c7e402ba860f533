import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import type { ImageResizer } from './types';

export type * from './types';

export const imageResizer: ImageResizer = {
  async createResizedImage(path, width, height, _format, quality) {
    const context = ImageManipulator.manipulate(path);
    let image = await context.renderAsync();
    const scale = Math.min(width / image.width, height / image.height);
    if (scale < 1) {
      context.resize({
        width: Math.max(1, Math.round(image.width * scale)),
        height: Math.max(1, Math.round(image.height * scale)),
      });
      image.release();
      image = await context.renderAsync();
    }
    try {
      const { uri } = await image.saveAsync({
        format: SaveFormat.JPEG,
        compress: quality / 100,
      });
      return { uri, name: uri.split('/').pop() ?? '' };
    } finally {
      // Bitmaps of a whole photo: a cheap phone can't wait for the garbage collector.
      image.release();
      context.release();
    }
  },
};
