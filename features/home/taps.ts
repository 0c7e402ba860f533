/*
 * Carries out the taps of the home screen, mostly by a log entry followed by navigation. The
 * handlers are wrapped so that an exception is recorded and does not reach the component; the
 * question on leaving stays outside the wrapper because it has to return a value. Taps on store
 * pages that exist both natively and on the web ask hasNativeStore at that moment and otherwise
 * open a path of the web store. No state is kept here: what a handler needs is read from the store
 * when it runs.
 */
import { recordErrorHandler } from '@/core/errors';
import { navigate } from '@/core/navigation';
import { dispatchToStore, getStoreState } from '@/core/state';
import { appStrings } from '@/core/strings';
import { callSupport } from '@/core/utils';
import { hasSowingDate, isOtherCrop } from '@/features/advisory';
import type { Crop } from '@/features/account';
import { openCropDoctorTab } from '@/features/cropdoctor';
import { updateMandiRefreshFlagToStore, type CommodityMandiPrices } from '@/features/mandi';
import { clearProducts, PRODUCTS_FROM, type StoreProduct } from '@/features/shop';
import { systemAlert } from '@/platform/alert';
import { hardwareBack } from '@/platform/hardwareBack';
import { uxcam } from '@/platform/uxcam';

import { logHomeEvent } from './logHomeEvent';
import { fromApp, hasNativeStore, openWebStore } from './storePages';

/**
 * onViewAllPress clears the products kept under this tag and hands the same tag to the list
 * screen, so the two uses have to stay equal.
 */
const from = PRODUCTS_FROM.OTHER;

/** What goes wrong behind a tap is reported under the tap's name; the screen stays as it was. */
const tap =
  <Given extends unknown[]>(name: string, work: (...given: Given) => void) =>
  (...given: Given): void => {
    // Catches only what is thrown while work runs. A promise that rejects later gets past it,
    // which is why callPressHandler adds a catch of its own.
    try {
      work(...given);
    } catch (error) {
      recordErrorHandler(error, name);
    }
  };

// The header and the search box

export const notificationPress = tap('notificationPress', () => {
  // A count of zero, a missing count and a missing store all stop here, before the log entry, so
  // only presses that open the alerts are logged.
  if (!getStoreState()?.alerts.alertsCount?.notificationsCount) return;
  logHomeEvent('home_header_icons', 'notificationIcon');
  navigate('MyAlerts');
});

export const openCart = tap('cartPress', () => {
  logHomeEvent('home_header_icons', 'cart');
  if (hasNativeStore()) navigate('Cart');
  else openWebStore('cart');
});

export const callPressHandler = tap('callPressHandler', () => {
  logHomeEvent('home_header_icons', 'supportCall');
  callSupport().catch((error) => recordErrorHandler(error, 'callPressHandler'));
});

/**
 * Already carries its utm fields, so it goes to openWebStore as it is, without fromApp.
 */
const webSearch =
  'search?type=product&options[prefix]=last&q=&utm_source=APP&utm_medium=PRODUCT_SEARCH';

/** Opens the store's search, with the phrase that was spoken. */
export const openSearch = tap('onSearchProductHandler', (searchPhrase?: string) => {
  // A spoken "tomato" is logged with "tomato" as its context and "voice" as its action; with no
  // phrase the context is "search" and the action "text".
  logHomeEvent('home_search_bar', searchPhrase ?? 'search', {
    eventAction: searchPhrase ? 'voice' : 'text',
  });
  const params = searchPhrase ? { searchPhrase } : undefined;
  // Alone in its tab, so that Back leads here.
  if (hasNativeStore()) navigate('VivuDavedTab', { screen: 'ProductSearch', params });
  else openWebStore(webSearch, false);
});

// Crops

export const editCropHandler = tap('editCropHandler', () => {
  logHomeEvent('home_crops_edit', 'cropEdit');
  navigate('SelectCrop', { navigatedFromEditCrop: true });
});

export const onCropPressNavigation = tap('onCropPressNavigation', (crop: Crop) => {
  const { id: cropId, cropName } = crop;
  logHomeEvent('home_crops', cropName, { contextId: cropId });
  // The first match wins. A crop without a sowing date goes to its profile even when crop care is
  // enabled for it; an "other" crop is exempt and moves on without a date. After that, crop care
  // decides between the advisory tab and the pest guide.
  if (!hasSowingDate(crop) && !isOtherCrop(crop)) {
    navigate('CropProfile', { cropId });
  } else if (crop.isCropCareEnabled) {
    navigate('CropInfoWithCropCare', {
      cropId,
      isUserCrop: true,
      tabIndex: 0,
      headerTitle: appStrings.cropadvisory,
      cropInfoTabCode: 'cropAdvisory',
      defaultTabCode: 'advisoryTab',
    });
  } else {
    navigate('CropInfoWithoutCropCare', {
      cropId,
      isUserCrop: true,
      tabIndex: 0,
      headerTitle: appStrings.pestguide,
      cropInfoTabCode: 'pestCare',
      defaultTabCode: 'protectionTab',
    });
  }
});

// What's new, orders, banners

export const userProfilePress = tap('userProfilePress', () => {
  logHomeEvent('home_user_profile', 'userProfile');
  navigate('UserProfileEdit');
});

export const onWhatsnewTilePressHandler = tap('onWhatsnewTilePressHandler', () => {
  logHomeEvent('home_ravko_pranel_post', 'ravkopranel');
  navigate('AskPranel', { postEditFlag: false, navigatedFrom: 'Community' });
});

