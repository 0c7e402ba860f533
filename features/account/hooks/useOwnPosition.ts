/*
 * Reads the phone's position on request, one reading at a time, and logs the attempt and its
 * success. With a position it starts the save and calls onRead; without one it may show a message
 * instead.
 */
import { useOneAtATime } from '@/components';
import { logUserEvent } from '@/core/analytics';
import { readOwnPosition } from '@/core/position';
import { startAndForget } from '@/core/requests';
import { useAppDispatch } from '@/core/state';
import { appStrings } from '@/core/strings';
import { showToaster } from '@/core/toasts';

import { updateUserLocationApi } from '../actions/profile';

/** Reads where the farmer is and saves it at once, whatever becomes of the form around it. */
export function useOwnPosition(eventName: string, onRead?: () => void) {
  const dispatch = useAppDispatch();
  const [isReading, readOnce] = useOneAtATime();

  const locationAccessHandler = () =>
    readOnce(async () => {
      logUserEvent(eventName, null, 'location', 'save');
      // Of the outcomes without a position, only 'switchedOff' and 'noFix' are told to her. Others
      // end quietly.
      const { position, refusal } = await readOwnPosition();
      if (position) {
        const { latitude, longitude } = position;
        logUserEvent(eventName, null, 'location success', 'success', { latitude, longitude });
        startAndForget(dispatch(updateUserLocationApi(latitude, longitude)));
        // This says that the position was read, not that it was saved: the request started above
        // may still be under way or may fail.
        onRead?.();
      } else if (refusal === 'switchedOff') {
        showToaster(appStrings.erroraccessdenied, 'LONG', 'TOP', 'ERROR');
      } else if (refusal === 'noFix') {
        showToaster(appStrings.noteenabledeviceloc, 'LONG', 'TOP', 'NOTE');
      }
    });

  return { isReading, locationAccessHandler };
}
