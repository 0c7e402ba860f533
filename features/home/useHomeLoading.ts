import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';

import { useTellFailure } from '@/components';
import { apiEndpoints } from '@/core/endpoints';
import { recordErrorHandler } from '@/core/errors';
import { startAndForget } from '@/core/requests';
import { getStoreState, useAppDispatch, useAppSelector, type AppThunk } from '@/core/state';
import { getSession, isStillHere } from '@/core/state/session';
import {
  getAppFarmerTypeApi,
  getHasCropDoctorUploadsApi,
  getShopifyAccessToken,
} from '@/features/account';
import { fetchActiveOrdersOfUserApi } from '@/features/cart';
import { fetchAlertsCountByUserIdApi } from '@/features/people';
import {
  fetchBannerWithTypeApi,
  fetchHomeScreenProductsApi,
  fetchshopifyBannersApi,
  fetchshopifyProductsApi,
  productsApiSlice,
} from '@/features/shop';
import { InAppUpdate } from '@/platform/inAppUpdate';

import { checkVersion } from './appUpdate';

type Load = AppThunk<Promise<unknown>>;

/** A section whose load fails keeps what it had; the farmer is told. */
const useLoad = () => {
  const dispatch = useAppDispatch();
  const tellFailure = useTellFailure();
  return useCallback(
    (load: Load) => {
      const { userId } = getSession();
      return dispatch(load).catch((error) => {
        // After she has signed out it is nobody's news.
        if (isStillHere(userId)) tellFailure.current(error);
      });
    },
    [dispatch, tellFailure],
  );
};

/** Sections that the service words in the farmer's language. */
function useLanguageBoundLoads() {
  const dispatch = useAppDispatch();
  const load = useLoad();
  const language = useAppSelector(({ auth }) => auth.selectedLanguage) || 'en';
  useEffect(() => {
    void load(fetchshopifyBannersApi());
    void load(fetchHomeScreenProductsApi());
    void load(fetchBannerWithTypeApi('vivuDaved'));
    const timers = [
      setTimeout(() => startAndForget(dispatch(fetchshopifyProductsApi())), 300),
      setTimeout(() => startAndForget(dispatch(getAppFarmerTypeApi(language))), 800),
    ];
    return () => timers.forEach(clearTimeout);
  }, [dispatch, load, language]);
}

/** All that the home screen wants to know of them: what they bring doesn't draw it again. */
const selectFailure = ({ isError, error }: { isError: boolean; error?: unknown }) => ({
  isError,
  error,
});

/** Brands and the store's settings, through the request cache. */
function useCachedReads() {
  const userId = useAppSelector(({ auth }) => auth.userId) ?? '';
  const isOnline = useAppSelector(({ auth }) => auth.isConnectedToNetwork);
  const brands = productsApiSlice.useGetVivuDavedHomeBrandsQuery(
    { userId },
    { skip: !isOnline || !userId, selectFromResult: selectFailure },
  );
  const settings = productsApiSlice.useGetNativeStorefrontAppSettingsQuery(
    {},
    { skip: !isOnline, selectFromResult: selectFailure },
  );
  useEffect(() => {
    if (!brands.isError) return;
    recordErrorHandler(
      brands.error,
      `brandsFetchAPI | API: ${apiEndpoints.getVivuDavedHomeBrandsUrl}`,
    );
    // eslint-disable-next-line react-hooks/exhaustive-deps -- once for each failure
  }, [brands.isError]);
  useEffect(() => {
    if (!settings.isError) return;
    recordErrorHandler(
      settings.error,
      `nativeStorefrontAppSettingsFetchAPI | API: ${apiEndpoints.getNativeStoreFrontConfigUrl}`,
    );
    // eslint-disable-next-line react-hooks/exhaustive-deps -- once for each failure
  }, [settings.isError]);
}

/** What moves on while the farmer is on other screens: her orders and her alerts. */
function useReturns() {
  const dispatch = useAppDispatch();
  const isFirst = useRef(true);
  useFocusEffect(
    useCallback(() => {
      const readOrders = () => {
        const { userExternalId, appSettings } = getStoreState()!.auth;
        if (userExternalId && appSettings.additionalSettings?.isOrderTrackingEnabled) {
          startAndForget(dispatch(fetchActiveOrdersOfUserApi()));
        }
      };
      if (isFirst.current) {
        isFirst.current = false;
        // As she leaves for the first time, so that they stand there when she returns.
        return readOrders;
      }
      readOrders();
      // Alerts are read, and come, while she is elsewhere.
      startAndForget(dispatch(fetchAlertsCountByUserIdApi()));
    }, [dispatch]),
  );
}

/** What the home screen loads as soon as it opens. The lower sections follow at their turn. */
export function useHomeLoading() {
  const dispatch = useAppDispatch();
  const load = useLoad();
  const hasAppUpdate = useAppSelector(
    ({ auth }) => auth.appSettings.additionalSettings?.enableAndroidInAppUpdate,
  );
  const versionRules = useAppSelector(({ auth }) =>
    JSON.stringify(auth.appSettings.versionHandleContent),
  );

  useLanguageBoundLoads();
  useReturns();
  useCachedReads();

  useEffect(() => {
    dispatch(getHasCropDoctorUploadsApi()).catch((error) =>
      recordErrorHandler(error, 'getHasCropDoctorUploads'),
    );
    startAndForget(dispatch(getShopifyAccessToken()));
    const timer = setTimeout(() => load(fetchAlertsCountByUserIdApi()), 300);
    return () => clearTimeout(timer);
  }, [dispatch, load]);

  // At the first start the service's rules come when the screen stands already.
  useEffect(() => {
    startAndForget(dispatch(checkVersion()));
  }, [dispatch, versionRules]);

  useEffect(() => {
    if (hasAppUpdate) InAppUpdate.checkUpdate();
  }, [hasAppUpdate]);
}
