import { Platform } from 'react-native';

import { recordErrorHandler } from '@/core/errors';
import type { UploadFile } from '@/core/requests';
import { appStrings, type StringKey } from '@/core/strings';
import { showToaster } from '@/core/toasts';
import { imageResizer, type ResizedImage } from '@/platform/imageResizer';
import { mediaPicker, type PickedMedia } from '@/platform/mediaPicker';
import { uxcam } from '@/platform/uxcam';

/** A picked file as the uploads take it. */
export type FileData = UploadFile;

type Source = 'openCamera' | 'openPicker';

const getFileName = (path: string) => path.split('/').pop() ?? '';

/** Only Android's uploads want the address with its scheme. */
const getFilePath = (path: string) =>
  Platform.OS === 'android' ? path : path.replace(/^file:\/\//, '');

const toFileData = ({ path, mime }: Pick<PickedMedia, 'path' | 'mime'>): FileData => ({
  fileName: getFileName(path),
  fileType: mime,
  filePath: getFilePath(path),
});

/** The session's recording goes on while the picker, another app, is in front. */
async function duringBreak<Result>(pick: () => Promise<Result>): Promise<Result> {
  uxcam.allowShortBreakForAnotherApp(true);
  try {
    return await pick();
  } finally {
    uxcam.allowShortBreakForAnotherApp(false);
  }
}

/** Failing, refusing the permission and closing the picker all end in the same short note. */
async function orNote(
  name: string,
  note: StringKey,
  pick: () => Promise<FileData | undefined>,
): Promise<FileData | undefined> {
  try {
    return await pick();
  } catch (error) {
    recordErrorHandler(error, name);
    showToaster(appStrings[note], 'LONG', 'TOP', 'NOTE');
    return undefined;
  }
}

/** Re-encodes a picture of the phone as JPEG. `quality` is a percentage. False when it can't be. */
export async function resizeImageHandler(
  address: string,
  width: number,
  height: number,
  quality: number,
): Promise<ResizedImage | false> {
  try {
    return await imageResizer.createResizedImage(address, width, height, 'JPEG', quality);
  } catch (error) {
    recordErrorHandler(error, 'resizeImageHandler');
    return false;
  }
}

/** Re-encodes the photo where the service wants it so; one that can't be is used as it is. */
async function toPhotoFile(
  name: string,
  { path, mime, width, height, size }: Omit<PickedMedia, 'duration'>,
  compress: boolean,
  quality: number,
): Promise<FileData> {
  const file = toFileData({ path, mime });
  if (!compress) return file;
  const smaller = await resizeImageHandler(path, width, height, quality);
  if (smaller) {
    return { ...file, fileName: smaller.name, filePath: getFilePath(smaller.uri) };
  }
  recordErrorHandler(
    { message: `Error from ${name} -${size}` },
    `Image Compression failed in ${name}`,
  );
  return file;
}

const pickImage = (
  name: string,
  note: StringKey,
  source: Source,
  compress: boolean,
  quality: number,
  place?: string,
) =>
  orNote(name, note, async () => {
    const options = { mediaType: 'photo', cropping: true, compressImageQuality: 1, place } as const;
    const picture = await duringBreak(() => mediaPicker[source](options));
    return toPhotoFile(name, picture, compress, quality);
  });

const pickVideo = (name: string, note: StringKey, source: Source, limit: number) =>
  orNote(name, note, async () => {
    const video = await duringBreak(() => mediaPicker[source]({ mediaType: 'video' }));
    if (video.duration > limit * 1000) {
      const { warningvideodurationexceeded1, warningvideodurationexceeded2 } = appStrings;
      showToaster(
        `${warningvideodurationexceeded1}${limit}${warningvideodurationexceeded2}`,
        'LONG',
        'TOP',
        'WARNING',
      );
      return undefined;
    }
    return toFileData(video);
  });

/*
 * The four pickers. None of them fails: without a file they have told the user why. They report the
 * visit to the outside picker to the session recording themselves.
 */

/**
 * `compress` and `quality` (a percentage) are settings of the service. `place` says what the photo is
 * for: `takeLostImageHandler` looks there for it when Android has ended the app meanwhile.
 */
export const openCameraToCaptureImageHandler = (
  compress: boolean,
  quality: number,
  place?: string,
) =>
  pickImage(
    'openCameraToCaptureImageHandler',
    'noteimagecapture',
    'openCamera',
    compress,
    quality,
    place,
  );

export async function takeLostImageHandler(
  compress: boolean,
  quality: number,
  place: string,
): Promise<FileData | undefined> {
  const path = await mediaPicker.takeLostPhoto(place);
  if (!path) return undefined;
  const photo = { path, mime: 'image/jpeg', width: Infinity, height: Infinity, size: 0 };
  return toPhotoFile('takeLostImageHandler', photo, compress, quality);
}

export const openGalleryToSelectImageHandler = (compress: boolean, quality: number) =>
  pickImage(
    'openGalleryToSelectImageHandler',
    'noteimageselection',
    'openPicker',
    compress,
    quality,
  );

/** `limit` is the longest video in seconds. */
export const openCameraToCaptureVideoHandler = (limit: number) =>
  pickVideo('openCameraToCaptureVideoHandler', 'notevideocapture', 'openCamera', limit);

export const openGalleryToSelectVideoHandler = (limit: number) =>
  pickVideo('openGalleryToSelectVideoHandler', 'notevideoselection', 'openPicker', limit);
