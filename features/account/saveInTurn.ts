import { getSession, isStillHere } from '@/core/state/session';
import { createQueue } from '@/platform/storage/queue';

const enqueue = createQueue();

/**
 * For saves of the profile. The service takes it whole, so one that doesn't wait for the one before
 * would put back what that has changed.
 */
export function saveInTurn<Result>(save: () => Promise<Result>): Promise<Result> {
  const { userId } = getSession();
  return enqueue(async () => {
    if (!isStillHere(userId)) throw new Error('The farmer has signed out meanwhile');
    return save();
  });
}
