import { useEffect, useRef, useState } from 'react';

import { logUserEvent } from '@/core/analytics';
import { recordErrorHandler } from '@/core/errors';
import { appState } from '@/platform/appState';
import { linking } from '@/platform/linking';
import { permissions } from '@/platform/permissions';

/** "asking" until the farmer has answered. */
export type CameraAccess = 'asking' | 'granted' | 'refused';

/** How long the camera stands dark after a refusal, before it asks for the access. */
const REFUSAL_MS = 2000;

const logAccess = (isGranted: boolean) =>
  logUserEvent('cd_camera_access', null, isGranted ? 'accessed' : 'denied', 'access');

/** Asks for the camera when it opens, and looks again when the farmer comes back from the settings. */
export function useCameraAccess() {
  const [access, setAccess] = useState<CameraAccess>('asking');
  const isClosed = useRef(false);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    isClosed.current = false;
    const checkCameraPermission = async () => {
      const isGranted =
        (await permissions.check('camera')) || (await permissions.request('camera')) === 'granted';
      logAccess(isGranted);
      if (isClosed.current) return;
      if (isGranted) setAccess('granted');
      else timer = setTimeout(() => setAccess('refused'), REFUSAL_MS);
    };
    checkCameraPermission().catch((error) => recordErrorHandler(error, 'checkCameraPermission'));

    let lastState = appState.current();
    const stopListening = appState.subscribe((state) => {
      const isBack = state === 'active' && lastState !== 'active';
      lastState = state;
      if (!isBack) return;
      permissions.check('camera').then(
        (isGranted) => {
          if (isClosed.current) return;
          // The system's own dialog sends the app to the background too: its answer is still to come.
          if (isGranted) setAccess('granted');
          else setAccess((last) => (last === 'granted' ? 'refused' : last));
        },
        (error) => recordErrorHandler(error, 'handleAppStateChange'),
      );
    });
    return () => {
      isClosed.current = true;
      clearTimeout(timer);
      stopListening();
    };
  }, []);

  const cameraAccessCheck = async () => {
    try {
      const isGranted = await permissions.check('camera');
      logAccess(isGranted);
      const answer = isGranted ? 'granted' : await permissions.request('camera');
      if (answer === 'blocked') await linking.openSettings();
      if (answer === 'granted' && !isClosed.current) setAccess('granted');
    } catch (error) {
      recordErrorHandler(error, 'cameraAccessCheck');
    }
  };

  return { access, cameraAccessCheck };
}
