import { useCallback, useRef, useState } from 'react';

import { forgetFailure, showFailure } from '@/core/toasts';

/**
 * For work that a tap starts and that takes time: while it runs, another tap does nothing. A failure
 * is told in a toast.
 */
export function useOneAtATime() {
  const [isBusy, setIsBusy] = useState(false);
  // A second tap can come before the button is drawn as busy.
  const isRunning = useRef(false);

  const run = useCallback(async (work: () => Promise<unknown>): Promise<void> => {
    if (isRunning.current) return;
    isRunning.current = true;
    setIsBusy(true);
    forgetFailure();
    try {
      await work();
    } catch (error) {
      showFailure(error);
    }
    isRunning.current = false;
    setIsBusy(false);
  }, []);

  return [isBusy, run] as const;
}
