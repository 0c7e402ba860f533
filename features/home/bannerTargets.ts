/*
 * Sends a press on a home banner to its target. The press is logged first, then one of two routes
 * is taken: with the native store the banner's contextType decides, without it the link or the
 * name HDFC does. Both routes try the shared table of screens before they hand the banner to the
 * shop. The click is reported last, once the target has been opened.
 */
import { recordErrorHandler } from '@/core/errors';
import { navigate } from '@/core/navigation';
import { startAndForget } from '@/core/requests';
import { dispatchToStore } from '@/core/state';
import { openCropDoctorTab } from '@/features/cropdoctor';
import {
  clearProducts,
  openBannerTarget,
  openInWebStore,
  PRODUCTS_FROM,
  updateUserBannerClicksApi,
  type BannerData,
} from '@/features/shop';

import { logHomeEvent } from './logHomeEvent';
import { hasNativeStore } from './storePages';

/** Screens that a banner names, in either mode of the store. */
const screens: Readonly<Record<string, () => void>> = {
  HDFC: () => navigate('HDFCBanking'),
  RavkoPranelTab: () => navigate('Community'),
  CropDoctorTab: () => openCropDoctorTab('PlantDoctorIntro'),
  CropDoctorResultsTab: () => openCropDoctorTab('CropDoctorResults'),
  VivuDavedNative: () => navigate('VivuDavedHome'),
  RavkoBazaarTab: () => navigate('Buy', { defaultTabCode: 'allAdsTab' }),
};

function openByContext(banner: BannerData) {
  const { contextType, bannerName, bannerMedia } = banner;
  const open = screens[contextType ?? ''];
  if (open) {
    open();
  } else if (contextType === 'FestivalSeasonalSale') {
    navigate('SeasonalSale', {
      screenTitle: bannerName,
      bannerMediaUrl: bannerMedia?.[0] ?? '',
    });
  } else {
    if (contextType === 'collection') dispatchToStore(clearProducts({ type: PRODUCTS_FROM.OTHER }));
    openBannerTarget(banner);
  }
}

/** Without the native store a banner is known by its link. */
function openByLink(banner: BannerData) {
  const { redirectLink, bannerName } = banner;
  // A banner named HDFC may come without a link, because its name alone decides the target.
  if (!redirectLink && bannerName !== 'HDFC') throw new Error('The banner has no link');
  const link = redirectLink ?? '';
  const isLoan = bannerName === 'HDFC' || link.includes('hdfc');
  // Apart from loans the link must equal a key of the table exactly: 'CropDoctorTab' opens the
  // intro, while any longer address goes to the web store.
  const open = isLoan ? screens.HDFC : screens[link];
  if (open) open();
  else openInWebStore(banner);
}

/** The press on a banner of the home screen's carousel. */
export function onBannerPressHandler(banner: BannerData): void {
  const { id, bannerName, redirectLink, contextType, contextId, type } = banner;
  logHomeEvent('mobile_app_banners', bannerName, {
    contextId: id,
    extra: {
      navigationId: redirectLink,
      bannerContextType: contextType,
      bannerContextId: contextId,
      eventFrom: 'homeBanners',
    },
  });
  try {
    if (hasNativeStore()) openByContext(banner);
    else openByLink(banner);
    // Skipped when opening has thrown, so such a press is logged but not counted as a click.
    startAndForget(dispatchToStore(updateUserBannerClicksApi(id, type)));
  } catch (error) {
    recordErrorHandler(error, 'onBannerPressHandler');
  }
}
