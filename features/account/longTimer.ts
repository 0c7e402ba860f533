/** A longer delay overflows the runtime's timer, which then fires at once. */
const longestDelay = 2 ** 31 - 1;

/** Calls back once after any delay, also one of months. Returns the way to stop it. */
export function startLongTimer(delayMs: number, onEnd: () => void): () => void {
  const end = Date.now() + delayMs;
  let timer: ReturnType<typeof setTimeout>;
  const wait = () => {
    const rest = end - Date.now();
    timer = rest > longestDelay ? setTimeout(wait, longestDelay) : setTimeout(onEnd, rest);
  };
  wait();
  return () => clearTimeout(timer);
}
