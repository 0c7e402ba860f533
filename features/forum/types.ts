import type { MediaItem } from '@/components/media/types';
import type { Try } from '@/core/drafts';
import type { UploadFile } from '@/core/requests';
import type { CatalogueCrop } from '@/components/crops/CropTile';
import type { Farmer } from '@/features/account';

/** A member as posts, comments and lists of people carry them. */
export interface ForumUser extends Farmer {
  description?: string | null;
}

/** A question of the forum. */
export interface PostData {
  id: string;
  /** Its author's; the record stands in `users`. */
  userId: string;
  users: ForumUser[];
  title: string;
  description: string;
  crops: CatalogueCrop[];
  /** Crop, district, state, country, postcode, language. */
  tags: string[];
  media: MediaItem[];
  /** Ids of those who clapped. */
  upvotes: string[];
  /** Ids of those who opened it. */
  viewedUsers: string[];
  replyCount: number;
  postedAt: string;
  isDeleted: boolean;
  /** Its comments can't be changed any more. */
  isSolved: boolean;
}

export interface CommentData {
  id: string;
  userId: string;
  users: ForumUser[];
  commentedAt: string;
  /** The text with its mentions marked up, as the mention input writes it. */
  commentFormat: string;
  upvotes: string[];
}

/** Somebody who can be mentioned with "@". */
export interface UserTag {
  id: string;
  name: string;
  profilepic?: string | null;
}

/** A disease that can be tagged with "#". */
export interface DiseaseTag {
  id: string;
  name: string;
  imageUrl?: string | null;
}

/** Media of a question that is being written. A file that isn't uploaded yet stands with it. */
export interface QuestionMedia extends MediaItem {
  /** In a place of the app's own. */
  fileData?: UploadFile;
}

/** What a question says, as it is sent. */
export interface Question {
  title: string;
  description: string;
  cropId: string;
  media: MediaItem[];
  cropName: string;
}

/** A question that isn't asked yet, as its composer keeps it. */
export interface WrittenQuestion {
  /** Its own from the first letter on, however often it is changed and submitted. */
  id?: string;
  postTitle: string;
  postDescription: string;
  cropId?: string;
  cropName?: string;
  postMedia: readonly QuestionMedia[];
  cropDocResultId?: string;
  /** As it was sent before: the service can have it although no answer came. */
  tries?: Try<Question>[];
  /** Submitted, and not answered yet. What was changed since isn't sent until it is submitted again. */
  state?: 'waiting' | 'changed' | 'begunAnew';
}

/** The same as it waits for the network under `createPostData`. */
export interface WaitingQuestion extends WrittenQuestion {
  id: string;
  cropId: string;
  cropName: string;
}

export interface BrandProfile {
  title?: string;
  /** Of the brand's collection in the store. */
  collectionHandle?: string;
}

export interface CommunityState {
  /** The feed, or the post results of a search. */
  posts: PostData[];
  /** The open post; empty while none is. */
  post: Partial<PostData>;
  myPosts: PostData[];
  personPosts: PostData[];
  /** Whose they are. */
  personPostsOf: string | null;
  similarPosts: PostData[];
  /** The question that they are like, as `similarPostsKey` names it. */
  similarPostsOf: string | null;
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
  postUserTags: UserTag[];
  /** Which diseases can be tagged there. */
  postDiseaseTags: DiseaseTag[];
  followerUsers: ForumUser[];
  followingUsers: ForumUser[];
  brandProfileData: BrandProfile;
}

export interface CommentsState {
  comments: CommentData[];
  /** The post that they belong to: the one whose comments were read last. */
  postId: string | null;
}

declare module '@/core/state/types' {
  interface RootState {
    community: CommunityState;
    comments: CommentsState;
  }
}
