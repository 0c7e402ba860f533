import { useState } from 'react';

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

/** Sends a photo for its diagnosis and tells how far it is; a failure is told in a toast. */
export function usePhotoUpload() {
  const dispatch = useAppDispatch();
  const [upload, setUpload] = useState<Upload>();

  /** Resolves to whether there is a diagnosis. */
  const uploadCropImageHandler = async (
    ...photo: Parameters<typeof diagnoseCropApi>
  ): Promise<boolean> => {
    const [{ filePath }] = photo;
    setUpload({ filePath, isAnalyzing: false });
    const timer = setTimeout(() => setUpload({ filePath, isAnalyzing: true }), UPLOAD_MS);
    try {
      await dispatch(diagnoseCropApi(...photo));
      return true;
    } catch (error) {
      showToaster((error as Error).message, 'EXTRALONG', 'TOP', 'WARNING');
      return false;
    } finally {
      clearTimeout(timer);
      setUpload(undefined);
    }
  };

  return { upload, uploadCropImageHandler };
}
