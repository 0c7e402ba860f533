/*
 * Keeps the farmer's ties to others: it follows or leaves someone, loads followers, followed
 * farmers and suggestions, and searches users. Lists are read through `requestList` with a shape
 * for their rows and then dispatched whole. Following a suggested farmer also starts a fresh load
 * of the followed list, so two such loads can overlap, and only the newest may write its result.
 */
import { apiEndpoints } from '@/core/endpoints';
import {
  newestOnly,
  noteSaved,
  request,
  requestList,
  startAndForget,
  withFailureText,
} from '@/core/requests';
import type { AppThunk } from '@/core/state';

import {
  GET_FELLOW_FARMERS,
  GET_FOLLOWERS_DATA,
  GET_FOLLOWING_DATA,
  GET_SEARCH_USERS,
  UPDATE_USER_FOLLOWS,
} from '../actionTypes';
import { farmerShape, fellowFarmerShape } from '../shapes';
import type { Farmer, FellowFarmer } from '../types';

/** Follows a farmer, or leaves her. */
export const updateUserFollowApi =
  (followingUserId: string, isFollow: boolean): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    withFailureText('errorupdatefollowers', async () => {
      await request(apiEndpoints.updateUserFollowersUrl, {
        method: 'PUT',
        body: { userId: getState().auth.userId, followingUserId, isFollow },
      });
      // Looked up before UPDATE_USER_FOLLOWS is dispatched, since that action may change the
      // suggestions and the answer with them.
      const isSuggested = getState().auth.fellowFarmersData.some(
        ({ id }) => id === followingUserId,
      );
      // The follow flag doubles as the deletion mark of the suggestion: following notes
      // `isDeleted: true`, leaving notes `isDeleted: false`.
      noteSaved<FellowFarmer>(fellowFarmerShape, { id: followingUserId, isDeleted: isFollow });
      dispatch(UPDATE_USER_FOLLOWS({ followUserId: followingUserId, isFollowing: isFollow }));
      // The suggestions stand below the list of those whom she follows.
      if (isFollow && isSuggested) startAndForget(dispatch(fetchFollowingUserApi()));
    });

export const fetchFollowersUserApi = (): AppThunk<Promise<void>> => (dispatch, getState) =>
  withFailureText('errorfollowersdetails', async () => {
    const followersData = await requestList<Farmer>(apiEndpoints.getFollowersUserUrl, {
      query: { userId: getState().auth.userId },
      version: '2.0',
      shape: farmerShape,
    });
    dispatch(GET_FOLLOWERS_DATA({ followersData }));
  });

/**
 * Lives outside the thunk so that all calls share it; one made per call would know of no other
 * load.
 */
const beginFollowing = newestOnly();

export const fetchFollowingUserApi = (): AppThunk<Promise<void>> => (dispatch, getState) =>
  withFailureText('errorfollowingdetails', async () => {
    // Taken before the request, so that loads are ranked by their start and not by their answer.
    const isNewest = beginFollowing();
    const followingData = await requestList<Farmer>(apiEndpoints.getFollowingUserUrl, {
      query: { userId: getState().auth.userId },
      version: '2.0',
      shape: farmerShape,
    });
    // If load A starts, then load B, and A answers last, A's list is dropped. Its promise still
    // resolves without an error.
    if (isNewest()) dispatch(GET_FOLLOWING_DATA({ followingData }));
  });

export const fetchFellowFarmersApi = (): AppThunk<Promise<void>> => (dispatch, getState) =>
  withFailureText('errorfellowfarmers', async () => {
    const { userId, locData } = getState().auth;
    // Coordinates are stored longitude first: `[77, 12]` gives longitude 77 and latitude 12.
    // Swapping the names would ask for farmers at another place.
    const [longitude, latitude] = locData.coordinates;
    const fellowFarmers = await requestList<FellowFarmer>(apiEndpoints.getFellowFarmersUrl, {
      query: { userId, latitude, longitude },
      shape: fellowFarmerShape,
    });
    dispatch(GET_FELLOW_FARMERS({ fellowFarmers }));
  });

/** Loads a page of the user search. */
export const getSearchUsersApi =
  (
    userName: string,
    pagenum?: number,
    pagesize?: number,
    signal?: AbortSignal,
  ): AppThunk<Promise<Farmer[]>> =>
  (dispatch, getState) =>
    withFailureText('errorsearchbyuser', async () => {
      const { userId } = getState().auth;
      const resData = await requestList<Farmer>(apiEndpoints.getSearchUsersUrl, {
        query: { userName, userId, pagenum, pagesize },
        shape: farmerShape,
        signal,
      });
      // A missing page number, 0 and 1 all count as the first page; 2 gives `refresh: false`.
      dispatch(GET_SEARCH_USERS({ resData, refresh: !pagenum || pagenum === 1 }));
      return resData;
    });
