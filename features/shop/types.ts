import type { AdditionalSettings } from '@/core/config/settings';
import type { LanguageCode } from '@/core/strings';
import type { DiscountCoupon } from '@/features/cart';

/** Ids of the store's back end come as numbers or as texts. */
export type StoreId = string | number;

/** A size of a product. */
export interface ProductVariant {
  /** Its key in `mapVariant`. */
  id: StoreId;
  productId: string;
  /** The size, such as "500 ml". */
  title: string;
  /** Rupees; 0 where the store has named none, and then the size isn't for sale. */
  price: number;
  /** Price before the discount; 0 when there is none. */
  compareAtPrice: number;
  /** Null: the stock isn't counted. Absent is not the same: then the size isn't for sale. */
  inventoryManagement?: string | null;
  /** "continue": sold when out of stock too. */
  inventoryPolicy?: string;
  inventoryQuantity: number;
  /** Its id in checkouts. */
  adminGraphqlApiId?: string;

  // Added on the phone
  cartQty?: number;
  /** The size that the last change of the cart was about. */
  selected?: boolean;
  isVariantAvailForSale?: boolean;
  discountAmount?: number;
  discountPer?: number;
}

export interface ProductOffer {
  code: string;
  description: string;
}

/** A product of the store. */
export interface StoreProduct {
  productId: string;
  id?: StoreId;
  productName: string;
  productType: string;
  /** The brand. */
  vendor: string;
  /** Its name in the web store's addresses. */
  handle: string;
  /** A ready link for sharing, or empty. */
  deepLinkUrl: string;
  productImages: string[];
  /** The picture where `productImages` has none. */
  originalSrc: string;
  /** Its place in the list that it came in. */
  position: number;
  rating: number;
  /** HTML. */
  productDescription: string;
  offers?: ProductOffer[];
  /** Its sizes by id, in the store's order. */
  mapVariant: Record<string, ProductVariant>;
}

/** Products by id, in the order in which they arrived. A page of products comes so. */
export type ProductMap = Record<string, StoreProduct>;

/** A list of the store; `getListedProducts` gives its products. */
export type ProductList = ProductMap & {
  /** The last page was empty. */
  isEndReached?: boolean;
};

/** A product in the cart: a whole copy, so that it needs no list. */
export interface CartProduct extends StoreProduct {
  /** The source of the list that it was last changed from. */
  type: string;
}

/** One size in the cart, as the cart screen lists it and the purchase events tell it. */
export interface CartLine extends ProductVariant {
  productUniqueId: string;
  productName: string;
  productImage: string;
  vendorName: string;
  productHandle: string;
  productType: string;
  type: string;
}

/** An entry of the wish list as it is saved. */
export interface WishlistEntry {
  productId: null;
  productExternalId: string;
  userId: string | null;
  userExternalId: string;
  /** UTC. */
  createdOn: string;
  updatedOn: string;
  isRemoved: boolean;
  isDeleted: boolean;
}

export interface WishlistItem extends WishlistEntry {
  id: string;
  /** As the store sends it. */
  mapProduct?: Record<string, Partial<StoreProduct>> | null;
}

/** A product of the wish list, with the fields of its entry. */
export interface WishlistProduct extends StoreProduct {
  /** Needed to take it off the list. */
  wishListId?: string;
}

/** A banner as the service sends it. */
export interface BannerData {
  id: string;
  /** Sent back with the id when a press is counted. */
  type?: string;
  bannerName?: string;
  /** The first one is the picture. */
  bannerMedia?: string[] | null;
  /** The picture of a banner without `bannerMedia`. */
  imageUrl?: string | null;
  bannerDimensions?: { height?: number } | null;
  label?: string;
  redirectLink?: string | null;
  /** Where a press leads, and to which record. */
  contextType?: string | null;
  contextId?: string | null;
  displayOrder?: number;
}

/** A banner of the store. `onBannerPressHandler` follows its `redirectLink`. */
export type StoreBanner = BannerData;

export interface StoreBrand {
  id: string;
  title: string;
  /** Handle of its collection. */
  name?: string;
  /** Its page in the web store. */
  url?: string | null;
  imageUrl?: string | null;
}

export interface StoreCategory extends StoreBrand {
  /** Handle of its collection in the home screen's list. */
  contextId?: string;
  /** Behind the picture. */
  color?: string;
}

export interface DynamicCollection {
  handleName?: string;
  title?: string;
  translations?: Partial<Record<LanguageCode, { title?: string }>>;
  /** Name of its list in `products`. */
  productTypeName?: string;
}

