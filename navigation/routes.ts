/*
 * Holds one table of screens per navigator, and derives from the signed-in tables the path by
 * which each of their routes can be opened by name. A route pairs a lazily loaded screen with its
 * header and, where needed, functions that work out its title and identity from the parameters it
 * was opened with. The tab table carries the inner stacks along with labels and icons, so adding a
 * route to a stack also adds it to routePaths. The signed-out table is left out of those paths:
 * SelectCrop and PrivacyPolicy stand in both trees, and by bare name they lead to MainStack.
 */
import type { RoutePaths } from '@/core/navigation';
import type { StringKey } from '@/core/strings';
import { getProductListKey, getProductListTitle } from '@/features/shop';
import { images } from '@/src/assets/images';

import type { HeaderName } from './headers';
import { lazyScreen, type AnyScreen } from './lazyScreen';
import type { AppRouteParams, RouteName } from './params';

/** One screen of a stack. */
export interface ScreenRoute<Name extends RouteName = RouteName> {
  /**
   * Required even where no header shows: such a route says 'hidden', so that a forgotten header is
   * a compile error and not a silent default.
   */
  header: HeaderName;
  /** A text of the strings table, or one that the parameters give. */
  title?: StringKey | ((params: AppRouteParams[Name]) => RouteTitle);
  /**
   * Routes here pass a lazyScreen around an import inside an arrow function. Importing this table
   * therefore doesn't load the screens' modules; a plain import at the top of the file would pull
   * them in at once.
   */
  screen: AnyScreen;
  /** Opening the route again with the same id comes back to the open screen. */
  id?: (params: AppRouteParams[Name]) => string | undefined;
  /** Off for a screen that appears at once. */
  animated?: boolean;
  /** Off where a swipe must not leave the screen. */
  backSwipe?: boolean;
}

/** A text as it is, or the key of one. */
export type RouteTitle = { text: string | undefined } | StringKey;

/**
 * Ties each key to its own ScreenRoute, so the title and id functions of a route receive that
 * route's parameters and no other's. The keys are optional because a stack holds only some of the
 * names, while a name outside RouteName doesn't compile. Tables use it through satisfies, which
 * checks them without widening their keys; waysTo and TabName depend on what the tables really
 * contain.
 */
type Routes = { readonly [Name in RouteName]?: ScreenRoute<Name> };

/**
 * A tab has no screen of its own: it names a stack, and the first route of that stack is what the
 * tab shows to begin with.
 */
interface TabRoute {
  /**
   * A key of the strings table and not the text itself, so a label that the table lacks is a
   * compile error.
   */
  label: StringKey;
  /** Pictures of the tab while it is open and while it isn't. */
  icon: () => number;
  /**
   * Like icon, a function, so the picture is read from images when it is asked for and not while
   * this table is being built.
   */
  outlineIcon: () => number;
  /**
   * Set for each tab on its own: the values below run from 22 to 26, so one shared size would
   * change how some of them look.
   */
  iconSize: number;
  /**
   * Plain text, unlike label: the compiler doesn't compare it with the strings table, and a
   * misspelling passes unnoticed.
   */
  accessibilityLabel: string;
  /** The stack behind the tab. */
  routes: Routes;
}

/** A link names its product by the handle. */
const productId = (params: { productId?: string; productHandle?: string }) =>
  params.productId || params.productHandle;

/**
 * Raises the first character of each word and leaves the rest alone, so 'neem oil' becomes 'Neem
 * Oil' and 'NPK mix' becomes 'NPK Mix'. The match takes in the space before the word, which
 * toUpperCase returns unchanged. An empty text stays empty.
 */
const capitalise = (text: string) => text.replace(/(^|\s)\S/g, (start) => start.toUpperCase());

/**
 * Gives every name in a table the same way down, which ends at the navigator that holds the route
 * and leaves out the route itself. For bazaarRoutes the result is { Buy: ['MainStack', 'MainTabs',
 * 'RavkoBazaarTab'] }. Only the keys are read, so no screen is loaded. The names share a single
 * array, which is why it is taken as readonly: a change made through one name would show in all of
 * them.
 */
const waysTo = (routes: object, way: readonly string[]): RoutePaths =>
  Object.fromEntries(Object.keys(routes).map((name) => [name, way]));

