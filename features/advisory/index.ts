export { fetchCategorizedCropsApi } from './actions';
export { cropAdvisoryReducer, weatherReducer } from './reducer';
export type { CropGroup } from './types';
