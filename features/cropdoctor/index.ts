/** The crop doctor as the rest of the app sees it. The screens are loaded by the navigators. */
export { openCropDoctorTab } from './openings';
export { cropDoctorReducer } from './reducer';
export { replayOfflineDiagnosis } from './waitingPhotos';

export type * from './types';
