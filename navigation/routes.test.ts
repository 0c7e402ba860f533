/*
 * Pins the names and order of the routes in each table, and the screen that a press on a tab leads
 * to. The expected names are written out by hand, so a rename in the tables fails here instead of
 * following along unnoticed.
 */
import * as tables from './routes';
import { tabPressTarget } from './tabPress';

/**
 * Splits on runs of whitespace, so a list may wrap over lines; `trim` keeps an empty name from
 * appearing at either end.
 */
const names = (text: string) => text.trim().split(/\s+/);

// Pushes, links and messages that are already out there open these by name.
test.each([
  [
    tables.userRoutes,
    `Language Login PrivacyPolicy OtpInput AppIntro LocationAccess PincodeAccess FarmerType
     SelectCrop`,
  ],
  [
    tables.mainRoutes,
    `SelectCrop UserProfile UserProfileEdit Settings CropSelection MyAlerts ReferFriend ReferredList
     Follow AppLanguage CommunityFilter CommunityReply AskPranel MyPosts PersonPosts SimilarPosts
     UserFollowerList ImageResult ImageDiseaseInfo NewsInner BlogsInner BadgeRules Browser
     VideoInner AllCropMandis AddMandiCrops MandiStates MandiDistricts CropMandis PostDiseaseInfo
     SellSelection Sell SingleAd SharedCropDocResult HDFCBanking SingleStore GoldLoan RavkoGoldCard
     PrivacyPolicy SingleProductDetail CropDocDiagnosedResult RavkoBytes`,
  ],
  [
    tables.homeRoutes,
    `Home DetailedWeatherReport CropProfile CropInfoWithCropCare CropInfoWithoutCropCare
     CropGuideDetails DetailPestsData PestsDiseasesInfo Tivoran ProductsCollection`,
  ],
  [tables.pranelRoutes, 'Community RavkoTivoran RavkoTivoranBookmark'],
  [tables.cropDoctorRoutes, 'CropDoctorResults PlantDoctorIntro'],
  [tables.bazaarRoutes, 'Buy'],
  [
    tables.storeRoutes,
    `VivuDavedHome VivuDavedProductsList ProductDetail Wishlist ProductSearch Cart Coupons
     UserAddressList AddUserAddress OrdersList OrderDetail CheckoutWebview Store FarmMachinery
     FarmMachinerySubCategory SeasonalSale OrderSuccess`,
  ],
  [tables.tabRoutes, 'HomeTab RavkoPranelTab CropDoctorTab RavkoBazaarTab VivuDavedTab'],
])('every route has its place, the first one first', (routes, expected) => {
  // Compares arrays, so a moved, missing or extra route fails, not just a renamed one.
  expect(Object.keys(routes)).toEqual(names(expected));
});

// A row holds the tab, account fields, additional settings and expected screen. With uploads
// present, the camera setting still wins and gives `PlantDoctorIntro`.
test.each([
  ['HomeTab', {}, {}, undefined],
  ['CropDoctorTab', { hasCropDoctorUploads: true }, {}, 'CropDoctorResults'],
  [
    'CropDoctorTab',
    { hasCropDoctorUploads: true },
    { enableNavigationToCDCamera: true },
    'PlantDoctorIntro',
  ],
  ['CropDoctorTab', {}, {}, 'PlantDoctorIntro'],
  ['VivuDavedTab', {}, { enableNativeStore: true }, 'VivuDavedHome'],
  ['VivuDavedTab', {}, {}, 'Store'],
] as const)('a press on %s with %j %j opens %s', (tab, account, additionalSettings, screen) => {
  // `never` lets this partial account pass as a full one; a further field read by `tabPressTarget`
  // must be added here.
  const auth = { ...account, appSettings: { additionalSettings } } as never;
  // `?.` lets a tab with no target, like `HomeTab`, compare as undefined.
  expect(tabPressTarget(tab, auth)?.screen).toBe(screen);
});
