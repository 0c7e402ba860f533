/*
 * Builds the thunk that sorts a pressed link by where it leads and opens it there. Links from
 * outside the store go first, then those of a store without native screens; both return early.
 * What remains is taken apart and matched by its prefix, with the web store as the last resort.
 * Each path logs its event after the opening, so a link that throws leaves no event.
 */
import { deployment } from '@/core/config/deployment';
import { navigate } from '@/core/navigation';
import type { AppThunk } from '@/core/state';
import { getParametersFromDeepLinkUrl, isStoreAddress, openWebPage } from '@/core/utils';
import { clearProducts, PRODUCTS_FROM } from '@/features/shop';

import { logAdvisoryEvent } from './logAdvisoryEvent';

const navigationSource = 'cropGuideDetails';
const from = PRODUCTS_FROM.OTHER;

/** Above the store tab's first screen, which stays beneath. */
const openInStoreTab = (screen: string, params: object) =>
  navigate('VivuDavedTab', { screen, initial: false, params: { ...params, navigationSource } });

const openInWebStore = (redirectUrl: string) =>
  navigate('SingleStore', { hasHeader: true, redirectUrl, navigationSource });

/**
 * Opens a link of a task's instructions: the store's collections, products and searches on the
 * app's own screens, its other pages in the web store, and what lies elsewhere in the browser.
 */
export const openInstructionLink =
  (link: string): AppThunk =>
  (dispatch, getState) => {
    const { storeBaseUrl, additionalSettings } = getState().auth.appSettings;
    // `||` also passes over an empty setting: every string starts with '', so the prefix test
    // below would hold for any link.
    const storeAddress = storeBaseUrl || deployment.storeBaseUrl;
    const isStoreLink = link.startsWith(storeAddress) && isStoreAddress(link, [storeAddress]);
    const log = (contextName: string, extra?: object) =>
      logAdvisoryEvent('mobile_app_hyperlink', null, contextName, 'click', {
        hyperLink: link,
        eventFrom: navigationSource,
        ...extra,
      });

    if (!isStoreLink) {
      // The event is logged only if the page was really reported as opened.
      if (openWebPage(link, { title: 'Browser', navigationSource })) log('Other');
      return;
    }
    if (!additionalSettings?.enableNativeStore) {
      openInWebStore(link);
      log('Quorvia');
      return;
    }
    const page = getParametersFromDeepLinkUrl(link);
    if (!page) throw new Error('The link cannot be read');
    const { deepLinkUrl, deepLinkPrefix, handleName } = page;
    if (deepLinkPrefix === 'collections') {
      // Cleared under the same `from` that the list is given, and before it opens, so that it
      // doesn't start with an earlier collection's products.
      dispatch(clearProducts({ type: from }));
      openInStoreTab('VivuDavedProductsList', { categoryHandle: handleName, from });
    } else if (deepLinkPrefix === 'products') {
      openInStoreTab('ProductDetail', {
        fromDeepLink: true,
        productHandle: handleName,
        variantId: page.variant,
        from,
        trackProductViewedEvent: true,
      });
    } else if (deepLinkPrefix === 'pages' && handleName === 'search-results-page') {
      openInStoreTab('VivuDavedProductsList', {
        from: PRODUCTS_FROM.SEARCH,
        searchKey: page.q,
        initialFetch: false,
      });
    } else {
      // Also takes a 'pages' link whose handle is not the search page.
      openInWebStore(deepLinkUrl);
    }
    log('Quorvia', page);
  };
