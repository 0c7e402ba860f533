import { createReducer } from '@reduxjs/toolkit';

import { USER_DATA_CLEARED } from '@/core/state/userData';

import * as actions from './actionTypes';
import { toFilterData } from './filterData';
import { defaultProfilePic, initialState } from './initialState';
import { getStoreAddress, readServerSettings } from './serverSettings';
import type { AuthState, NotificationSwitches, SignInReply } from './types';
import { accountFields, nameFields, profileFields, takeFromUser } from './userRecord';

/** Belongs to the phone or to the sign-in under way, so it outlives the change to another user. */
const fieldsOfPhone = [
  'didTryAutoLogin',
  'isUserExists',
  'userName',
  'creationType',
  'selectedLanguage',
  'farmerTypes',
  'cropDoctorSliders',
  'appIntroSliders',
  'vivuDavedBaseUrl',
  'isConnectedToNetwork',
  'appSettings',
] as const satisfies (keyof AuthState)[];

const keepPhoneOnly = (state: AuthState): AuthState => ({
  ...initialState,
  ...Object.fromEntries(fieldsOfPhone.map((field) => [field, state[field]])),
});

const signIn = (state: AuthState, { payload }: { payload: { resData: SignInReply } }) => {
  const { resData } = payload;
  return {
    ...state,
    userId: resData.userId,
    accessToken: resData.accessToken,
    userExternalId: resData.userExternalId ?? null,
    userFirstname: resData.firstName ?? null,
    userLastname: resData.lastName ?? null,
    userEmail: resData.email ?? null,
    profilePic: resData.profilePic || defaultProfilePic,
    userCreatedOn: resData.createdAt ?? null,
  };
};

const setSwitch =
  (name: keyof NotificationSwitches) =>
  (state: AuthState, { payload }: { payload: { notificationFlag: boolean } }) => {
    state.notifications = { ...state.notifications, [name]: payload.notificationFlag };
  };

const follow = (following: string[], userId: string, isFollowing: boolean) => {
  const others = following.filter((id) => id !== userId);
  return isFollowing ? [...others, userId] : others;
};

const without = <Entry extends { id: string }>(entries: Entry[], userId: string) =>
  entries.filter(({ id }) => id !== userId);

