export { deleteRavkoPranelPostAlertApi, fetchAlertsCountByUserIdApi } from './actions';
export { alertsReducer } from './reducer';
