import { deployment } from './deployment';
import {
  appUpdateTexts,
  cropDoctorTexts,
  postReportTexts,
  type AppUpdateTexts,
  type CropDoctorTexts,
  type PostReportTexts,
} from './settingsTexts';

/** A setting with one value for each language code. The service may leave a language out. */
export interface Translated<Value> {
  translations: Partial<Record<string, Value>>;
}

export interface AppLanguage {
  id: string;
  /** First letter of the language's name, in its own script. */
  shortForm: string;
  title: string;
}

/** Voice of the text-to-speech call. */
export interface SpeechVoice {
  languageCode: string;
  name: string;
  ssmlGender: string;
}

export interface VersionRules {
  isForceUpdateNeeded: boolean;
  latestPlayStoreVersion: string;
  /** A lower version than this must be updated. */
  forceUpdateVersion: string;
  playStoreUrl: string;
}

export interface LoanTile {
  id: number;
  name: string;
  /** A media path. */
  logo: string;
  isDisabled: boolean;
  /** Route of an enabled tile. */
  navigateTo?: string;
}

/** Switches and values of single features. */
export interface AdditionalSettings {
  enableUserAnalytics: boolean;
  temporaryLoginEnabled: boolean;
  enableAndroidInAppUpdate: boolean;
  enableTextToSpeechConversion: boolean;
  enablePushNotificationPopup: boolean;
  enableLocationPopup: boolean;
  /** The OTP screen signs in without a code when none has come in time. */
  temporaryLoginEnabledV2: boolean;
  resendOtpSecs: number;
  enableInfinityScroll: boolean;
  maxInfinityHomeProducts: number;
  /** Off: the web store in a web view serves the shop. */
  enableNativeStore: boolean;
  /** Cart total in rupees up to which `shippingCharges` are asked. */
  minimumShippingRequiredCharges: number;
  shippingCharges: number;
  isOrderTrackingEnabled: boolean;
  checkoutStoreBaseUrl: string;
  orderInitialStatus: string;
  disableHdfcGoldLoan: boolean;
  provinces: { title: string; id: string }[];
  enableLocationPopupRP: boolean;
  enableLocationPopupCD: boolean;
  whatsAppInitialMessage: string;
  whatsAppMobileNumber: number;
  userSupport: boolean;
  enableNavigationToCDCamera: boolean;
  enableRavkoBytes: boolean;
  enableReferralCampaign: boolean;
  enableAddressScreen: boolean;
  rpPostReportConfig: PostReportTexts & Translated<PostReportTexts>;
  ravkoZozozConfig: { hdfcProductsConfig: LoanTile[] };
  websiteBaseUrl: string;
  /** A user of this type is a brand. */
  brandUserTypeId: string;
  /** Cap, in percent of the cart total, on the discount of some coupons; none by default. */
  maxDiscountOnCart?: number;
}

/** What the service's configuration replaces at every start. */
export interface ServerSettings {
  resendOtpSec: number;
  imageCompressFlag: boolean;
  /** Percentage of the JPEG quality. */
  imageQuality: number;
  serviceBaseUrl: string;
  /** Web store, ending in "/". */
  storeBaseUrl: string;
  mediaBaseUrl: string;
  /** Goes behind every media path, so that the media store serves it. */
  sasToken: string;
  ravkoPranelImageUploadCount: number;
  defaultLanguage: string;
  defaultFarmerType: string;
  maxCropCount: number;
  languagesData: AppLanguage[];
  privacyPolicyWebUrl: string;
  maxBanners: number;
  expertBadgeInfo: { expert: string; expertUserTypeId: string };
  underMaintanance: boolean;
  cropDoctorContent: Translated<CropDoctorTexts>;
  audioLanguageContent: Translated<SpeechVoice>;
  updateAppMessage: string;
  supportCallNumber: string;
  versionHandleContent: VersionRules;
  tourGuideLink: string;
  /** Seconds. */
  videoDuration: number;
  appUpdateMessages: Translated<AppUpdateTexts>;
  ravkoBazaarSettings: { videoDuration: number; maxImageCount: number };
  tourGuideSettings: Translated<{ tourGuideUrl: string }>;
  /** Languages for which the web store has pages of their own. */
  vivuDavedLanguages: string[];
  shopifyDelay: number;
  defaultUserName: string;
  apiPointedTo: string;
  isOrderTrackingEnabled: boolean;
  /** A switch that the service leaves out is off. */
  additionalSettings: Partial<AdditionalSettings>;
}

