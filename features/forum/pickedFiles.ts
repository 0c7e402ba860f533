import type { FileData } from '@/components';
import { startAndForget } from '@/core/requests';
import { uuid } from '@/core/utils';
import { files } from '@/platform/files';

import type { QuestionMedia } from './types';

/** Copies a picked file to a place of the app's own: the phone clears away those of its camera. */
export async function keepFile(file: FileData): Promise<QuestionMedia> {
  const source = (await files.findFile(file.filePath)) ?? file.filePath;
  const ending = /\.\w+$/.exec(file.fileName)?.[0] ?? '';
  const filePath = `${files.documentDirectory}/${uuid()}${ending}`;
  await files.copyFile(source, filePath);
  return {
    mediaUrl: filePath,
    mediaType: file.fileType.startsWith('video') ? 'video' : 'image',
    fileData: { ...file, filePath },
  };
}

/** Removes the files of media that are no longer wanted. */
export function dropFiles(media: readonly QuestionMedia[]) {
  for (const { fileData } of media) {
    if (fileData) startAndForget(files.deleteFile(fileData.filePath));
  }
}
