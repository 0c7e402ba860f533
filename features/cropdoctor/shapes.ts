/*
 * Sample values that describe the service's answers, for `fit` to bring an answer into a form the
 * screens can read without checking each field. A list holds one sample entry that stands for all
 * its entries.
 */
import { cropShape } from '@/components';
import type { Shape } from '@/core/requests';
import { diseaseShape } from '@/features/advisory';

import type {
  CropDocResult,
  CropDocResultResponse,
  DiagnoseCropData,
  MapDetails,
  SharedCropDocResultData,
} from './types';

export const diagnosisShape: Shape<DiagnoseCropData> = {
  cropDoctorId: '',
  imageUrl: '',
  diagnosisDetails: [
    {
      id: '',
      causeDescription: '',
      diseaseCauses: [{ name: '', causeCategories: [{ type: '' }] }],
    },
  ],
  crops: [cropShape],
  responseData: { cognitiveMessage: '', customVisionTags: [''] },
};

export const historyShape: Shape<CropDocResult> = {
  id: '',
  imageUrl: '',
  createdOn: '',
  updateMsg: '',
  suggestion: '',
  diagnosisDetails: [{ diseaseId: '', causeInfo: [{ name: '' }], description: '' }],
};

/**
 * In the metrics 0 means not measured or not known, so a missing number and a reported 0 read
 * alike.
 */
export const resultShape: Shape<CropDocResultResponse> = {
  uploadedImage: '',
  suggestedMessage: '',
  metricStress: { plotId: '', estimatedStress: 0, estimatedCropArea: 0 },
  diseaseDetails: [diseaseShape],
};

export const sharedResultShape: Shape<SharedCropDocResultData> = {
  uploadedImage: '',
  diseaseDetails: [
    { diseaseId: '', diseaseCauseName: '', diseaseCauseType: '', causeDescription: '' },
  ],
};

/**
 * The position is NaN because 0 would be a real place on the map. NaN never equals itself, so test
 * for it with `Number.isNaN`. The deltas have a usable span instead.
 */
export const plotShape: Shape<MapDetails> = {
  areaUnit: '',
  input_Latitude: NaN,
  input_Langitude: NaN,
  latitudeDelta: 0.01,
  longitudeDelta: 0.01,
  plotBoundaryJson: '',
};