/**
 * The route table. Each object is one navigator, its first route is where the navigator starts, and
 * a route's name is the name by which the whole app opens it.
 *
 * A screen is loaded when it is first opened:
 *
 *     screen: lazyScreen(() => import('@/features/account/screens/Login')),
 *
 * A screen that changes its header while it is open does that by itself with `setOptions`.
 */

/** Signed out. */
export const userRoutes = {
  Language: {
    header: 'hidden',
    screen: lazyScreen(() => import('@/features/account/screens/Language')),
  },
  Login: { header: 'hidden', screen: lazyScreen(() => import('@/features/account/screens/Login')) },
  PrivacyPolicy: {
    header: 'hidden',
    screen: lazyScreen(() => import('@/features/account/screens/PrivacyPolicy')),
  },
  OtpInput: {
    header: 'hidden',
    screen: lazyScreen(() => import('@/features/account/screens/OtpInput')),
  },
  AppIntro: {
    header: 'hidden',
    screen: lazyScreen(() => import('@/features/account/screens/AppIntro')),
  },
  LocationAccess: {
    header: 'hidden',
    screen: lazyScreen(() => import('@/features/account/screens/LocationAccess')),
  },
  PincodeAccess: {
    header: 'hidden',
    screen: lazyScreen(() => import('@/features/account/screens/PincodeAccess')),
  },
  FarmerType: {
    header: 'hidden',
    screen: lazyScreen(() => import('@/features/account/screens/FarmerType')),
  },
  SelectCrop: {
    header: 'hidden',
    screen: lazyScreen(() => import('@/features/account/screens/SelectCrop')),
  },
} satisfies Routes;

