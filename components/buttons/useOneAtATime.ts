import { useCallback, useEffect, useRef, useState } from 'react';

import { forgetFailure, showFailure } from '@/core/toasts';

/**
 * For work that a tap starts and that takes time: while it runs, another tap does nothing. A failure
 * is told in a toast. The work is given a signal that is aborted when the screen closes: hand it to the
 * requests of what has no meaning without the screen, but not to a save.
 */
export function useOneAtATime() {
  const [isBusy, setIsBusy] = useState(false);
  // A second tap can come before the button is drawn as busy.
  const isRunning = useRef(false);

  const life = useRef<AbortController>(undefined);
  useEffect(() => {
    const own = (life.current = new AbortController());
    return () => own.abort();
  }, []);

  const run = useCallback(
    async (work: (signal: AbortSignal) => Promise<unknown>): Promise<void> => {
      if (isRunning.current) return;
      isRunning.current = true;
      const { signal } = life.current!;
      setIsBusy(true);
      forgetFailure();
      try {
        await work(signal);
      } catch (error) {
        showFailure(error);
      }
      isRunning.current = false;
      setIsBusy(false);
    },
    [],
  );

  return [isBusy, run] as const;
}
