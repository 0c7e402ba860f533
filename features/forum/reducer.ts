/*
 * Keeps the forum's state in two reducers, one for posts, members and flags, the other for the
 * comments of a single post. A page of posts first goes through takeCounts and is then merged into
 * its list by withPage, while a change to one post goes through changePost. Both reducers answer
 * to GET_COMMENTS_BY_POST_ID: one stores the comments, the other takes their number as the post's
 * replyCount, so three comments give 3. USER_DATA_CLEARED puts both back to their initial state.
 */
import { createReducer, isAnyOf } from '@reduxjs/toolkit';

import { USER_DATA_CLEARED } from '@/core/state/userData';

import * as actions from './actionTypes';
import { changePost, takeCounts } from './copies';
import type { CommentsState, CommunityState, PostData } from './types';

/**
 * Also what remains after USER_DATA_CLEARED. The two `...Of` fields tell what personPosts and
 * similarPosts belong to, and null means that no such list has been loaded.
 */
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
  // A refresh starts from nothing, so posts that the new first page lacks disappear from the list.
  const before = refresh ? [] : list;
  const seen = new Set(before.map(({ id }) => id));
  // Set.add returns the set, which is truthy, so the test notes an id as it lets the post through.
  // A post that comes twice within one page is therefore kept once.
  const isNew = ({ id }: PostData) => !seen.has(id) && seen.add(id);
  // With a, b, c held, a page of c, d gives a, b, c, d, and the copy of c already held stays in
  // its place. As a refresh the same page gives c, d.
  return [...before, ...page.filter(isNew)];
}

const withoutPost = (list: PostData[], { reportedPostId }: { reportedPostId: string }) =>
  list.filter(({ id }) => id !== reportedPostId);

export const communityReducer = createReducer(initialState, (builder) => {
  // The builder of Redux Toolkit wants every addCase before the first addMatcher. An action can
  // run its case and also each matcher that fits it.
  builder
    .addCase(USER_DATA_CLEARED, () => initialState)

    // Pages of posts
    .addCase(actions.GET_POSTS, (state, { payload }) => {
      // Called before the merge, while the list is still as it was; withPage itself would ignore a
      // newer copy of a post already held.
      takeCounts(state, payload.posts);
      state.posts = withPage(state.posts, payload.posts, payload.refresh);
      // Later pages leave the time alone, so it tells when the top of the feed was last read.
      if (payload.refresh) state.lastPostsFetchedTime = new Date().toISOString();
      state.hasLatestPosts = false;
    })
    .addCase(actions.GET_MY_POSTS_BY_USER_ID, (state, { payload }) => {
      takeCounts(state, payload.userPosts);
      state.myPosts = withPage(state.myPosts, payload.userPosts, payload.refresh);
    })
    .addCase(actions.GET_PERSON_POSTS_BY_USER_ID, (state, { payload }) => {
      const { userPosts, refresh, userId } = payload;
      takeCounts(state, userPosts);
      state.personPosts = withPage(state.personPosts, userPosts, refresh);
      // Set with each page, so the list and its owner change in the same step.
      state.personPostsOf = userId;
    })
    .addCase(actions.SEE_SIMILAR_POSTS, (state, { payload }) => {
      const { similarPosts, refresh, similarTo } = payload;
      takeCounts(state, similarPosts);
      state.similarPosts = withPage(state.similarPosts, similarPosts, refresh);
      state.similarPostsOf = similarTo;
    })
    .addCase(actions.CLEAR_PERSON_POSTS, (state) => {
      // Both go together; an owner left beside an empty list would claim that the member's posts
      // had been loaded.
      state.personPosts = [];
      state.personPostsOf = null;
    })

    // A post that was reported
    .addCase(actions.REPORT_RP_POST, (state, { payload }) => {
      // Each of these three cases touches only the list that its action stands for; the same post
      // stays in the other lists.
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
      // Runs while state.post is still the post opened before. The next line then puts the fetched
      // post there whole, whichever was open.
      changePost(state, payload.post);
      state.post = payload.post;
    })
    .addCase(actions.UPDATE_VIEWED_USER, (state, { payload }) => {
      // The id is taken from the open post, so this must arrive while the post that was viewed is
      // still the open one.
      changePost(state, { id: state.post.id, viewedUsers: payload.viewedUsers });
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
    })

    // One post, wherever it is held
    .addCase(actions.GET_COMMENTS_BY_POST_ID, (state, { payload: { postId, comments } }) =>
      changePost(state, { id: postId, replyCount: comments.length }),
    )
    .addMatcher(
      isAnyOf(...Object.values(actions.voteTypes)),
      (state, { payload: { postId, upVotes } }) =>
        changePost(state, { id: postId, upvotes: upVotes }),
    )
    .addMatcher(
      isAnyOf(
        actions.UPDATE_POST,
        actions.DELETE_POST,
        actions.UPDATE_POST_LEVEL_SOLVED,
        ...Object.values(actions.refreshTypes),
      ),
      (state, { payload }) => changePost(state, payload.post),
    );
});

const noComments: CommentsState = { comments: [], postId: null };

export const commentsReducer = createReducer(noComments, (builder) => {
  builder
    .addCase(USER_DATA_CLEARED, () => noComments)
    .addCase(actions.GET_COMMENTS_BY_POST_ID, (state, { payload }) => {
      // Replaces the whole list, and postId with it, so the comments held are those of one post.
      state.comments = payload.comments;
      state.postId = payload.postId;
    })
    .addCase(actions.UPDATE_COMMENT, (state, { payload: { comment } }) => {
      // Merges the given fields into the comment held, and the others stay. If the id isn't in the
      // list, the merge goes into a throwaway object and the state doesn't change.
      Object.assign(state.comments.find(({ id }) => id === comment.id) ?? {}, comment);
    })
    .addCase(actions.UPDATE_COMMENT_VOTE, (state, { payload }) => {
      const comment = state.comments.find(({ id }) => id === payload.commentId);
      // Only the count is written, and a vote on a comment that is no longer held is ignored.
      if (comment) comment.upvotes = payload.upVotes;
    });
});
