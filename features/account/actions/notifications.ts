/*
 * Builds the thunks for the push switches from one factory, which pairs an endpoint with the
 * action that stores its flag. A call such as `updateUserNotificationSettingsApi(false)` sends the
 * flag first and updates the store only after the service has accepted it.
 */
import { apiEndpoints, type ApiEndpoint } from '@/core/endpoints';
import { request, withFailureText } from '@/core/requests';
import type { AppThunk } from '@/core/state';

import {
  UPDATE_USER_CLAP_NOTIFICATION_SETTINGS,
  UPDATE_USER_COMMENTS_FOLLOWERS_NOTIFICATION_SETTINGS,
  UPDATE_USER_FOLLOWERS_NOTIFICATION_SETTINGS,
  UPDATE_USER_NOTIFICATION_SETTINGS,
  UPDATE_USER_POST_FOLLOWERS_NOTIFICATION_SETTINGS,
} from '../actionTypes';

/** Each push switch has its own address and its own place in the store. */
const createSwitchUpdate =
  (endpoint: ApiEndpoint, toAction: (payload: { notificationFlag: boolean }) => { type: string }) =>
  (flag: boolean): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    withFailureText('errorupdatesettings', async () => {
      // Read when the thunk runs, not when the switch is built at load time, when nobody may have
      // signed in yet.
      const { userId } = getState().auth;
      await request(apiEndpoints[endpoint], {
        method: 'PUT',
        body: { userId, isNotificationEnabled: flag },
      });
      // A rejected request never gets here, so the store keeps the earlier setting.
      dispatch(toAction({ notificationFlag: flag }));
    });

export const updateUserNotificationSettingsApi = createSwitchUpdate(
  'updateUserNotificationSettingsUrl',
  UPDATE_USER_NOTIFICATION_SETTINGS,
);

export const updateUserClapNotificationSettingsApi = createSwitchUpdate(
  'updateUserClapNotificationSettingsUrl',
  UPDATE_USER_CLAP_NOTIFICATION_SETTINGS,
);

export const updateUserFollowersNotificationSettingsApi = createSwitchUpdate(
  'updateUserFollowersNotificationSettingsUrl',
  UPDATE_USER_FOLLOWERS_NOTIFICATION_SETTINGS,
);

export const updateUserPostFollowersNotificationSettingsApi = createSwitchUpdate(
  'updateUserPostFollowersNotificationSettingsUrl',
  UPDATE_USER_POST_FOLLOWERS_NOTIFICATION_SETTINGS,
);

/**
 * The endpoint's key says `Comment` where the action says `Comments`. `ApiEndpoint` checks the
 * key, but nothing checks that the pair belongs together.
 */
export const updateUserCommentsFollowersNotificationSettingsApi = createSwitchUpdate(
  'updateUserCommentFollowersNotificationSettingsUrl',
  UPDATE_USER_COMMENTS_FOLLOWERS_NOTIFICATION_SETTINGS,
);
