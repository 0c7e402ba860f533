import type { ImageResizer } from './types';

export type * from './types';

async function decode(path: string): Promise<HTMLImageElement> {
  const image = new Image();
  image.crossOrigin = 'anonymous';
  image.src = path;
  await image.decode();
  return image;
}

export const imageResizer: ImageResizer = {
  async createResizedImage(path, width, height, _format, quality) {
    const image = await decode(path);
    const scale = Math.min(1, width / image.naturalWidth, height / image.naturalHeight);
    const canvas = document.createElement('canvas');
    canvas.width = Math.max(1, Math.round(image.naturalWidth * scale));
    canvas.height = Math.max(1, Math.round(image.naturalHeight * scale));
    canvas.getContext('2d')?.drawImage(image, 0, 0, canvas.width, canvas.height);
    const jpeg = await new Promise<Blob | null>((resolve) =>
      canvas.toBlob(resolve, 'image/jpeg', quality / 100),
    );
    if (!jpeg) {
      throw new Error('The picture could not be encoded');
    }
    const name = `${crypto.randomUUID()}.jpg`;
    return { uri: `${URL.createObjectURL(jpeg)}#/${name}`, name };
  },
};
