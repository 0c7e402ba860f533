import { useMemo, useSyncExternalStore } from 'react';

import { nameDraft } from '@/core/drafts';
import { useAppSelector } from '@/core/state';
import { getSession, isStillHere } from '@/core/state/session';
import { forgetFailure, showFailure } from '@/core/toasts';

/** What she has switched and the service hasn't confirmed yet, by farmer and by what it belongs to. */
const wishes = new Map<string, boolean>();
const listeners = new Set<() => void>();

function setWish(name: string, isWanted?: boolean) {
  if (isWanted === undefined) wishes.delete(name);
  else wishes.set(name, isWanted);
  listeners.forEach((listener) => listener());
}

function subscribe(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/**
 * For whatever a tap switches on and the next one off: claps, stars, hearts, follows. It is shown at once
 * by `useWish`, and her last wish counts: the service is told of one after the other. `save` puts into the
 * store what the service has confirmed, and rejects when it hasn't.
 */
export async function wish(
  key: string,
  isWanted: boolean,
  save: (isWanted: boolean) => Promise<unknown>,
): Promise<void> {
  const name = nameDraft(key);
  const { userId } = getSession();
  const isRunning = wishes.has(name);
  setWish(name, isWanted);
  if (isRunning) return;
  forgetFailure();
  let sent: boolean;
  do {
    sent = wishes.get(name)!;
    try {
      await save(sent);
    } catch (error) {
      // When she has changed her mind meanwhile, nothing is lost.
      if (sent === wishes.get(name) && isStillHere(userId)) showFailure(error);
    }
  } while (sent !== wishes.get(name) && isStillHere(userId));
  setWish(name);
}

/** Whether it is on for her, who may have switched it a moment ago. */
export function useWish(key: string, isSaved: boolean): boolean {
  const name = nameDraft(key);
  return useSyncExternalStore(subscribe, () => wishes.get(name)) ?? isSaved;
}

/** As `useWish`, for the ids of all who have switched it on. */
export function useWishAmong(key: string, saved: readonly string[]): readonly string[] {
  const userId = useAppSelector(({ auth }) => auth.userId) ?? '';
  const isSaved = saved.includes(userId);
  const isOn = useWish(key, isSaved);
  return useMemo(() => {
    if (isOn === isSaved) return saved;
    return isOn ? [...saved, userId] : saved.filter((id) => id !== userId);
  }, [saved, userId, isOn, isSaved]);
}
