import type { Try } from '@/core/drafts';
import { getSession } from '@/core/state/session';
import { isSame } from '@/core/utils';

/** How far the phone's clock may be from the service's. */
const CLOCK_DIFFERENCE_MS = 3_600_000;

/** Whether a record's date allows that it was sent at `sentAt`. */
export const canBeFrom = (date: string, sentAt: number): boolean =>
  Date.parse(date) > sentAt - CLOCK_DIFFERENCE_MS;

/** Files as one text, to be compared. */
export const listMedia = (media: readonly { mediaUrl?: string }[]): string =>
  media.map(({ mediaUrl }) => mediaUrl).join();

interface Roads<Sent, Found> {
  /** Reads the newest records of hers. */
  read: () => Promise<readonly Found[]>;
  isIt: (found: Found, sent: Sent, sentAt: number) => boolean;
  create: () => Promise<unknown>;
  /** Puts her present words in the place of those that have arrived. */
  correct: (found: Found) => Promise<unknown>;
}

/**
 * Sends something new, of which there may have been `earlier` tries without an answer. The service can
 * have one all the same: then it isn't added again, but corrected if she has changed it since. One of an
 * earlier visit is never replaced by something else.
 */
export async function sendNew<Sent, Found>(
  content: Sent,
  earlier: readonly Try<Sent>[],
  { read, isIt, create, correct }: Roads<Sent, Found>,
): Promise<void> {
  // Nothing is read for a first try.
  const records = earlier.length ? await read() : [];
  for (const found of records) {
    const arrived = earlier.find(
      ({ sent, at, isOfEarlierVisit }) =>
        isIt(found, sent, at) && (!isOfEarlierVisit || isIt(found, content, at)),
    );
    if (!arrived) continue;
    if (!isSame(arrived.sent, content)) await correct(found);
    return;
  }
  await create();
}

interface CommentRecord {
  userId: string;
  commentFormat: string;
  commentedAt: string;
}

/** Whether this comment of hers is the one that was sent then. */
export const isSentComment = (
  { userId, commentFormat, commentedAt }: CommentRecord,
  sent: string,
  sentAt: number,
): boolean =>
  userId === getSession().userId &&
  commentFormat.trim() === sent.trim() &&
  canBeFrom(commentedAt, sentAt);
