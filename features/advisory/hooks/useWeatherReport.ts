import { useCallback, useEffect, useRef, useState } from 'react';

import { useRead, useTimesOpened } from '@/components';
import { recordErrorHandler } from '@/core/errors';
import { useNavigate } from '@/core/navigation';
import { readOwnPosition } from '@/core/position';
import { startAndForget } from '@/core/requests';
import { getStoreState, useAppDispatch } from '@/core/state';
import { appStrings, useLanguage } from '@/core/strings';
import { updateUserLocationApi } from '@/features/account';
import { systemAlert } from '@/platform/alert';
import { permissions } from '@/platform/permissions';

import { fetchCurrentWeatherApi, fetchDetailedWeatherForecastDataApi } from '../actions';

/** The screen is seen before anything is asked over it. */
const ASK_DELAY = 1000;

type Position = [latitude: number, longitude: number];

/** Where the farmer's profile says that she is, if it does. */
function getProfilePosition(): Position | undefined {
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
  const language = useLanguage();
  // A push can open the report that is open since yesterday.
  const timesOpened = useTimesOpened();
  const [isLocating, setIsLocating] = useState(false);
  /** The last try to find her: each reads the weather anew. */
  const [found, setFound] = useState<{ position?: Position; time: number }>();
  const isAsking = useRef(false);

  const { position, time } = found ?? {};
  const question = position && [...position, time, language];
  // No signal: what comes after she has left is for the home screen. The store takes nothing of another place.
  const reads = [
    useRead(question, () => dispatch(fetchCurrentWeatherApi(...position!))),
    useRead(question, () => dispatch(fetchDetailedWeatherForecastDataApi(...position!))),
  ];

  const readAt = useCallback((place: Position | undefined) => {
    setFound({ position: place, time: Date.now() });
  }, []);

  const onPress = useCallback(async () => {
    const fix = await readOwnPosition({ onReading: () => setIsLocating(true) });
    setIsLocating(false);
    if (fix.position) {
      const { latitude, longitude } = fix.position;
      startAndForget(dispatch(updateUserLocationApi(latitude, longitude)));
      readAt([latitude, longitude]);
      return;
    }
    if (fix.refusal === 'noFix') {
      recordErrorHandler(new Error('No position'), 'fetchCurrentLocationCoordinates');
    }
    readAt(getProfilePosition());
  }, [dispatch, readAt]);

  const onLocationAccess = useCallback(
    (choice: 'Allow' | 'Deny') => {
      isAsking.current = false;
      if (choice === 'Allow') {
        void onPress();
        return;
      }
      const known = getProfilePosition();
      // Also without a place: something may have opened above, and then she stays there.
      readAt(known);
      if (!known) navigate('HomeTab', { screen: 'Home', pop: true });
    },
    [navigate, onPress, readAt],
  );

  useEffect(() => {
    let isClosed = false;
    const checkLocationAccess = async () => {
      const isAllowed = await permissions.check('location').catch((error) => {
        recordErrorHandler(error, 'checkLocationAccess');
        return false;
      });
      if (isClosed) return;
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
      isClosed = true;
      clearTimeout(timer);
    };
  }, [onPress, onLocationAccess, timesOpened]);

  const hasFailed = (!!found && !position) || reads.some((read) => read.hasFailed);
  return { isLocating, hasFailed, refresh: onPress };
}
