/*
 * Holds the alert count, the loaded alerts and the current in-app notification. Missing payloads
 * become empty objects, and clearing the user's data brings back the initial state.
 */
import { createReducer } from '@reduxjs/toolkit';

import { USER_DATA_CLEARED } from '@/core/state/userData';

import {
  CREATE_IN_APP_NOTIFICATION,
  DELETE_POST_ALERT,
  GET_ALERTS_BY_PAGE,
  GET_ALERTS_COUNT,
  GET_IN_APP_NOTIFICATION,
} from './actionTypes';
import type { AlertsState } from './types';

const initialState: AlertsState = { alertsCount: {}, myAlertsByPage: [], inAppNotification: {} };

export const alertsReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(GET_ALERTS_COUNT, (state, { payload }) => {
      state.alertsCount = payload.alertsDataCount ?? {};
    })
    .addCase(GET_ALERTS_BY_PAGE, (state, { payload }) => {
      // A refresh replaces the list, while another page is added at its end: 20 alerts held and 20
      // received make 40. Nothing removes duplicates here.
      state.myAlertsByPage = payload.refresh
        ? payload.alertsData
        : [...state.myAlertsByPage, ...payload.alertsData];
    })
    .addCase(DELETE_POST_ALERT, (state, { payload }) => {
      state.myAlertsByPage = state.myAlertsByPage.filter(({ id }) => id !== payload.id);
    })
    .addCase(GET_IN_APP_NOTIFICATION, (state, { payload }) => {
      state.inAppNotification = payload.notificationData ?? {};
    })
    .addCase(CREATE_IN_APP_NOTIFICATION, (state) => {
      state.inAppNotification = {};
    })
    .addCase(USER_DATA_CLEARED, () => initialState);
});
