import { deployment } from '@/core/config/deployment';
import { buildQuery } from '@/core/requests';
import { getStoreState } from '@/core/state';
import { openInStoreTab } from '@/core/utils';
import { selectHasNativeStore } from '@/features/shop';

export const hasNativeStore = (): boolean => {
  const state = getStoreState();
  return !!state && selectHasNativeStore(state);
};

/** Opens a page of the web store in the store tab, by its path. */
export const openWebStore = (path: string, hasHeader = true) =>
  openInStoreTab(
    (getStoreState()?.auth.vivuDavedBaseUrl || deployment.storeBaseUrl) + path,
    hasHeader,
  );

/** Tells the web store which place of the app a visit comes from. */
export const fromApp = (medium: string, more?: Record<string, string>) =>
  buildQuery({ utm_source: 'APP', utm_medium: medium, ...more });
