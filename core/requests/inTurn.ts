import { getSession, isStillHere } from '@/core/state/session';
import { createQueue } from '@/platform/queue';

import { Withdrawn } from './withdrawn';

/**
 * For saves that send a whole record: one that doesn't wait for the one before would put back what that has
 * changed. Each takes the record from the store when its turn has come.
 */
export function inTurn() {
  const enqueue = createQueue();
  return <Result>(save: () => Promise<Result>): Promise<Result> => {
    const { userId } = getSession();
    return enqueue(async () => {
      if (!isStillHere(userId)) throw new Withdrawn('The farmer has signed out meanwhile');
      return save();
    });
  };
}
