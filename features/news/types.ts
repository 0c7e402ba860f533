import type { StoreProduct } from '@/features/shop';

/** Ids of the news come as numbers or as texts. */
export type NewsId = string | number;

export interface NewsData {
  id: NewsId;
  title: string;
  description: string;
  /** The article itself, with markup; only in an article that was read by its id. */
  fullDescription: string;
  imageUrl: string;
  /** Logo of the source. */
  iconUrl?: string | null;
  iconWidth?: number;
  iconHeight?: number;
  sourceName: string;
  isSourceNameRequired?: boolean;
  createdOn: string;
}

export interface TipsData {
  id: NewsId;
  title: string;
  description: string;
  createdOn: string;
  imageUrls: string[];
  /** The store's products that go with it. */
  productCollectionDetails?: { handle?: string | string[] | null } | null;
}

export interface VideoData {
  id: NewsId;
  title: string;
  description: string;
  createdOn: string;
  /** Its id at the video site. */
  videoLink: string;
}

export interface BlogArticle {
  /** The page after this article is asked for with it. */
  cursor: string;
  node: {
    title: string;
    /** Last part of its address in the web store. */
    handle: string;
    image?: { src: string } | null;
    content: string;
    publishedAt: string;
  };
}

export interface TivoranLanguage {
  id: NewsId;
  language: string;
}

export interface RavkoOmbrelState {
  latestVideos: VideoData[];
  blogs: BlogArticle[];
  latestNews: NewsData[];
  /** The article read last. */
  singleNewsData: NewsData | null;
  tips: TipsData[];
  /** The one video of the list that may play. */
  currentPlayVideoId: NewsId | null;
  homeNews: NewsData[];
  homeVideos: VideoData[];
  /** Choices of the language filter. */
  tivoranLanguages: TivoranLanguage[];
}

export interface StillPicture {
  url: string;
  width?: number;
  height?: number;
}

/** A short video, as the service sends it. */
export interface RavkoByte {
  id: string;
  type?: undefined;
  title: string;
  thumbnail: Partial<Record<'default' | 'medium' | 'high', StillPicture>>;
  contentType: string;
  createdOn: string;
  contentProps: {
    owner: string;
    /** "youtube" for one that the app can play. */
    source: string;
    /** The video's id there. */
    contentId: string;
    mediaUrl: string;
    durationInSeconds: number;
    publishedAtSource: string;
    contentTags: string[];
    locale: Record<'region' | 'country' | 'language', string | null>;
  };
  isPublic: boolean;
  activityStats: Record<'views' | 'likes' | 'dislikes', number>;
  /** Whether she likes it. */
  isLiked: boolean;
}

/** How the service wants the parts of an advert to look, by the part's name. */
export interface AdvertStylings {
  backgroundImage?: string;
  discountPerIconSize?: number;
  [part: string]: unknown;
}

/** News, a product or several of them between the short videos. */
export interface NewsInsert {
  id: string;
  type: 'news';
  title: string;
  shortDescription: string;
  imageUrl: string;
  publishedBy?: string;
  publishedOn?: string;
}
export interface ProductInsert {
  id: string;
  type: 'product-ad';
  productDetails: StoreProduct;
  stylings: AdvertStylings;
}
export interface ProductsInsert {
  id: string;
  /** The same as `id`. */
  _id: string;
  type: 'products-collection-ad';
  products: StoreProduct[];
  stylings: AdvertStylings;
}

export type FeedEntry = RavkoByte | NewsInsert | ProductInsert | ProductsInsert;

export interface RavkoByteComment {
  id: string;
  /** The short video's. */
  mediaId: string;
  comments: string;
  publisherName: string;
  publisherImageUrl?: string | null;
  updatedOn: string;
}

/** The comments by id; `isEndReached` beside them tells that an empty page has come. */
export type RavkoByteComments = Record<string, RavkoByteComment | boolean>;

/** An entry with what the phone knows of it. */
export type HeldEntry = FeedEntry & {
  showComments?: boolean;
  comments?: RavkoByteComments;
};

export interface RavkoByteActivity {
  activityType: 'CLAP' | 'UNCLAP' | 'COMMENT';
  mediaId: string;
  userId: string;
  comments: string | null;
}

export interface RavkoBytesState {
  bytes: Record<string, HeldEntry>;
  /** The ids as the feed shows them: an object puts whole numbers first. */
  order: string[];
}

declare module '@/core/state/types' {
  interface RootState {
    ravkoOmbrel: RavkoOmbrelState;
    ravkoBytes: RavkoBytesState;
  }
}
