/*
 * Declares the Redux actions of the forum, which its thunks dispatch once the service has answered
 * or a screen wants the feed to change. The payload types are the contract between those thunks
 * and the reducers. Where several lists can show the same post, each list has an action of its own
 * with the same payload, so the type string alone tells which list is meant; voteTypes and
 * refreshTypes let a caller pick that action by a key. Reducers match on the string, so two
 * creators with the same string are interchangeable.
 */
import { createAction } from '@reduxjs/toolkit';

import type { Saved } from '@/core/requests';

import type { BrandProfile, CommentData, DiseaseTag, ForumUser, PostData, UserTag } from './types';

/**
 * Shared by all the creators in voteTypes. It does not name the list, so picking the wrong creator
 * would send the claps to another list.
 */
interface Votes {
  postId: string;
  upVotes: string[];
}

/**
 * Shared by her own posts and those of another person; only the action type tells the two apart.
 */
interface UserPosts {
  userPosts: PostData[];
  /** The page replaces its list; a later one is appended. */
  refresh: boolean;
  userId: string;
}

// Posts
export const GET_POSTS = createAction<{ posts: PostData[]; refresh: boolean }>('GET_POSTS');
export const GET_POST_BY_ID = createAction<{ post: PostData }>('GET_POST_BY_ID');
/**
 * Dispatched by createPostApi after the service has taken the question. It carries no post, so the
 * feed cannot be filled from it.
 */
export const CREATE_POST = createAction('CREATE_POST');
/**
 * The counterpart for a question that has waited and was sent by the queue.
 */
export const CREATE_POST_OFFLINE = createAction('CREATE_POST_OFFLINE');
/**
 * A Saved value need not be a whole post: UPDATE_COMMENT below gets just an id and the changed
 * field.
 */
export const UPDATE_POST = createAction<{ post: Saved<PostData> }>('UPDATE_POST');
export const DELETE_POST = createAction<{ post: Saved<PostData> }>('DELETE_POST');
export const GET_MY_POSTS_BY_USER_ID = createAction<UserPosts>('GET_MY_POSTS_BY_USER_ID');
export const GET_PERSON_POSTS_BY_USER_ID = createAction<UserPosts>('GET_PERSON_POSTS_BY_USER_ID');
export const SEE_SIMILAR_POSTS = createAction<{
  similarPosts: PostData[];
  refresh: boolean;
  similarTo: string;
}>('SEE_SIMILAR_POSTS');
export const CLEAR_PERSON_POSTS = createAction('CLEAR_PERSON_POSTS');

/** Claps, by where they were given. */
export const voteTypes = {
  RAVKO_PRANEL: createAction<Votes>('UPDATE_RAVKO_PRANEL_VOTE'),
  RAVKO_PRANEL_REPLY: createAction<Votes>('UPDATE_RAVKO_PRANEL_REPLY_VOTE'),
  PERSON_POSTS: createAction<Votes>('UPDATE_PERSON_POSTS_VOTE'),
  SIMILAR_POSTS: createAction<Votes>('UPDATE_SIMILAR_POSTS_VOTE'),
  MY_POSTS: createAction<Votes>('UPDATE_MY_POSTS_VOTE'),
};

/** One post read again, by the list that it was opened from. */
export const refreshTypes = {
  RavkoPranel: createAction<{ post: PostData }>('UPDATE_MAIN_POST_DATA_TO_STORE'),
  PersonPosts: createAction<{ post: PostData }>('UPDATE_PERSON_POST_DATA_TO_STORE'),
  SimilarPosts: createAction<{ post: PostData }>('UPDATE_SIMILAR_POST_DATA_TO_STORE'),
  MyPosts: createAction<{ post: PostData }>('UPDATE_MY_POST_DATA_TO_STORE'),
};

// Reports, by list
export const REPORT_RP_POST = createAction<{ reportedPostId: string }>('REPORT_RP_POST');
export const REPORT_PERSON_POST = createAction<{ reportedPostId: string }>('REPORT_PERSON_POST');
export const REPORT_SIMILAR_POST = createAction<{ reportedPostId: string }>('REPORT_SIMILAR_POST');

// The open post
export const UPDATE_VIEWED_USER = createAction<{ viewedUsers: string[] }>('UPDATE_VIEWED_USER');
export const UPDATE_POST_LEVEL_SOLVED = createAction<{ post: Saved<PostData> }>(
  'UPDATE_POST_LEVEL_SOLVED',
);
export const GET_POST_USER_TAGS = createAction<{ resData: UserTag[] }>('GET_POST_USER_TAGS');
export const GET_POST_DISEASE_TAGS = createAction<{ resData: DiseaseTag[] }>(
  'GET_POST_DISEASE_TAGS',
);

// Members
export const GET_FOLLOWER_USERS_BY_USER_ID = createAction<{ followersData: ForumUser[] }>(
  'GET_FOLLOWER_USERS_BY_USER_ID',
);
export const GET_FOLLOWING_USERS_BY_USER_ID = createAction<{ followingData: ForumUser[] }>(
  'GET_FOLLOWING_USERS_BY_USER_ID',
);
export const GET_BRAND_PROFILE_DATA = createAction<{ brandData: BrandProfile }>(
  'GET_BRAND_PROFILE_DATA',
);

// What other screens ask of the feed
export const GET_HAS_LATEST_POSTS_FLAG = createAction<{ resData: { response: boolean } }>(
  'GET_HAS_LATEST_POSTS_FLAG',
);
export const UPDATE_POSTS_RELOAD_FLAG = createAction<{ reloadFlag: boolean }>(
  'UPDATE_POSTS_RELOAD_FLAG',
);
/**
 * This type string and the next one are also declared in features/forum/actions.ts. Change them in
 * both places, or actions from one creator no longer reach the reducers that match the other.
 */
export const UPDATE_PAGE_INDEX_RESET_FLAG = createAction<{ resetFlag: boolean }>(
  'UPDATE_PAGE_INDEX_RESET_FLAG',
);
export const UPDATE_INITIAL_LOAD_POSTS_FLAG = createAction<{ loadFlag: boolean }>(
  'UPDATE_INITIAL_LOAD_POSTS_FLAG',
);
export const UPDATE_POSTS_REFRESH_FLAG = createAction<{ refreshFlag: boolean }>(
  'UPDATE_POSTS_REFRESH_FLAG',
);
export const UPDATE_POSTS_SCROLL_TO_TOP_FLAG = createAction<{ scrollFlag: boolean }>(
  'UPDATE_POSTS_SCROLL_TO_TOP_FLAG',
);

// Comments
export const GET_COMMENTS_BY_POST_ID = createAction<{ comments: CommentData[]; postId: string }>(
  'GET_COMMENTS_BY_POST_ID',
);
export const POST_COMMENTS = createAction('POST_COMMENTS');
export const UPDATE_COMMENT = createAction<{ comment: Saved<CommentData> }>('UPDATE_COMMENT');
/**
 * Names no comment. deleteCommentApi follows it with GET_COMMENTS_BY_POST_ID, which carries the
 * comments that are left.
 */
export const DELETE_COMMENT = createAction('DELETE_COMMENT');
/**
 * upVotes is the list that the service answers with, not the one vote that was given.
 */
export const UPDATE_COMMENT_VOTE = createAction<{ commentId: string; upVotes: string[] }>(
  'UPDATE_COMMENT_VOTE',
);
export const UPDATE_COMMENT_LEVEL_SOLVED = createAction('UPDATE_COMMENT_LEVEL_SOLVED');
