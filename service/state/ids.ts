import { createHash } from 'node:crypto';

/** The same id for the same thing at every start, in the form that the services use. */
export const idOf = (thing: string): string =>
  createHash('sha256').update(thing).digest('hex').slice(0, 24);

const day = 86_400_000;

/** A moment this many days before now; negative ones lie ahead. */
export const daysAgo = (days: number): string => new Date(Date.now() - days * day).toISOString();
