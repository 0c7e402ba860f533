export {
  createDeepLinkApi,
  createDeepLinkHistoryApi,
  generateDynamicContentFromApi,
  type LinkFormat,
  type ShortLinkReply,
} from './links';
export {
  registerDeviceInfoApi,
  registerNetworkInfoApi,
  registerThisPhone,
  type GeoPoint,
} from './registrations';
export {
  deleteNotificationFromAlertsApi,
  getHDFCRGCCropTypesDataApi,
  googleTextToSpeechConverterApi,
  type SpeechReply,
} from './singleCalls';
