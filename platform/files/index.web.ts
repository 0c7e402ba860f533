import type { Files } from './types';

export type * from './types';

/** Files live until the page is closed. */
const addresses = new Map<string, string>();

const bytesOf = (base64: string) =>
  Uint8Array.from(atob(base64), (character) => character.charCodeAt(0));

export const files: Files = {
  documentDirectory: 'memory://documents',
  async writeFile(path, content, encoding) {
    const old = addresses.get(path);
    const blob = new Blob([encoding === 'base64' ? bytesOf(content) : content]);
    addresses.set(path, URL.createObjectURL(blob));
    if (old) {
      URL.revokeObjectURL(old);
    }
  },
  async deleteFile(path) {
    URL.revokeObjectURL(addresses.get(path) ?? '');
    addresses.delete(path);
  },
  addressOf: (path) => addresses.get(path) ?? path,
};
