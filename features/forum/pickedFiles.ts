import type { FileData } from '@/components';
import { startAndForget } from '@/core/requests';
import { keepPickedFile } from '@/core/utils';
import { files } from '@/platform/files';

import type { QuestionMedia } from './types';

/** Copies a picked file, as media of a question. */
export async function keepFile(file: FileData, name?: string): Promise<QuestionMedia> {
  const fileData = await keepPickedFile(file, name);
  return {
    mediaUrl: fileData.filePath,
    mediaType: file.fileType.startsWith('video') ? 'video' : 'image',
    fileData,
  };
}

/** Removes the files of media that are no longer wanted. */
export function dropFiles(media: readonly QuestionMedia[]) {
  for (const { fileData } of media) {
    if (fileData) startAndForget(files.deleteFile(fileData.filePath));
  }
}
