import type { CatalogueCrop } from '@/components';
import type { GeoPoint } from '@/core/calls';
import type { AppSettings, ServerSettings } from '@/core/config/settings';
import type { SessionPlace } from '@/core/state/session';

/** An id at the store's back end; the service gives a number. */
export type ExternalId = number | string;

export interface Address extends SessionPlace {
  countryCode?: string | null;
}

/** What the service finds for a position or a pincode. */
export interface FoundLocation {
  lat?: number | string | null;
  lon?: number | string | null;
  address?: Address;
}

/** A crop of the catalogue; in the farmer's own crops with what she told about hers. */
export interface Crop extends CatalogueCrop {
  sowingDate?: string | null;
  farmArea?: number | null;
  farmAreaType?: string | null;
  /** Nitrogen, phosphorus, potassium. */
  npk?: number[] | null;
}

export interface Badge {
  id?: string;
  /** "Default" is no badge. */
  type: string;
  imageUrl: string;
}

/** Which pushes the farmer wants. */
export interface NotificationSwitches {
  isNotificationEnabled: boolean;
  isClapNotificEnabled: boolean;
  isNewUserNotificEnabled: boolean;
  isPostUserFollowerNotificEnabled: boolean;
  isCommentUserFollowerNotificEnabled: boolean;
}

/** The user's record as the service keeps it. Only `userCropsLookup` is sure to be there. */
export interface UserDetails {
  userCropsLookup: Crop[];
  id?: string;
  firstName?: string | null;
  lastName?: string | null;
  email?: string | null;
  /** With the country prefix. */
  phone?: string | null;
  profilePic?: string | null;
  description?: string | null;
  language?: string;
  communityLanguage?: string | null;
  userType?: string | null;
  userExternalId?: ExternalId | null;
  createdAt?: string | null;
  location?: GeoPoint | null;
  pincode?: string | null;
  detailedLocationInfo?: Address | null;
  followingUsers?: string[] | null;
  followers?: unknown[] | null;
  notifications?: Partial<NotificationSwitches> | null;
  badgesData?: Badge[] | null;
  /** App version last recorded for the user. */
  currentVersion?: string | null;
}

export interface SendOtpReply {
  /** Whether the number belongs to a known user; absent when the service doesn't tell. */
  isUserExists?: boolean;
  name?: string | null;
  /** Sent back with the OTP. */
  creationType?: string | null;
}

export interface SignInReply {
  userId: string;
  accessToken: string;
  userExternalId?: ExternalId | null;
  /** Lifetime of the token in days. */
  tokenExpiryDays: number;
  firstName?: string | null;
  lastName?: string | null;
  email?: string | null;
  profilePic?: string | null;
  createdAt?: string | null;
}

/** The service's configuration, under its own names. */
export interface AppConfigReply extends Partial<
  Pick<
    ServerSettings,
    | 'sasToken'
    | 'maxBanners'
    | 'supportCallNumber'
    | 'videoDuration'
    | 'ravkoBazaarSettings'
    | 'tourGuideSettings'
    | 'vivuDavedLanguages'
    | 'shopifyDelay'
    | 'defaultUserName'
    | 'apiPointedTo'
    | 'isOrderTrackingEnabled'
    | 'additionalSettings'
  >
> {
  resendOtpSecs?: number;
  isImageCompressionEnabled?: boolean;
  imageQualityPercentage?: number;
  apiBaseUrl?: string;
  shopifyUrl?: string;
  mediaUrl?: string;
  rpUploadImageCount?: number;
  defaultLanguageSelection?: string;
  defaultUserType?: string;
  cropSelectionCount?: number;
  appContents: { languageCodes?: ServerSettings['languagesData'] };
  privacyPolicy?: string;
  userTypeBadgeInfo?: ServerSettings['expertBadgeInfo'];
  isUnderMaintenance?: boolean;
  cropDocDisclaimer?: ServerSettings['cropDoctorContent'];
  audioLanguageSettings?: ServerSettings['audioLanguageContent'];
  newVersionUpdateTextMessage?: string;
  versionSpecific?: ServerSettings['versionHandleContent'];
  tourGuideUrl?: string;
  messages?: ServerSettings['appUpdateMessages'];
}

export interface FarmerType {
  id: string;
  title: string;
  imagePath: string;
}

export interface Slide {
  id?: string;
  image: string;
  title?: string;
  text?: string;
}

export interface StoreToken {
  accessToken?: string;
  expiresAt?: string;
}

export type SortOrder = 'latest' | 'popular' | 'nearBy' | '';

/** The forum's filter as the filter screens give it. */
export interface FilterChoice {
  filteredCrops: Crop[];
  filteredCropZud: string[];
  yourPostsFlag: boolean;
  unSolvedFlag: boolean;
  sortByType: SortOrder;
  filteredLanguages: string[];
}

