import { recordErrorHandler } from '@/core/errors';
import { navigate } from '@/core/navigation';
import { startAndForget } from '@/core/requests';
import { dispatchToStore, getStoreState } from '@/core/state';
import {
  getParametersFromDeepLinkUrl,
  getStoreBases,
  isStoreAddress,
  type DeepLinkUrlParameters,
} from '@/core/utils';
import { openLinkedProducts } from '@/features/shop';
import { linking } from '@/platform/linking';
import { storage } from '@/platform/storage';

/** "YES" while a store link that reached the app has not been followed. */
const pendingKey = 'hasExternalNavigation';
const navigationSource = 'deepLink';

/** The app's own screens for other pages of the web store than its products, by the first field of their path. */
const storeLinkPrefixes: Readonly<
  Record<string, (link: DeepLinkUrlParameters, url: string) => void>
> = {
  cart: () => navigate('Cart', { navigationSource }),
  // As it came: its own codes are part of the address.
  checkout: (_link, checkoutUrl) => navigate('CheckoutWebview', { checkoutUrl, navigationSource }),
  orders: () => navigate('OrdersList', { navigationSource }),
};

/** Opens the screen for a page of the web store. Other addresses open nothing. */
export function navigateUsingDeepLinkData(url: string): void {
  try {
    const link = getParametersFromDeepLinkUrl(url);
    // The target of a dynamic link, which is handled as such.
    if (link?.deepLinkParam) return;
    startAndForget(storage.removeItem(pendingKey));
    const websiteBaseUrl = getStoreState()?.auth.appSettings.additionalSettings?.websiteBaseUrl;
    const stores = [...getStoreBases(), ...(websiteBaseUrl ? [websiteBaseUrl] : [])];
    if (!link || !isStoreAddress(url, stores)) return;
    if (dispatchToStore(openLinkedProducts(link, navigationSource))) return;
    const open = storeLinkPrefixes[link.deepLinkPrefix];
    if (open) open(link, url);
    else if (stores.includes(link.trimmedDeepLinkUrl))
      navigate('VivuDavedHome', { navigationSource });
    else navigate('SingleStore', { hasHeader: true, redirectUrl: url, navigationSource });
  } catch (error) {
    startAndForget(storage.removeItem(pendingKey));
    recordErrorHandler(error, 'navigateUsingDeepLinkData');
  }
}

/** The address that opened the app leads somewhere once, not again for the next farmer. */
let isOpeningLinkFollowed = false;

/**
 * Follows the store link that opened the app, then those that reach it. `setIsPending` tells while
 * one waits. Returns the way to stop.
 */
export function followStoreLinks(setIsPending: (isPending: boolean) => void): () => void {
  const followFirst = async () => {
    if (isOpeningLinkFollowed) return;
    isOpeningLinkFollowed = true;
    setIsPending((await storage.getItem(pendingKey)) === 'YES');
    const url = await linking.getInitialUrl();
    if (url) navigateUsingDeepLinkData(url);
  };
  followFirst()
    .catch((error) => recordErrorHandler(error, 'navigateUsingDeepLinkData'))
    .finally(() => setIsPending(false));
  return linking.subscribe(navigateUsingDeepLinkData);
}
