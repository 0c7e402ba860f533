import { createReducer } from '@reduxjs/toolkit';

import { USER_DATA_CLEARED } from '@/core/state/userData';

import * as actions from './actionTypes';
import type { CommentsState, CommunityState, PostData } from './types';

const initialState: CommunityState = {
  posts: [],
  post: {},
  myPosts: [],
  personPosts: [],
  personPostsOf: null,
  similarPosts: [],
  similarPostsOf: null,
  reloadPostsFlag: false,
  resetPageIndexFlag: false,
  initialPostsLoadFlag: false,
  lastPostsFetchedTime: null,
  hasLatestPosts: false,
  postsRefreshFlag: false,
  postsScrollFlag: false,
  postUserTags: [],
  postDiseaseTags: [],
  followerUsers: [],
  followingUsers: [],
  brandProfileData: {},
};

/**
 * The list after a page has arrived. A question that came in above has moved the others down, so the
 * next page can begin with what the list already holds.
 */
function withPage(list: PostData[], page: PostData[], refresh: boolean): PostData[] {
  const before = refresh ? [] : list;
  const seen = new Set(before.map(({ id }) => id));
  const isNew = ({ id }: PostData) => !seen.has(id) && seen.add(id);
  return [...before, ...page.filter(isNew)];
}

const setVotes = (list: PostData[], { postId, upVotes }: { postId: string; upVotes: string[] }) =>
  list.map((post) => (post.id === postId ? { ...post, upvotes: upVotes } : post));

const setPost = (list: PostData[], { post }: { post: PostData }) =>
  list.map((held) => (held.id === post.id ? post : held));

const withoutPost = (list: PostData[], { reportedPostId }: { reportedPostId: string }) =>
  list.filter(({ id }) => id !== reportedPostId);

