export { cropDoctorReducer } from './reducer';
