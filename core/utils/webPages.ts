import { navigate } from '@/core/navigation';
import { getStoreState } from '@/core/state';

import { isStoreAddress, isWebAddress } from './addresses';

/** The store's addresses as the settings give them. */
export function getStoreBases(): string[] {
  const auth = getStoreState()?.auth;
  return [
    auth?.appSettings.storeBaseUrl,
    auth?.vivuDavedBaseUrl,
    auth?.appSettings.additionalSettings?.checkoutStoreBaseUrl,
  ].filter((base): base is string => Boolean(base));
}

/**
 * Opens an address that came from the service or from another user inside the app: the store's own
 * pages as store pages, any other under the browser's header. Anything but a web address opens
 * nothing, and the answer is false.
 */
export function openWebPage(
  address: unknown,
  { title = '', navigationSource }: { title?: string; navigationSource?: string } = {},
): boolean {
  if (!isWebAddress(address)) return false;
  if (isStoreAddress(address, getStoreBases())) {
    navigate('SingleStore', { hasHeader: true, redirectUrl: address, navigationSource });
  } else {
    navigate('Browser', { title, webUrl: address, navigationSource });
  }
  return true;
}
