import type { FileData } from '@/components';
import { logEventsIntoExternalSource } from '@/core/analytics';
import { apiEndpoints } from '@/core/endpoints';
import { fit, request, ServiceError } from '@/core/requests';
import { getSession } from '@/core/state/session';
import { files } from '@/platform/files';

import { diagnosisShape } from './shapes';
import type { Degrees, DiagnoseCropData } from './types';

export type PhotoSource = 'camera' | 'gallery' | 'cropSelection';

export interface PhotoToDiagnose {
  fileData: FileData;
  lat: Degrees;
  lon: Degrees;
  /** With `cropDocId`: the crop that the farmer has named for an earlier answer, which it completes. */
  cropId?: string;
  cropDocId?: string;
  uploadedFrom: PhotoSource;
}

/** What the upload reads the photo by. */
async function openPhoto(fileData: FileData): Promise<FileData> {
  if (!fileData.filePath.startsWith(files.documentDirectory)) return fileData;
  const filePath = await files.findFile(fileData.filePath);
  if (!filePath) throw new ServiceError('The photo is gone', 400);
  return { ...fileData, filePath };
}

/**
 * Asks the service what ails the plant. An answer that is no diagnosis is a failure. It counts also when
 * the farmer has signed out meanwhile: it stands in her history.
 */
export async function diagnosePhoto(
  { fileData, lat, lon, cropId, cropDocId, uploadedFrom }: PhotoToDiagnose,
  patience?: number,
): Promise<DiagnoseCropData> {
  const reply = await request<{ diagnosisDetails?: unknown } | null>(
    apiEndpoints.diagnoseImageWithTensorFlowUrl,
    {
      method: 'POST',
      query: {
        userId: getSession().userId,
        uploadedFrom,
        // Nobody farms at 0 degrees: it stands for no position.
        lat: lat || undefined,
        lon: lon || undefined,
        cropId: cropId || undefined,
        cropDocId: cropDocId || undefined,
      },
      version: '2.2',
      headers: { 'api-version': '2.2' },
      upload: await openPhoto(fileData),
      language: true,
      outlivesSignOut: true,
      patience,
    },
  );
  const diagnosis = fit<DiagnoseCropData>(diagnosisShape, reply);
  if (!diagnosis.cropDoctorId) {
    throw new ServiceError('The reply holds no diagnosis', 200, reply);
  }
  void logEventsIntoExternalSource(
    'cd_upload_success',
    diagnosis.cropDoctorId,
    uploadedFrom,
    'upload',
    null,
    { resultType: reply?.diagnosisDetails ? 'Detected' : 'Undetected' },
  );
  return diagnosis;
}