/** Above the tabs. */
export const mainRoutes = {
  SelectCrop: {
    header: 'hidden',
    screen: lazyScreen(() => import('@/features/account/screens/SelectCrop')),
  },
  UserProfile: {
    header: 'light',
    title: 'userprofile',
    screen: lazyScreen(() => import('@/features/account/screens/UserProfile')),
  },
  UserProfileEdit: {
    header: 'light',
    title: 'edituserprofile',
    screen: lazyScreen(() => import('@/features/account/screens/UserProfileEdit')),
  },
  Settings: {
    header: 'white',
    title: 'settings',
    screen: lazyScreen(() => import('@/features/account/screens/Settings')),
  },
  CropSelection: {
    header: 'white',
    title: 'selectcrop',
    screen: lazyScreen(() => import('@/features/advisory/screens/CropSelection')),
  },
  MyAlerts: {
    header: 'green',
    title: 'myalerts',
    screen: lazyScreen(() => import('@/features/people/screens/MyAlerts')),
  },
  ReferFriend: {
    header: 'green',
    title: 'referandearn',
    screen: lazyScreen(() => import('@/features/people/screens/ReferFriend')),
  },
  ReferredList: {
    header: 'darkGreen',
    title: 'yourreferralinvites',
    screen: lazyScreen(() => import('@/features/people/screens/ReferredList')),
  },
  Follow: { header: 'light', screen: lazyScreen(() => import('@/features/people/screens/Follow')) },
  AppLanguage: {
    header: 'white',
    title: 'changelanguage',
    screen: lazyScreen(() => import('@/features/account/screens/AppLanguage')),
  },
  CommunityFilter: {
    header: 'green',
    title: 'modifyfilter',
    screen: lazyScreen(() => import('@/features/people/screens/CommunityFilter')),
  },
  CommunityReply: {
    header: 'green',
    title: 'ravkopranel',
    // What is being written belongs to its post: a push about another one opens above.
    id: ({ postId }) => postId,
    screen: lazyScreen(() => import('@/features/forum/screens/CommunityReply')),
  },
  AskPranel: {
    header: 'white',
    // The parameters may be missing altogether, hence the optional access: opened without them, or
    // with postEditFlag false as the askpranel event does, the screen is titled as a new question.
    title: (params) => (params?.postEditFlag ? 'editpost' : 'askpranel'),
    // A link shared into the app must not turn an open editor into a new question.
    id: (params) =>
      params?.postEditFlag ? params.postData?.id : (params?.cropDoctorResultId ?? 'new'),
    screen: lazyScreen(() => import('@/features/forum/screens/AskPranel')),
  },
  MyPosts: {
    header: 'gradient',
    screen: lazyScreen(() => import('@/features/forum/screens/MyPosts')),
  },
  PersonPosts: {
    header: 'gradient',
    screen: lazyScreen(() => import('@/features/people/screens/PersonPosts')),
  },
  SimilarPosts: {
    header: 'gradient',
    title: 'similarposts',
    screen: lazyScreen(() => import('@/features/forum/screens/SimilarPosts')),
  },
  UserFollowerList: {
    header: 'hidden',
    screen: lazyScreen(() => import('@/features/people/screens/UserFollowerList')),
  },
  ImageResult: {
    header: 'hidden',
    screen: lazyScreen(() => import('@/features/cropdoctor/screens/ImageResult')),
  },
  ImageDiseaseInfo: {
    header: 'hidden',
    screen: lazyScreen(() => import('@/features/cropdoctor/screens/ImageDiseaseInfo')),
  },
  NewsInner: {
    header: 'white',
    screen: lazyScreen(() => import('@/features/news/screens/NewsInner')),
  },
  BlogsInner: {
    header: 'white',
    screen: lazyScreen(() => import('@/features/news/screens/BlogsInner')),
  },
  BadgeRules: {
    header: 'green',
    title: 'badgerules',
    screen: lazyScreen(() => import('@/features/people/screens/BadgeRules')),
  },
  Browser: {
    header: 'green',
    // The opener supplies this title, so it is wrapped as text; returned bare, it would count as a
    // key of the strings table. toPage passes an empty text when the sender gave no title.
    title: ({ title }) => ({ text: title }),
    screen: lazyScreen(() => import('@/components/browser/Browser')),
  },
  VideoInner: {
    header: 'black',
    screen: lazyScreen(() => import('@/features/news/screens/VideoInner')),
  },
  AllCropMandis: {
    header: 'green',
    title: 'mandiprices',
    screen: lazyScreen(() => import('@/features/mandi/screens/AllCropMandis')),
  },
  AddMandiCrops: {
    header: 'green',
    title: 'changeselectedcrops',
    screen: lazyScreen(() => import('@/features/mandi/screens/AddMandiCrop')),
  },
  MandiStates: {
    header: 'green',
    title: 'selectmandis',
    screen: lazyScreen(() => import('@/features/mandi/screens/MandiStates')),
  },
  MandiDistricts: {
    header: 'green',
    title: 'selectmandis',
    screen: lazyScreen(() => import('@/features/mandi/screens/MandiDistricts')),
  },
  CropMandis: {
    header: 'green',
    // The crop's name is data and not a key, so it goes out as text. A mandi link fills it with
    // the commodity part of its id: for the id '12-onion' the header reads 'onion'.
    title: ({ cropName }) => ({ text: cropName }),
    screen: lazyScreen(() => import('@/features/mandi/screens/CropMandis')),
  },
  PostDiseaseInfo: {
    header: 'hidden',
    screen: lazyScreen(() => import('@/features/cropdoctor/screens/PostDiseaseInfo')),
  },
  SellSelection: {
    header: 'green',
    title: 'sell',
    screen: lazyScreen(() => import('@/features/classifieds/screens/SellSelection')),
  },
  Sell: {
    header: 'green',
    // Both results are keys, so they are returned bare. The parameters are taken apart without a
    // check, so this route has to be opened with a parameter object, if only an empty one;
    // AskPranel above does without.
    title: ({ adEditFlag }) => (adEditFlag ? 'editad' : 'tellusmore'),
    screen: lazyScreen(() => import('@/features/classifieds/screens/Sell')),
  },
  SingleAd: {
    header: 'green',
    title: 'addetails',
    screen: lazyScreen(() => import('@/features/classifieds/screens/SingleAd')),
  },
  SharedCropDocResult: {
    header: 'hidden',
    screen: lazyScreen(() => import('@/features/cropdoctor/screens/SharedCropDocResult')),
  },
  HDFCBanking: {
    header: 'bank',
    screen: lazyScreen(() => import('@/features/loans/screens/HDFCLandingPage')),
  },
  SingleStore: {
    header: 'webStore',
    title: 'store',
    screen: lazyScreen(() => import('@/features/shop/screens/Store')),
  },
  GoldLoan: {
    header: 'goldLoan',
    screen: lazyScreen(() => import('@/features/loans/screens/GoldLoan')),
  },
  RavkoGoldCard: {
    header: 'agriLoan',
    screen: lazyScreen(() => import('@/features/loans/screens/RavkoGoldCard')),
  },
  PrivacyPolicy: {
    header: 'white',
    // Wrapped as text, this is shown as it stands and isn't looked up in the strings table. The
    // signed-out route of the same name hides its header and so needs no title.
    title: () => ({ text: 'PrivacyPolicy' }),
    screen: lazyScreen(() => import('@/features/account/screens/PrivacyPolicy')),
  },
  SingleProductDetail: {
    header: 'product',
    title: 'productdetails',
    id: productId,
    screen: lazyScreen(() => import('@/features/shop/screens/ProductDetail')),
  },
  CropDocDiagnosedResult: {
    header: 'hidden',
    screen: lazyScreen(() => import('@/features/cropdoctor/screens/CropDocDiagnosedResult')),
  },
  RavkoBytes: {
    header: 'hidden',
    animated: false,
    screen: lazyScreen(() => import('@/features/news/screens/RavkoBytes')),
  },
} satisfies Routes;

