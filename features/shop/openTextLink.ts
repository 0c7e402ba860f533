import { navigate } from '@/core/navigation';
import type { AppThunk } from '@/core/state';
import {
  getParametersFromDeepLinkUrl,
  getStoreBases,
  isStoreAddress,
  openWebPage,
} from '@/core/utils';

import { PRODUCTS_FROM } from './constants';
import { openLinkedProducts } from './openLinkedProducts';
import { logShopEvent } from './productEvents';
import { selectHasNativeStore } from './selectors';

interface LinkPlace {
  /** Where the text stands, for the events. */
  navigationSource: string;
  /** Title of a page outside of the store. */
  browserTitle?: string;
}

/**
 * Opens an address that stands in a text: the store's collections, products and searches on the app's
 * own screens, its other pages in the web store, and what lies elsewhere in the in-app browser.
 */
export const openTextLink =
  (link: string, { navigationSource, browserTitle = 'Browser' }: LinkPlace): AppThunk =>
  (dispatch, getState) => {
    const log = (contextName: string, extra?: object) =>
      logShopEvent('mobile_app_hyperlink', contextName, 'click', {
        hyperLink: link,
        eventFrom: navigationSource,
        ...extra,
      });
    if (!isStoreAddress(link, getStoreBases())) {
      if (!openWebPage(link, { title: browserTitle, navigationSource })) {
        throw new Error('Not a web address');
      }
      log('Other');
      return;
    }

    const page = selectHasNativeStore(getState()) ? getParametersFromDeepLinkUrl(link) : undefined;
    if (page?.deepLinkPrefix === 'pages' && page.handleName === 'search-results-page' && page.q) {
      navigate('VivuDavedProductsList', {
        from: PRODUCTS_FROM.SEARCH,
        searchKey: page.q,
        initialFetch: false,
        navigationSource,
      });
    } else if (!dispatch(openLinkedProducts(page, navigationSource))) {
      navigate('SingleStore', { hasHeader: true, redirectUrl: link, navigationSource });
    }
    log('Quorvia', page);
  };
