export { isStoreAddress, isWebAddress } from './addresses';
export { callSupport } from './callSupport';
export {
  decodeLink,
  getParametersFromDeepLinkUrl,
  getQueryParamsFromFirebaseDynamicLink,
  type DeepLinkData,
  type DeepLinkUrlParameters,
} from './links';
export { drawFirstInsert, getInsertAfterRow } from './inserts';
export { isSame } from './isSame';
export { formatFlatListData, type BlankCell } from './lists';
export {
  forgetOfflineWork,
  saveDataToAsyncStoreWhenInOffline,
  sendOfflineWork,
  type WorkSender,
} from './offlineWork';
export { dropUnusedFiles, keepPickedFile } from './pickedFiles';
export { modifyPushNotificationPayload } from './pushPayload';
export {
  getCropDetailsByCropId,
  getCurrentWeekFlag,
  getHourMinSecFromSecs,
  getStageTaskIndexBasedOnStageType,
  getTrimmedHeaderTitle,
  getUserFullname,
  getUserLanguageByCode,
  getUserLocationByTags,
  getUserTypeByCode,
} from './records';
export { onScrollViewHandler } from './scroll';
export { uuid } from './uuid';
export { versionCompare } from './versions';
export { getStoreBases, noteMissingApp, openInStoreTab, openWebPage } from './webPages';
export { checkYoutubeIntent } from './youtubeIntent';
