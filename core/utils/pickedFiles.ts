import type { UploadFile } from '@/core/requests';
import { files } from '@/platform/files';

import { uuid } from './uuid';

/** Copies a picked file to a place of the app's own: the phone clears away those of its camera. */
export async function keepPickedFile(file: UploadFile): Promise<UploadFile> {
  const source = (await files.findFile(file.filePath)) ?? file.filePath;
  const ending = /\.\w+$/.exec(file.fileName)?.[0] ?? '';
  const filePath = `${files.documentDirectory}/${uuid()}${ending}`;
  await files.copyFile(source, filePath);
  return { ...file, filePath };
}
