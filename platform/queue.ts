/** Runs operations one after the other, in the order in which they were handed over. */
export function createQueue() {
  let last: Promise<unknown> = Promise.resolve();
  return function enqueue<T>(operation: () => Promise<T>): Promise<T> {
    const result = last.then(operation);
    // A failure is its caller's; the next operation runs all the same.
    last = result.catch(() => undefined);
    return result;
  };
}