export const onHomeScreenOrderTrackerPressHandler = tap(
  'onHomeScreenOrderTrackerPressHandler',
  () => {
    logHomeEvent('home_order_tracking', 'orderTracking');
    if (hasNativeStore()) navigate('OrdersList');
    else openWebStore('account');
  },
);

/** A farmer who has diagnoses sees them first, unless the camera is to come first. */
function openCropDoctor() {
  // Throws when there is no store yet. Both ways to this function, the banner and the tile, run
  // inside tap, which records the error.
  const { hasCropDoctorUploads, appSettings } = getStoreState()!.auth;
  // Results open only for a farmer with uploads while this setting is off; the other three
  // combinations lead to the intro.
  const isCameraFirst = appSettings.additionalSettings?.enableNavigationToCDCamera;
  openCropDoctorTab(
    hasCropDoctorUploads && !isCameraFirst ? 'CropDoctorResults' : 'PlantDoctorIntro',
  );
}

export const onCropDocBannerPressHandler = tap('onCropDocBannerPressHandler', () => {
  logHomeEvent('home_crop_doc_banner', 'cropDoctor');
  openCropDoctor();
});

export const onVivuDavedBannerPress = tap('onVivuDavedBannerPress', () => {
  logHomeEvent('home_agri_store_banner', 'vivuDaved');
  // The web address gets a query and no path, so the visit lands on the base address itself.
  if (hasNativeStore()) navigate('VivuDavedHome');
  else openWebStore(fromApp('HOME_AGRI_STORE'));
});

// Weather and prices

export const weatherDetailsClickHandler = tap('weatherDetailsClickHandler', () => {
  logHomeEvent('home_detailed_weather', 'weather');
  navigate('DetailedWeatherReport');
});

export const onCropMandiPress = tap(
  'onCropMandiPress',
  ({ commodity, mandi }: CommodityMandiPrices) => {
    logHomeEvent('home_crop_mandis', 'cropMandis');
    // The crop's name is taken from the first mandi of the commodity; with an empty list it is
    // undefined and the screen opens without it.
    navigate('CropMandis', {
      userId: getStoreState()?.auth.userId ?? '',
      commodity,
      cropName: mandi[0]?.cropName,
    });
  },
);

export const onViewAllMandisPress = tap('onViewAllMandisPress', () => {
  // Raised before navigating, so the flag is already in the store when the screen mounts.
  dispatchToStore(updateMandiRefreshFlagToStore(true));
  navigate('AllCropMandis');
});

export const addMandiCropHandler = tap('addMandiCropHandler', () => navigate('AddMandiCrops'));

// Feature tiles

const tileTargets: Readonly<Record<string, () => void>> = {
  ravkoPranel: () => navigate('Community'),
  cropDoctor: openCropDoctor,
  ravkoTivoran: () => navigate('Tivoran', { defaultTabCode: 'newsTab', tipId: '' }),
  // Crop care and pest care share one selection screen and differ only in the tab code they pass.
  cropCare: () => navigate('CropSelection', { tabCode: 'cropCare' }),
  pestCare: () => navigate('CropSelection', { tabCode: 'pestCare' }),
  ravkoBazaar: () => navigate('Buy', { defaultTabCode: 'allAdsTab' }),
  quorviaLoans: () => navigate('HDFCBanking'),
  mandis: onViewAllMandisPress,
  ravkoBytes: () => navigate('RavkoBytes'),
};

/**
 * The key is logged before it is looked up, so a tile without a target still leaves an entry and
 * opens nothing. The mandis target is itself wrapped by tap, and an error in it is therefore
 * recorded under its own name.
 */
export const onTilePressHandler = tap('onTilePressHandler', (key: string) => {
  logHomeEvent('home_tiles', key);
  tileTargets[key]?.();
});

// Products

/** Opens a product natively, or its page in the web store, which learns where the visit began. */
function openProduct({ productId, handle }: StoreProduct, medium: string, content: string) {
  // The native screen finds the product by its id, the web store by its handle. The medium and
  // content matter only on the web way.
  if (hasNativeStore()) {
    navigate('ProductDetail', { productId, from });
    return;
  }
  const campaign = fromApp(medium, { utm_term: handle, utm_content: content });
  // Encoding keeps the handle a single segment of the path: "neem oil" becomes "neem%20oil", and a
  // slash would not start a new segment.
  openWebStore(`products/${encodeURIComponent(handle)}${campaign}`);
}

export const onProductPressHandler = tap(
  'onProductPressHandler',
  (product: StoreProduct, collection: string) => openProduct(product, 'HOME_PRODUCT', collection),
);

export const openTrendingProduct = tap('onTrendingProductSelection', (product: StoreProduct) =>
  openProduct(product, 'HOME_TRENDING_PRODUCTS', 'trending'),
);

export const onViewAllPress = tap('onViewAllPress', (title: string, collection: string) => {
  // Comes before the navigation, so that the list does not open with products left from another
  // collection.
  dispatchToStore(clearProducts({ type: from }));
  navigate('VivuDavedProductsList', {
    categoryHandle: collection,
    categoryTitle: title || '',
    from,
  });
});

// Leaving

export const onAppExit = (): true => {
  systemAlert.show(appStrings.exitapp, appStrings.exitappmess, [
    { text: appStrings.cancel, style: 'cancel' },
    {
      text: appStrings.ok,
      onPress: () => {
        // The log entry and the end of the session come before exitApp, because code after it
        // cannot count on running.
        logHomeEvent('mobile_app_closed', 'closed', { eventAction: 'close' });
        uxcam.stopSessionAndUploadData();
        hardwareBack.exitApp();
      },
    },
  ]);
  // Returned at once, while the question is still open. True tells the back handling that the
  // press has been dealt with, so the app stays until OK is chosen.
  return true;
};
