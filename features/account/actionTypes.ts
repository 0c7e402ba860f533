/*
 * Declares the messages through which the account thunks hand their results to the `auth` state. A
 * creator fixes the shape of its payload, so the dispatching thunk and whatever handles the action
 * must agree on the same field names. In the thunks that save or load something, the action
 * usually follows the service's answer, so a refused call leaves the state as it was. Creators
 * without a type argument take no payload and act as plain signals.
 */
import { createAction } from '@reduxjs/toolkit';

import type {
  AppConfigReply,
  Badge,
  Crop,
  Farmer,
  FarmerType,
  FellowFarmer,
  FilterChoice,
  FoundLocation,
  InvitedUsers,
  NextBadge,
  ReferralCampaign,
  ReferralRanks,
  SendOtpReply,
  SignInReply,
  Slide,
  StoreToken,
  UserDetails,
} from './types';

/**
 * Every change of the `auth` slice. Each name makes its action, `SEND_OTP({ resData })`, and is the
 * text of its type.
 */

// Sign-in and session
export const SEND_OTP = createAction<{ resData: SendOtpReply }>('SEND_OTP');
export const VALID_OTP = createAction<{ resData: SignInReply }>('VALID_OTP');
/**
 * Shares its reply type with VALID_OTP; only the type text tells the two ways of signing in apart.
 */
export const TEMPORARY_LOGIN = createAction<{ resData: SignInReply }>('TEMPORARY_LOGIN');
/**
 * Takes flat fields instead of a `resData`, and none is optional, so the caller must have the id,
 * the token and both flags ready before dispatching.
 */
export const AUTHENTICATE = createAction<{
  userId: string;
  accessToken: string;
  isUserDataSelected: boolean;
  hideCropDoctorSliderFlag: boolean;
  languageCode: string;
}>('AUTHENTICATE');
export const SET_DID_TRY_AL = createAction('SET_DID_TRY_AL');
export const LOGOUT = createAction('LOGOUT');

// Settings and catalogue data
export const APP_SETTINGS = createAction<{ resData: AppConfigReply }>('APP_SETTINGS');
export const FARMER_TYPES = createAction<{ resData: FarmerType[] }>('FARMER_TYPES');
export const APP_INTRO_SLIDERS = createAction<{ resData: Slide[] }>('APP_INTRO_SLIDERS');
export const CROP_DOCTOR_SLIDERS = createAction<{ resData: Slide[] }>('CROP_DOCTOR_SLIDERS');
/**
 * The payload keeps the nesting of the store's reply: the token sits at
 * `resData.customerAccessTokenCreate.customerAccessToken`, and callers must not unwrap it first.
 */
export const GET_SHOPIFY_USER_TOKEN = createAction<{
  resData: { customerAccessTokenCreate: { customerAccessToken: StoreToken } };
}>('GET_SHOPIFY_USER_TOKEN');

// Flags of this run
export const UPDATE_IS_CONNECTED_TO_NETWORK = createAction<{ isConnected?: boolean | null }>(
  'UPDATE_IS_CONNECTED_TO_NETWORK',
);
export const UPDATE_HOME_SCREEN_SCROLL_FLAG = createAction<{ scrollFlag: boolean }>(
  'UPDATE_HOME_SCREEN_SCROLL_FLAG',
);
export const UPDATE_CROP_DOCTOR_SLIDER_FLAG = createAction<{ hideFlag: boolean }>(
  'UPDATE_CROP_DOCTOR_SLIDER_FLAG',
);

// The user's record
export const UPDATE_SELECTED_CROPS = createAction<{
  /**
   * Handed over as the caller gave it, not derived from the crops within `userData`; the two have
   * to describe the same choice.
   */
  selectedCropZud: string[];
  userData: UserDetails;
  onboardingFlag: boolean;
  selectedLang: string;
}>('UPDATE_SELECTED_CROPS');
/**
 * Differs from UPDATE_SELECTED_CROPS in carrying no separate crop ids: here the record was read,
 * not saved, so the crops come from `userData` alone.
 */
export const UPDATE_USER_SELECTED_FLAG = createAction<{
  userData: UserDetails;
  onboardingFlag: boolean;
  selectedLang: string;
}>('UPDATE_USER_SELECTED_FLAG');
/**
 * `langCode` is the language in which the record was requested, so the two belong together and
 * must come from the same call.
 */
export const UPDATE_USER_DATA_STORE = createAction<{ userData: UserDetails; langCode: string }>(
  'UPDATE_USER_DATA_STORE',
);
export const UPDATE_USER_PROFILE_DATA = createAction<{ userData: UserDetails }>(
  'UPDATE_USER_PROFILE_DATA',
);

// Single parts of the profile
export const UPDATE_USER_LANGUAGE = createAction<{ langId: string }>('UPDATE_USER_LANGUAGE');
/**
 * Null stands for "not known". It is sent before a save and the language after its answer, so a
 * failed save leaves null, which differs from every language code and makes the next refresh of
 * the record tell the service again.
 */
export const LANGUAGE_CONFIRMED = createAction<{ language: string | null }>('LANGUAGE_CONFIRMED');
export const UPDATE_USER_NAME = createAction<{ userName: string }>('UPDATE_USER_NAME');
export const UPDATE_USER_LOCATION = createAction<{
  /** Longitude, latitude. */
  locData: [number, number];
  /**
   * May be an empty object: a position without a known place is still saved, so its fields can't
   * be relied on.
   */
  locationData: FoundLocation;
}>('UPDATE_USER_LOCATION');
/**
 * Sent only once the reply holds an address; a pincode without one ends in an error before this
 * action.
 */
