/*
 * Maps event types to the screens they open, for the sources that have types in common. Each row
 * is a function that only describes an Opening; the source's handler passes it to open. The tables
 * are spread into those of the single sources, so a new row here takes effect in all of them.
 */
import { appStrings } from '@/core/strings';
import { ADDRESS_FROM } from '@/features/cart';
import { PRODUCTS_FROM } from '@/features/shop';

import { to } from './opening';

/** Types that pushes, links and in-app messages share. */
export const typesOfAll = {
  ravkopraneltab: () => to('Community'),
  ravkobazaartab: () => to('Buy', { defaultTabCode: 'allAdsTab' }),
  ravkotivoran: () => to('Tivoran', { defaultTabCode: 'newsTab', tipId: null }),
  cropdoctortab: () => to('PlantDoctorIntro'),
  cropdoctorresultstab: () => to('CropDoctorResults'),
  referfarmerscreen: () => to('ReferFriend'),
  askpranel: () => to('AskPranel', { postEditFlag: false, navigatedFrom: 'Community' }),
  hdfcloans: () => to('HDFCBanking'),
  vivudavedhome: () => to('VivuDavedHome'),
  vivudavedcart: () => to('Cart'),
  myorders: () => to('OrdersList'),
};

/** Types that pushes and links share. */
export const typesOfPushAndLink = {
  ...typesOfAll,
  hometab: () => to('Home'),
  mandiprices: () => to('AllCropMandis'),
  // The key is matched letter by letter against what senders transmit, so its spelling must stay,
  // though the route's differs.
  deatiledweatherreport: () => to('DetailedWeatherReport'),
  vivudavedwishlist: () => to('Wishlist'),
  vivudavedaddress: () => to('UserAddressList', { source: ADDRESS_FROM.CART }),
  farmmachinery: () => to('FarmMachinery', { hasHeader: true }),
  usercropselection: () => to('SelectCrop', { navigatedFromEditCrop: true }),
};

export const toProduct = (productId: string) =>
  to('ProductDetail', {
    productId,
    from: PRODUCTS_FROM.OTHER,
    trackProductViewedEvent: true,
    isFetch: false,
  });

export const toCropCare = (cropId: string) =>
  to('CropInfoWithCropCare', {
    cropId,
    isUserCrop: false,
    tabIndex: 1,
    headerTitle: appStrings.cropguide,
    cropInfoTabCode: 'cropCare',
    defaultTabCode: 'guideTab',
  });

/**
 * Opens the same screen as toCropCare. Index, heading and both tab codes change together: 2 goes
 * with pestCare and protectionTab, 1 with cropCare and guideTab.
 */
export const toPestCare = (cropId: string) =>
  to('CropInfoWithCropCare', {
    cropId,
    isUserCrop: false,
    tabIndex: 2,
    headerTitle: appStrings.pestguide,
    cropInfoTabCode: 'pestCare',
    defaultTabCode: 'protectionTab',
  });
