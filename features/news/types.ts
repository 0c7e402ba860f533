export interface RavkoOmbrelState {
  latestVideos: { id: string }[];
  blogs: unknown[];
  latestNews: { id: string }[];
  /** The article that is open. */
  singleNewsData: object | null;
  tips: { id: string }[];
  /** The one video of the list that may play. */
  currentPlayVideoId: string | null;
  homeNews: unknown[];
  homeVideos: unknown[];
  /** Choices of the language filter. */
  tivoranLanguages: unknown[];
}

export interface StillPicture {
  url: string;
  width?: number;
  height?: number;
}

/** A short video, as the service sends it. */
export interface RavkoByte {
  id: string;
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
}

export interface RavkoBytesState {
  /** Short videos by id, in the order in which they arrived. */
  bytes: Record<string, RavkoByte>;
}

declare module '@/core/state/types' {
  interface RootState {
    ravkoOmbrel: RavkoOmbrelState;
    ravkoBytes: RavkoBytesState;
  }
}
