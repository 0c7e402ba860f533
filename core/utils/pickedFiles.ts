import type { UploadFile } from '@/core/requests';
import { files } from '@/platform/files';

import { uuid } from './uuid';

/**
 * Copies a picked file to a place of the app's own: the phone clears away those of its camera. A copy
 * takes the place of the one that has its name.
 */
export async function keepPickedFile(file: UploadFile, name?: string): Promise<UploadFile> {
  const source = (await files.findFile(file.filePath)) ?? file.filePath;
  const ending = /\.\w+$/.exec(file.fileName)?.[0] ?? '';
  const filePath = `${files.documentDirectory}/${name ?? uuid() + ending}`;
  await files.copyFile(source, filePath);
  return { ...file, filePath };
}
