import { useRef, useState } from 'react';

import { recordErrorHandler } from '@/core/errors';
import { startAndForget } from '@/core/requests';
import { useAppDispatch } from '@/core/state';
import { appStrings } from '@/core/strings';
import { showToaster } from '@/core/toasts';
import { position } from '@/platform/position';

import { updateUserLocationApi } from '../actions/profile';
import { logAccountEvent } from '../logAccountEvent';
import { getPositionAccess } from '../positionAccess';

/** Reads where the farmer is and saves it at once, whatever becomes of the form around it. */
export function useOwnPosition() {
  const dispatch = useAppDispatch();
  const [isReading, setIsReading] = useState(false);
  const isBusy = useRef(false);

  const fetchCurrentLocationCoordinates = async () => {
    setIsReading(true);
    try {
      const { latitude, longitude } = await position.getCurrent({ timeoutMs: 5000 });
      logAccountEvent('location_access_new', 'location success', 'success', {
        latitude,
        longitude,
      });
      startAndForget(dispatch(updateUserLocationApi(latitude, longitude)));
    } catch {
      showToaster(appStrings.noteenabledeviceloc, 'LONG', 'TOP', 'NOTE');
    }
    setIsReading(false);
  };

  const locationAccessHandler = async () => {
    if (isBusy.current) return;
    isBusy.current = true;
    try {
      logAccountEvent('location_access_new', 'location', 'save');
      if (await getPositionAccess()) await fetchCurrentLocationCoordinates();
    } catch (error) {
      recordErrorHandler(error, 'locationAccessHandler');
    }
    isBusy.current = false;
  };

  return { isReading, locationAccessHandler };
}
