export { deleteRavkoPranelPostAlertApi, fetchAlertsCountByUserIdApi } from './actions';
export { alertsReducer } from './reducer';
export type { AlertsState } from './types';
