/*
 * Ties every route name to the parameters it is opened with, for the compiler alone: nothing here
 * checks a value at run time. `openScreen` reads `AppRouteParams` to decide whether its second
 * argument is needed, and `RouteName` limits the names it takes. The global declaration at the end
 * hands the same table to React Navigation's own types. A route added or renamed here needs the
 * same name in the route tables, which are separate objects.
 */
import type { MediaItem } from '@/components';
import type { BrowserParams } from '@/components/browser/Browser';
import type { DiesaseInfo, DiseaseProducts, TaskData } from '@/features/advisory';
import type { LoanTile } from '@/core/config/settings';
import type { AdData } from '@/features/classifieds';
import type { AddressFrom, StoreOrder, UserAddress } from '@/features/cart';
import type { ForumUser, PostData } from '@/features/forum';
import type { PricedCrop } from '@/features/mandi';
import type { VideoData } from '@/features/news';

/** How a screen was reached; set by whoever routes from outside. */
interface Reached {
  /**
   * Optional, so that screens opened from within the app can leave it out. Adding `Reached` to a
   * route therefore never makes its parameters required.
   */
  navigationSource?: string;
}

/** A route that holds a navigator takes the screen to open in it. */
interface Inner {
  /**
   * `openAnyScreen` fills this for a tab's first screen: `Home` becomes a move to `HomeTab` with
   * `screen` set to `Home`. The name and parameters are loose types here, so a nested move written
   * by hand gets no check that they belong together; `openScreen` checks them before they are
   * wrapped.
   */
  screen?: string;
  params?: object;
  /** False leaves the navigator's first screen beneath. */
  initial?: boolean;
}

/**
 * Shared by the crop pages with and without crop care, so a field made required here is required
 * of the openers of both.
 */
interface CropInfoParams extends Reached {
  cropId: string;
  isUserCrop: boolean;
  tabIndex: number;
  headerTitle: string;
  cropInfoTabCode: string;
  defaultTabCode: string;
}

/**
 * Shared by `AskPranel` and `MyPosts`. Everything is optional, and both routes also accept
 * undefined, so either opens with no argument.
 */
interface ComposerParams extends Reached {
  postEditFlag?: boolean;
  navigatedFrom?: string;
  postData?: PostData;
  youtubeLinkId?: string;
  cropDoctorResultId?: string;
  plantDoctorImageData?: MediaItem[];
}

/**
 * Every field is optional, but the routes that use it don't add `undefined`. So
 * `openScreen('ProductDetail')` doesn't compile, while `openScreen('ProductDetail', {})` does.
 */
interface ProductDetailParams extends Reached {
  productId?: string;
  from?: string;
  isFetch?: boolean;
  isFromMainStack?: boolean;
  fromDeepLink?: boolean;
  productHandle?: string;
  variantId?: string;
  trackProductViewedEvent?: boolean;
}

/**
 * Serves `Store` and `SingleStore`. An absent `hasHeader` counts as false in the `webStore`
 * header, which then isn't shown.
 */
interface StorePageParams extends Reached {
  hasHeader?: boolean;
  /** Empty or absent: the store's first page. */
  redirectUrl?: string;
}

