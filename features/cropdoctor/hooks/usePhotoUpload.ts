import { useState } from 'react';

import { useOneAtATime } from '@/components';
import { useAppDispatch } from '@/core/state';
import { showToaster } from '@/core/toasts';

import { diagnoseCropApi } from '../actions';

const UPLOAD_MS = 2000;

/** The photo that is on its way. */
export interface Upload {
  filePath: string;
  /** It should have arrived by now. */
  isAnalyzing: boolean;
}

type Photo = Parameters<typeof diagnoseCropApi>;

/** Sends a photo for its diagnosis and tells how far it is; a failure is told in a toast. */
export function usePhotoUpload() {
  const dispatch = useAppDispatch();
  const [upload, setUpload] = useState<Upload>();
  const [isBusy, uploadOnce] = useOneAtATime();

  /** `choose` gives the photo, or none when she has changed her mind. Another one has to wait. */
  const uploadCropImageHandler = (
    choose: () => Promise<Photo | undefined>,
    onDiagnosed?: (filePath: string) => void,
  ) =>
    uploadOnce(async () => {
      const photo = await choose();
      if (!photo) return;
      const [{ filePath }] = photo;
      setUpload({ filePath, isAnalyzing: false });
      const timer = setTimeout(() => setUpload({ filePath, isAnalyzing: true }), UPLOAD_MS);
      try {
        await dispatch(diagnoseCropApi(...photo));
        onDiagnosed?.(filePath);
      } catch (error) {
        showToaster((error as Error).message, 'EXTRALONG', 'TOP', 'WARNING');
      }
      clearTimeout(timer);
      setUpload(undefined);
    });

  return { upload, isBusy, uploadCropImageHandler };
}
