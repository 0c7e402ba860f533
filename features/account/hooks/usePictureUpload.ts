/*
 * Opens the gallery, uploads what was picked and hands the result to onUploaded. Picking and
 * uploading form one run of uploadOnce, while isUploading covers only the upload, so it stays
 * false while the gallery is open.
 */
import { useState } from 'react';

import { openGalleryToSelectImageHandler, useOneAtATime } from '@/components';
import { useAppDispatch, useAppSelector } from '@/core/state';

import { uploadUserProfilePicApi } from '../actions/profile';

/** Lets the farmer pick a picture for her profile and uploads it. It counts once the profile is saved. */
export function usePictureUpload(onUploaded: (picture: string) => void) {
  const dispatch = useAppDispatch();
  const compress = useAppSelector(({ auth }) => auth.appSettings.imageCompressFlag ?? true);
  const quality = useAppSelector(({ auth }) => auth.appSettings.imageQuality ?? 50);
  const [isUploading, setIsUploading] = useState(false);
  const [, uploadOnce] = useOneAtATime();

  const uploadUserProfilePicHandler = () =>
    uploadOnce(async (signal) => {
      const picked = await openGalleryToSelectImageHandler(compress, quality);
      if (!picked) return;
      setIsUploading(true);
      try {
        onUploaded(await dispatch(uploadUserProfilePicApi(picked, signal)));
      } finally {
        // Runs after a failure too, so the flag cannot stay true. The error itself still goes on
        // to uploadOnce.
        setIsUploading(false);
      }
    });

  return { isUploading, uploadUserProfilePicHandler };
}
