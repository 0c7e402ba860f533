/** The account as the rest of the app sees it. Its screens are loaded by the navigators. */
export { authReducer } from './reducer';
export { authSaving } from './saving';
export { FarmerProfileTile } from './components/FarmerProfileTile';
export { FollowButton } from './components/FollowButton';
export { FellowFarmerSection } from './components/FellowFarmerSection';
export { PersonSummary } from './components/PersonSummary';
export { ProfileUpdateModal } from './components/ProfileUpdateModal';
export { UpdateNameModal } from './components/UpdateNameModal';
export { useFarmerTypes } from './hooks/useFarmerTypes';
export { useNameDraft } from './hooks/useNameDraft';
export { selectAdditionalSetting, selectOwnBadge } from './selectors';
export { readMobileNumber } from './mobileNumber';
export { saveCropProfile } from './saveCrops';
export { withOwnRecord } from './withOwnRecord';
export { readFilterRecord, writeDefaultFilterRecord, type FilterRecord } from './filterRecord';

export { updateIsUserDataSelectedFlag, updateUserSelectedCropsApi } from './actions/crops';
export {
  getHasCropDoctorUploadsApi,
  updateUserDeviceTokenApi,
  updateUserVersionApi,
} from './actions/device';
export {
  createUserFilterCriteriaApi,
  fetchUserFilteredCropsByCropZudApi,
  loadFilterDataFromFilterRecord,
  updateFilteredDataToStore,
} from './actions/filter';
export {
  removeFellowFarmerAfterCancel,
  resetFilterAppliedFlagToStore,
  resetUploadedImageFromStore,
  setDidTryAL,
  updateHomeScreenScrollFlagToStore,
  updateNetworkConnectionFlagToStore,
} from './actions/flags';
export {
  updateUserClapNotificationSettingsApi,
  updateUserCommentsFollowersNotificationSettingsApi,
  updateUserFollowersNotificationSettingsApi,
  updateUserNotificationSettingsApi,
  updateUserPostFollowersNotificationSettingsApi,
} from './actions/notifications';
export {
  fetchFellowFarmersApi,
  fetchFollowersUserApi,
  fetchFollowingUserApi,
  getSearchUsersApi,
  updateUserFollowApi,
} from './actions/people';
export {
  updateUserDataToStoreApi,
  updateUserFarmerTypeApi,
  updateUserLanguageApi,
  updateUserLocationApi,
  updateUserNameApi,
  updateUserPincodeApi,
  updateUserProfileApi,
  uploadUserProfilePicApi,
} from './actions/profile';
export {
  fetchInvitedUsersApi,
  getBadgesInfoApi,
  getReferralCampaignDetailsApi,
  getUserBadgesDetailsApi,
  getUsersReferralRankDetailsApi,
} from './actions/referrals';
export {
  authenticate,
  clearLogoutTimer,
  logout,
  setLogoutTimer,
  updateCropDoctorSliderFlagToStore,
} from './actions/session';
export {
  getAppCropDoctorSlidersApi,
  getAppFarmerTypeApi,
  getAppIntroSlidersApi,
  getAppSettingsApi,
  preloadAppIntroSlidersImages,
  preloadCropDoctorSlidersImages,
  preloadFarmerTypeImages,
} from './actions/settings';
export {
  clearOtherUser,
  selectDataAfterSignInApi,
  sendOtpApi,
  temporaryLoginApi,
  verifyOtpApi,
} from './actions/signIn';
export { getShopifyAccessToken, withoutCountryPrefix } from './actions/storeToken';

export type * from './types';
