import { getSession } from '@/core/state/session';

/*
 * What was sent and got no answer can have been saved all the same. These compare it with what the
 * service has, before it is sent again.
 */

/** How far the phone's clock may be from the service's. */
const CLOCK_DIFFERENCE_MS = 3_600_000;

/** Whether a record's date allows that it was sent at `sentAt`. */
export const canBeFrom = (date: string, sentAt: number): boolean =>
  Date.parse(date) > sentAt - CLOCK_DIFFERENCE_MS;

/** Files as one text, to be compared. */
export const listMedia = (media: readonly { mediaUrl?: string }[]): string =>
  media.map(({ mediaUrl }) => mediaUrl).join();

interface CommentRecord {
  userId: string;
  commentFormat: string;
  commentedAt: string;
}

/** Whether the service has her comment already. Nothing is read for one that was never `triedAt`. */
export async function hasCommentArrived(
  { commentFormat, triedAt }: { commentFormat: string; triedAt?: number },
  readComments: () => Promise<CommentRecord[]>,
): Promise<boolean> {
  if (!triedAt) return false;
  const { userId } = getSession();
  return (await readComments()).some(
    (one) =>
      one.userId === userId &&
      one.commentFormat.trim() === commentFormat.trim() &&
      canBeFrom(one.commentedAt, triedAt),
  );
}
