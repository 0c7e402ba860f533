/*
 * The Redux actions for the inbox of alerts and the in-app campaign; the thunks in `actions.ts`
 * dispatch them after the service has answered.
 */
import { createAction } from '@reduxjs/toolkit';

import type { AlertsState, InAppNotification, UserAlert } from './types';

export const GET_ALERTS_COUNT = createAction<{ alertsDataCount: AlertsState['alertsCount'] }>(
  'GET_ALERTS_COUNT',
);
export const GET_ALERTS_BY_PAGE = createAction<{
  alertsData: UserAlert[];
  /** The page replaces the list; a later one is appended. */
  refresh: boolean;
}>('GET_ALERTS_BY_PAGE');
/**
 * Carries the alert's own `id`, not the `notificationId` by which the service deletes it.
 */
export const DELETE_POST_ALERT = createAction<{ id: string }>('DELETE_POST_ALERT');
export const GET_IN_APP_NOTIFICATION = createAction<{ notificationData: InAppNotification }>(
  'GET_IN_APP_NOTIFICATION',
);
export const CREATE_IN_APP_NOTIFICATION = createAction('CREATE_IN_APP_NOTIFICATION');
