import { apiEndpoints } from '@/core/endpoints';
import {
  beginRead,
  fit,
  isGone,
  newestOnly,
  noteSaved,
  request,
  requestList,
  requestRecord,
  ServiceError,
  type RequestOptions,
  withFailureText,
} from '@/core/requests';
import type { AppThunk } from '@/core/state';

import {
  CLEAR_PERSON_POSTS,
  GET_BRAND_PROFILE_DATA,
  GET_FOLLOWER_USERS_BY_USER_ID,
  GET_FOLLOWING_USERS_BY_USER_ID,
  GET_HAS_LATEST_POSTS_FLAG,
  GET_MY_POSTS_BY_USER_ID,
  GET_PERSON_POSTS_BY_USER_ID,
  GET_POST_BY_ID,
  GET_POST_DISEASE_TAGS,
  GET_POST_USER_TAGS,
  GET_POSTS,
  refreshTypes,
  SEE_SIMILAR_POSTS,
} from '../actionTypes';
import { personShape, postShape, tagShape } from '../shapes';
import type { BrandProfile, DiseaseTag, ForumUser, PostData, UserTag } from '../types';

const json = { 'Content-Type': 'application/json' };

const beginPost = newestOnly();
const beginFeed = newestOnly();
/** Whether the feed that is being paged is still the one that was asked for last. */
let isFeedCurrent = beginFeed();
/**
 * What its first page has asked for. Those that follow ask for the same: the store learns of another
 * filter only after the first page under it has come, and the list may have asked for the next by then.
 */
let feedQuery: RequestOptions['query'];

const isFirst = (pagenum?: number) => !pagenum || pagenum === 1;

const requestPosts = (url: string, options: RequestOptions) =>
  requestList<PostData>(url, { shape: postShape, ...options });

/**
 * Loads a page of the feed; the first one replaces it. Gives the page as it came, so that the caller
 * can tell whether another one follows. When the feed has begun anew meanwhile, whatever came of this
 * page is dropped, and there is none to give.
 */
export const fetchPostsApi =
  (
    pagenum: number | undefined,
    pagesize: number,
    cropZud: string[],
    yourPosts: boolean,
    mostViewedPosts: boolean,
    unsolved: boolean,
    nearBy: boolean,
    languages: string[],
    searchCriteria: string,
    isUserPostsRequired: boolean,
    filterApplied: boolean,
    signal?: AbortSignal,
  ): AppThunk<Promise<PostData[] | undefined>> =>
  (dispatch, getState) =>
    withFailureText('errorfetchposts', async () => {
      const refresh = isFirst(pagenum);
      if (refresh) isFeedCurrent = beginFeed();
      const isCurrent = isFeedCurrent;
      const { userId, locData } = getState().auth;
      const [longitude, latitude] = locData.coordinates;
      const query = (!refresh && feedQuery) || {
        cropZud: cropZud.length ? cropZud : undefined,
        userId: yourPosts ? userId : undefined,
        mostViewedPosts: mostViewedPosts || undefined,
        unsolved: unsolved || undefined,
        longitude: nearBy ? longitude : undefined,
        latitude: nearBy ? latitude : undefined,
        language: languages.length ? languages : undefined,
        searchCriteria: searchCriteria || undefined,
        isUserPostsRequired,
        filterApplied,
      };
      const posts = await requestPosts(apiEndpoints.getPostsUrl, {
        query: { pagesize, pagenum, ...query },
        version: '2.1',
        language: true,
        sendUserId: true,
        signal,
      }).catch((error) => {
        if (isCurrent()) throw error;
      });
      if (!posts || !isCurrent()) return undefined;
      feedQuery = query;
      dispatch(GET_POSTS({ posts, refresh }));
      return posts;
    });

async function readPost(id: string, signal?: AbortSignal): Promise<PostData> {
  const post = await requestRecord<PostData>(apiEndpoints.getPostByIdUrl, {
    shape: postShape,
    query: { id },
    signal,
  }).catch((error) => {
    if (!isGone(error)) throw error;
    return fit<PostData>(postShape, { id, isDeleted: true });
  });
  if (!post.id) throw new ServiceError('A post was expected', 200, post);
  noteSaved<PostData>(postShape, post);
  return post;
}

