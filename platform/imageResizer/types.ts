export interface ResizedImage {
  uri: string;
  name: string;
}

export interface ImageResizer {
  /**
   * Re-encodes the picture, fitted into width and height with its proportions kept. A picture that
   * is smaller already keeps its size. `quality` is a percentage. Rejects when it can't be read.
   */
  createResizedImage(
    path: string,
    width: number,
    height: number,
    format: 'JPEG',
    quality: number,
  ): Promise<ResizedImage>;
}
