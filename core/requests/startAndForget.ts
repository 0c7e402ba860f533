/**
 * Starts work that nobody waits for. Actions reject with a message for the screen that called them;
 * where no screen waits, the failure ends here (the action itself has already reported it).
 */
export function startAndForget(work: Promise<unknown> | (() => unknown)): void {
  Promise.resolve(typeof work === 'function' ? new Promise((done) => done(work())) : work).catch(
    () => undefined,
  );
}
