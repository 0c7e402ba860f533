/*
 * Turns the link of a store banner into a move to a screen or a web page. The handler parses the
 * link, then chooses by target and by the value which that target needs; a link that fits no
 * branch does nothing. Errors thrown on the way are recorded and don't reach the caller.
 */
import { recordErrorHandler } from '@/core/errors';
import { navigate } from '@/core/navigation';
import type { AppDispatch } from '@/core/state';
import { openWebPage } from '@/core/utils';

import { PRODUCTS_FROM } from './constants';
import { clearProducts } from './storeReducer';
import type { StoreBanner } from './types';

/** "collection::/handleName=seeds::/handleTitle=Seeds" names a target and its values. */
export function readBannerLink(link: string): { target: string; values: Record<string, string> } {
  // "product::/productId=7" splits into the target "product" and the piece "productId=7".
  const [target = '', ...pieces] = link.split('::/');
  const pairs = pieces
    .filter((piece) => piece.includes('='))
    // Only the first "=" parts name and value: an address has more of them.
    .map((piece) => [piece.slice(0, piece.indexOf('=')), piece.slice(piece.indexOf('=') + 1)]);
  // A name that comes twice keeps its last value.
  return { target, values: Object.fromEntries(pairs) };
}

/** Opens what a banner of the store leads to. The caller tells of the press. */
export function onBannerPressHandler({
  bannerData,
  url = bannerData.redirectLink,
  dispatch,
}: {
  bannerData: StoreBanner;
  /**
   * Left out, it falls back to the banner's own link. An explicit null doesn't, and the press then
   * does nothing.
   */
  url?: string | null;
  dispatch: AppDispatch;
}): void {
  if (!url) return;
  try {
    const { target, values } = readBannerLink(url);
    const { productId, handleName, handleTitle = '', url: address } = values;
    if (target === 'product' && productId !== undefined) {
      navigate('ProductDetail', {
        productId,
        from: PRODUCTS_FROM.OTHER,
        trackProductViewedEvent: true,
      });
    } else if (target === 'collection' && handleName) {
      // Dispatched before `navigate`, so the clearing is done when the list opens.
      dispatch(clearProducts({ type: PRODUCTS_FROM.OTHER }));
      navigate('VivuDavedProductsList', {
        categoryHandle: handleName,
        categoryTitle: handleTitle,
        from: PRODUCTS_FROM.CATEGORY,
      });
    } else if (target === 'FestivalSeasonalSale') {
      navigate('SeasonalSale', {
        screenTitle: bannerData.bannerName ?? '',
        bannerMediaUrl: bannerData.bannerMedia?.[0] ?? '',
      });
    } else if (target === 'extLink' && address) {
      openWebPage(address);
    }
  } catch (error) {
    recordErrorHandler(error, 'onBannerPressHandler VivuDavedHomepage');
  }
}