/** Loads the open post, unless another one has been opened when the answer comes. */
export const fetchPostsByIdApi =
  (postId: string, signal?: AbortSignal): AppThunk<Promise<void>> =>
  (dispatch) =>
    withFailureText('errorfetchpost', async () => {
      const isNewest = beginPost();
      const post = await readPost(postId, signal);
      if (isNewest()) dispatch(GET_POST_BY_ID({ post }));
    });

/** A list of posts, as its cards and the screen that they open name it. */
export type PostList = keyof typeof refreshTypes;

export const isPostList = (name: string): name is PostList => Object.hasOwn(refreshTypes, name);

/** Reads a post again and puts it back into its list, with its new claps, views and replies. */
export const updatePostDataBackToStoreApi =
  (postId: string, list: PostList): AppThunk<Promise<void>> =>
  (dispatch) =>
    withFailureText('errorfetchpost', async () => {
      dispatch(refreshTypes[list]({ post: await readPost(postId) }));
    });

/** By whose it is, or what it is like: brings a list up to what was confirmed since it was read. */
const sinceRead = new Map<string, ReturnType<typeof beginRead>>();

/** Another list had taken its place. */
const bringBack = (list: string, posts: readonly PostData[]) =>
  sinceRead.get(list)?.([...posts]) ?? [...posts];

/** Loads a page of one member's posts: of the farmer's own, or of somebody else's. */
export const fetchPostsByUserIdApi =
  (
    userId: string,
    pagesize: number,
    pagenum: number | undefined,
    list: 'myPosts' | 'personPosts',
    signal?: AbortSignal,
  ): AppThunk<Promise<PostData[]>> =>
  (dispatch, getState) =>
    withFailureText('errorfetchuserposts', async () => {
      const refresh = isFirst(pagenum);
      const isHers = () => list === 'myPosts' || getState().community.personPostsOf === userId;
      // The list is this member's from now on: what comes late for another one is dropped.
      if (refresh && !isHers()) dispatch(restorePersonPosts(userId, []));
      const userPosts = await requestPosts(apiEndpoints.getPostsUrl, {
        query: { userId, pagesize, pagenum },
        signal,
      });
      const type = list === 'myPosts' ? GET_MY_POSTS_BY_USER_ID : GET_PERSON_POSTS_BY_USER_ID;
      if (isHers()) {
        sinceRead.set(userId, beginRead(postShape));
        dispatch(type({ userPosts, refresh, userId }));
      }
      return userPosts;
    });

/** Before another member's posts are opened, so that those of the last one don't show. */
export const clearPersonPostsFromStore = () => CLEAR_PERSON_POSTS();

/** Back on a member's page: another one's posts have taken the place of hers. */
export const restorePersonPosts =
  (userId: string, posts: readonly PostData[]): AppThunk =>
  (dispatch) => {
    const userPosts = bringBack(userId, posts);
    dispatch(GET_PERSON_POSTS_BY_USER_ID({ userPosts, refresh: true, userId }));
  };

/** Names the question that others are like. */
export const similarPostsKey = (cropId: string, title: string) => `${cropId} ${title}`;

/** Back on a page of similar questions. */
export const restoreSimilarPosts =
  (similarTo: string, posts: readonly PostData[]): AppThunk =>
  (dispatch) => {
    const similarPosts = bringBack(similarTo, posts);
    dispatch(SEE_SIMILAR_POSTS({ similarPosts, refresh: true, similarTo }));
  };

export const fetchSimilarPostsApi =
  (
    cropId: string,
    title: string,
    pagesize: number,
    pagenum?: number,
    signal?: AbortSignal,
  ): AppThunk<Promise<PostData[]>> =>
  (dispatch, getState) =>
    withFailureText('errorloadsimilarposts', async () => {
      const refresh = isFirst(pagenum);
      const similarTo = similarPostsKey(cropId, title);
      const isAsked = () => getState().community.similarPostsOf === similarTo;
      // As with a member's posts.
      if (refresh && !isAsked()) dispatch(restoreSimilarPosts(similarTo, []));
      const similarPosts = await requestPosts(apiEndpoints.seeSimilarPostsUrl, {
        query: { title, cropId, pagesize, pagenum },
        signal,
      });
      if (isAsked()) {
        sinceRead.set(similarTo, beginRead(postShape));
        dispatch(SEE_SIMILAR_POSTS({ similarPosts, refresh, similarTo }));
      }
      return similarPosts;
    });