/**
 * The stack behind HomeTab. Home has to stay first, since a navigator starts at its first route.
 * routePaths gives these names the way ['MainStack', 'MainTabs', 'HomeTab'], so an event that
 * opens CropInfoWithCropCare or Tivoran leads into this tab, whichever tab was open before.
 */
const homeRoutes = {
  Home: {
    header: 'home',
    screen: lazyScreen(() => import('@/features/home/screens/Home')),
  },
  DetailedWeatherReport: {
    header: 'white',
    title: 'weatherforecast',
    screen: lazyScreen(() => import('@/features/advisory/screens/DetailedWeatherReport')),
  },
  CropProfile: {
    header: 'white',
    screen: lazyScreen(() => import('@/features/advisory/screens/CropProfile')),
  },
  CropInfoWithCropCare: {
    header: 'white',
    // toCropCare and toPestCare open this one route under different headings. They pass words
    // already read from appStrings, not keys, so the title must be wrapped as text.
    title: ({ headerTitle }) => ({ text: headerTitle }),
    screen: lazyScreen(() => import('@/features/advisory/screens/CropInfoWithCropCare')),
  },
  CropInfoWithoutCropCare: {
    header: 'white',
    // The heading comes from the opener here as well. RouteTitle lets the text be undefined, so
    // the type accepts an opener that has none to give.
    title: ({ headerTitle }) => ({ text: headerTitle }),
    screen: lazyScreen(() => import('@/features/advisory/screens/CropInfoWithoutCropCare')),
  },
  CropGuideDetails: {
    header: 'hidden',
    screen: lazyScreen(() => import('@/features/advisory/screens/CropGuideDetails')),
  },
  DetailPestsData: {
    header: 'light',
    // The stage's name arrives with the parameters as finished words, so it passes through as text
    // without a lookup.
    title: ({ stageName }) => ({ text: stageName }),
    screen: lazyScreen(() => import('@/features/advisory/screens/DetailPestsData')),
  },
  PestsDiseasesInfo: {
    header: 'hidden',
    screen: lazyScreen(() => import('@/features/advisory/screens/PestsDiseasesInfo')),
  },
  Tivoran: {
    header: 'hidden',
    // A link to another tip opens it, wherever the hub stands.
    id: (params) => `${params.defaultTabCode} ${params.tipId ?? ''}`,
    screen: lazyScreen(() => import('@/features/news/screens/Tivoran')),
  },
  ProductsCollection: {
    header: 'white',
    // A missing parameter object, a missing title and an empty one all fall back to the
    // 'bestselling' key. Otherwise the given words are capitalised and shown as text: 'organic
    // seeds' becomes 'Organic Seeds'.
    title: (params) =>
      params?.productsTitle ? { text: capitalise(params.productsTitle) } : 'bestselling',
    screen: lazyScreen(() => import('@/features/shop/screens/ProductsCollection')),
  },
} satisfies Routes;

