export interface ImageCache {
  /** Fetches pictures ahead so that they are there when drawn. Failures are ignored. */
  preload(urls: readonly string[]): void;
}
