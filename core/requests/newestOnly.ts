/**
 * For calls that nobody withdraws but that overtake one another. `begin` marks a call as the newest;
 * what it returns tells, when the answer has come, whether it still is.
 */
export function newestOnly(): () => () => boolean {
  let newest = 0;
  return () => {
    const own = ++newest;
    return () => own === newest;
  };
}
