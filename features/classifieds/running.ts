import { useSyncExternalStore } from 'react';

let running: Readonly<Record<string, Promise<void>>> = {};
const listeners = new Set<() => void>();

function setRunning(next: typeof running) {
  running = next;
  listeners.forEach((tell) => tell());
}

const subscribe = (tell: () => void) => {
  listeners.add(tell);
  return () => void listeners.delete(tell);
};

/**
 * Uploads and submits go on when the form is left. One that is opened again meanwhile joins them by
 * their key and doesn't begin them a second time.
 */
export function runOnce(key: string, work: () => Promise<void>): Promise<void> {
  const known = running[key];
  if (known) return known;
  const begun = work().finally(() => {
    const others = { ...running };
    delete others[key];
    setRunning(others);
  });
  setRunning({ ...running, [key]: begun });
  return begun;
}

/** What is under way by this key, for a form that is opened again meanwhile. */
export const findRunning = (key: string): Promise<void> | undefined => running[key];

/** The keys of all that is under way. */
export const useRunning = (): readonly string[] =>
  Object.keys(useSyncExternalStore(subscribe, () => running));