/** Every route of the app with what it is opened with. */
export type AppRouteParams = {
  // Signed out
  Language: undefined;
  /**
   * Without `| undefined` the parameters become a required argument of `openScreen`:
   * `openScreen('Login')` fails to compile, `openScreen('AppIntro')` passes.
   */
  Login: { selectedLang: string };
  OtpInput: { mobileNo: string; selectedLang: string; hashCode: string };
  AppIntro: undefined;
  LocationAccess: undefined;
  PincodeAccess: undefined;
  FarmerType: undefined;

  // In both trees
  SelectCrop: ({ navigatedFromEditCrop?: boolean } & Reached) | undefined;
  /**
   * Stands in the signed-out and the signed-in route tables alike; a name has one entry here, so
   * both take the same parameters.
   */
  PrivacyPolicy: { title: string; content: string } & Reached;

  // Navigators
  MainStack: Inner | undefined;
  MainTabs: Inner | undefined;
  HomeTab: Inner | undefined;
  RavkoPranelTab: Inner | undefined;
  CropDoctorTab: Inner | undefined;
  RavkoBazaarTab: Inner | undefined;
  VivuDavedTab: Inner | undefined;

  // Above the tabs
  UserProfile: Reached | undefined;
  UserProfileEdit: Reached | undefined;
  Settings: Reached | undefined;
  CropSelection: { tabCode: string } & Reached;
  MyAlerts: Reached | undefined;
  ReferFriend: Reached | undefined;
  ReferredList: Reached | undefined;
  Follow: { defaultTabCode: 'followerTab' | 'followingTab' } & Reached;
  AppLanguage: Reached | undefined;
  CommunityFilter: undefined;
  /**
   * `commentId` must be given even when there is none: null says so, and leaving it out doesn't
   * compile.
   */
  CommunityReply: {
    postId: string;
    showEditButton: boolean;
    navFrom: string;
    focusCommentField: boolean;
    commentId: string | null;
  } & Reached;
  AskPranel: ComposerParams | undefined;
  MyPosts: ComposerParams | undefined;
  PersonPosts: { postUserId: string; userData?: object } & Reached;
  SimilarPosts: { cropId: string; postTitle: string };
  UserFollowerList: {
    userName: string;
    followers?: readonly ForumUser[];
    following?: readonly ForumUser[];
    type?: 'followers' | 'following';
  };
  ImageResult: { cropDoctorImagePath: string };
  /**
   * The ids, the image address and `showIcons` are required, so the screen can be opened before
   * anything of the disease is known.
   */
  ImageDiseaseInfo: {
    diseaseId: string;
    cropDoctorId: string;
    uploadedImageUrl: string;
    showIcons: boolean;
    /** What the opener knows of the disease; the rest is read. */
    diagnoseData?: DiesaseInfo;
    products?: DiseaseProducts;
  };
  NewsInner: { newsId: string } & Reached;
  BlogsInner: { blogUrl: string } & Reached;
  BadgeRules: Reached | undefined;
  Browser: BrowserParams;
  /**
   * Takes the whole video, so the opener must already hold it, unlike `NewsInner`, which needs
   * just an id.
   */
  VideoInner: { videoData: VideoData };
  AllCropMandis: Reached | undefined;
  AddMandiCrops: undefined;
  MandiStates: { crop: PricedCrop; commodity: string };
  MandiDistricts: { crop: PricedCrop; commodity: string; state: string };
  CropMandis: { userId: string; commodity: string; cropName: string } & Reached;
  PostDiseaseInfo: { diseaseId: string } & Reached;
  SellSelection: undefined;
  /**
   * One shape for a new ad and an edited one. The nullable fields still have to be passed, so an
   * opener states outright that it has no ad or no position.
   */
  Sell: {
    categoryId: string;
    subCategoryId: string;
    adEditFlag: boolean;
    adData: AdData | null;
    lat: number | null;
    lon: number | null;
  };
  SingleAd: {
    paramAdId: string;
    navFrom: string;
    showComments: boolean;
    commentId: string | null;
    showRelatedAds: boolean;
  } & Reached;
  SharedCropDocResult: { cropDoctorId: string } & Reached;
  HDFCBanking: Reached | undefined;
  SingleStore: StorePageParams | undefined;
  GoldLoan: { prodDetails: LoanTile };
  RavkoGoldCard: { prodDetails: LoanTile };
  SingleProductDetail: ProductDetailParams;
  CropDocDiagnosedResult: { cropDocId: string } & Reached;
  RavkoBytes:
    | ({ rpVideoData?: { id: string; videoId?: string }; navigatedFrom?: string } & Reached)
    | undefined;

  // Home tab
  Home:
    | ({
        promotionalPayload?: object;
        alertPayload?: { popupTitle: string; popupDescription: string };
        notificationContext?: 'updateApp' | 'supportCall';
      } & Reached)
    | undefined;
  DetailedWeatherReport: Reached | undefined;
  CropProfile: { cropId: string };
  CropInfoWithCropCare: CropInfoParams;
  CropInfoWithoutCropCare: CropInfoParams;
  CropGuideDetails: { taskData: TaskData };
  DetailPestsData: { cropId: string; typeId: string; stageName: string };
  PestsDiseasesInfo: { disease: DiesaseInfo };
  Tivoran: {
    defaultTabCode: 'newsTab' | 'videosTab' | 'blogsTab' | 'tipsTab';
    /**
     * May be absent or null, so a reader has to treat both as no tip.
     */
    tipId?: string | null;
  } & Reached;
  ProductsCollection:
    | ({
        productsTitle?: string;
        productType?: string;
        campaignName?: string;
        notificationImage?: string | null;
      } & Reached)
    | undefined;

  // Forum tab
  Community: Reached | undefined;
  RavkoTivoran: undefined;
  RavkoTivoranBookmark: undefined;

  // Crop doctor tab
  CropDoctorResults: Reached | undefined;
  PlantDoctorIntro: Reached | undefined;

  // Classifieds tab
  Buy: ({ defaultTabCode?: string; hasNewAd?: boolean } & Reached) | undefined;

  // Store tab
  VivuDavedHome: Reached | undefined;
  VivuDavedProductsList: {
    from?: string;
    categoryHandle?: string;
    categoryTitle?: string;
    brandHandle?: string;
    brandTitle?: string;
    dyCollectionHandle?: string;
    dyCollectionTitle?: string;
    searchKey?: string;
    productId?: string;
    notificationImage?: string | null;
    initialFetch?: boolean;
    isFromMainStack?: boolean;
  } & Reached;
  ProductDetail: ProductDetailParams;
  Wishlist: Reached | undefined;
  ProductSearch: ({ searchPhrase?: string; hasHeader?: boolean } & Reached) | undefined;
  Cart: Reached | undefined;
  Coupons: Reached | undefined;
  /**
   * The menu passes `ADDRESS_FROM.OTHER` as `source`; without parameters the screen has to do
   * without one.
   */
  UserAddressList: ({ source?: AddressFrom } & Reached) | undefined;
  AddUserAddress:
    | {
        isEditMode?: boolean;
        editAddressInfo?: UserAddress;
        source?: AddressFrom;
        intiateCheckout?: boolean;
      }
    | undefined;
  OrdersList: Reached | undefined;
  OrderDetail: {
    /**
     * Number or string, so compare two ids only after bringing them to one type: `12 === '12'` is
     * false.
     */
    orderId: number | string;
    orderInfo?: StoreOrder;
    productId?: string;
    lineItemId?: number;
  } & Reached;
  CheckoutWebview: { checkoutUrl: string } & Reached;
  Store: StorePageParams | undefined;
  FarmMachinery: ({ hasHeader?: boolean; title?: string } & Reached) | undefined;
  FarmMachinerySubCategory: { selectedCategoryType: string };
  SeasonalSale: ({ screenTitle?: string; bannerMediaUrl?: string } & Reached) | undefined;
  OrderSuccess: ({ orderId?: string } & Reached) | undefined;
};

/**
 * Includes the navigators, such as `HomeTab`, which is why `tabOfFirstScreen` can use this type
 * for its values too.
 */
export type RouteName = keyof AppRouteParams;

// Types `useNavigation`, and `ScreenProps` of `core/navigation`, for every screen of the app.
declare global {
  // An interface merges with the library's declaration of the same name, which a type alias can't
  // do; hence the empty body that only extends the table.
  namespace ReactNavigation {
    // eslint-disable-next-line @typescript-eslint/no-empty-object-type
    interface RootParamList extends AppRouteParams {}
  }
}
