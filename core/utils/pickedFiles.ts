import type { UploadFile } from '@/core/requests';
import { files } from '@/platform/files';
import { storage } from '@/platform/storage';

import { uuid } from './uuid';

const MARK = 'kept-';

/**
 * Copies a picked file to a place of the app's own: the phone clears away those of its camera. A copy
 * takes the place of the one that has its name. It stays as long as a draft or waiting work names it.
 */
export async function keepPickedFile(file: UploadFile, name?: string): Promise<UploadFile> {
  const source = (await files.findFile(file.filePath)) ?? file.filePath;
  const ending = /\.\w+$/.exec(file.fileName)?.[0] ?? '';
  const filePath = `${files.documentDirectory}/${MARK}${name ?? uuid() + ending}`;
  await files.copyFile(source, filePath);
  return { ...file, filePath };
}

/** Deletes the copies that no stored record names any longer, whoever has dropped them. */
export async function dropUnusedFiles(): Promise<void> {
  // First the files: one that is copied from now on isn't among them. Speech goes with its screen,
  // unless the app ended before.
  const copies = (await files.listDocuments()).filter(
    (name) => name.startsWith(MARK) || name.endsWith('.aac'),
  );
  if (!copies.length) return;
  const keys = await storage.getAllKeys();
  const records = await Promise.all(keys.map((key) => storage.getItem(key)));
  for (const name of copies) {
    if (records.some((record) => record?.includes(name))) continue;
    await files.deleteFile(`${files.documentDirectory}/${name}`);
  }
}
