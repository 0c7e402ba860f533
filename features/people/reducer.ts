import { createReducer } from '@reduxjs/toolkit';

import { USER_DATA_CLEARED } from '@/core/state/userData';

import {
  CREATE_IN_APP_NOTIFICATION,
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
    // A deleted alert stays until the first page is read again.
    .addCase(GET_ALERTS_BY_PAGE, (state, { payload }) => {
      state.myAlertsByPage = payload.refresh
        ? payload.alertsData
        : [...state.myAlertsByPage, ...payload.alertsData];
    })
    .addCase(GET_IN_APP_NOTIFICATION, (state, { payload }) => {
      state.inAppNotification = payload.notificationData ?? {};
    })
    .addCase(CREATE_IN_APP_NOTIFICATION, (state) => {
      state.inAppNotification = {};
    })
    .addCase(USER_DATA_CLEARED, () => initialState);
});
