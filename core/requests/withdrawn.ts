/** Whoever asked has moved on, or signed out: nothing is to be done, told or reported. */
export class Withdrawn extends Error {}

export const wasWithdrawn = (error: unknown): boolean =>
  error instanceof Withdrawn || (error instanceof Error && wasWithdrawn(error.cause));
