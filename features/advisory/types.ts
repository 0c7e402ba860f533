import type { CatalogueCrop } from '@/components';

export interface CropGroup {
  /** Title of the group. */
  cropType: string;
  plants: CatalogueCrop[];
}

export interface CropAdvisoryState {
  /** The catalogue of crops by type. */
  crops: CropGroup[];
  /** All crops in the order that suits the signed-in farmer. */
  sortedCrops: CatalogueCrop[];
  /** Those that she has not chosen. */
  otherCrops: CatalogueCrop[];
  cropGuidestages: unknown[];
  stageTypes: unknown[];
  pestAndDiseaseData: unknown[];
  detailedPestAndDiseaseData: unknown[];
  bioStoreProducts: unknown[];
  chemicalStoreProducts: unknown[];
  taskDiseases: object | null;
}

export interface WeatherState {
  /** Forecasts of the position asked for last. */
  currentWeatherData: object | null;
  detailedWeatherData: object | null;
}

declare module '@/core/state/types' {
  interface RootState {
    cropAdvisory: CropAdvisoryState;
    weather: WeatherState;
  }
}
