import type { FileData } from '@/components';
import { recordErrorHandler } from '@/core/errors';
import { ServiceError, startAndForget } from '@/core/requests';
import { getStoreState } from '@/core/state';
import { getSession } from '@/core/state/session';
import { appStrings } from '@/core/strings';
import { showToaster } from '@/core/toasts';
import {
  forgetOfflineWork,
  saveDataToAsyncStoreWhenInOffline,
  sendOfflineWork,
} from '@/core/utils';
import { files } from '@/platform/files';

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
  await files.copyFile(fileData.filePath, filePath);
  saveDataToAsyncStoreWhenInOffline(
    WAITING_PHOTOS,
    { fileData: { ...fileData, filePath }, lat, lon } satisfies WaitingPhoto,
    filePath,
    farmer,
  );
}

/** The farmer has sent the photo again herself. */
export function forgetPhoto({ filePath }: FileData): void {
  const copy = getPlace(filePath);
  forgetOfflineWork(WAITING_PHOTOS, copy);
  startAndForget(files.deleteFile(copy));
}

/** The service will never take this photo, or has answered it without a diagnosis. */
const isFinal = (error: unknown) =>
  error instanceof ServiceError &&
  ([400, 413, 415, 422].includes(error.status) || (error.status === 200 && !!error.reply));

async function sendPhoto({ fileData, lat, lon }: WaitingPhoto): Promise<void> {
  const filePath = await files.findFile(fileData.filePath);
  try {
    if (!filePath) throw new ServiceError('The photo is gone', 400);
    await diagnosePhoto({
      fileData: { ...fileData, filePath },
      lat,
      lon,
      uploadedFrom: 'gallery',
    });
  } catch (error) {
    recordErrorHandler(error, 'replayOfflineDiagnosis');
    if (!isFinal(error)) throw error;
    showToaster(appStrings.errordiagnoseimage, 'EXTRALONG', 'TOP', 'WARNING');
  }
  await files.deleteFile(fileData.filePath).catch(() => undefined);
}

/**
 * Sends the signed-in farmer's waiting photos. For the start of the home screen and each return of the
 * network. The answers stand in her history; none takes the place of the diagnosis that she reads.
 */
export const replayOfflineDiagnosis = async (): Promise<void> => {
  if (getStoreState()?.auth.isConnectedToNetwork === false) return;
  await sendOfflineWork(WAITING_PHOTOS, sendPhoto);
};