export const UPDATE_USER_PINCODE = createAction<{ pincode: string; locationData: FoundLocation }>(
  'UPDATE_USER_PINCODE',
);
/**
 * `farmerId` holds the id of a farmer type, not that of a person.
 */
export const UPDATE_FARMER_TYPE = createAction<{ farmerId: string }>('UPDATE_FARMER_TYPE');
export const UPLOAD_USER_PROFILE_PIC = createAction<{ profilePicUrl: string }>(
  'UPLOAD_USER_PROFILE_PIC',
);
export const RESET_UPLOADED_PROFILE_PIC = createAction('RESET_UPLOADED_PROFILE_PIC');
export const UPDATE_CROP_PROFILE = createAction<{
  cropId: string;
  sowingDate: string;
  farmArea: number;
  farmAreaType: string;
  /**
   * The order is n, p, k. The type allows an array of any length, so the order and the count of
   * three rest on the caller.
   */
  npk: number[];
}>('UPDATE_CROP_PROFILE');

// Pushes and the phone
export const UPDATE_USER_NOTIFICATION_SETTINGS = createAction<{ notificationFlag: boolean }>(
  'UPDATE_USER_NOTIFICATION_SETTINGS',
);
/**
 * The switches share one payload shape, which lets a single factory serve them. It also means that
 * exchanging two of them would still compile.
 */
export const UPDATE_USER_CLAP_NOTIFICATION_SETTINGS = createAction<{ notificationFlag: boolean }>(
  'UPDATE_USER_CLAP_NOTIFICATION_SETTINGS',
);
export const UPDATE_USER_FOLLOWERS_NOTIFICATION_SETTINGS = createAction<{
  notificationFlag: boolean;
}>('UPDATE_USER_FOLLOWERS_NOTIFICATION_SETTINGS');
export const UPDATE_USER_POST_FOLLOWERS_NOTIFICATION_SETTINGS = createAction<{
  notificationFlag: boolean;
}>('UPDATE_USER_POST_FOLLOWERS_NOTIFICATION_SETTINGS');
export const UPDATE_USER_COMMENTS_FOLLOWERS_NOTIFICATION_SETTINGS = createAction<{
  notificationFlag: boolean;
}>('UPDATE_USER_COMMENTS_FOLLOWERS_NOTIFICATION_SETTINGS');
/** Changes nothing here: it tells that the service knows the phone. */
export const UPDATE_FCM_TOKEN = createAction('UPDATE_FCM_TOKEN');
export const CREATE_APP_VERSION = createAction<{ versionNumber: string }>('CREATE_APP_VERSION');
export const GET_HAS_CROP_DOCTOR_UPLOADS = createAction<{ hasCDUploads: boolean }>(
  'GET_HAS_CROP_DOCTOR_UPLOADS',
);

// The forum's filter
export const UPDATE_FILTER_DATA_TO_STORE = createAction<FilterChoice>(
  'UPDATE_FILTER_DATA_TO_STORE',
);
/**
 * Has the same payload as UPDATE_FILTER_DATA_TO_STORE but comes from the record of the last run,
 * without a feed having been loaded under it. Its own type keeps the two cases distinguishable.
 */
export const INITIALIZE_FILTER_DATA_TO_STORE = createAction<FilterChoice>(
  'INITIALIZE_FILTER_DATA_TO_STORE',
);
/**
 * Brings the same crops with names in another language. The thunk sends it only while the chosen
 * ids are still the very array it started with.
 */
export const UPDATE_FILTERED_CROPS_TO_STORE = createAction<{ userFilteredCrops: Crop[] }>(
  'UPDATE_FILTERED_CROPS_TO_STORE',
);
export const RESET_FILTER_APPLIED_FLAG = createAction('RESET_FILTER_APPLIED_FLAG');
/** Changes nothing here: it tells that the service has the filter. */
export const CREATE_FILTER_CRITERIA = createAction('CREATE_FILTER_CRITERIA');

// Other farmers
export const UPDATE_USER_FOLLOWS = createAction<{ followUserId: string; isFollowing: boolean }>(
  'UPDATE_USER_FOLLOWS',
);
export const REMOVE_FELLOW_FARMER = createAction<{ userId: string }>('REMOVE_FELLOW_FARMER');
export const GET_FOLLOWERS_DATA = createAction<{ followersData: Farmer[] }>('GET_FOLLOWERS_DATA');
export const GET_FOLLOWING_DATA = createAction<{ followingData: Farmer[] }>('GET_FOLLOWING_DATA');
export const GET_FELLOW_FARMERS = createAction<{ fellowFarmers: FellowFarmer[] }>(
  'GET_FELLOW_FARMERS',
);
/**
 * `refresh` is true when `resData` is a first page and false for a later one.
 */
export const GET_SEARCH_USERS = createAction<{ resData: Farmer[]; refresh: boolean }>(
  'GET_SEARCH_USERS',
);

// Badges and referrals
export const GET_BADGES_INFO = createAction<{ resData: Badge[] }>('GET_BADGES_INFO');
export const GET_USER_BADGE_DETAILS = createAction<{ resData: NextBadge }>(
  'GET_USER_BADGE_DETAILS',
);
export const GET_INVITED_USERS = createAction<{ invitedUsers: InvitedUsers }>('GET_INVITED_USERS');
export const GET_REFERRAL_CAMPAIGN_DETAILS = createAction<{ campaignDetails: ReferralCampaign }>(
  'GET_REFERRAL_CAMPAIGN_DETAILS',
);
export const GET_USERS_RANK_DETAILS = createAction<{ usersRankDetails: ReferralRanks }>(
  'GET_USERS_RANK_DETAILS',
);
