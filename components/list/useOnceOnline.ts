import { useEffect, useRef, useState } from 'react';

import { useAppSelector, type RootState } from '@/core/state';
import { useLatest } from '@/platform/useLatest';

const selectIsOnline = ({ auth }: RootState) => auth?.isConnectedToNetwork !== false;

/**
 * True from the first moment with a network: whether a screen can ask and show anything. What was read
 * then stays when the network goes.
 */
export function useOnceOnline(): boolean {
  const isOnline = useAppSelector(selectIsOnline);
  const [hasBeen, setHasBeen] = useState(isOnline);
  if (isOnline && !hasBeen) setHasBeen(true);
  return hasBeen || isOnline;
}

/** Tries again by itself, once after each loss of the network, what has failed meanwhile. */
export function useRetryOnline(hasFailed: boolean, retry: () => void) {
  const isOnline = useAppSelector(selectIsOnline);
  const latest = useLatest(retry);
  const hasLostNetwork = useRef(false);
  useEffect(() => {
    if (!isOnline) {
      hasLostNetwork.current = true;
    } else if (hasFailed && hasLostNetwork.current) {
      hasLostNetwork.current = false;
      latest.current();
    }
  }, [isOnline, hasFailed, latest]);
}
