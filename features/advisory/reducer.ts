import { createReducer } from '@reduxjs/toolkit';

import { USER_DATA_CLEARED } from '@/core/state/userData';

import { GET_CROPS } from './actions';
import type { CropAdvisoryState, WeatherState } from './types';

const initialState: CropAdvisoryState = {
  crops: [],
  sortedCrops: [],
  otherCrops: [],
  cropGuidestages: [],
  stageTypes: [],
  pestAndDiseaseData: [],
  detailedPestAndDiseaseData: [],
  bioStoreProducts: [],
  chemicalStoreProducts: [],
  taskDiseases: null,
};

export const cropAdvisoryReducer = createReducer(initialState, (builder) => {
  builder
    // The catalogue is the same for everybody; the other lists follow the farmer's crops.
    .addCase(USER_DATA_CLEARED, ({ crops }) => ({ ...initialState, crops }))
    .addCase(GET_CROPS, (state, { payload }) => {
      state.crops = payload.crops;
    });
});

const noForecast: WeatherState = { currentWeatherData: null, detailedWeatherData: null };

export const weatherReducer = createReducer(noForecast, (builder) => {
  builder.addCase(USER_DATA_CLEARED, () => noForecast);
});
