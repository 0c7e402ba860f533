import type { FileData } from '@/components';
import { recordErrorHandler } from '@/core/errors';
import { isRefusedForGood, ServiceError } from '@/core/requests';
import { dispatchToStore, getStoreState } from '@/core/state';
import { getSession } from '@/core/state/session';
import { appStrings } from '@/core/strings';
import { showToaster } from '@/core/toasts';
import {
  forgetOfflineWork,
  keepPickedFile,
  saveDataToAsyncStoreWhenInOffline,
  sendOfflineWork,
  type WorkSender,
} from '@/core/utils';
import { files } from '@/platform/files';

import { WAITING_PHOTO_DIAGNOSED } from './actionTypes';
import { diagnosePhoto, type PhotoToDiagnose } from './diagnosePhoto';

/** Where photos wait for their diagnosis. */
const WAITING_PHOTOS = 'cropDocImageUploadData';

/** A crop that she has named waits with its photo: without it, the photo would be diagnosed as a new one. */
type WaitingPhoto = Omit<PhotoToDiagnose, 'uploadedFrom'>;

/** Waiting photos that a screen is sending, or has sent: the queue leaves them to it. */
const taken = new Set<string>();

/**
 * Keeps a photo from the moment when `farmer` takes it: it waits also while a screen sends it, so that the
 * end of the app loses nothing. Resolves to the copy, which the screen gives back with one of the two below.
 */
export async function keepPhoto(photo: WaitingPhoto, farmer = getSession()): Promise<FileData> {
  const { fileData } = photo;
  const isCopy = fileData.filePath.startsWith(files.documentDirectory);
  const copy = isCopy ? fileData : await keepPickedFile(fileData);
  taken.add(copy.filePath);
  const waiting = { ...photo, fileData: copy } satisfies WaitingPhoto;
  await saveDataToAsyncStoreWhenInOffline(WAITING_PHOTOS, waiting, copy.filePath, farmer);
  return copy;
}

/** The service has answered it. */
export const forgetPhoto = ({ filePath }: FileData, farmer = getSession()) =>
  forgetOfflineWork(WAITING_PHOTOS, filePath, farmer);

/** It found no network, or a very slow one: now it is the queue's. */
export const leavePhoto = ({ filePath }: FileData) => void taken.delete(filePath);

/** The service will never take this photo, or has answered it without a diagnosis. */
export const isFinal = (error: unknown): boolean =>
  isRefusedForGood(error) ||
  (error instanceof ServiceError && error.status === 200 && !!error.reply);

const photoSender: WorkSender<WaitingPhoto> = {
  async send(photo) {
    if (taken.has(photo.fileData.filePath)) throw new Error('A screen is sending it');
    try {
      await diagnosePhoto({
        ...photo,
        uploadedFrom: photo.cropDocId ? 'cropSelection' : 'gallery',
      });
    } catch (error) {
      recordErrorHandler(error, 'replayOfflineDiagnosis');
      throw error;
    }
  },
  isFinal,
  onSent: () => dispatchToStore(WAITING_PHOTO_DIAGNOSED()),
  onRefused() {
    showToaster(appStrings.errordiagnoseimage, 'EXTRALONG', 'TOP', 'WARNING');
    return true;
  },
};

/**
 * Sends the signed-in farmer's waiting photos. For the start of the home screen and each return of the
 * network. The answers stand in her history; none takes the place of the diagnosis that she reads.
 */
export const replayOfflineDiagnosis = async (): Promise<void> => {
  if (getStoreState()?.auth.isConnectedToNetwork === false) return;
  await sendOfflineWork(WAITING_PHOTOS, photoSender);
};
