import { createReducer } from '@reduxjs/toolkit';

import { USER_DATA_CLEARED } from '@/core/state/userData';

import { GET_POSTS, UPDATE_INITIAL_LOAD_POSTS_FLAG, UPDATE_PAGE_INDEX_RESET_FLAG } from './actions';
import type { CommentsState, CommunityState } from './types';

const initialState: CommunityState = {
  posts: [],
  post: {},
  postedImageUrl: null,
  myPosts: [],
  personPosts: [],
  askPranelDraftData: null,
  similarPosts: [],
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

export const communityReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(USER_DATA_CLEARED, () => initialState)
    .addCase(GET_POSTS, (state, { payload }) => {
      state.posts = payload.refresh ? payload.posts : [...state.posts, ...payload.posts];
    })
    .addCase(UPDATE_PAGE_INDEX_RESET_FLAG, (state, { payload }) => {
      state.resetPageIndexFlag = payload.resetFlag;
    })
    .addCase(UPDATE_INITIAL_LOAD_POSTS_FLAG, (state, { payload }) => {
      state.initialPostsLoadFlag = payload.loadFlag;
    });
});

const noComments: CommentsState = { comments: [] };

export const commentsReducer = createReducer(noComments, (builder) => {
  builder.addCase(USER_DATA_CLEARED, () => noComments);
});