export interface PageSizes {
  ravkoPranelPageSize: number;
  cropDoctorResultsPageSize: number;
  newsPageSize: number;
  blogsPageSize: number;
  videosPageSize: number;
  tipsPageSize: number;
  myAlertsPageSize: number;
  adsPageSize: number;
}

/**
 * The settings record of the store. A setting that the service's last reply lacked is absent: it
 * doesn't fall back to its default, so a reader brings its own fallback.
 */
export type AppSettings = Partial<ServerSettings> & PageSizes;

const tourGuideUrl = 'videos/QuorviaAgricultureApp.mp4';

const voice = (language: string): SpeechVoice => ({
  languageCode: `${language}-IN`,
  name: `${language}-IN-Standard-A`,
  ssmlGender: 'FEMALE',
});

const provinces = [
  'Andaman and Nicobar',
  'Andhra Pradesh',
  'Arunachal Pradesh',
  'Assam',
  'Bihar',
  'Chandigarh',
  'Chhattisgarh',
  'Dadra and Nagar Haveli',
  'Daman and Diu',
  'Delhi',
  'Goa',
  'Gujarat',
  'Haryana',
  'Himachal Pradesh',
  'Jammu and Kashmir',
  'Jharkhand',
  'Karnataka',
  'Kerala',
  'Ladakh',
  'Lakshadweep',
  'Madhya Pradesh',
  'Maharashtra',
  'Manipur',
  'Meghalaya',
  'Mizoram',
  'Nagaland',
  'Odisha',
  'Puducherry',
  'Punjab',
  'Rajasthan',
  'Sikkim',
  'Tamil Nadu',
  'Telangana',
  'Tripura',
  'Uttar Pradesh',
  'Uttarakhand',
  'West Bengal',
];

const loanTiles: LoanTile[] = [
  { id: 1, name: 'Gold Loan', logo: 'goldLoanIcon', isDisabled: false, navigateTo: 'GoldLoan' },
  {
    id: 2,
    name: 'Crop Loan',
    logo: 'cropLoanIcon',
    isDisabled: false,
    navigateTo: 'RavkoGoldCard',
  },
  { id: 3, name: 'Tractor Loan', logo: 'tractorLoanIcon', isDisabled: true },
  { id: 4, name: 'Personal Loan', logo: 'personalLoanIcon', isDisabled: true },
  { id: 5, name: 'Home Loan', logo: 'homeLoanIcon', isDisabled: true },
  { id: 6, name: 'Two Wheeler Loan', logo: 'twoWheelerLoanIcon', isDisabled: true },
  { id: 7, name: 'Four Wheeler Loan', logo: 'fourWheelerLoanIcon', isDisabled: true },
  { id: 8, name: 'Business Loan', logo: 'businessLoanIcon', isDisabled: true },
].map((tile) => ({ ...tile, logo: `ravkomudra/${tile.logo}.png` }));

