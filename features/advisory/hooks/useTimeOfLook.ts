import { useEffect, useState } from 'react';

import { appState } from '@/platform/appState';

/**
 * The time at which the farmer has last taken up the phone with this screen on it. What depends on the
 * day is drawn anew with it: a screen can lie open for days.
 */
export function useTimeOfLook(): number {
  const [time, setTime] = useState(() => Date.now());
  useEffect(
    () =>
      appState.subscribe((name) => {
        if (name === 'active') setTime(Date.now());
      }),
    [],
  );
  return time;
}