/**
 * The stack behind RavkoPranelTab, starting at Community. RavkoTivoran is a different route from
 * Tivoran in homeRoutes: the links and messages for tips, news and videos name Tivoran and so land
 * in HomeTab, not here.
 */
const pranelRoutes = {
  Community: {
    header: 'hidden',
    screen: lazyScreen(() => import('@/features/forum/screens/Community')),
  },
  RavkoTivoran: {
    header: 'hidden',
    screen: lazyScreen(() => import('@/features/news/screens/RavkoTivoran')),
  },
  RavkoTivoranBookmark: {
    header: 'hidden',
    screen: lazyScreen(() => import('@/features/news/screens/RavkoTivoranBookmark')),
  },
} satisfies Routes;

/**
 * The order decides what CropDoctorTab starts with, which is CropDoctorResults. The cropdoctortab
 * event doesn't rely on that order: it names PlantDoctorIntro outright, so swapping the two would
 * change the tab's start but not the event.
 */
const cropDoctorRoutes = {
  CropDoctorResults: {
    header: 'gradientWithBack',
    title: 'cropdoctorresults',
    screen: lazyScreen(() => import('@/features/cropdoctor/screens/CropDoctorResults')),
  },
  PlantDoctorIntro: {
    header: 'hidden',
    screen: lazyScreen(() => import('@/features/cropdoctor/screens/PlantDoctorIntro')),
  },
} satisfies Routes;

/**
 * A stack of a single route. The screens for selling and for one ad are in mainRoutes, so they
 * open above the tabs and not inside this one.
 */
const bazaarRoutes = {
  Buy: { header: 'hidden', screen: lazyScreen(() => import('@/features/classifieds/screens/Buy')) },
} satisfies Routes;

/**
 * ProductDetail and Store load the same modules as SingleProductDetail and SingleStore in
 * mainRoutes, under other names. The names have to differ because routePaths keeps one way per
 * name: of two equal names, the one spread in later would win, and the other place could no longer
 * be reached by its bare name.
 */
const storeRoutes = {
  VivuDavedHome: {
    header: 'storeHome',
    screen: lazyScreen(() => import('@/features/shop/screens/VivuDavedHome')),
  },
  VivuDavedProductsList: {
    header: 'store',
    // Title and id are both worked out by the shop feature from the whole parameters. Lists for
    // which getProductListKey returns different keys are separate screens; for an equal key the
    // open list comes back.
    title: (params) => ({ text: getProductListTitle(params) }),
    id: getProductListKey,
    screen: lazyScreen(() => import('@/features/shop/screens/VivuDavedProductsList')),
  },
  ProductDetail: {
    header: 'store',
    title: 'productDetail',
    id: productId,
    screen: lazyScreen(() => import('@/features/shop/screens/ProductDetail')),
  },
  Wishlist: {
    header: 'store',
    title: 'wishlist',
    screen: lazyScreen(() => import('@/features/shop/screens/Wishlist')),
  },
  ProductSearch: {
    header: 'hidden',
    screen: lazyScreen(() => import('@/features/shop/screens/ProductSearch')),
  },
  Cart: {
    header: 'store',
    title: 'cart',
    screen: lazyScreen(() => import('@/features/cart/screens/Cart')),
  },
  Coupons: {
    header: 'store',
    title: 'coupons',
    screen: lazyScreen(() => import('@/features/cart/screens/Coupons')),
  },
  UserAddressList: {
    header: 'store',
    title: 'deliveryaddress',
    screen: lazyScreen(() => import('@/features/cart/screens/UserAddressList')),
  },
  AddUserAddress: {
    header: 'store',
    screen: lazyScreen(() => import('@/features/cart/screens/AddUserAddress')),
  },
  OrdersList: {
    header: 'store',
    title: 'myorders',
    screen: lazyScreen(() => import('@/features/cart/screens/OrdersList')),
  },
  OrderDetail: {
    header: 'store',
    title: 'vieworderdetail',
    screen: lazyScreen(() => import('@/features/cart/screens/OrderDetail')),
  },
  CheckoutWebview: {
    header: 'hidden',
    // A push about another checkout must not take away the page where she is paying.
    id: ({ checkoutUrl }) => checkoutUrl,
    backSwipe: false,
    screen: lazyScreen(() => import('@/features/cart/screens/CheckoutWebview')),
  },
  Store: {
    header: 'webStore',
    title: 'store',
    screen: lazyScreen(() => import('@/features/shop/screens/Store')),
  },
  FarmMachinery: {
    header: 'white',
    // An opener may leave the title out, as the farmmachinery event does when it passes only
    // hasHeader. The strings table then supplies the heading; an empty title has the same effect.
    title: (params) => (params?.title ? { text: params.title } : 'farmmachinery'),
    screen: lazyScreen(() => import('@/features/shop/screens/FarmMachinery')),
  },
  FarmMachinerySubCategory: {
    header: 'hidden',
    // Each category is a screen of its own: opening a second one while the first is open doesn't
    // replace it, and opening the first again returns to it.
    id: (params) => params.selectedCategoryType,
    screen: lazyScreen(() => import('@/features/shop/screens/FarmMachinerySubCategory')),
  },
  SeasonalSale: {
    header: 'store',
    // An empty text counts as no title. That matters for in-app messages, because readFields turns
    // a missing screenTitle into '' and the header would otherwise be blank.
    title: (params) => (params?.screenTitle ? { text: params.screenTitle } : 'seasonalsale'),
    screen: lazyScreen(() => import('@/features/shop/screens/SeasonalSale')),
  },
  OrderSuccess: {
    header: 'store',
    title: 'ordersuccess',
    screen: lazyScreen(() => import('@/features/cart/screens/OrderSuccess')),
  },
} satisfies Routes;

