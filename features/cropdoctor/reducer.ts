/*
 * Holds the crop doctor's part of the store: the diagnosis on show with its photo, the farmer's
 * list of earlier results, and which card speaks. Screens read it through selectors, and clearing
 * the user's data puts everything back to the start.
 */
import { createReducer } from '@reduxjs/toolkit';

import { USER_DATA_CLEARED } from '@/core/state/userData';

import * as actions from './actionTypes';
import type { CropDoctorState } from './types';

const initialState: CropDoctorState = {
  diagnoseCropData: null,
  uploadedImageData: null,
  diagnoseDiseaseData: [],
  cropDocResults: [],
  newDiagnoses: 0,
  mapDetails: null,
  currentAudioPlayIndex: 0,
  currentAudioPlayStatus: false,
  cropDocResultResponse: null,
};

export const cropDoctorReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(USER_DATA_CLEARED, () => initialState)
    .addCase(actions.DIAGNOSE_CROP_IMAGE, (state, { payload }) => {
      state.diagnoseCropData = payload.diagnoseData;
      state.uploadedImageData = payload.uploadImageData;
      // `CropDoctorResults` hands this count to its paged list as the version, so it has to change
      // with every diagnosis, also one that is never put on show.
      state.newDiagnoses += 1;
    })
    // The photo stays: it may be sent again with a crop.
    .addCase(actions.REMOVE_DIAGNOSIS_DATA, (state) => {
      state.diagnoseCropData = null;
    })
    .addCase(actions.GET_DIAGNOSE_DISEASE_DATA, (state, { payload }) => {
      state.diagnoseDiseaseData = payload.diagnoseDiseaseData;
    })
    .addCase(actions.GET_CROP_DOCTOR_RESULTS, (state, { payload }) => {
      const { cropDocResults, pageRefresh } = payload;
      // A refresh replaces the list and a further page is added behind it: with 10 rows held and
      // 10 loaded, 10 remain after a refresh and 20 otherwise.
      state.cropDocResults = pageRefresh
        ? cropDocResults
        : [...state.cropDocResults, ...cropDocResults];
    })
    .addCase(actions.WAITING_PHOTO_DIAGNOSED, (state) => {
      state.newDiagnoses += 1;
    })
    .addCase(actions.CROPDOC_RESULT_RESPONSE, (state, { payload }) => {
      state.cropDocResultResponse = payload.cropDocResponse;
    })
    .addCase(actions.GET_USER_MAP, (state, { payload }) => {
      state.mapDetails = payload.data;
    })
    .addCase(actions.UPDATE_AUDIO_STATUS, (state, { payload }) => {
      state.currentAudioPlayIndex = payload.index;
      state.currentAudioPlayStatus = payload.status;
    });
});
