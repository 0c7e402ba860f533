import { apiEndpoints } from '@/core/endpoints';
import { request, requestList, startAndForget, withFailureText } from '@/core/requests';
import type { AppThunk } from '@/core/state';

import {
  GET_FELLOW_FARMERS,
  GET_FOLLOWERS_DATA,
  GET_FOLLOWING_DATA,
  GET_SEARCH_USERS,
  UPDATE_FOLLOWING_FROM_FELLOW_FARMERS,
  UPDATE_USER_FOLLOWERS,
  UPDATE_USER_FOLLOWS,
} from '../actionTypes';
import { farmerShape } from '../shapes';
import type { Farmer, FellowFarmer } from '../types';

const requestFollow = (userId: string | null, followingUserId: string, isFollow: boolean) =>
  request(apiEndpoints.updateUserFollowersUrl, {
    method: 'PUT',
    body: { userId, followingUserId, isFollow },
  });

/** Follows or leaves a farmer, from a profile's header. */
export const updateUserFollowersApi =
  (followingUserId: string, isFollow: boolean): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    withFailureText('errorupdatefollowers', async () => {
      await requestFollow(getState().auth.userId, followingUserId, isFollow);
      dispatch(UPDATE_USER_FOLLOWERS({ followerUserId: followingUserId, isFollowing: isFollow }));
    });

/** Follows or leaves a farmer, from a row of a list. */
export const updateUserFollowApi =
  (followingUserId: string, isFollow: boolean): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    withFailureText('errorupdatefollowers', async () => {
      await requestFollow(getState().auth.userId, followingUserId, isFollow);
      dispatch(UPDATE_USER_FOLLOWS({ followUserId: followingUserId, isFollowing: isFollow }));
    });

/** Follows a suggested farmer, who then leaves the suggestions. */
export const updateUserFollowingFromFellowFarmersApi =
  (followingUserId: string): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    withFailureText('errorupdatefollowers', async () => {
      await requestFollow(getState().auth.userId, followingUserId, true);
      startAndForget(dispatch(fetchFollowingUserApi()));
      dispatch(UPDATE_FOLLOWING_FROM_FELLOW_FARMERS({ followingUserId }));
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

export const fetchFollowingUserApi = (): AppThunk<Promise<void>> => (dispatch, getState) =>
  withFailureText('errorfollowingdetails', async () => {
    const followingData = await requestList<Farmer>(apiEndpoints.getFollowingUserUrl, {
      query: { userId: getState().auth.userId },
      version: '2.0',
      shape: farmerShape,
    });
    dispatch(GET_FOLLOWING_DATA({ followingData }));
  });

export const fetchFellowFarmersApi = (): AppThunk<Promise<void>> => (dispatch, getState) =>
  withFailureText('errorfellowfarmers', async () => {
    const { userId, locData } = getState().auth;
    const [longitude, latitude] = locData.coordinates;
    const fellowFarmers = await requestList<FellowFarmer>(apiEndpoints.getFellowFarmersUrl, {
      query: { userId, latitude, longitude },
      shape: farmerShape,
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
      dispatch(GET_SEARCH_USERS({ resData, refresh: !pagenum || pagenum === 1 }));
      return resData;
    });
