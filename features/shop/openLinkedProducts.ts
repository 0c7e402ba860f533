/*
 * Turns a parsed store link into a navigation and reports by its result whether it did so. On
 * false nothing was opened, and openTextLink goes on to the web store.
 */
import { navigate } from '@/core/navigation';
import type { AppThunk } from '@/core/state';
import type { DeepLinkUrlParameters } from '@/core/utils';

import { PRODUCTS_FROM } from './constants';
import { clearProducts } from './storeReducer';

const from = PRODUCTS_FROM.OTHER;

/** Opens a collection or product of the web store on the app's own screens. False for another page. */
export const openLinkedProducts =
  (link: DeepLinkUrlParameters | undefined, navigationSource: string): AppThunk<boolean> =>
  (dispatch) => {
    if (link?.deepLinkPrefix === 'collections') {
      // Goes before the navigation because brands, categories and searches share this list's name,
      // and products of an earlier visit could otherwise show under the new collection.
      dispatch(clearProducts({ type: from }));
      const categoryHandle = link.handleName;
      navigate('VivuDavedProductsList', { categoryHandle, from, navigationSource });
      return true;
    }
    if (link?.deepLinkPrefix === 'products') {
      navigate('ProductDetail', {
        fromDeepLink: true,
        productHandle: link.handleName,
        variantId: link.variant,
        from,
        trackProductViewedEvent: true,
        navigationSource,
      });
      return true;
    }
    return false;
  };
