/*
 * Defines the typed Redux Toolkit actions that carry the answers of the advisory reads to the
 * store. Each creator takes one payload object and has its own name as its type string. The thunks
 * in actions.ts dispatch them once a reply has been read, except WEATHER_PLACE, which goes out
 * before its request.
 */
import { createAction } from '@reduxjs/toolkit';

import type { CatalogueCrop } from '@/components';
import type { StoreProduct } from '@/features/shop';

import type {
  CropGroup,
  CropGuideStage,
  CurrentWeatherData,
  DetailedWeatherData,
  DiesaseInfo,
  PestStageGroup,
  Place,
  StageType,
  TaskDiseases,
} from './types';

/** Every change of the `cropAdvisory` slice. */
export const GET_CROPS = createAction<{ crops: CropGroup[] }>('GET_CROPS');
export const GET_SORTED_CROPS_BY_ID = createAction<{ sortedCrops: CatalogueCrop[] }>(
  'GET_SORTED_CROPS_BY_ID',
);
export const GET_OTHER_CROPS = createAction<{ otherCrops: CatalogueCrop[] }>('GET_OTHER_CROPS');
export const GET_CROP_GUIDE_STAGES = createAction<{ stagesData: CropGuideStage[] }>(
  'GET_CROP_GUIDE_STAGES',
);
export const GET_STAGE_TYPES_BY_CROP_ID = createAction<{ stageTypes: StageType[] }>(
  'GET_STAGE_TYPES_BY_CROP_ID',
);
export const PESTS_AND_DISEASE_CROP_DATA = createAction<{ pestsData: PestStageGroup[] }>(
  'PESTS_AND_DISEASE_CROP_DATA',
);
export const PESTS_AND_DISEASE_CROP_STAGES = createAction<{ pestStagesData: DiesaseInfo[] }>(
  'PESTS_AND_DISEASE_CROP_STAGES',
);
export const PEST_BIO_PRODUCTS_BY_DISEASE_ID = createAction<{ pestBioProducts: StoreProduct[] }>(
  'PEST_BIO_PRODUCTS_BY_DISEASE_ID',
);
export const PEST_CHEMICAL_PRODUCTS_BY_DISEASE_ID = createAction<{
  pestChemicalProducts: StoreProduct[];
}>('PEST_CHEMICAL_PRODUCTS_BY_DISEASE_ID');
export const GET_TASK_DISEASES_BY_TASK_ID = createAction<{ data: TaskDiseases }>(
  'GET_TASK_DISEASES_BY_TASK_ID',
);

/** Every change of the `weather` slice. */
export const WEATHER_PLACE = createAction<{ place: Place }>('WEATHER_PLACE');
export const CURRENT_WEATHER_DATA = createAction<{
  weatherData: CurrentWeatherData;
  /**
   * Milliseconds since the epoch, from Date.now() when the reply has been read. The detailed
   * forecast carries no such time.
   */
  readAt: number;
  /**
   * The coordinates that the weather was asked for, equal to those sent ahead with WEATHER_PLACE,
   * so an answer can be matched to its place.
   */
  place: Place;
}>('CURRENT_WEATHER_DATA');
export const DETAILED_WEATHER_DATA = createAction<{
  detailedWeatherData: DetailedWeatherData;
  place: Place;
}>('DETAILED_WEATHER_DATA');
