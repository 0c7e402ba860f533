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

export interface RavkoBytesState {
  /** Short videos by id, in the order in which they arrived. */
  bytes: Record<string, { id: string }>;
}

declare module '@/core/state/types' {
  interface RootState {
    ravkoOmbrel: RavkoOmbrelState;
    ravkoBytes: RavkoBytesState;
  }
}
