import { useEffect } from 'react';

import { useLatest } from '@/platform/useLatest';

/** Loads a list again when somebody has asked for it, unless it is being loaded anyway. */
export function useReloadFlag(isRaised: boolean, isLoading: boolean, reload: () => void) {
  const latest = useLatest({ isLoading, reload });
  useEffect(() => {
    if (isRaised && !latest.current.isLoading) latest.current.reload();
  }, [isRaised, latest]);
}
