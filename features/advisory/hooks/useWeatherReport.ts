import { useCallback, useEffect, useRef, useState } from 'react';

import { useTimesOpened } from '@/components';
import { recordErrorHandler } from '@/core/errors';
import { useNavigate } from '@/core/navigation';
import { readOwnPosition } from '@/core/position';
import { startAndForget } from '@/core/requests';
import { getStoreState, useAppDispatch } from '@/core/state';
import { appStrings } from '@/core/strings';
import { showFailure } from '@/core/toasts';
import { updateUserLocationApi } from '@/features/account';
import { systemAlert } from '@/platform/alert';
import { permissions } from '@/platform/permissions';

import { fetchCurrentWeatherApi, fetchDetailedWeatherForecastDataApi } from '../actions';

/** The screen is seen before anything is asked over it. */
const ASK_DELAY = 1000;

/** Latitude and longitude of the farmer's profile, if it holds any. */
function getProfilePosition(): [latitude: number, longitude: number] | undefined {
  const [longitude = 0, latitude = 0] = getStoreState()?.auth.locData?.coordinates ?? [];
  return latitude || longitude ? [latitude, longitude] : undefined;
}

/**
 * Reads the weather where the farmer is; when she doesn't want to tell, or the phone can't, where
 * her profile says that she is.
 */
export function useWeatherReport() {
  const navigate = useNavigate();
  const dispatch = useAppDispatch();
  // A push can open the report that is open since yesterday.
  const timesOpened = useTimesOpened();
  const [isLocating, setIsLocating] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const isMounted = useRef(true);
  const isAsking = useRef(false);
  const lastLoad = useRef<AbortController>(undefined);

  const load = useCallback(
    ([latitude, longitude]: [number, number]) => {
      // The weather of the place before may not come in after that of this one.
      lastLoad.current?.abort();
      const { signal } = (lastLoad.current = new AbortController());
      setHasFailed(false);
      const reads = [
        dispatch(fetchCurrentWeatherApi(latitude, longitude, signal)),
        dispatch(fetchDetailedWeatherForecastDataApi(latitude, longitude, signal)),
      ];
      for (const read of reads) {
        read.catch((error) => {
          if (!isMounted.current || signal.aborted) return;
          setHasFailed(true);
          // What is drawn from before would pass for today's weather.
          showFailure(error);
        });
      }
    },
    [dispatch],
  );

  const onPress = useCallback(async () => {
    const { position, refusal } = await readOwnPosition({ onReading: () => setIsLocating(true) });
    if (!isMounted.current) return;
    setIsLocating(false);
    if (position) {
      const { latitude, longitude } = position;
      startAndForget(dispatch(updateUserLocationApi(latitude, longitude)));
      load([latitude, longitude]);
      return;
    }
    if (refusal === 'noFix') {
      recordErrorHandler(new Error('No position'), 'fetchCurrentLocationCoordinates');
    }
    const known = getProfilePosition();
    if (known) load(known);
    else setHasFailed(true);
  }, [dispatch, load]);

  const onLocationAccess = useCallback(
    (choice: 'Allow' | 'Deny') => {
      isAsking.current = false;
      const known = getProfilePosition();
      if (choice === 'Allow') void onPress();
      else if (known) load(known);
      else {
        // In case something has opened above: then she stays there.
        setHasFailed(true);
        navigate('HomeTab', { screen: 'Home', pop: true });
      }
    },
    [load, navigate, onPress],
  );

  useEffect(() => {
    isMounted.current = true;
    const checkLocationAccess = async () => {
      const isAllowed = await permissions.check('location').catch((error) => {
        recordErrorHandler(error, 'checkLocationAccess');
        return false;
      });
      if (!isMounted.current) return;
      if (isAllowed) return onPress();
      // Opened again below its own question.
      if (isAsking.current) return;
      isAsking.current = true;
      systemAlert.show(appStrings.locationaccess, appStrings.locationaccessweather, [
        { text: appStrings.deny, style: 'cancel', onPress: () => onLocationAccess('Deny') },
        { text: appStrings.allow, onPress: () => onLocationAccess('Allow') },
      ]);
    };
    const timer = setTimeout(() => void checkLocationAccess(), ASK_DELAY);
    return () => {
      isMounted.current = false;
      clearTimeout(timer);
    };
  }, [onPress, onLocationAccess, timesOpened]);

  return { isLocating, hasFailed, refresh: onPress };
}
