import { File, Paths } from 'expo-file-system';
import type { Files } from './types';

export type * from './types';

export const files: Files = {
  get documentDirectory() {
    return Paths.document.uri.replace(/\/$/, '');
  },
  async writeFile(path, content, encoding) {
    new File(path).write(content, { encoding });
  },
  copyFile: (from, to) => new File(from).copy(new File(to), { overwrite: true }),
  findFile: async (path) => (new File(path).exists ? path : undefined),
  listDocuments: async () => Paths.document.list().map(({ name }) => name),
  async deleteFile(path) {
    const file = new File(path);
    if (file.exists) {
      file.delete();
    }
  },
  addressOf: (path) => path,
};
