import { deployment } from '@/core/config/deployment';
import { navigate } from '@/core/navigation';
import { buildQuery } from '@/core/requests';
import { getStoreState } from '@/core/state';
import { selectHasNativeStore } from '@/features/shop';

export const hasNativeStore = (): boolean => {
  const state = getStoreState();
  return !!state && selectHasNativeStore(state);
};

/** Opens a page of the web store in the store tab, by its path. */
export const openWebStore = (path: string, hasHeader = true) =>
  navigate('Store', {
    hasHeader,
    redirectUrl: (getStoreState()?.auth.vivuDavedBaseUrl || deployment.storeBaseUrl) + path,
  });

/** Tells the web store which place of the app a visit comes from. */
export const fromApp = (medium: string, more?: Record<string, string>) =>
  buildQuery({ utm_source: 'APP', utm_medium: medium, ...more });
