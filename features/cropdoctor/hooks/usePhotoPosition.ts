import { useEffect, useState } from 'react';

import { logUserEvent } from '@/core/analytics';
import { recordErrorHandler } from '@/core/errors';
import { readOwnPosition } from '@/core/position';
import { useAppSelector } from '@/core/state';
import { selectAdditionalSetting } from '@/features/account';

import type { Degrees } from '../types';
import type { CameraAccess } from './useCameraAccess';

interface PhotoPosition {
  latitude: Degrees;
  longitude: Degrees;
}

const ASKING_DELAY_MS = 1500;

/** The outcomes of the permission in the words of the phone's own answer. */
const permissionWords: Record<string, string> = { denied: 'denied', blocked: 'never_ask_again' };

/**
 * Where the photos are taken. The farmer is asked a moment after each of her answers about the camera,
 * since the phone shows one dialog at a time; without a position the photos go without one.
 */
export function usePhotoPosition(access: CameraAccess): PhotoPosition {
  const isAskedFor = useAppSelector(selectAdditionalSetting('enableLocationPopupCD'));
  const [place, setPlace] = useState<PhotoPosition>({ latitude: '', longitude: '' });

  useEffect(() => {
    if (access === 'asking' || !isAskedFor) return;
    let isClosed = false;
    const timer = setTimeout(async () => {
      const { position, refusal } = await readOwnPosition();
      const answer = permissionWords[refusal ?? ''] ?? 'granted';
      logUserEvent('cd_location_access', null, answer, 'access');
      if (refusal === 'noFix') {
        recordErrorHandler({ message: refusal }, 'fetchCropDoctorCurrentLocationCoordinates');
      }
      if (position && !isClosed) {
        setPlace({ latitude: position.latitude, longitude: position.longitude });
      }
    }, ASKING_DELAY_MS);
    return () => {
      isClosed = true;
      clearTimeout(timer);
    };
  }, [access, isAskedFor]);

  return place;
}
