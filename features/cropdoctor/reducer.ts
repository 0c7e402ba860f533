import { createReducer } from '@reduxjs/toolkit';

import { USER_DATA_CLEARED } from '@/core/state/userData';

import type { CropDoctorState } from './types';

const initialState: CropDoctorState = {
  diagnoseCropData: null,
  uploadedImageData: null,
  diagnoseDiseaseData: [],
  cropDocResults: [],
  mapDetails: null,
  currentAudioPlayIndex: 0,
  currentAudioPlayStatus: false,
  cropDocResultResponse: null,
};

export const cropDoctorReducer = createReducer(initialState, (builder) => {
  builder.addCase(USER_DATA_CLEARED, () => initialState);
});
