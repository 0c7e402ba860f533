interface CommentRecord {
  userId: string;
  commentFormat: string;
  commentedAt: string;
}

/** How far the phone's clock may be from the service's. */
const CLOCK_DIFFERENCE_MS = 3_600_000;

/**
 * Whether her comment is among those that the service has. For one that was sent at `triedAt` and got
 * no answer: it can have been saved all the same.
 */
export const hasCommentArrived = (
  comments: readonly CommentRecord[],
  { userId, text, triedAt }: { userId: string; text: string; triedAt: number },
): boolean =>
  comments.some(
    (one) =>
      one.userId === userId &&
      one.commentFormat.trim() === text.trim() &&
      Date.parse(one.commentedAt) > triedAt - CLOCK_DIFFERENCE_MS,
  );
