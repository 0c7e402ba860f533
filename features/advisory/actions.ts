import { createAction } from '@reduxjs/toolkit';

import { apiEndpoints } from '@/core/endpoints';
import { requestList, withFailureText } from '@/core/requests';
import type { AppThunk } from '@/core/state';

import type { CropGroup } from './types';

export const GET_CROPS = createAction<{ crops: CropGroup[] }>('GET_CROPS');

export const fetchCategorizedCropsApi = (): AppThunk<Promise<void>> => (dispatch) =>
  withFailureText('errorfetchcrops', async () => {
    const crops = await requestList<CropGroup>(apiEndpoints.getCategorizedCropsUrl, {
      language: true,
    });
    dispatch(GET_CROPS({ crops }));
  });
