import { useCallback, useEffect, useState, useSyncExternalStore } from 'react';
import { Keyboard } from 'react-native';

import { nameDraft, noteAnswer, noteSent, noteTry, type Try } from '@/core/drafts';
import { forgetFailure, showFailure } from '@/core/toasts';
import { useLatest } from '@/platform/useLatest';

/** By farmer and by what it belongs to. */
const running = new Map<string, Promise<unknown>>();
const listeners = new Set<() => void>();

const changed = () => listeners.forEach((listener) => listener());

function subscribe(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/**
 * For saves and uploads, which go on when their screen is left. What runs by this key already isn't
 * begun a second time, not even by a screen that was opened again meanwhile.
 */
export function runOnce<Result>(key: string, work: () => Promise<Result>): Promise<Result> {
  const name = nameDraft(key);
  const known = running.get(name);
  if (known) return known as Promise<Result>;
  const begun = work().finally(() => {
    running.delete(name);
    changed();
  });
  running.set(name, begun);
  changed();
  return begun;
}

/** For the name of a draft: whether it is on its way. */
export const isOnItsWay = (name: string): boolean => running.has(name);

export function useIsRunning(key: string): boolean {
  const name = nameDraft(key);
  return useSyncExternalStore(subscribe, () => running.has(name));
}

/** Notes what is being sent, and gives what was sent before without an answer: see `sendNew`. */
export type NoteTry = <Sent>(sent: Sent) => Try<Sent>[];

/**
 * As `useOneAtATime`, for what she has written: its screen may be closed and opened again while it is
 * on its way, and then waits for it as the first one did. `onSent` gets what the work resolves to.
 */
export function useSending<Result>(key: string, onSent: (result: Result) => void) {
  const name = nameDraft(key);
  const latest = useLatest(onSent);
  const [openedAt] = useState(Date.now);

  useEffect(() => {
    // Why it failed is told by the one that has sent it.
    running.get(name)?.then(
      (result) => latest.current(result as Result),
      () => undefined,
    );
  }, [name, latest]);

  const send = useCallback(
    async (work: (note: NoteTry) => Promise<Result>): Promise<void> => {
      if (running.has(name)) return;
      forgetFailure();
      Keyboard.dismiss();
      noteSent(name);
      try {
        let isNew = false;
        const result = await runOnce(key, () =>
          work((sent) => {
            isNew = true;
            return noteTry(name, sent).map((one) => ({
              ...one,
              isOfEarlierVisit: one.at < openedAt,
            }));
          }),
        );
        noteAnswer(name, isNew);
        latest.current(result);
      } catch (error) {
        showFailure(error);
      }
    },
    [name, key, latest, openedAt],
  );
  return [useIsRunning(key), send] as const;
}
