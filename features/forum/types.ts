/** A question of the forum. */
export interface PostData {
  id: string;
}

export interface CommentData {
  id: string;
}

/** Another farmer in a list. */
export interface ForumUser {
  id: string;
}

export interface CommunityState {
  /** The feed, or the post results of a search. */
  posts: PostData[];
  /** The open post; empty while none is. */
  post: Partial<PostData>;
  /** What the composer uploaded last. */
  postedImageUrl: { mediaUrl: string; mediaType: string } | null;
  myPosts: PostData[];
  personPosts: PostData[];
  /** A question that was left unsent. */
  askPranelDraftData: { title: string; description: string; postedImages: unknown[] } | null;
  similarPosts: PostData[];
  /** The feed is to load its first page again. */
  reloadPostsFlag: boolean;
  /** The feed is to forget its search and to start its pages again. */
  resetPageIndexFlag: boolean;
  /** The account is loading the feed's first page. */
  initialPostsLoadFlag: boolean;
  /** When the feed's first page was last loaded, ISO 8601 in UTC. */
  lastPostsFetchedTime: string | null;
  hasLatestPosts: boolean;
  postsRefreshFlag: boolean;
  /** The feed is to scroll back to its first post. */
  postsScrollFlag: boolean;
  /** Who can be mentioned in the open post's comments. */
  postUserTags: { id: string; name: string; profilepic?: string | null }[];
  /** Which diseases can be tagged there. */
  postDiseaseTags: { id: string; name: string; imageUrl?: string | null }[];
  followerUsers: ForumUser[];
  followingUsers: ForumUser[];
  brandProfileData: { title?: string; collectionHandle?: string };
}

export interface CommentsState {
  /** Of the post whose comments were read last. */
  comments: CommentData[];
}

declare module '@/core/state/types' {
  interface RootState {
    community: CommunityState;
    comments: CommentsState;
  }
}
