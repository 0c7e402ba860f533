import { recordErrorHandler } from '@/core/errors';
import { navigate } from '@/core/navigation';
import { dispatchToStore, getStoreState } from '@/core/state';
import {
  getParametersFromDeepLinkUrl,
  getStoreBases,
  isStoreAddress,
  openWebPage,
} from '@/core/utils';
import { clearProducts, PRODUCTS_FROM } from '@/features/shop';

import { logForumEvent } from './events';

const from = PRODUCTS_FROM.OTHER;

/** A page of the store opens natively where the app has it. What was read of it goes into the event. */
function openStoreLink(link: string, navigationSource: string): object {
  const openPage = (redirectUrl: string) =>
    navigate('SingleStore', { hasHeader: true, redirectUrl, navigationSource });

  if (!getStoreState()?.auth.appSettings.additionalSettings?.enableNativeStore) {
    openPage(link);
    return {};
  }
  const target = getParametersFromDeepLinkUrl(link);
  if (target?.deepLinkPrefix === 'collections') {
    dispatchToStore(clearProducts({ type: from }));
    navigate('VivuDavedProductsList', {
      categoryHandle: target.handleName,
      from,
      navigationSource,
    });
  } else if (target?.deepLinkPrefix === 'products') {
    navigate('ProductDetail', {
      fromDeepLink: true,
      productHandle: target.handleName,
      variantId: target.variant,
      from,
      trackProductViewedEvent: true,
      navigationSource,
    });
  } else {
    openPage(target?.deepLinkUrl ?? link);
  }
  return target ?? {};
}

/** Opens an address that somebody has written in a comment. */
export function openCommentLink(link: string): void {
  const navigationSource = 'rpComments';
  try {
    const isStore = isStoreAddress(link, getStoreBases());
    const read = isStore ? openStoreLink(link, navigationSource) : {};
    if (!isStore && !openWebPage(link, { title: 'Browser', navigationSource })) {
      throw new Error('Not a web address');
    }
    logForumEvent('mobile_app_hyperlink', null, isStore ? 'Quorvia' : 'Other', 'click', {
      hyperLink: link,
      eventFrom: navigationSource,
      ...read,
    });
  } catch (error) {
    recordErrorHandler(error, 'hyperlinkPressHandler');
  }
}
