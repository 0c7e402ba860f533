import { navigate } from '@/core/navigation';
import { getStoreState } from '@/core/state';
import { appStrings } from '@/core/strings';
import { showToaster } from '@/core/toasts';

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
 * Opens a page of the web store in the store's tab, which has nothing else then: without the native
 * store, its home must not wait behind the back button.
 */
export const openInStoreTab = (redirectUrl: string | undefined, hasHeader = true) =>
  navigate('VivuDavedTab', { screen: 'Store', params: { hasHeader, redirectUrl }, pop: true });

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

/** For a page whose links open other apps: says so when the phone has none for it. */
export function noteMissingApp(hasOpened: boolean): void {
  if (!hasOpened) showToaster(appStrings.noteappnotinstalled, 'LONG', 'TOP', 'NOTE');
}
