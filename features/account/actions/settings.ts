import { apiEndpoints, type ApiEndpoint } from '@/core/endpoints';
import { newestOnly, request, requestList, withFailureText, type Shape } from '@/core/requests';
import type { AppThunk } from '@/core/state';
import type { StringKey } from '@/core/strings';
import { imageCache } from '@/platform/imageCache';

import { APP_INTRO_SLIDERS, APP_SETTINGS, CROP_DOCTOR_SLIDERS, FARMER_TYPES } from '../actionTypes';
import { farmerTypeShape, slideShape } from '../shapes';
import type { AppConfigReply, FarmerType, Slide } from '../types';

export const getAppSettingsApi = (): AppThunk<Promise<void>> => (dispatch) =>
  withFailureText('errorappsettings', async () => {
    const resData = await request<AppConfigReply>(apiEndpoints.getAppSettingsUrl, {
      credentials: 'apiKey',
      version: '3.0',
    });
    // Without its languages the app could not be set up at all.
    if (!Array.isArray(resData?.appContents?.languageCodes)) {
      throw new Error('The reply is no configuration');
    }
    dispatch(APP_SETTINGS({ resData }));
  });

const isAbsolute = (path: string) => /^https?:/.test(path);

/** Fetches the pictures of a list ahead, so that they are there when the list is shown. */
const createPreloader =
  <Item>(getPath: (item: Item) => string | undefined) =>
  (mediaBaseUrl: string, sasToken: string, items: readonly Item[]): void =>
    imageCache.preload(
      items
        .map(getPath)
        .filter((path): path is string => Boolean(path))
        .map((path) => (isAbsolute(path) ? path : mediaBaseUrl + path + sasToken)),
    );

export const preloadFarmerTypeImages = createPreloader<FarmerType>(({ imagePath }) => imagePath);
export const preloadAppIntroSlidersImages = createPreloader<Slide>(({ image }) => image);
export const preloadCropDoctorSlidersImages = createPreloader<Slide>(({ image }) => image);

/** The lists of the configuration differ in address, pictures and place in the store. */
const createListRead = <Item>(
  failure: StringKey,
  endpoint: ApiEndpoint,
  shape: Shape<Item>,
  preload: (mediaBaseUrl: string, sasToken: string, items: readonly Item[]) => void,
  toAction: (payload: { resData: Item[] }) => { type: string },
) => {
  const begin = newestOnly();
  return (lang: string): AppThunk<Promise<void>> =>
    (dispatch, getState) =>
      withFailureText(failure, async () => {
        const isLatestLanguage = begin();
        const { mediaBaseUrl = '', sasToken = '' } = getState().auth.appSettings;
        const resData = await requestList<Item>(apiEndpoints[endpoint], {
          credentials: 'apiKey',
          language: lang,
          shape,
        });
        if (!isLatestLanguage()) return;
        preload(mediaBaseUrl, sasToken, resData);
        dispatch(toAction({ resData }));
      });
};

export const getAppFarmerTypeApi = createListRead(
  'errorfarmerdata',
  'getAppFarmerTypesUrl',
  farmerTypeShape,
  preloadFarmerTypeImages,
  FARMER_TYPES,
);

export const getAppIntroSlidersApi = createListRead(
  'errorappsliders',
  'getAppIntroSlidersUrl',
  slideShape,
  preloadAppIntroSlidersImages,
  APP_INTRO_SLIDERS,
);

export const getAppCropDoctorSlidersApi = createListRead(
  'errorcropsliders',
  'getAppCropDoctorSlidersUrl',
  slideShape,
  preloadCropDoctorSlidersImages,
  CROP_DOCTOR_SLIDERS,
);
