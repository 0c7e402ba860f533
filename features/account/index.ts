/** The account as the rest of the app sees it. Its screens are loaded by the navigators. */
export { authReducer } from './reducer';
export { authSaving } from './saving';
export { FarmerProfileTile } from './components/FarmerProfileTile';
export { FellowFarmerSection } from './components/FellowFarmerSection';
export { ProfileUpdateModal } from './components/ProfileUpdateModal';
export { UpdateNameModal } from './components/UpdateNameModal';
export { useFarmerTypes } from './hooks/useFarmerTypes';
export { selectAdditionalSetting, selectOwnBadge } from './selectors';
export { readFilterRecord, writeDefaultFilterRecord, type FilterRecord } from './filterRecord';

export * from './actions/crops';
export * from './actions/device';
export * from './actions/filter';
export * from './actions/flags';
export * from './actions/notifications';
export * from './actions/people';
export * from './actions/profile';
export * from './actions/referrals';
export * from './actions/session';
export * from './actions/settings';
export * from './actions/signIn';
export * from './actions/storeToken';

export type * from './types';
