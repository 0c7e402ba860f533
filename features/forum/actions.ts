/*
 * Loads the feed page by page from the service and offers two flags that steer its paging and
 * first load. The thunk turns the chosen filters into a query, takes the farmer's id and place
 * from the store, and hands the posts on in GET_POSTS. If the request fails, nothing is dispatched
 * and the posts in the store stay as they were.
 */
import { createAction } from '@reduxjs/toolkit';

import { apiEndpoints } from '@/core/endpoints';
import { requestList, withFailureText } from '@/core/requests';
import type { AppThunk } from '@/core/state';

import type { PostData } from './types';

/**
 * Has the same type string as its namesake in actionTypes.ts, so reducers treat both alike.
 */
export const GET_POSTS = createAction<{ posts: PostData[]; refresh: boolean }>('GET_POSTS');
export const UPDATE_PAGE_INDEX_RESET_FLAG = createAction<{ resetFlag: boolean }>(
  'UPDATE_PAGE_INDEX_RESET_FLAG',
);
export const UPDATE_INITIAL_LOAD_POSTS_FLAG = createAction<{ loadFlag: boolean }>(
  'UPDATE_INITIAL_LOAD_POSTS_FLAG',
);

export const updatePageIndexFlagToStore = (resetFlag: boolean) =>
  UPDATE_PAGE_INDEX_RESET_FLAG({ resetFlag });

export const updateInitialPostsLoadFlagToStore = (loadFlag: boolean) =>
  UPDATE_INITIAL_LOAD_POSTS_FLAG({ loadFlag });

/** Loads a page of the feed; the first one replaces it. */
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
  ): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    withFailureText('errorfetchposts', async () => {
      const { userId, locData } = getState().auth;
      // Longitude comes first in the pair.
      const [longitude, latitude] = locData.coordinates;
      const posts = await requestList<PostData>(apiEndpoints.getPostsUrl, {
        query: {
          pagesize,
          pagenum,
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
        },
        version: '2.1',
        language: true,
        sendUserId: true,
      });
      // No page number, 0 and 1 all count as the first page and give refresh true; page 2 gives
      // false.
      dispatch(GET_POSTS({ posts, refresh: !pagenum || pagenum === 1 }));
    });
