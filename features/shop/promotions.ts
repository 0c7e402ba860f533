import { logEventsIntoExternalSource } from '@/core/analytics';
import { recordErrorHandler } from '@/core/errors';
import { navigate } from '@/core/navigation';
import type { AppThunk } from '@/core/state';
import { getStoreBases, isStoreAddress, openInStoreTab, openWebPage } from '@/core/utils';

import { updateRPBannerClicksApi } from './feedActions';
import { PRODUCTS_FROM } from './constants';
import type { BannerData } from './types';

/** "h=seeds::/t=Good Seeds" names a collection by its handle and its title. */
export function readBannerCollection(contextId: string) {
  const [handlePart = '', titlePart] = contextId.split('::/');
  if (titlePart === undefined) throw new Error('The banner names no collection');
  const valueOf = (part: string) => part.split('=')[1] ?? '';
  return { categoryHandle: valueOf(handlePart), categoryTitle: valueOf(titlePart) };
}

/** Opens the product, collection or page that a banner leads to; other kinds open nothing here. */
export function openBannerTarget({ contextType, contextId, bannerName }: BannerData): void {
  const id = contextId ?? '';
  if (contextType === 'product') {
    navigate('ProductDetail', {
      productId: id,
      from: PRODUCTS_FROM.OTHER,
      trackProductViewedEvent: true,
      isFetch: false,
    });
  } else if (contextType === 'collection') {
    navigate('VivuDavedProductsList', { ...readBannerCollection(id), from: PRODUCTS_FROM.OTHER });
  } else if (contextType === 'extLink') {
    openWebPage(id, { title: bannerName });
  }
}

/** Lists of screens above the tabs, which the store's tab would close. */
const listsAboveTabs = ['ravkoPranelSimilarPostsBanners', 'ravkoPranelPersonPostsBanners'];

/** Without the native store a banner leads to its link, or to the store's first page. */
export function openInWebStore({ redirectLink, bannerName }: BannerData, eventFrom?: string): void {
  const redirectUrl = redirectLink || undefined;
  if (redirectUrl && !isStoreAddress(redirectUrl, getStoreBases())) {
    openWebPage(redirectUrl, { title: bannerName });
  } else if (eventFrom && listsAboveTabs.includes(eventFrom)) {
    navigate('SingleStore', { hasHeader: true, redirectUrl });
  } else openInStoreTab(redirectUrl);
}

/** By what name the error log knows the failures of a list's banners. */
function getFailureName(eventFrom: string) {
  if (eventFrom.startsWith('ravkoBazaar')) return 'onRavkoBannerPress';
  if (eventFrom.startsWith('ravkoTivoran')) return 'onRavkoTivoranPress';
  return 'onRPPromotionalBannerPress';
}

/**
 * The press on a promotional banner between the rows of a list: counts it, tells of it and opens
 * what it promotes. `eventFrom` names the list.
 */
export const pressPromotionalBanner =
  (banner: BannerData, eventFrom: string): AppThunk =>
  (dispatch, getState) => {
    const { auth } = getState();
    const fail = (error: unknown) => recordErrorHandler(error, getFailureName(eventFrom));
    dispatch(updateRPBannerClicksApi(banner.id, banner.type)).catch(fail);
    void logEventsIntoExternalSource(
      'mobile_app_banners',
      banner.id,
      banner.bannerName ?? null,
      'click',
      auth,
      {
        navigationId: banner.redirectLink,
        bannerContextType: banner.contextType,
        bannerContextId: banner.contextId,
        eventFrom,
      },
    );
    try {
      if (auth.appSettings.additionalSettings?.enableNativeStore) openBannerTarget(banner);
      else openInWebStore(banner, eventFrom);
    } catch (error) {
      fail(error);
    }
  };
