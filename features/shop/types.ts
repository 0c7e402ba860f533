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
}

export interface StoreProduct {
  productId: string;
}

/** Products by id, in the order in which they arrived. */
export type ProductMap = Record<string, StoreProduct>;

/** What the home screen, the forum and the loans show of the shop. */
export interface ProductsState {
  recommendedProducts: StoreProduct[];
  shopifyBanners: BannerData[];
  productsCollectionData: unknown[];
  /** The last page of the products collection held products. */
  hasProductsCollectionData: boolean;
  promotionalBannersData: BannerData[];
  rpBannersData: BannerData[];
  homeProducts: unknown[];
  mapBanners: BannerData[];
  vivuDavedBanner: BannerData | null;
  cropDocBanner: BannerData | null;
  notificationProductsCollectionData: StoreProduct[];
  hdfcBanners: BannerData[];
  homeTrendingProductsData: StoreProduct[];
}

/** The native store with its cart. */
export interface NewVivuDavedState {
  nativeStoreAppSettings: object;
  vivuDavedBanners: unknown[];
  farmMachineryBanners: unknown[];
  dynamicCollections: unknown[];
  categories: unknown[];
  brands: unknown[];
  farmMachineryBrands: unknown[];
  products: Record<string, ProductMap>;
  cart: ProductMap;
  total: number;
  discount: number;
  totalNetAmount: number;
  totalNoOfItemsinCart: number;
  totalShippingCharges: number;
  discountName: string;
  showDiscountModel: boolean;
  appliedDiscount: object;
  availableDiscounts: object;
  recentSearches: string[];
  eventCartItems: unknown[];
  productFilters: object;
  seasonalSaleCategories: unknown[];
}

declare module '@/core/state/types' {
  interface RootState {
    products: ProductsState;
    newVivuDaved: NewVivuDavedState;
  }
}
