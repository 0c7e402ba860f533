import type { MediaItem } from '@/components/media/types';
import { apiEndpoints } from '@/core/endpoints';
import { recordErrorHandler } from '@/core/errors';
import { request, ServiceError, withFailureText, type UploadFile } from '@/core/requests';
import type { AppThunk } from '@/core/state';
import { appStrings } from '@/core/strings';

import {
  DELETE_IMAGE,
  DRAFT_DATA_TO_STORE,
  RESET_POSTED_IMAGE_DATA,
  UPLOAD_IMAGE,
  type UploadReply,
} from '../actionTypes';
import type { QuestionMedia } from '../types';

/** The service looked at the picture and turned it down; the message tells the farmer why. */
export class PictureRefused extends ServiceError {}

async function upload(
  file: UploadFile,
  options: { query?: { isBrandUser: boolean }; accessToken?: string },
): Promise<UploadReply> {
  const reply = await request<
    Partial<UploadReply> & { message?: string; coginitiveMessage?: string }
  >(apiEndpoints.uploadPostImageUrl, {
    method: 'POST',
    upload: file,
    version: '2.0',
    ...options,
  });
  if (reply?.message === 'IMAGE_INVALID') {
    throw new PictureRefused(reply.coginitiveMessage || appStrings.erroruploadimage, 200, reply);
  }
  if (!reply?.data?.length) throw new ServiceError('An upload names its media', 200, reply);
  return { ...reply, data: reply.data };
}

/** Uploads a picture or a video for the question that is being written. */
export const uploadPostedImageApi =
  (fileData: UploadFile): AppThunk<Promise<MediaItem>> =>
  async (dispatch, getState) => {
    const { selectedFarmer, appSettings } = getState().auth;
    const isBrandUser =
      !!selectedFarmer && selectedFarmer === appSettings.additionalSettings?.brandUserTypeId;
    try {
      const resData = await upload(fileData, { query: { isBrandUser } });
      dispatch(UPLOAD_IMAGE({ resData }));
      return resData.data[0]!;
    } catch (cause) {
      recordErrorHandler(cause, 'uploadPostedImageApi');
      const text = cause instanceof PictureRefused ? cause.message : appStrings.erroruploadimage;
      throw new Error(text, { cause });
    }
  };

/** Uploads the file of a question that has waited for the network, and gives its media. */
export const uploadAskPranelFileDataApi = async (
  fileData: UploadFile,
  accessToken: string,
): Promise<MediaItem[]> => (await upload(fileData, { accessToken })).data;

export const deletePostedImageApi =
  (imageUrl: string): AppThunk<Promise<void>> =>
  (dispatch) =>
    withFailureText('errordeleteimage', async () => {
      await request(apiEndpoints.deletePostedImageUrl, { method: 'DELETE', body: { imageUrl } });
      dispatch(DELETE_IMAGE());
    });

export const resetPostedImageFromStore = () => RESET_POSTED_IMAGE_DATA();

/** Keeps what was written but not sent; without any of it, nothing is kept any more. */
export const draftAskPranelData = (
  title?: string,
  description?: string,
  postedImages?: QuestionMedia[],
) =>
  DRAFT_DATA_TO_STORE({
    draftedData: title || description || postedImages ? { title, description, postedImages } : null,
  });
