export { deleteRavkoPranelPostAlertApi, fetchAlertsCountByUserIdApi } from './actions';
export { UserProfileHeader } from './components/UserProfileHeader';
export { getPostUserDetailsByUserIdApi, getPostUserUploadsCountApi } from './memberCalls';
export { alertsReducer } from './reducer';
