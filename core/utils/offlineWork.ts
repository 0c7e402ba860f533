import { startAndForget } from '@/core/requests/startAndForget';
import { getSession } from '@/core/state/session';
import { storage } from '@/platform/storage';
import { createQueue } from '@/platform/storage/queue';

import { uuid } from './uuid';

/**
 * Work that found no network waits in a list under its key, each piece with the user who made it.
 * It is sent for that user only and leaves the list when it has been dealt with.
 */
interface WaitingWork {
  id: string;
  userId: string;
  value: unknown;
}

interface StoredWork {
  waiting: WaitingWork[];
}

async function readWork(key: string, userId: string): Promise<WaitingWork[]> {
  const stored = await storage.getJson<StoredWork>(key);
  if (!stored) return [];
  if (Array.isArray(stored.waiting)) return stored.waiting;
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
 * may have signed out since she made it.
 */
export function saveDataToAsyncStoreWhenInOffline(
  key: string,
  value: unknown,
  id = uuid(),
  { userId } = getSession(),
): void {
  startAndForget(
    changeWork(key, userId, (waiting) => [
      ...waiting.filter((work) => work.id !== id || work.userId !== userId),
      { id, userId, value },
    ]),
  );
}

/** For waiting work that the user has meanwhile done herself. */
export function forgetOfflineWork(key: string, id: string): void {
  const { userId } = getSession();
  startAndForget(
    changeWork(key, userId, (waiting) =>
      waiting.filter((work) => work.id !== id || work.userId !== userId),
    ),
  );
}

/** The keys whose work is being sent, and whether somebody has asked for it again meanwhile. */
const runs = new Map<string, 'running' | 'askedAgain'>();

/**
 * Hands the signed-in user's waiting work to `send`, oldest first, one run at a time. A piece whose
 * `send` resolves is done with (sent, or refused for good and the user told); one whose `send`
 * rejects waits for the next run. A call during a run has another one follow: the network may have
 * come back, or another user signed in, while an upload hung.
 */
export async function sendOfflineWork<Value>(
  key: string,
  send: (value: Value) => Promise<unknown>,
): Promise<void> {
  if (runs.has(key)) {
    runs.set(key, 'askedAgain');
    return;
  }
  try {
    do {
      runs.set(key, 'running');
      await sendOnce(key, send);
    } while (runs.get(key) === 'askedAgain');
  } finally {
    runs.delete(key);
  }
}

async function sendOnce<Value>(key: string, send: (value: Value) => Promise<unknown>) {
  const { userId } = getSession();
  if (!userId) return;
  for (const work of await enqueue(() => readWork(key, userId))) {
    if (work.userId !== userId) continue;
    // The user may have signed out while an earlier piece was on its way.
    if (getSession().userId !== userId) return;
    const isDone = await send(work.value as Value).then(
      () => true,
      () => false,
    );
    if (isDone) {
      await changeWork(key, userId, (waiting) => waiting.filter(({ id }) => id !== work.id));
    }
  }
}
