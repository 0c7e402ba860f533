export { fetchCategorizedCropsApi } from './actions';
export { cropAdvisoryReducer, weatherReducer } from './reducer';
export type { CropAdvisoryState, CropData, CropGroup, WeatherState } from './types';
