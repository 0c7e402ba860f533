import { createAction } from '@reduxjs/toolkit';

import { apiEndpoints } from '@/core/endpoints';
import { request, withFailureText } from '@/core/requests';
import type { AppThunk } from '@/core/state';

import type { AlertsState } from './types';

export const GET_ALERTS_COUNT = createAction<{ alertsDataCount: AlertsState['alertsCount'] }>(
  'GET_ALERTS_COUNT',
);

export const fetchAlertsCountByUserIdApi = (): AppThunk<Promise<void>> => (dispatch, getState) =>
  withFailureText('erroralerts', async () => {
    const { userId } = getState().auth;
    const alertsDataCount = await request<AlertsState['alertsCount']>(
      apiEndpoints.getAlertsCountUrl,
      { query: { userId } },
    );
    // Another farmer may have signed in meanwhile.
    if (getState().auth.userId === userId) dispatch(GET_ALERTS_COUNT({ alertsDataCount }));
  });

export const deleteRavkoPranelPostAlertApi =
  (notificationId: string): AppThunk<Promise<void>> =>
  () =>
    withFailureText('errordeletenotification', async () => {
      await request(apiEndpoints.deleteRavkoPranelPostAlertUrl, {
        method: 'DELETE',
        query: { notificationId },
        headers: { 'Content-Type': 'application/json' },
      });
    });
