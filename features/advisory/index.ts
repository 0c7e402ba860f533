/** Crop advice and weather as the rest of the app sees them. Navigators load the screens. */
export {
  fetchCategorizedCropsApi,
  fetchCurrentWeatherApi,
  fetchPestsBioProductsByDiseaseIdApi,
  fetchPestsChemicalProductsByDiseaseIdApi,
  fetchSortedCropsByIdApi,
} from './actions';
export { cropAdvisoryReducer, weatherReducer } from './reducer';
export { calculateProgressBarData, NO_WEEK } from './season';

export type * from './types';
