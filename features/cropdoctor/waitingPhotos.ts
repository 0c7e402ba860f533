import type { FileData } from '@/components';
import { recordErrorHandler } from '@/core/errors';
import { isRefusedForGood, ServiceError, startAndForget } from '@/core/requests';
import { dispatchToStore, getStoreState } from '@/core/state';
import { getSession } from '@/core/state/session';
import { appStrings } from '@/core/strings';
import { showToaster } from '@/core/toasts';
import {
  forgetOfflineWork,
  saveDataToAsyncStoreWhenInOffline,
  sendOfflineWork,
  type WorkSender,
} from '@/core/utils';
import { files } from '@/platform/files';

import { WAITING_PHOTO_DIAGNOSED } from './actionTypes';
import { diagnosePhoto } from './diagnosePhoto';
import type { Degrees } from './types';

/** Where photos wait for the network. */
const WAITING_PHOTOS = 'cropDocImageUploadData';

interface WaitingPhoto {
  fileData: FileData;
  lat: Degrees;
  lon: Degrees;
}

/** The same photo has the same place, however often it is tried. */
const getPlace = (filePath: string) =>
  `${files.documentDirectory}/${filePath.replace(/[^\w.]+/g, '-').slice(-150)}`;

/**
 * Keeps a photo for later, in a file of the app's own: the phone clears away those of its camera.
 * `farmer` has taken it; another one may have signed in since.
 */
export async function keepPhoto(
  { fileData, lat, lon }: WaitingPhoto,
  farmer = getSession(),
): Promise<void> {
  const filePath = getPlace(fileData.filePath);
  try {
    await files.copyFile(fileData.filePath, filePath);
    await saveDataToAsyncStoreWhenInOffline(
      WAITING_PHOTOS,
      { fileData: { ...fileData, filePath }, lat, lon } satisfies WaitingPhoto,
      filePath,
      farmer,
    );
  } catch (error) {
    // The phone is full: half a photo would only fill it more.
    startAndForget(files.deleteFile(filePath));
    throw error;
  }
}

/** The farmer has sent the photo again herself. */
export function forgetPhoto({ filePath }: FileData): void {
  const copy = getPlace(filePath);
  forgetOfflineWork(WAITING_PHOTOS, copy);
  startAndForget(files.deleteFile(copy));
}

const dropPhoto = ({ fileData }: WaitingPhoto) =>
  startAndForget(files.deleteFile(fileData.filePath));

const photoSender: WorkSender<WaitingPhoto> = {
  async send({ fileData, lat, lon }) {
    try {
      const filePath = await files.findFile(fileData.filePath);
      if (!filePath) throw new ServiceError('The photo is gone', 400);
      await diagnosePhoto(
        { fileData: { ...fileData, filePath }, lat, lon, uploadedFrom: 'gallery' },
        { outlivesSignOut: true },
      );
    } catch (error) {
      recordErrorHandler(error, 'replayOfflineDiagnosis');
      throw error;
    }
  },
  /** The service will never take this photo, or has answered it without a diagnosis. */
  isFinal: (error) =>
    isRefusedForGood(error) ||
    (error instanceof ServiceError && error.status === 200 && !!error.reply),
  onSent(photo) {
    dropPhoto(photo);
    dispatchToStore(WAITING_PHOTO_DIAGNOSED());
  },
  onRefused(photo) {
    dropPhoto(photo);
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
