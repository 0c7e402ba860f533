export { cropDoctorReducer } from './reducer';
export type { CropDoctorState } from './types';