/** The filter in force, as every load of the feed reads it. */
export interface FilterData {
  unsolved: boolean;
  mostViewedPosts: boolean;
  yourPosts: boolean;
  nearBy: boolean;
  filteredCropZud: string[];
  filteredCrops: Crop[];
  filteredLanguages: string[];
}

/** Another farmer in a list. */
export interface Farmer {
  id: string;
  firstName?: string | null;
  lastName?: string | null;
  profilePic?: string | null;
  userType?: string | null;
  badgesData?: Badge | null;
  detailedLocationInfo?: Address | null;
}

/** A farmer whom the service suggests to follow. */
export interface FellowFarmer extends Farmer {
  place?: string | null;
}

export interface InvitedUsers {
  infoImageUrl?: string;
  invitedUsersCount?: number;
  steps: { image: string; content: string }[];
  disClaimer?: string;
  userData: {
    profilePic?: string | null;
    badgesData?: Badge | null;
    firstName?: string | null;
    lastName?: string | null;
    userType?: string | null;
    createdOn?: string;
  }[];
}

export interface NextBadge {
  stepsForNextBadge: string[];
  offerDetails?: string | null;
}

export interface ReferralCampaign {
  name?: string;
  /** "ACTIVE" while it runs. */
  status?: string;
  campaginStartAt?: string;
  campaignEndAt?: string;
  media?: string[];
}

export interface ReferralRanks {
  topResults: {
    referredUserId: string;
    rank: number;
    profilePic?: string | null;
    referredFirstName?: string | null;
    referredLastName?: string | null;
    state?: string | null;
    invitedUsersCount: number;
  }[];
  participatedCount?: number;
  specificUserRank?: number;
  specificUserFirstName?: string | null;
  specificUserLastName?: string | null;
  specificUserprofilePic?: string | null;
  specificUserState?: string | null;
  specificUserInvitedCount?: number;
}

export interface AuthState {
  /** The automatic sign-in has been tried; until then the start-up screen shows. */
  didTryAutoLogin: boolean;
  /** Only `false` means a new user: the service may leave it out. */
  isUserExists?: boolean;
  /** The known user's name, for the greeting of the OTP screen. */
  userName: string | null;
  userId: string | null;
  /** With the country prefix. */
  mobileNumber: string | null;
  creationType: string | null;
  userEmail: string | null;
  userExternalId: ExternalId | null;
  accessToken: string | null;
  /** The store customer's token. */
  shopifyAccessToken: StoreToken;
  userFirstname: string | null;
  userLastname: string | null;
  /** A media path. */
  profilePic: string;
  userDescription: string | null;
  userCreatedOn: string | null;
  selectedLanguage: string;
  /** What the service has last confirmed to this phone as her language; null while that is open. */
  confirmedLanguage: string | null;
  communityLanguage: string | null;
  locData: GeoPoint;
  pinCode: string | null;
  /** Id of the farmer's type. */
  selectedFarmer: string | null;
  selectedCrops: Crop[];
  selectedCropZud: string[];
  /** Ids of the users whom this one follows. */
  following: string[];
  followers: unknown[];
  searchedUsers: Farmer[];
  /** Signed in, and done with the data selection after it: the main drawer shows. */
  isUserDataSelected: boolean;
  /** The picture uploaded last, until a profile is saved. The editors keep theirs in their drafts. */
  uploadedProfilePicUrl: string | null;
  hideCropDoctorSliderFlag: boolean;
  filterData: FilterData;
  /** The user has applied a filter in this run. */
  isFilterApplied: boolean;
  farmerTypes: FarmerType[];
  cropDoctorSliders: Slide[];
  appIntroSliders: Slide[];
  notifications: Partial<NotificationSwitches> | null;
  invitedUsersList: InvitedUsers | null;
  /** The first one is shown. */
  userBadgeData: Badge[];
  detailedLocationData: Address | null;
  /** The app version last recorded for the user at the service. */
  currentAppVersion: string | null;
  allBadgesInfo: Badge[];
  nextBadgeDetails: NextBadge | null;
  followersUserData: Farmer[];
  followingUserData: Farmer[];
  fellowFarmersData: FellowFarmer[];
  /** The web store's address, with the segment of the user's language where it has one. */
  vivuDavedBaseUrl: string;
  /** The user has signed in during this run. */
  userOnboarded: boolean;
  isConnectedToNetwork: boolean;
  appSettings: AppSettings;
  hasCropDoctorUploads: boolean;
  referralCampaignDetails: ReferralCampaign;
  usersReferralRankDetails: ReferralRanks | null;
  /** The home screen's deferred sections are still to be loaded in this run. */
  homeScreenInitialScrollFlag: boolean;
}

declare module '@/core/state/types' {
  interface RootState {
    auth: AuthState;
  }
}
