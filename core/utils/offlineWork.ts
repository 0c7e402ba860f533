import { ServiceError, startAndForget } from '@/core/requests';
import { getSession, isStillHere } from '@/core/state/session';
import { storage } from '@/platform/storage';
import { createQueue } from '@/platform/queue';

import { uuid } from './uuid';

/**
 * Work that found no network waits in a list under its key, each piece with the user who made it.
 * It is sent for that user only and leaves the list when it has been dealt with.
 */
interface WaitingWork {
  id: string;
  userId: string;
  value: unknown;
  /** How often the service has answered it with a failure. */
  failures?: number;
  /** It is refused for good, but its user couldn't take it back yet. */
  refusal?: string;
}

interface StoredWork {
  waiting: WaitingWork[];
}

/** What was dealt with in this run of the app: a full phone may not let it go from its list. */
const settled = new Set<string>();
const toName = (key: string, { id, userId }: Pick<WaitingWork, 'id' | 'userId'>) =>
  JSON.stringify([key, userId, id]);

async function readWork(key: string, userId: string): Promise<WaitingWork[]> {
  const stored = await storage.getJson<StoredWork>(key);
  if (!stored) return [];
  if (Array.isArray(stored.waiting)) {
    return stored.waiting.filter((work) => !settled.has(toName(key, work)));
  }
  // Earlier versions of the app kept one bare record, always the signed-in user's.
  return [{ id: 'single', userId, value: stored }];
}

/** The lists are read and changed one step after another, so that no change overwrites another. */
const enqueue = createQueue();

const changeWork = (
  key: string,
  userId: string,
  change: (waiting: WaitingWork[]) => WaitingWork[],
): Promise<void> =>
  enqueue(async () => {
    const waiting = change(await readWork(key, userId));
    await (waiting.length
      ? storage.setJson(key, { waiting } satisfies StoredWork)
      : storage.removeItem(key));
  });

/**
 * Keeps a piece of work for later, behind what already waits under the key. With an `id` it takes the
 * place of the same piece, for what a user may try several times. `userId` is needed where the user
 * may have signed out since she made it. Rejects when the phone can't keep it: promise nothing before.
 */
export function saveDataToAsyncStoreWhenInOffline(
  key: string,
  value: unknown,
  id = uuid(),
  { userId } = getSession(),
): Promise<void> {
  return changeWork(key, userId, (waiting) => {
    settled.delete(toName(key, { id, userId }));
    return [
      ...waiting.filter((work) => work.id !== id || work.userId !== userId),
      { id, userId, value },
    ];
  });
}

/** For waiting work that the user has meanwhile done herself. `userId` is as above. */
export function forgetOfflineWork(key: string, id: string, { userId } = getSession()): void {
  startAndForget(
    changeWork(key, userId, (waiting) =>
      waiting.filter((work) => work.id !== id || work.userId !== userId),
    ),
  );
}

/** The keys whose work is being sent, and whether somebody has asked for it again meanwhile. */
const runs = new Map<string, 'running' | 'askedAgain'>();

/** How one kind of waiting work is dealt with. */
export interface WorkSender<Value> {
  /** Rejects when it wasn't done. */
  send: (value: Value) => Promise<unknown>;
  /** Whether a failure is the last word: the same work would only fail again. */
  isFinal: (error: Error) => boolean;
  /** It is done and no longer waits. */
  onSent?: (value: Value) => void;
  /** Tells the user that it won't be done. `false` when she can't be told yet. */
  onRefused: (value: Value, refusal: string) => boolean;
}

/** After so many failures in the service's own answers, it is taken at its word. */
const MAX_FAILURES = 20;

/** An answer to the work itself, and not to a token that has run out. */
const isAnswer = (error: unknown) =>
  error instanceof ServiceError && error.status !== 401 && error.status !== 403;

/**
 * Deals with the signed-in user's waiting work, oldest first, one run at a time. What fails waits for
 * the next run, unless it is refused for good. A call during a run has another one follow: the
 * network may have come back, or another user signed in, while an upload hung.
 */
export async function sendOfflineWork<Value>(
  key: string,
  sender: WorkSender<Value>,
): Promise<void> {
  if (runs.has(key)) {
    runs.set(key, 'askedAgain');
    return;
  }
  try {
    do {
      runs.set(key, 'running');
      await sendAll(key, sender);
    } while (runs.get(key) === 'askedAgain');
  } finally {
    runs.delete(key);
  }
}

async function sendAll<Value>(key: string, sender: WorkSender<Value>) {
  const { userId } = getSession();
  if (!userId) return;
  const readOwn = async () =>
    (await enqueue(() => readWork(key, userId))).filter((work) => work.userId === userId);
  for (const { id } of await readOwn()) {
    // While an earlier piece was on its way, the user may have done or changed this one.
    const work = (await readOwn()).find((now) => now.id === id);
    // Or she has signed out.
    if (!isStillHere(userId)) return;
    if (work) await sendOne(key, work, sender);
  }
}

async function sendOne<Value>(key: string, work: WaitingWork, sender: WorkSender<Value>) {
  const value = work.value as Value;
  const isThis = ({ id, userId }: WaitingWork) => id === work.id && userId === work.userId;
  /** The phone may be full. Then the list stays as it was. */
  const change = (update: (waiting: WaitingWork[]) => WaitingWork[]) =>
    changeWork(key, work.userId, update).catch(() => undefined);
  const note = (news: Partial<WaitingWork>) =>
    change((waiting) => waiting.map((other) => (isThis(other) ? { ...other, ...news } : other)));
  const settle = () => {
    settled.add(toName(key, work));
    return change((waiting) => waiting.filter((other) => !isThis(other)));
  };

  const error =
    work.refusal === undefined
      ? await sender.send(value).then(
          () => undefined,
          (failure: Error) => failure,
        )
      : new Error(work.refusal);
  if (!error) {
    await settle();
    sender.onSent?.(value);
    return;
  }
  // What the service says to somebody who has left isn't said of the work.
  if (!isStillHere(work.userId)) return;

  const { failures = 0, refusal } = work;
  const failuresNow = failures + Number(isAnswer(error.cause ?? error));
  if (refusal === undefined && !sender.isFinal(error) && failuresNow < MAX_FAILURES) {
    if (failuresNow > failures) await note({ failures: failuresNow });
  } else if (sender.onRefused(value, error.message)) {
    await settle();
  } else {
    await note({ refusal: error.message });
  }
}