/** Asks whether there are newer questions than the feed holds. */
export const getHasLatestPostsFlagApi = (): AppThunk<Promise<void>> => (dispatch, getState) =>
  withFailureText('errorfetchlatestpostsflag', async () => {
    const { auth, community } = getState();
    const resData = await request<{ response: boolean }>(apiEndpoints.getHasLatestPostsUrl, {
      query: { userId: auth.userId, fromDate: community.lastPostsFetchedTime },
      version: '2.0',
      headers: json,
    });
    dispatch(GET_HAS_LATEST_POSTS_FLAG({ resData }));
  });

/** Who can be mentioned in the comments of a post. */
export const getPostUserTagsApi =
  (postId: string, signal?: AbortSignal): AppThunk<Promise<UserTag[]>> =>
  (dispatch) =>
    withFailureText('errorfetchpostusertags', async () => {
      const resData = await requestList<UserTag>(apiEndpoints.getPostUserTagsUrl, {
        shape: tagShape,
        query: { postId },
        version: '2.0',
        language: true,
        sendUserId: true,
        headers: json,
        signal,
      });
      dispatch(GET_POST_USER_TAGS({ resData }));
      return resData;
    });

/** Which diseases can be tagged in the comments of a post. */
export const getPostDiseaseTagsApi =
  (postId: string, signal?: AbortSignal): AppThunk<Promise<DiseaseTag[]>> =>
  (dispatch) =>
    withFailureText('errorfetchpostdiseasetags', async () => {
      const resData = await requestList<DiseaseTag>(apiEndpoints.getPostDiseaseTagsUrl, {
        shape: tagShape,
        query: { postId },
        version: '2.0',
        language: true,
        sendUserId: true,
        headers: json,
        signal,
      });
      dispatch(GET_POST_DISEASE_TAGS({ resData }));
      return resData;
    });

export const getFollowerUsersByUserIdApi =
  (userId: string): AppThunk<Promise<ForumUser[]>> =>
  (dispatch) =>
    withFailureText('errorfollowersdetails', async () => {
      const followersData = await requestList<ForumUser>(apiEndpoints.getFollowersUserUrl, {
        shape: personShape,
        query: { userId },
        version: '2.0',
        headers: json,
      });
      dispatch(GET_FOLLOWER_USERS_BY_USER_ID({ followersData }));
      return followersData;
    });

export const getFollowingUsersByUserIdApi =
  (userId: string): AppThunk<Promise<ForumUser[]>> =>
  (dispatch) =>
    withFailureText('errorfollowingdetails', async () => {
      const followingData = await requestList<ForumUser>(apiEndpoints.getFollowingUserUrl, {
        shape: personShape,
        query: { userId },
        version: '2.0',
        headers: json,
      });
      dispatch(GET_FOLLOWING_USERS_BY_USER_ID({ followingData }));
      return followingData;
    });

/** Reads the page of a brand: its name and its collection in the store. */
export const getBrandProfileDataApi =
  (userId: string): AppThunk<Promise<BrandProfile>> =>
  (dispatch) =>
    withFailureText('errorfailedbrandata', async () => {
      const reply = await request<BrandProfile | null>(
        apiEndpoints.getBrandProfileDetailsByUserIdUrl,
        { query: { userId }, language: true, headers: json },
      );
      const brandData = reply ?? {};
      dispatch(GET_BRAND_PROFILE_DATA({ brandData }));
      return brandData;
    });

/** The member behind a mention. */
export const getMentionedUserDataByUserId = (
  userId: string,
  language: string,
  accessToken: string,
): Promise<ForumUser> =>
  withFailureText('errorgetuserdata', () =>
    requestRecord<ForumUser>(apiEndpoints.getMentionedUserByIdUrl, {
      shape: personShape,
      query: { userId },
      version: '2.0',
      accessToken,
      language,
      headers: json,
    }),
  );