const additionalSettings: AdditionalSettings = {
  enableUserAnalytics: true,
  temporaryLoginEnabled: false,
  enableAndroidInAppUpdate: false,
  enableTextToSpeechConversion: false,
  enablePushNotificationPopup: true,
  enableLocationPopup: false,
  temporaryLoginEnabledV2: false,
  resendOtpSecs: 45,
  enableInfinityScroll: true,
  maxInfinityHomeProducts: 100,
  enableNativeStore: true,
  minimumShippingRequiredCharges: 499,
  shippingCharges: 70,
  isOrderTrackingEnabled: true,
  checkoutStoreBaseUrl: deployment.checkoutStoreBaseUrl,
  orderInitialStatus: 'Order Placed',
  disableHdfcGoldLoan: false,
  provinces: provinces.map((name) => ({ title: name, id: name })),
  enableLocationPopupRP: true,
  enableLocationPopupCD: true,
  whatsAppInitialMessage: 'Hi',
  whatsAppMobileNumber: deployment.whatsAppMobileNumber,
  userSupport: true,
  enableNavigationToCDCamera: false,
  enableRavkoBytes: true,
  enableReferralCampaign: true,
  enableAddressScreen: true,
  rpPostReportConfig: postReportTexts,
  ravkoZozozConfig: { hdfcProductsConfig: loanTiles },
  websiteBaseUrl: deployment.storeBaseUrl,
  brandUserTypeId: '65782f64cd662f4e6d5772ac',
};

/** The settings until the service has sent its own, and again after signing out. */
export const appSettingsContent: ServerSettings & PageSizes = {
  resendOtpSec: 2,
  imageCompressFlag: true,
  imageQuality: 50,
  serviceBaseUrl: deployment.liveApiBaseUrl,
  storeBaseUrl: deployment.storeBaseUrl,
  mediaBaseUrl: deployment.mediaBaseUrl,
  sasToken: deployment.sasToken,
  ravkoPranelImageUploadCount: 3,
  defaultLanguage: 'en',
  defaultFarmerType: '5f8700eca9ba040488a5572e',
  maxCropCount: 8,
  languagesData: [
    { id: 'hi', shortForm: 'ह', title: 'हिन्दी' },
    { id: 'te', shortForm: 'త', title: 'తెలుగు' },
    { id: 'en', shortForm: 'E', title: 'English' },
    { id: 'ta', shortForm: 'த', title: 'தமிழ்' },
    { id: 'kn', shortForm: 'ಕ', title: 'ಕನ್ನಡ' },
  ],
  privacyPolicyWebUrl: `${deployment.storeBaseUrl}pages/terms-of-service`,
  maxBanners: 6,
  expertBadgeInfo: {
    expert: 'badges/expertBadgeIcon.png',
    expertUserTypeId: '5f870162a9ba040488a5572f',
  },
  underMaintanance: false,
  cropDoctorContent: { translations: cropDoctorTexts },
  audioLanguageContent: {
    translations: {
      en: voice('en'),
      te: voice('te'),
      hi: voice('hi'),
      ta: voice('ta'),
      kn: voice('kn'),
    },
  },
  updateAppMessage: appUpdateTexts.en.newVersionUpdateTextMessage,
  supportCallNumber: deployment.supportCallNumber,
  versionHandleContent: {
    isForceUpdateNeeded: false,
    latestPlayStoreVersion: deployment.liveAppVersion,
    forceUpdateVersion: '7.1.28',
    playStoreUrl: deployment.playStoreUrl,
  },
  tourGuideLink: tourGuideUrl,
  videoDuration: 15,
  appUpdateMessages: { translations: appUpdateTexts },
  ravkoBazaarSettings: { videoDuration: 20, maxImageCount: 5 },
  tourGuideSettings: {
    translations: {
      en: { tourGuideUrl },
      hi: { tourGuideUrl },
      te: { tourGuideUrl },
      ta: { tourGuideUrl },
      kn: { tourGuideUrl },
    },
  },
  vivuDavedLanguages: [],
  shopifyDelay: 12000,
  defaultUserName: 'Quorvia Farmer',
  apiPointedTo: 'PROD',
  isOrderTrackingEnabled: false,
  additionalSettings,

  ravkoPranelPageSize: 10,
  cropDoctorResultsPageSize: 10,
  newsPageSize: 10,
  blogsPageSize: 10,
  videosPageSize: 10,
  tipsPageSize: 10,
  myAlertsPageSize: 10,
  adsPageSize: 10,
};