export const authReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(actions.LOGOUT, () => initialState)
    .addCase(USER_DATA_CLEARED, keepPhoneOnly)

    // Sign-in and session
    .addCase(actions.SEND_OTP, (state, { payload: { resData } }) => {
      state.isUserExists = resData.isUserExists;
      state.userName = resData.name ?? null;
      state.creationType = resData.creationType ?? null;
    })
    .addCase(actions.VALID_OTP, signIn)
    .addCase(actions.TEMPORARY_LOGIN, signIn)
    .addCase(actions.AUTHENTICATE, (state, { payload }) => {
      state.userId = payload.userId;
      state.accessToken = payload.accessToken;
      state.hideCropDoctorSliderFlag = payload.hideCropDoctorSliderFlag;
      state.selectedLanguage = payload.languageCode;
      state.isUserDataSelected = true;
    })
    .addCase(actions.SET_DID_TRY_AL, (state) => {
      state.didTryAutoLogin = true;
    })

    // Settings and catalogue data
    .addCase(actions.APP_SETTINGS, (state, { payload }) => {
      const appSettings = { ...state.appSettings, ...readServerSettings(payload.resData) };
      return {
        ...state,
        appSettings,
        vivuDavedBaseUrl: getStoreAddress(appSettings, state.selectedLanguage),
      };
    })
    .addCase(actions.FARMER_TYPES, (state, { payload }) => {
      state.farmerTypes = payload.resData;
    })
    .addCase(actions.APP_INTRO_SLIDERS, (state, { payload }) => {
      state.appIntroSliders = payload.resData;
    })
    .addCase(actions.CROP_DOCTOR_SLIDERS, (state, { payload }) => {
      state.cropDoctorSliders = payload.resData;
    })
    .addCase(actions.GET_SHOPIFY_USER_TOKEN, (state, { payload }) => {
      state.shopifyAccessToken = payload.resData.customerAccessTokenCreate.customerAccessToken;
    })

    // Flags of this run
    .addCase(actions.UPDATE_IS_CONNECTED_TO_NETWORK, (state, { payload }) => {
      state.isConnectedToNetwork = payload.isConnected ?? false;
    })
    .addCase(actions.UPDATE_HOME_SCREEN_SCROLL_FLAG, (state, { payload }) => {
      state.homeScreenInitialScrollFlag = payload.scrollFlag;
    })
    .addCase(actions.UPDATE_CROP_DOCTOR_SLIDER_FLAG, (state, { payload }) => {
      state.hideCropDoctorSliderFlag = payload.hideFlag;
    })

    // The user's record: each case takes other fields of it
    .addCase(actions.UPDATE_SELECTED_CROPS, (state, { payload }) => ({
      ...state,
      ...takeFromUser(state, payload.userData, [
        ...profileFields,
        // A farmer who is known already can have changed them while her crops were on their way.
        ...(payload.onboardingFlag ? accountFields : []),
      ]),
      selectedCropZud: payload.selectedCropZud,
      selectedLanguage: payload.selectedLang,
      userOnboarded: payload.onboardingFlag,
      isUserDataSelected: true,
      didTryAutoLogin: true,
    }))
    .addCase(actions.UPDATE_USER_SELECTED_FLAG, (state, { payload }) => ({
      ...state,
      ...takeFromUser(state, payload.userData, [
        ...profileFields,
        ...accountFields,
        'selectedCropZud',
      ]),
      selectedLanguage: payload.selectedLang,
      userOnboarded: payload.onboardingFlag,
      isUserDataSelected: true,
      didTryAutoLogin: true,
    }))
    .addCase(actions.UPDATE_USER_DATA_STORE, (state, { payload }) => ({
      ...state,
      ...takeFromUser(state, payload.userData, [
        ...nameFields,
        ...profileFields,
        ...accountFields,
        'selectedCropZud',
        'userExternalId',
        'userEmail',
      ]),
      isUserExists: true,
      selectedLanguage: payload.langCode,
      vivuDavedBaseUrl: getStoreAddress(state.appSettings, payload.langCode),
    }))
    .addCase(actions.UPDATE_USER_PROFILE_DATA, (state, { payload }) => {
      const language = payload.userData.language ?? state.selectedLanguage;
      return {
        ...state,
        ...takeFromUser(state, payload.userData, [...nameFields, ...profileFields]),
        selectedLanguage: language,
        vivuDavedBaseUrl: getStoreAddress(state.appSettings, language),
        uploadedProfilePicUrl: null,
      };
    })

    // Single parts of the profile
    .addCase(actions.UPDATE_USER_LANGUAGE, (state, { payload }) => {
      state.selectedLanguage = payload.langId;
      state.filterData.filteredLanguages = [payload.langId];
      state.vivuDavedBaseUrl = getStoreAddress(state.appSettings, payload.langId);
    })
    .addCase(actions.LANGUAGE_CONFIRMED, (state, { payload }) => {
      state.confirmedLanguage = payload.language;
    })
    .addCase(actions.UPDATE_USER_NAME, (state, { payload }) => {
      state.userFirstname = payload.userName;
    })
    .addCase(actions.UPDATE_USER_LOCATION, (state, { payload }) => {
      state.locData = { type: 'Point', coordinates: payload.locData };
      // A position far from any village is known without a place.
      state.detailedLocationData = payload.locationData.address ?? null;
    })
    .addCase(actions.UPDATE_USER_PINCODE, (state, { payload }) => {
      state.pinCode = payload.pincode;
      state.detailedLocationData = payload.locationData.address ?? null;
    })
    .addCase(actions.UPDATE_FARMER_TYPE, (state, { payload }) => {
      state.selectedFarmer = payload.farmerId;
    })
    .addCase(actions.UPLOAD_USER_PROFILE_PIC, (state, { payload }) => {
      state.uploadedProfilePicUrl = payload.profilePicUrl;
    })
    .addCase(actions.RESET_UPLOADED_PROFILE_PIC, (state) => {
      state.uploadedProfilePicUrl = null;
    })
    .addCase(actions.UPDATE_CROP_PROFILE, (state, { payload: { cropId, ...profile } }) => {
      const crop = state.selectedCrops.find(({ id }) => id === cropId);
      if (crop) Object.assign(crop, profile);
    })

    // Pushes and the phone
    .addCase(actions.UPDATE_USER_NOTIFICATION_SETTINGS, setSwitch('isNotificationEnabled'))
    .addCase(actions.UPDATE_USER_CLAP_NOTIFICATION_SETTINGS, setSwitch('isClapNotificEnabled'))
    .addCase(
      actions.UPDATE_USER_FOLLOWERS_NOTIFICATION_SETTINGS,
      setSwitch('isNewUserNotificEnabled'),
    )
    .addCase(
      actions.UPDATE_USER_POST_FOLLOWERS_NOTIFICATION_SETTINGS,
      setSwitch('isPostUserFollowerNotificEnabled'),
    )
    .addCase(
      actions.UPDATE_USER_COMMENTS_FOLLOWERS_NOTIFICATION_SETTINGS,
      setSwitch('isCommentUserFollowerNotificEnabled'),
    )
    .addCase(actions.CREATE_APP_VERSION, (state, { payload }) => {
      state.currentAppVersion = payload.versionNumber;
    })
    .addCase(actions.GET_HAS_CROP_DOCTOR_UPLOADS, (state, { payload }) => {
      state.hasCropDoctorUploads = payload.hasCDUploads;
    })

    // The forum's filter
    .addCase(actions.UPDATE_FILTER_DATA_TO_STORE, (state, { payload }) => {
      state.filterData = toFilterData(payload);
      state.isFilterApplied = true;
    })
    .addCase(actions.INITIALIZE_FILTER_DATA_TO_STORE, (state, { payload }) => {
      state.filterData = toFilterData(payload);
    })
    .addCase(actions.UPDATE_FILTERED_CROPS_TO_STORE, (state, { payload }) => {
      state.filterData.filteredCrops = payload.userFilteredCrops;
    })
    .addCase(actions.RESET_FILTER_APPLIED_FLAG, (state) => {
      state.isFilterApplied = false;
    })

    // Other farmers
    .addCase(actions.UPDATE_USER_FOLLOWS, (state, { payload: { followUserId, isFollowing } }) => {
      state.following = follow(state.following, followUserId, isFollowing);
      const suggested = state.fellowFarmersData.find(({ id }) => id === followUserId);
      if (!suggested || !isFollowing) return;
      state.fellowFarmersData = without(state.fellowFarmersData, followUserId);
      state.followingUserData = [...without(state.followingUserData, followUserId), suggested];
    })
    .addCase(actions.REMOVE_FELLOW_FARMER, (state, { payload }) => {
      state.fellowFarmersData = without(state.fellowFarmersData, payload.userId);
    })
    .addCase(actions.GET_FOLLOWERS_DATA, (state, { payload }) => {
      state.followersUserData = payload.followersData;
    })
    .addCase(actions.GET_FOLLOWING_DATA, (state, { payload }) => {
      state.followingUserData = payload.followingData;
    })
    .addCase(actions.GET_FELLOW_FARMERS, (state, { payload }) => {
      state.fellowFarmersData = payload.fellowFarmers;
    })
    .addCase(actions.GET_SEARCH_USERS, (state, { payload }) => {
      state.searchedUsers = payload.refresh
        ? payload.resData
        : [...state.searchedUsers, ...payload.resData];
    })

    // Badges and referrals
    .addCase(actions.GET_BADGES_INFO, (state, { payload }) => {
      state.allBadgesInfo = payload.resData;
    })
    .addCase(actions.GET_USER_BADGE_DETAILS, (state, { payload }) => {
      state.nextBadgeDetails = payload.resData;
    })
    .addCase(actions.GET_INVITED_USERS, (state, { payload }) => {
      state.invitedUsersList = payload.invitedUsers;
    })
    .addCase(actions.GET_REFERRAL_CAMPAIGN_DETAILS, (state, { payload }) => {
      state.referralCampaignDetails = payload.campaignDetails;
    })
    .addCase(actions.GET_USERS_RANK_DETAILS, (state, { payload }) => {
      state.usersReferralRankDetails = payload.usersRankDetails;
    });
});
