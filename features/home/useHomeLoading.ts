import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import type { NativeScrollEvent } from 'react-native';

import { apiEndpoints } from '@/core/endpoints';
import { recordErrorHandler } from '@/core/errors';
import { startAndForget } from '@/core/requests';
import { getStoreState, useAppDispatch, useAppSelector, type AppThunk } from '@/core/state';
import { getSession } from '@/core/state/session';
import { showFailure } from '@/core/toasts';
import {
  getAppFarmerTypeApi,
  getHasCropDoctorUploadsApi,
  getShopifyAccessToken,
  updateHomeScreenScrollFlagToStore,
} from '@/features/account';
import { fetchActiveOrdersOfUserApi } from '@/features/cart';
import { fetchAlertsCountByUserIdApi } from '@/features/people';
import {
  fetchBannerWithTypeApi,
  fetchHomeScreenProductsApi,
  fetchPromotionalBannerApi,
  fetchshopifyBannersApi,
  fetchshopifyProductsApi,
  fetchShopifyProductsCollectionApi,
  productsApiSlice,
} from '@/features/shop';
import { InAppUpdate } from '@/platform/inAppUpdate';

import { checkVersion } from './appUpdate';

/** Of the way down the screen; the lower sections load from there on. */
const deepScroll = 0.1;

type Load = AppThunk<Promise<unknown>>;

/** A section whose load fails keeps what it had; the farmer is told. */
const useLoad = () => {
  const dispatch = useAppDispatch();
  return useCallback(
    (load: Load) => {
      const { userId } = getSession();
      return dispatch(load).catch((error) => {
        // After she has signed out it is nobody's news.
        if (getSession().userId === userId) showFailure(error);
      });
    },
    [dispatch],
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
    void load(fetchBannerWithTypeApi('cropDoctor'));
    void load(fetchBannerWithTypeApi('vivuDaved'));
    const timers = [
      setTimeout(() => startAndForget(dispatch(fetchshopifyProductsApi())), 300),
      setTimeout(() => startAndForget(dispatch(getAppFarmerTypeApi(language))), 800),
    ];
    return () => timers.forEach(clearTimeout);
  }, [dispatch, load, language]);
}

/** Brands and the store's settings, through the request cache. */
function useCachedReads() {
  const userId = useAppSelector(({ auth }) => auth.userId) ?? '';
  const isOnline = useAppSelector(({ auth }) => auth.isConnectedToNetwork);
  const brands = productsApiSlice.useGetVivuDavedHomeBrandsQuery(
    { userId },
    { skip: !isOnline || !userId },
  );
  const settings = productsApiSlice.useGetNativeStorefrontAppSettingsQuery({}, { skip: !isOnline });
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
  return { haveBrandsFailed: brands.isError };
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

/**
 * The loads of the home screen in their stages: the upper sections when it opens, the lower ones when
 * the farmer first scrolls, once for each run of the app.
 */
export function useHomeLoading({ loadWeather }: { loadWeather: () => void }) {
  const dispatch = useAppDispatch();
  const load = useLoad();
  const hasAppUpdate = useAppSelector(
    ({ auth }) => auth.appSettings.additionalSettings?.enableAndroidInAppUpdate,
  );
  const versionRules = useAppSelector(({ auth }) =>
    JSON.stringify(auth.appSettings.versionHandleContent),
  );
  const isLowerWaiting = useAppSelector(({ auth }) => auth.homeScreenInitialScrollFlag);
  /** Market prices are the last of the lower sections. */
  const [arePricesAsked, setArePricesAsked] = useState(!isLowerWaiting);
  const [areCollectionsLoading, setAreCollectionsLoading] = useState(false);
  const timers = useRef<ReturnType<typeof setTimeout>[]>([]);

  useLanguageBoundLoads();
  useReturns();
  const cached = useCachedReads();

  useEffect(() => {
    dispatch(getHasCropDoctorUploadsApi()).catch((error) =>
      recordErrorHandler(error, 'getHasCropDoctorUploads'),
    );
    startAndForget(dispatch(getShopifyAccessToken()));
    const pending = timers.current;
    pending.push(setTimeout(() => load(fetchAlertsCountByUserIdApi()), 300));
    return () => pending.forEach(clearTimeout);
  }, [dispatch, load]);

  // At the first start the service's rules come when the screen stands already.
  useEffect(() => {
    startAndForget(dispatch(checkVersion()));
  }, [dispatch, versionRules]);

  useEffect(() => {
    if (hasAppUpdate) InAppUpdate.checkUpdate();
  }, [hasAppUpdate]);

  const triggerAPIsAfterScroll = () => {
    dispatch(updateHomeScreenScrollFlagToStore(false));
    setAreCollectionsLoading(true);
    timers.current.push(
      setTimeout(
        () => load(fetchShopifyProductsCollectionApi()).then(() => setAreCollectionsLoading(false)),
        200,
      ),
      setTimeout(loadWeather, 500),
      setTimeout(() => load(fetchPromotionalBannerApi()), 700),
      setTimeout(() => setArePricesAsked(true), 1000),
    );
  };

  return {
    ...cached,
    arePricesAsked,
    areCollectionsLoading,
    isLowerAsked: !isLowerWaiting,
    onScrollScreenHandler: ({
      contentOffset,
      contentSize,
      layoutMeasurement,
    }: NativeScrollEvent) => {
      const way = contentSize.height - layoutMeasurement.height;
      if (isLowerWaiting && way > 0 && contentOffset.y / way >= deepScroll)
        triggerAPIsAfterScroll();
    },
  };
}
