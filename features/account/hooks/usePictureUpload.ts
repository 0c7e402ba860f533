import { useEffect, useRef, useState } from 'react';

import { openGalleryToSelectImageHandler, useOneAtATime } from '@/components';
import { useAppDispatch, useAppSelector } from '@/core/state';

import { resetUploadedImageFromStore } from '../actions/flags';
import { uploadUserProfilePicApi } from '../actions/profile';

/**
 * The picture of a profile editor: the farmer's own, or the one that she has uploaded and not saved
 * yet. Such a one is forgotten when the editor closes.
 */
export function usePictureUpload() {
  const dispatch = useAppDispatch();
  const ownPicture = useAppSelector(({ auth }) => auth.profilePic);
  const uploaded = useAppSelector(({ auth }) => auth.uploadedProfilePicUrl);
  const compress = useAppSelector(({ auth }) => auth.appSettings.imageCompressFlag ?? true);
  const quality = useAppSelector(({ auth }) => auth.appSettings.imageQuality ?? 50);
  const [isUploading, setIsUploading] = useState(false);
  const [, uploadOnce] = useOneAtATime();
  const isOpen = useRef(false);

  useEffect(() => {
    isOpen.current = true;
    // The app may have been ended with an editor open.
    dispatch(resetUploadedImageFromStore());
    return () => {
      isOpen.current = false;
      dispatch(resetUploadedImageFromStore());
    };
  }, [dispatch]);

  const pickAndUpload = async () => {
    const picture = await openGalleryToSelectImageHandler(compress, quality);
    if (!picture || !isOpen.current) return;
    setIsUploading(true);
    try {
      await dispatch(uploadUserProfilePicApi(picture));
      if (!isOpen.current) dispatch(resetUploadedImageFromStore());
    } finally {
      setIsUploading(false);
    }
  };

  const uploadUserProfilePicHandler = () => uploadOnce(pickAndUpload);

  return {
    picture: uploaded || ownPicture,
    isUploading,
    uploadUserProfilePicHandler,
    forgetUpload: () => dispatch(resetUploadedImageFromStore()),
  };
}
