import type { FileData } from '@/components';
import { logEventsIntoExternalSource } from '@/core/analytics';
import { apiEndpoints } from '@/core/endpoints';
import { request, ServiceError, type RequestOptions } from '@/core/requests';
import { getSession } from '@/core/state/session';

import type { Degrees, DiagnoseCropData } from './types';

export type PhotoSource = 'camera' | 'gallery' | 'cropSelection';

export interface PhotoToDiagnose {
  fileData: FileData;
  lat: Degrees;
  lon: Degrees;
  /** With `cropDocId`: the crop that the farmer has named for an earlier answer. */
  cropId?: string;
  cropDocId?: string;
  uploadedFrom: PhotoSource;
}

/** Asks the service what ails the plant. An answer that is no diagnosis is a failure. */
export async function diagnosePhoto(
  { fileData, lat, lon, cropId, cropDocId, uploadedFrom }: PhotoToDiagnose,
  options?: Pick<RequestOptions, 'outlivesSignOut'>,
): Promise<DiagnoseCropData> {
  const diagnosis = await request<DiagnoseCropData | null>(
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
      upload: fileData,
      language: true,
      ...options,
    },
  );
  if (!diagnosis?.cropDoctorId) {
    throw new ServiceError('The reply holds no diagnosis', 200, diagnosis);
  }
  void logEventsIntoExternalSource(
    'cd_upload_success',
    diagnosis.cropDoctorId,
    uploadedFrom,
    'upload',
    null,
    { resultType: diagnosis.diagnosisDetails ? 'Detected' : 'Undetected' },
  );
  return diagnosis;
}
