/** Alerts and members as the rest of the app sees them. The screens are loaded by the navigators. */
export {
  createInAppNotificationApi,
  deleteRavkoPranelPostAlertApi,
  fetchAlertsCountByUserIdApi,
  fetchInAppNotificationApi,
} from './actions';
export { UserProfileHeader } from './components/UserProfileHeader';
export { getPostUserDetailsByUserIdApi, getPostUserUploadsCountApi } from './memberCalls';
export { openAdUnlessGone } from './openUnlessGone';
export { alertsReducer } from './reducer';
export type * from './types';
