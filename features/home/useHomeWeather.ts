import { useState } from 'react';

import { useOneAtATime, useRead } from '@/components';
import { readOwnPosition } from '@/core/position';
import { startAndForget } from '@/core/requests';
import { useAppDispatch, type AppThunk } from '@/core/state';
import { appStrings } from '@/core/strings';
import { showToaster } from '@/core/toasts';
import { updateUserLocationApi } from '@/features/account';
import { fetchCurrentWeatherApi } from '@/features/advisory';

import { useLowerTurn } from './lowerSections';

interface Place {
  latitude: number;
  longitude: number;
}

/** The weather where the farmer is, whose place is kept up to date on the way. */
const loadWeatherAt =
  ({ latitude, longitude }: Place): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const [heldLongitude, heldLatitude] = getState().auth.locData.coordinates;
    if (latitude !== heldLatitude || longitude !== heldLongitude) {
      startAndForget(dispatch(updateUserLocationApi(latitude, longitude)));
    }
    await dispatch(fetchCurrentWeatherApi(latitude, longitude));
  };

/** The weather at the place that the service knows, if it knows one. */
const loadWeatherAtSavedPlace = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const [longitude, latitude] = getState().auth.locData.coordinates;
  if (longitude && latitude) await dispatch(fetchCurrentWeatherApi(latitude, longitude));
};

/** What the weather card needs to know of the phone's position. */
export function useHomeWeather() {
  const dispatch = useAppDispatch();
  const [isBusy, once] = useOneAtATime();
  /** Undefined until it is known. */
  const [access, setAccess] = useState<{ isAllowed?: boolean; isSwitchedOn?: boolean }>({});

  const read = async (signal: AbortSignal, asks: boolean, wasReady = false) => {
    const { position, refusal } = await readOwnPosition({ asks });
    if (signal.aborted) return;
    const isAllowed = refusal !== 'denied' && refusal !== 'blocked';
    setAccess((held) => ({
      isAllowed,
      isSwitchedOn: isAllowed ? !!position : held.isSwitchedOn,
    }));
    if (refusal === 'noFix' && wasReady) {
      showToaster(appStrings.notedevicelocation, 'LONG', 'TOP', 'NOTE');
    }
    await dispatch(position ? loadWeatherAt(position) : loadWeatherAtSavedPlace());
  };

  // By itself it reads the position only where she has allowed it before.
  const { isLoading } = useRead(useLowerTurn(500) && 'weather', (signal) => read(signal, false), {
    quiet: true,
  });

  const { isAllowed, isSwitchedOn } = access;
  return {
    isWeatherLoading: isLoading || isBusy,
    isLocationAllowed: isAllowed,
    isDeviceLocationEnabled: isSwitchedOn,
    enableLocationHandler: () =>
      void once((signal) => read(signal, true, !!isAllowed && !!isSwitchedOn)),
  };
}
