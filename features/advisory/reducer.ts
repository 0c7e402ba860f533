/*
 * Holds two slices of the store: the crop lists with their season, pests and products, and the
 * weather of one place. In the first, a reply replaces its whole list, so the last to arrive wins.
 * In the second, the place has to be set before its weather: readings for a place that isn't near
 * the held one are dropped.
 */
import { createReducer } from '@reduxjs/toolkit';

import { USER_DATA_CLEARED } from '@/core/state/userData';

import * as actions from './actionTypes';
import { isSamePlace } from './forecast';
import type { CropAdvisoryState, WeatherState } from './types';

/**
 * The lists start empty and can be looped over at once; `taskDiseases` is null until a first reply
 * has come.
 */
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

    // Crops
    .addCase(actions.GET_CROPS, (state, { payload }) => {
      state.crops = payload.crops;
    })
    .addCase(actions.GET_SORTED_CROPS_BY_ID, (state, { payload }) => {
      state.sortedCrops = payload.sortedCrops;
    })
    .addCase(actions.GET_OTHER_CROPS, (state, { payload }) => {
      state.otherCrops = payload.otherCrops;
    })

    // The season of one crop
    .addCase(actions.GET_CROP_GUIDE_STAGES, (state, { payload }) => {
      // The task page searches these stages by task id for a text in the new language, so ids must
      // stay the same across languages.
      state.cropGuidestages = payload.stagesData;
    })
    .addCase(actions.GET_STAGE_TYPES_BY_CROP_ID, (state, { payload }) => {
      state.stageTypes = payload.stageTypes;
    })
    .addCase(actions.GET_TASK_DISEASES_BY_TASK_ID, (state, { payload }) => {
      state.taskDiseases = payload.data;
    })

    // Pests and diseases with their treatment
    .addCase(actions.PESTS_AND_DISEASE_CROP_DATA, (state, { payload }) => {
      state.pestAndDiseaseData = payload.pestsData;
    })
    .addCase(actions.PESTS_AND_DISEASE_CROP_STAGES, (state, { payload }) => {
      state.detailedPestAndDiseaseData = payload.pestStagesData;
    })
    .addCase(actions.PEST_BIO_PRODUCTS_BY_DISEASE_ID, (state, { payload }) => {
      state.bioStoreProducts = payload.pestBioProducts;
    })
    .addCase(actions.PEST_CHEMICAL_PRODUCTS_BY_DISEASE_ID, (state, { payload }) => {
      state.chemicalStoreProducts = payload.pestChemicalProducts;
    });
});

/**
 * With `place` null, `isSamePlace` is false for every place: weather that arrives after the user's
 * data was cleared is not taken in.
 */
const noForecast: WeatherState = {
  place: null,
  currentWeatherData: null,
  currentWeatherTime: null,
  detailedWeatherData: null,
};

/**
 * A near place keeps the state whole, the held coordinates too, so small steps are measured from
 * the first position and don't add up unseen. Held at latitude 18.50, a move to 18.54 changes
 * nothing, while 18.56 empties both readings and becomes the new place.
 */
export const weatherReducer = createReducer(noForecast, (builder) => {
  builder
    .addCase(USER_DATA_CLEARED, () => noForecast)
    // The weather of another place would stand under the name of this one.
    .addCase(actions.WEATHER_PLACE, (state, { payload: { place } }) =>
      isSamePlace(state.place, place) ? state : { ...noForecast, place },
    )
    .addCase(actions.CURRENT_WEATHER_DATA, (state, { payload }) => {
      if (!isSamePlace(state.place, payload.place)) return;
      state.currentWeatherData = payload.weatherData;
      // Set together with the data, so the time is that of the reading held.
      state.currentWeatherTime = payload.readAt;
    })
    .addCase(actions.DETAILED_WEATHER_DATA, (state, { payload }) => {
      if (!isSamePlace(state.place, payload.place)) return;
      state.detailedWeatherData = payload.detailedWeatherData;
    });
});
