import { createReducer } from '@reduxjs/toolkit';

import { USER_DATA_CLEARED } from '@/core/state/userData';

import { GET_ALERTS_COUNT } from './actions';
import type { AlertsState } from './types';

const initialState: AlertsState = { alertsCount: {}, myAlertsByPage: [], inAppNotification: {} };

export const alertsReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(GET_ALERTS_COUNT, (state, { payload }) => {
      state.alertsCount = payload.alertsDataCount ?? {};
    })
    .addCase(USER_DATA_CLEARED, () => initialState);
});
