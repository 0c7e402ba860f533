import type { Files } from './types';

export type * from './types';

/** Files live until the page is closed, copies also lie in a store of the browser. */
const addresses = new Map<string, string>();
const openCopies = () => caches.open('documents');
const toCopyAddress = (path: string) => `/documents/${encodeURIComponent(path)}`;

function remember(path: string, content: Blob): string {
  URL.revokeObjectURL(addresses.get(path) ?? '');
  const address = URL.createObjectURL(content);
  addresses.set(path, address);
  return address;
}

const bytesOf = (base64: string) =>
  Uint8Array.from(atob(base64), (character) => character.charCodeAt(0));

export const files: Files = {
  documentDirectory: 'memory://documents',
  async writeFile(path, content, encoding) {
    remember(path, new Blob([encoding === 'base64' ? bytesOf(content) : content]));
  },
  async copyFile(from, to) {
    const content = await (await fetch(from)).blob();
    await (await openCopies()).put(toCopyAddress(to), new Response(content));
    remember(to, content);
  },
  async findFile(path) {
    // What was picked, and not copied, can be read as it is.
    const held = path.startsWith('blob:') ? path : addresses.get(path);
    if (held) {
      return held;
    }
    const copy = await (await openCopies()).match(toCopyAddress(path));
    return copy && remember(path, await copy.blob());
  },
  async listDocuments() {
    const copies = await (await openCopies()).keys();
    return copies.map(({ url }) => decodeURIComponent(new URL(url).pathname).split('/').pop()!);
  },
  async deleteFile(path) {
    URL.revokeObjectURL(addresses.get(path) ?? '');
    addresses.delete(path);
    await (await openCopies()).delete(toCopyAddress(path));
  },
  addressOf: (path) => addresses.get(path) ?? path,
};
