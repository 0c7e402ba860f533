import { Platform } from 'react-native';

import { useOneAtATime } from '@/components';
import { recordErrorHandler } from '@/core/errors';
import { startAndForget } from '@/core/requests';
import { useAppDispatch } from '@/core/state';
import { appStrings } from '@/core/strings';
import { showToaster } from '@/core/toasts';
import { permissions } from '@/platform/permissions';
import { position } from '@/platform/position';

import { updateUserLocationApi } from '../actions/profile';
import { logAccountEvent } from '../logAccountEvent';

/** Whether the position may be read now. A refusal of the permission needs no further word. */
async function getPositionAccess(): Promise<boolean> {
  if (Platform.OS !== 'android') return true;
  if ((await permissions.request('fineLocation')) !== 'granted') return false;
  if (await position.switchOn()) return true;
  showToaster(appStrings.erroraccessdenied, 'LONG', 'TOP', 'ERROR');
  return false;
}

/** Reads where the farmer is and saves it at once, whatever becomes of the form around it. */
export function useOwnPosition(eventName: string, onRead?: () => void) {
  const dispatch = useAppDispatch();
  const [isReading, readOnce] = useOneAtATime();

  const fetchCurrentLocationCoordinates = async () => {
    try {
      const { latitude, longitude } = await position.getCurrent({ timeoutMs: 5000 });
      logAccountEvent(eventName, 'location success', 'success', { latitude, longitude });
      startAndForget(dispatch(updateUserLocationApi(latitude, longitude)));
      onRead?.();
    } catch {
      showToaster(appStrings.noteenabledeviceloc, 'LONG', 'TOP', 'NOTE');
    }
  };

  const locationAccessHandler = () =>
    readOnce(async () => {
      logAccountEvent(eventName, 'location', 'save');
      try {
        if (await getPositionAccess()) await fetchCurrentLocationCoordinates();
      } catch (error) {
        recordErrorHandler(error, 'locationAccessHandler');
      }
    });

  return { isReading, locationAccessHandler };
}