export interface ProductFilter {
  /** In which the names are. */
  language?: string;
  subTypes: {
    subTypeName: string;
    subTypeImage: string;
    collections: { collectionName: string; collectionImage?: string; handle: string }[];
  }[];
}

/** A title that the store's settings give in every language. */
export interface TitleRecord {
  title?: string;
  translations?: Partial<Record<LanguageCode, { title?: string }>>;
}

interface TopSearchSettings {
  enableTopSearchProductsSection?: boolean;
  topSearchCollectionTitle?: TitleRecord;
}

interface CollectionSettings {
  handle: string;
  CollectionTitleConfig?: TitleRecord;
}

export interface StoreSettings {
  searchDebounceDelayInMs: number;
  /** A typed text is searched when it is longer than this. */
  minSearchCharacters: number;
  /** A new search ends the request of the one before. */
  isAbortPrevStrokeSearAPIEnabled: boolean;
  recommendedCollectionTitle: TitleRecord;
  popularCollectionTitle: TitleRecord;
  bestSellingCollectionTitle: TitleRecord;
  nativeHomeScreenConfig: TopSearchSettings;
  productSearchScreenConfig: TopSearchSettings;
  productDetailsScreenConfig: {
    similarProductsTitle?: TitleRecord;
    recommendedCollectionTitle?: TitleRecord;
    popularCollectionTitle?: TitleRecord;
    displaySimilarProductsSec?: boolean;
    displayRecomm4uSec?: boolean;
    displayPopularInUrAreaSec?: boolean;
  };
  farmMachineryScreenConfig: {
    horizantalCollection1?: CollectionSettings;
    horizantalCollection2?: CollectionSettings;
    horizantalCollection3?: CollectionSettings;
  };
  festivalSaleCollectionScreenConfig: {
    enableFestivalSaleCollection?: boolean;
    handle?: string;
    festivalSaleCollectionTitle?: TitleRecord;
  };
}

/** What the cart's arithmetic needs of the `auth` slice. */
export interface CartAuth {
  appSettings: { additionalSettings?: Partial<AdditionalSettings> };
}

/** A collection of the home screen with its first products. */
export interface ProductsCollectionEntry {
  id: string;
  title?: string;
  /** The collection's handle. */
  name: string;
  isDeleted?: boolean;
  productData: StoreProduct[];
}

/** What the home screen, the forum and the loans show of the shop. */
export interface ProductsState {
  recommendedProducts: StoreProduct[];
  shopifyBanners: BannerData[];
  productsCollectionData: ProductsCollectionEntry[];
  /** The last page of the products collection held products. */
  hasProductsCollectionData: boolean;
  promotionalBannersData: BannerData[];
  rpBannersData: BannerData[];
  /** The home screen shows them as its categories. */
  homeProducts: StoreCategory[];
  mapBanners: BannerData[];
  vivuDavedBanner: BannerData | null;
  cropDocBanner: BannerData | null;
  notificationProductsCollectionData: StoreProduct[];
  hdfcBanners: BannerData[];
  homeTrendingProductsData: StoreProduct[];
}

/** The native store with its cart. */
export interface NewVivuDavedState {
  nativeStoreAppSettings: StoreSettings;
  vivuDavedBanners: StoreBanner[];
  farmMachineryBanners: StoreBanner[];
  dynamicCollections: DynamicCollection[];
  categories: StoreCategory[];
  brands: StoreBrand[];
  farmMachineryBrands: StoreBrand[];
  /** The lists by name; `getProductType` gives the name. */
  products: Record<string, ProductList>;
  cart: Record<string, CartProduct>;
  /** Rupees for what is for sale, before discount and shipping. */
  total: number;
  /** The applied coupon's amount; a fixed one stands as the coupon gives it. */
  discount: StoreId;
  /** What the farmer pays. */
  totalNetAmount: number;
  /** Units, whether for sale or not. */
  totalNoOfItemsinCart: number;
  totalShippingCharges: number;
  /** The applied coupon's code. */
  discountName: string;
  /** A coupon has been applied, and the cart has not told it yet. */
  showDiscountModel: boolean;
  appliedDiscount: Partial<DiscountCoupon>;
  availableDiscounts: object;
  /** Oldest first. */
  recentSearches: string[];
  eventCartItems: CartLine[];
  productFilters: Record<string, ProductFilter>;
  seasonalSaleCategories: StoreCategory[];
}

declare module '@/core/state/types' {
  interface RootState {
    products: ProductsState;
    newVivuDaved: NewVivuDavedState;
  }
}
