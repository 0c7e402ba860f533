import { useEffect } from 'react';

import { startAndForget } from '@/core/requests';
import { getStoreState, useAppDispatch, useAppSelector } from '@/core/state';

import { getAppFarmerTypeApi } from '../actions/settings';
import type { FarmerType } from '../types';

/** They come with the choice of a language; when that failed, they are asked for again. */
export function useFarmerTypes(): readonly FarmerType[] {
  const dispatch = useAppDispatch();
  const farmerTypes = useAppSelector(({ auth }) => auth.farmerTypes);
  const isMissing = farmerTypes.length === 0;

  useEffect(() => {
    if (!isMissing) return;
    startAndForget(dispatch(getAppFarmerTypeApi(getStoreState()?.auth.selectedLanguage ?? 'en')));
  }, [isMissing, dispatch]);

  return farmerTypes;
}
