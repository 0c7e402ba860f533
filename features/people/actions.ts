/*
 * Thunks that read and change the farmer's alerts and her in-app campaign at the service, and
 * dispatch the outcome once the request has succeeded. Each runs inside `withFailureText` with the
 * key of an error text. Where the service needs the user's id, it is taken from the auth state
 * when the request is made. Reading and answering a campaign share `beginCampaign`, so that a read
 * overtaken by either of them changes nothing.
 */
import { apiEndpoints } from '@/core/endpoints';
import {
  newestOnly,
  noteSaved,
  request,
  requestDeletion,
  requestList,
  withFailureText,
  type Shape,
} from '@/core/requests';
import type { AppThunk } from '@/core/state';

import {
  CREATE_IN_APP_NOTIFICATION,
  DELETE_POST_ALERT,
  GET_ALERTS_BY_PAGE,
  GET_ALERTS_COUNT,
  GET_IN_APP_NOTIFICATION,
} from './actionTypes';
import type { AlertsState, InAppNotification, NotificationAction, UserAlert } from './types';

export const fetchAlertsCountByUserIdApi = (): AppThunk<Promise<void>> => (dispatch, getState) =>
  withFailureText('erroralerts', async () => {
    const alertsDataCount = await request<AlertsState['alertsCount']>(
      apiEndpoints.getAlertsCountUrl,
      { query: { userId: getState().auth.userId } },
    );
    dispatch(GET_ALERTS_COUNT({ alertsDataCount }));
  });

/**
 * One object serves both the reading of a page and the note of a deletion, so the two describe an
 * alert by the same shape.
 */
const alertShape: Shape<UserAlert> = { id: '', notificationId: '', type: '' };

/** Loads a page of the inbox; the first one replaces it. */
export const fetchMyAlertsByPageIndexApi =
  (
    pagenum: number | undefined,
    pagesize: number,
    signal?: AbortSignal,
  ): AppThunk<Promise<UserAlert[]>> =>
  (dispatch, getState) =>
    withFailureText('erroralerts', async () => {
      const alertsData = await requestList<UserAlert>(apiEndpoints.getAlertsUrl, {
        shape: alertShape,
        query: { userId: getState().auth.userId, pagenum, pagesize },
        version: '2.0',
        signal,
      });
      // No page number counts as the first page: undefined, 0 and 1 replace the list, 2 and above
      // add to it.
      dispatch(GET_ALERTS_BY_PAGE({ alertsData, refresh: !pagenum || pagenum === 1 }));
      return alertsData;
    });

export const deleteRavkoPranelPostAlertApi =
  (notificationId: string): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    withFailureText('errordeletenotification', async () => {
      // Comes before any change to the store: if it throws, the steps below are skipped and the
      // alert stays in the list.
      await requestDeletion(apiEndpoints.deleteRavkoPranelPostAlertUrl, {
        method: 'DELETE',
        query: { notificationId },
        headers: { 'Content-Type': 'application/json' },
      });
      // Read after the request, since the list may have changed while it ran. The service knows
      // the alert by `notificationId` and the store removes it by `id`, so it is looked up here.
      const { myAlertsByPage } = getState().alerts;
      const alert = myAlertsByPage.find((held) => held.notificationId === notificationId);
      if (!alert) return;
      noteSaved<UserAlert>(alertShape, { id: alert.id, isDeleted: true });
      dispatch(DELETE_POST_ALERT({ id: alert.id }));
    });

/** A campaign that is answered while it is read again must not come back. */
const beginCampaign = newestOnly();

export const fetchInAppNotificationApi = (): AppThunk<Promise<void>> => (dispatch, getState) =>
  withFailureText('errorfetchinappnotification', async () => {
    // Taken before the request, so that a later read or an answer makes `isNewest()` false and
    // this result is dropped.
    const isNewest = beginCampaign();
    const notificationData = await request<InAppNotification>(
      apiEndpoints.getInAppNotificationUrl,
      { query: { userId: getState().auth.userId }, language: true },
    );
    if (isNewest()) dispatch(GET_IN_APP_NOTIFICATION({ notificationData }));
  });

/** Tells how the farmer has answered a campaign, which is then done with. */
export const createInAppNotificationApi =
  (
    notificationId: string,
    notificationCriteriaId: string,
    notificationAction: NotificationAction,
  ): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    withFailureText('errorcreateinappnotification', async () => {
      // Called for its effect alone: a read still under way stops being the newest before the
      // answer is sent.
      beginCampaign();
      await request(apiEndpoints.createInAppNotificationActivityUrl, {
        method: 'POST',
        body: {
          notificationCriteriaId,
          notificationId,
          userId: getState().auth.userId,
          notificationAction,
        },
      });
      dispatch(CREATE_IN_APP_NOTIFICATION());
    });
