import type { MediaItem } from '@/components/media/types';
import { apiEndpoints } from '@/core/endpoints';
import { recordErrorHandler } from '@/core/errors';
import {
  isRefusedForGood,
  request,
  ServiceError,
  withFailureText,
  type UploadFile,
} from '@/core/requests';
import type { AppThunk } from '@/core/state';
import { appStrings } from '@/core/strings';
import { showToaster } from '@/core/toasts';
import { files } from '@/platform/files';

import type { QuestionMedia } from '../types';

/** The file can't be attached, now or later; the message tells the farmer why. */
class PictureRefused extends ServiceError {}

interface UploadReply {
  data?: MediaItem[];
  message?: string;
  coginitiveMessage?: string;
}

async function send(file: UploadFile, isBrandUser: boolean): Promise<MediaItem> {
  const filePath = await files.findFile(file.filePath);
  if (!filePath) throw new PictureRefused(appStrings.erroruploadimage, 410);
  const reply = await request<UploadReply | null>(apiEndpoints.uploadPostImageUrl, {
    method: 'POST',
    upload: { ...file, filePath },
    query: { isBrandUser },
    version: '2.0',
  }).catch((error: ServiceError) => {
    if (!isRefusedForGood(error)) throw error;
    throw new PictureRefused(appStrings.erroruploadimage, error.status, error.reply);
  });
  if (reply?.message === 'IMAGE_INVALID') {
    throw new PictureRefused(reply.coginitiveMessage || appStrings.erroruploadimage, 200, reply);
  }
  const media = reply?.data?.[0];
  if (!media) throw new ServiceError('An upload names its media', 200, reply);
  return media;
}

/** By the file: it goes once, whether its composer, a submit or the replay asks for it first. */
const uploads = new Map<string, Promise<MediaItem>>();

const upload =
  (file: UploadFile): AppThunk<Promise<MediaItem>> =>
  (_dispatch, getState) => {
    const known = uploads.get(file.filePath);
    if (known) return known;
    const { selectedFarmer, appSettings } = getState().auth;
    const brandUserType = appSettings.additionalSettings?.brandUserTypeId;
    const begun = send(file, !!selectedFarmer && selectedFarmer === brandUserType);
    uploads.set(file.filePath, begun);
    begun.catch(() => uploads.delete(file.filePath));
    return begun;
  };

/** Uploads a picture or a video for the question that is being written. */
export const uploadPostedImageApi =
  (file: UploadFile): AppThunk<Promise<MediaItem>> =>
  async (dispatch) => {
    try {
      return await dispatch(upload(file));
    } catch (cause) {
      recordErrorHandler(cause, 'uploadPostedImageApi');
      const text = cause instanceof PictureRefused ? cause.message : appStrings.erroruploadimage;
      throw new Error(text, { cause });
    }
  };

/** What the service has for the media of a question: themselves, or what their files become there. */
export const uploadMedia =
  (media: readonly QuestionMedia[]): AppThunk<Promise<MediaItem[]>> =>
  async (dispatch) => {
    const uploaded: MediaItem[] = [];
    for (const { fileData, ...item } of media) {
      try {
        uploaded.push(fileData ? await dispatch(upload(fileData)) : item);
      } catch (error) {
        if (!(error instanceof PictureRefused)) throw error;
        // The question itself can still be answered.
        showToaster(error.message, 'EXTRALONG', 'TOP', 'ERROR');
      }
    }
    return uploaded;
  };

export const deletePostedImageApi = (imageUrl: string): Promise<void> =>
  withFailureText('errordeleteimage', async () => {
    await request(apiEndpoints.deletePostedImageUrl, { method: 'DELETE', body: { imageUrl } });
  });
