import { useEffect } from 'react';

import { useIsTabShown } from '@/components';
import { useLatest } from '@/platform/useLatest';

/**
 * Loads a list again when somebody has asked for it, unless it is being loaded anyway. The flag of a
 * load that has failed stays up: then the list loads when it is shown the next time.
 */
export function useReloadFlag(isRaised: boolean, isLoading: boolean, reload: () => void) {
  const latest = useLatest({ isLoading, reload });
  const isShown = useIsTabShown();
  useEffect(() => {
    if (isRaised && !latest.current.isLoading) latest.current.reload();
  }, [isRaised, isShown, latest]);
}