export const communityReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(USER_DATA_CLEARED, () => initialState)

    // Pages of posts
    .addCase(actions.GET_POSTS, (state, { payload }) => {
      state.posts = withPage(state.posts, payload.posts, payload.refresh);
      if (payload.refresh) state.lastPostsFetchedTime = new Date().toISOString();
      state.hasLatestPosts = false;
    })
    .addCase(actions.GET_MY_POSTS_BY_USER_ID, (state, { payload }) => {
      state.myPosts = withPage(state.myPosts, payload.userPosts, payload.refresh);
    })
    .addCase(actions.GET_PERSON_POSTS_BY_USER_ID, (state, { payload }) => {
      const { userPosts, refresh, userId } = payload;
      if (!refresh && state.personPostsOf !== userId) return;
      state.personPosts = withPage(state.personPosts, userPosts, refresh);
      state.personPostsOf = userId;
    })
    .addCase(actions.SEE_SIMILAR_POSTS, (state, { payload }) => {
      const { similarPosts, refresh, similarTo } = payload;
      if (!refresh && state.similarPostsOf !== similarTo) return;
      state.similarPosts = withPage(state.similarPosts, similarPosts, refresh);
      state.similarPostsOf = similarTo;
    })
    .addCase(actions.CLEAR_PERSON_POSTS, (state) => {
      state.personPosts = [];
      state.personPostsOf = null;
    })

    // One post of a list
    .addCase(actions.UPDATE_RAVKO_PRANEL_VOTE, (state, { payload }) => {
      state.posts = setVotes(state.posts, payload);
    })
    .addCase(actions.UPDATE_PERSON_POSTS_VOTE, (state, { payload }) => {
      state.personPosts = setVotes(state.personPosts, payload);
    })
    .addCase(actions.UPDATE_SIMILAR_POSTS_VOTE, (state, { payload }) => {
      state.similarPosts = setVotes(state.similarPosts, payload);
    })
    .addCase(actions.UPDATE_MY_POSTS_VOTE, (state, { payload }) => {
      state.myPosts = setVotes(state.myPosts, payload);
    })
    .addCase(actions.UPDATE_MAIN_POST_DATA_TO_STORE, (state, { payload }) => {
      state.posts = setPost(state.posts, payload);
    })
    .addCase(actions.UPDATE_PERSON_POST_DATA_TO_STORE, (state, { payload }) => {
      state.personPosts = setPost(state.personPosts, payload);
    })
    .addCase(actions.UPDATE_SIMILAR_POST_DATA_TO_STORE, (state, { payload }) => {
      state.similarPosts = setPost(state.similarPosts, payload);
    })
    .addCase(actions.UPDATE_MY_POST_DATA_TO_STORE, (state, { payload }) => {
      state.myPosts = setPost(state.myPosts, payload);
    })
    .addCase(actions.REPORT_RP_POST, (state, { payload }) => {
      state.posts = withoutPost(state.posts, payload);
    })
    .addCase(actions.REPORT_PERSON_POST, (state, { payload }) => {
      state.personPosts = withoutPost(state.personPosts, payload);
    })
    .addCase(actions.REPORT_SIMILAR_POST, (state, { payload }) => {
      state.similarPosts = withoutPost(state.similarPosts, payload);
    })

    // The open post
    .addCase(actions.GET_POST_BY_ID, (state, { payload }) => {
      state.post = payload.post;
    })
    .addCase(actions.UPDATE_RAVKO_PRANEL_REPLY_VOTE, (state, { payload }) => {
      if (state.post.id === payload.postId) state.post.upvotes = payload.upVotes;
    })
    .addCase(actions.UPDATE_VIEWED_USER, (state, { payload }) => {
      state.post.viewedUsers = payload.viewedUsers;
    })
    .addCase(actions.GET_POST_USER_TAGS, (state, { payload }) => {
      state.postUserTags = payload.resData;
    })
    .addCase(actions.GET_POST_DISEASE_TAGS, (state, { payload }) => {
      state.postDiseaseTags = payload.resData;
    })

    // Members
    .addCase(actions.GET_FOLLOWER_USERS_BY_USER_ID, (state, { payload }) => {
      state.followerUsers = payload.followersData;
    })
    .addCase(actions.GET_FOLLOWING_USERS_BY_USER_ID, (state, { payload }) => {
      state.followingUsers = payload.followingData;
    })
    .addCase(actions.GET_BRAND_PROFILE_DATA, (state, { payload }) => {
      state.brandProfileData = payload.brandData;
    })

    // What other screens ask of the feed
    .addCase(actions.GET_HAS_LATEST_POSTS_FLAG, (state, { payload }) => {
      state.hasLatestPosts = payload.resData.response;
    })
    .addCase(actions.UPDATE_POSTS_RELOAD_FLAG, (state, { payload }) => {
      state.reloadPostsFlag = payload.reloadFlag;
    })
    .addCase(actions.UPDATE_PAGE_INDEX_RESET_FLAG, (state, { payload }) => {
      state.resetPageIndexFlag = payload.resetFlag;
    })
    .addCase(actions.UPDATE_INITIAL_LOAD_POSTS_FLAG, (state, { payload }) => {
      state.initialPostsLoadFlag = payload.loadFlag;
    })
    .addCase(actions.UPDATE_POSTS_REFRESH_FLAG, (state, { payload }) => {
      state.postsRefreshFlag = payload.refreshFlag;
    })
    .addCase(actions.UPDATE_POSTS_SCROLL_TO_TOP_FLAG, (state, { payload }) => {
      state.postsScrollFlag = payload.scrollFlag;
    });
});

const noComments: CommentsState = { comments: [], postId: null };

export const commentsReducer = createReducer(noComments, (builder) => {
  builder
    .addCase(USER_DATA_CLEARED, () => noComments)
    .addCase(actions.GET_COMMENTS_BY_POST_ID, (state, { payload }) => {
      state.comments = payload.comments;
      state.postId = payload.postId;
    })
    .addCase(actions.UPDATE_COMMENT_VOTE, (state, { payload }) => {
      const comment = state.comments.find(({ id }) => id === payload.commentId);
      if (comment) comment.upvotes = payload.upVotes;
    });
});
