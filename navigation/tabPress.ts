/*
 * Decides from the `auth` state which screen a pressed tab opens, without navigating itself. The
 * home tab yields undefined, so it stays as it was left.
 */
import type { RootState } from '@/core/state';
import { deployment } from '@/core/config/deployment';

import type { TabName } from './routes';

/** The screen to open, with its parameters, when a tab is pressed. None: the tab as it was left. */
export function tabPressTarget(
  tab: TabName,
  auth: RootState['auth'],
): { screen: string; params?: object } | undefined {
  // Without additional settings both flags are undefined and count as off.
  const { enableNativeStore, enableNavigationToCDCamera } =
    auth.appSettings.additionalSettings ?? {};
  switch (tab) {
    case 'HomeTab':
      return undefined;
    case 'RavkoPranelTab':
      return { screen: 'Community' };
    case 'CropDoctorTab':
      // Results show only if there are uploads and the camera setting is off; with both set, the
      // intro opens.
      return auth.hasCropDoctorUploads && !enableNavigationToCDCamera
        ? { screen: 'CropDoctorResults' }
        : { screen: 'PlantDoctorIntro' };
    case 'RavkoBazaarTab':
      return { screen: 'Buy', params: { defaultTabCode: 'allAdsTab' } };
    case 'VivuDavedTab': {
      if (enableNativeStore) return { screen: 'VivuDavedHome' };
      // `||` makes an empty base fall back to the built-in store as well.
      const store = auth.vivuDavedBaseUrl || deployment.storeBaseUrl;
      return {
        screen: 'Store',
        params: {
          hasHeader: false,
          redirectUrl: `${store}?utm_source=APP&utm_medium=AGRI_STORE`,
        },
      };
    }
  }
}
