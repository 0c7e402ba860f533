import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';

import { useLatest } from '@/platform/useLatest';

/** Runs when the farmer comes to a screen that was there already, also beneath another one. */
export function useReturn(onReturn: () => void) {
  const latest = useLatest(onReturn);
  const isOpening = useRef(true);
  useFocusEffect(
    useCallback(() => {
      if (!isOpening.current) latest.current();
    }, [latest]),
  );
  useEffect(() => {
    isOpening.current = false;
  }, []);
}
