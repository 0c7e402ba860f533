import { useCallback, useEffect, useState } from 'react';

import { useLatest } from '@/platform/useLatest';

/**
 * Counts whole seconds down to 0 while `isRunning`. It measures the time: the phone may stop timers
 * while the farmer looks for the SMS in another app, and the network may set its clock meanwhile.
 */
export function useCountdown(seconds: number, isRunning: boolean, onEnd?: () => void) {
  const [round, setRound] = useState({ seconds });
  const [secondsLeft, setSecondsLeft] = useState(seconds);
  const end = useLatest(onEnd);

  useEffect(() => {
    if (!isRunning) return;
    const endsAt = performance.now() + round.seconds * 1000;
    let timer: ReturnType<typeof setInterval> | undefined;
    const tick = () => {
      const left = Math.max(0, Math.round((endsAt - performance.now()) / 1000));
      setSecondsLeft(left);
      if (left > 0) return;
      clearInterval(timer);
      end.current?.();
    };
    timer = setInterval(tick, 1000);
    if (round.seconds <= 0) tick();
    return () => clearInterval(timer);
  }, [round, isRunning, end]);

  const restart = useCallback(() => {
    setSecondsLeft(seconds);
    setRound({ seconds });
  }, [seconds]);

  return { secondsLeft, restart };
}
