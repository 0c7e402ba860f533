import {
  UPDATE_INITIAL_LOAD_POSTS_FLAG,
  UPDATE_PAGE_INDEX_RESET_FLAG,
  UPDATE_POSTS_REFRESH_FLAG,
  UPDATE_POSTS_RELOAD_FLAG,
  UPDATE_POSTS_SCROLL_TO_TOP_FLAG,
} from '../actionTypes';

/** After a question was asked, changed or deleted: the feed loads anew. */
export const updateReloadPostsFlagToStore = (reloadFlag: boolean) =>
  UPDATE_POSTS_RELOAD_FLAG({ reloadFlag });

/** After somebody else has loaded the feed's first page: it forgets its search and its page. */
export const updatePageIndexFlagToStore = (resetFlag: boolean) =>
  UPDATE_PAGE_INDEX_RESET_FLAG({ resetFlag });

export const updateInitialPostsLoadFlagToStore = (loadFlag: boolean) =>
  UPDATE_INITIAL_LOAD_POSTS_FLAG({ loadFlag });

export const updatePostsRefreshFlagToStore = (refreshFlag: boolean) =>
  UPDATE_POSTS_REFRESH_FLAG({ refreshFlag });

export const updatePostsScrollToTopFlagToStore = (scrollFlag: boolean) =>
  UPDATE_POSTS_SCROLL_TO_TOP_FLAG({ scrollFlag });