/** The row of tabs, in its order. */
export const tabRoutes = {
  HomeTab: {
    label: 'home',
    icon: () => images.homeIcon,
    outlineIcon: () => images.homeOutlineIcon,
    iconSize: 24,
    accessibilityLabel: 'homeTab',
    routes: homeRoutes,
  },
  RavkoPranelTab: {
    label: 'ravkopranel',
    icon: () => images.ravkoPranelIcon,
    outlineIcon: () => images.ravkopranelOutlineIcon,
    iconSize: 24,
    accessibilityLabel: 'ravkoPranelTab',
    routes: pranelRoutes,
  },
  CropDoctorTab: {
    label: 'cropdoctor',
    icon: () => images.cropDoctorIcon,
    outlineIcon: () => images.cropdoctorOutlineIcon,
    iconSize: 22,
    accessibilityLabel: 'cropDoctorTab',
    routes: cropDoctorRoutes,
  },
  RavkoBazaarTab: {
    label: 'ravkobazaar',
    // The pictures are spelled with 'bazar', while the tab, its label and its accessibility label
    // have 'bazaar'. Each spelling has to match its own table, so they can't be evened out here
    // alone.
    icon: () => images.ravkoBazarIcon,
    outlineIcon: () => images.ravkobazarOutlineIcon,
    iconSize: 26,
    accessibilityLabel: 'ravkoBazaarTab',
    routes: bazaarRoutes,
  },
  VivuDavedTab: {
    label: 'vivudaved',
    icon: () => images.vivuDavedIcon,
    outlineIcon: () => images.vivudavedOutlineIcon,
    iconSize: 24,
    accessibilityLabel: 'vivuDavedTab',
    routes: storeRoutes,
  },
} as const satisfies Partial<Record<RouteName, TabRoute>>;

/**
 * The union of exactly the tab names above. It stays that narrow because the table uses satisfies;
 * annotated with the Partial type instead, keyof would yield every RouteName.
 */
export type TabName = keyof typeof tabRoutes;

/** The way down to every route of the signed-in tree, for opening one by its bare name. */
export const routePaths: RoutePaths = {
  MainTabs: ['MainStack'],
  ...waysTo(mainRoutes, ['MainStack']),
  ...waysTo(tabRoutes, ['MainStack', 'MainTabs']),
  ...Object.entries(tabRoutes).reduce<RoutePaths>(
    (paths, [tab, { routes }]) => ({ ...paths, ...waysTo(routes, ['MainStack', 'MainTabs', tab]) }),
    {},
  ),
};
