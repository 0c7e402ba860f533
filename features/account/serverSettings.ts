/*
 * Turns the service's configuration reply into the app's own settings and derives the store's
 * address from them. Most fields just change their name, the languages are fitted to a shape, and
 * the additional settings lose the null entries of their lists at any depth, so that [1, null, 2]
 * becomes [1, 2]. That clean-up goes through JSON, hence it suits plain data only; a null outside
 * a list stays. The reply must have `appContents`, while `additionalSettings` may be missing.
 */
import type { AppLanguage, AppSettings, ServerSettings } from '@/core/config/settings';
import { fit } from '@/core/requests';

import { languageShape } from './shapes';
import type { AppConfigReply } from './types';

/** None of the lists among the settings counts by its positions. */
const withoutGaps = <Settings>(settings: Settings): Settings =>
  JSON.parse(JSON.stringify(settings), (_name, value: unknown) =>
    Array.isArray(value) ? value.filter((entry) => entry !== null) : value,
  );

/**
 * The settings that the service's configuration replaces, each by its own field and whole. One that
 * the reply lacks becomes absent.
 */
export const readServerSettings = (
  reply: AppConfigReply,
): { [Setting in keyof ServerSettings]: ServerSettings[Setting] | undefined } => ({
  resendOtpSec: reply.resendOtpSecs,
  imageCompressFlag: reply.isImageCompressionEnabled,
  imageQuality: reply.imageQualityPercentage,
  serviceBaseUrl: reply.apiBaseUrl,
  storeBaseUrl: reply.shopifyUrl,
  mediaBaseUrl: reply.mediaUrl,
  sasToken: reply.sasToken,
  ravkoPranelImageUploadCount: reply.rpUploadImageCount,
  defaultLanguage: reply.defaultLanguageSelection,
  defaultFarmerType: reply.defaultUserType,
  maxCropCount: reply.cropSelectionCount,
  languagesData: fit<AppLanguage[]>([languageShape], reply.appContents.languageCodes),
  privacyPolicyWebUrl: reply.privacyPolicy,
  maxBanners: reply.maxBanners,
  expertBadgeInfo: reply.userTypeBadgeInfo,
  underMaintanance: reply.isUnderMaintenance,
  cropDoctorContent: reply.cropDocDisclaimer,
  audioLanguageContent: reply.audioLanguageSettings,
  updateAppMessage: reply.newVersionUpdateTextMessage,
  supportCallNumber: reply.supportCallNumber,
  versionHandleContent: reply.versionSpecific,
  tourGuideLink: reply.tourGuideUrl,
  videoDuration: reply.videoDuration,
  appUpdateMessages: reply.messages,
  ravkoBazaarSettings: reply.ravkoBazaarSettings,
  tourGuideSettings: reply.tourGuideSettings,
  vivuDavedLanguages: reply.vivuDavedLanguages,
  shopifyDelay: reply.shopifyDelay,
  defaultUserName: reply.defaultUserName,
  apiPointedTo: reply.apiPointedTo,
  isOrderTrackingEnabled: reply.isOrderTrackingEnabled,
  additionalSettings: reply.additionalSettings && withoutGaps(reply.additionalSettings),
});

/** The web store's address: under the language's own segment where the store has one. */
export function getStoreAddress(settings: AppSettings, language: string): string {
  // Without a store address in the settings the base is an empty text, so the result is a string
  // in any case.
  const { storeBaseUrl = '', vivuDavedLanguages } = settings;
  // The language is appended without a slash before it, so the base has to end in one: "shop/"
  // with "te" gives "shop/te/". A language that isn't listed, or a missing list, gives the base
  // unchanged.
  return vivuDavedLanguages?.includes(language) ? `${storeBaseUrl}${language}/` : storeBaseUrl;
}
