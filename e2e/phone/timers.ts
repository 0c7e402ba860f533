/** Timers that end with the app they belong to. */
export function createTimers() {
  const waiting = new Set<NodeJS.Timeout>();
  let hasEnded = false;

  // Work can reach this after the end without being a timer of this set; it is dropped here, since
  // clearing timers wouldn't stop it.
  const run = (work: () => void) => {
    if (!hasEnded) work();
  };

  const later =
    (set: typeof setTimeout | typeof setInterval) =>
    (work: (...values: unknown[]) => void, ms?: number, ...values: unknown[]) => {
      const timer = set(() => run(() => work(...values)), ms);
      waiting.add(timer);
      return timer;
    };

  const clear = (timer?: NodeJS.Timeout) => {
    // Serves intervals too, as Node clears both kinds with either function.
    clearTimeout(timer);
    if (timer) waiting.delete(timer);
  };

  const setAppTimeout = later(setTimeout);
  return {
    run,
    end() {
      hasEnded = true;
      // Clearing takes the timer out of the set during the loop, which a Set allows.
      waiting.forEach(clear);
    },
    globals: {
      setTimeout: setAppTimeout,
      clearTimeout: clear,
      setInterval: later(setInterval),
      clearInterval: clear,
      requestAnimationFrame: (draw: (now: number) => void) =>
        setAppTimeout(() => draw(performance.now()), 16),
      cancelAnimationFrame: clear,
    },
  };
}
