import { createAction } from '@reduxjs/toolkit';

import type { DiesaseInfo } from '@/features/advisory';

import type {
  CropDocResult,
  CropDocResultResponse,
  DiagnoseCropData,
  MapDetails,
  UploadedImageData,
} from './types';

/** Every change of the `cropDoctor` slice. */
export const DIAGNOSE_CROP_IMAGE = createAction<{
  diagnoseData: DiagnoseCropData;
  uploadImageData: UploadedImageData;
}>('DIAGNOSE_CROP_IMAGE');
export const GET_DIAGNOSE_DISEASE_DATA = createAction<{ diagnoseDiseaseData: DiesaseInfo[] }>(
  'GET_DIAGNOSE_DISEASE_DATA',
);
export const GET_CROP_DOCTOR_RESULTS = createAction<{
  /** One page; the first one replaces the list. */
  cropDocResults: CropDocResult[];
  pageRefresh: boolean;
}>('GET_CROP_DOCTOR_RESULTS');
/** A photo has joined the farmer's diagnoses, but isn't the one that she looks at. */
export const WAITING_PHOTO_DIAGNOSED = createAction('WAITING_PHOTO_DIAGNOSED');
/** The service knows that the farmer has opened a diagnosis. */
export const UPDATE_CROPDOC_READ = createAction('UPDATE_CROPDOC_READ');
export const GET_USER_MAP = createAction<{ data: MapDetails }>('GET_USER_MAP');
export const UPDATE_AUDIO_STATUS = createAction<{ index: number; status: boolean }>(
  'UPDATE_AUDIO_STATUS',
);
export const REMOVE_DIAGNOSIS_DATA = createAction('REMOVE_DIAGNOSIS_DATA');
export const CROPDOC_RESULT_RESPONSE = createAction<{ cropDocResponse: CropDocResultResponse }>(
  'CROPDOC_RESULT_RESPONSE',
);
