/**
 * Keeps late answers out of a list. Asking for a first page begins the list anew; an answer counts
 * only while the list that it was asked for is still the current one.
 */
export function createReadings() {
  let current = 0;
  return {
    /** Drops whatever is still on its way. */
    restart() {
      current += 1;
    },
    /** Called as the question is sent; what it gives tells whether the answer still counts. */
    begin(isFirstPage = true): () => boolean {
      if (isFirstPage) current += 1;
      const own = current;
      return () => own === current;
    },
  };
}
