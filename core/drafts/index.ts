import { recordErrorHandler } from '@/core/errors';
import { startAndForget } from '@/core/requests';
import { getSession } from '@/core/state/session';
import { dropUnusedFiles } from '@/core/utils';
import { storage } from '@/platform/storage';

/**
 * What the farmer is writing and hasn't sent. It lies here, beside the screens, so that whatever
 * closes one (a push, a link, the end of the app) takes nothing of it. `useDraft` of the kit is the
 * way in for forms and composers.
 */
interface Draft {
  value: unknown;
  /** What the form began with: the record as it was then. */
  from?: unknown;
  /** Its values each time that it was sent: the record can have become so, although no answer came. */
  sent?: unknown[];
  /** What the service was told of something new, the first time first. It can have it without an answer. */
  tries?: Try<unknown>[];
  /** Its words are too private for the disk: it ends with the app. */
  isPrivate?: boolean;
}

/** Something as it was sent, and when. */
export interface Try<Sent> {
  at: number;
  sent: Sent;
  /** Her form was closed since: what she sends now can be something else. */
  isOfEarlierVisit?: boolean;
}

const RECORD = 'drafts';
/** Typing doesn't write at every letter. */
const WRITE_DELAY = 500;

/** By farmer and by what they belong to. */
let drafts = new Map<string, Draft>();
const listeners = new Set<() => void>();
let timer: ReturnType<typeof setTimeout> | undefined;

const prefixOf = (userId: string) => `${userId} `;

/** The name of the signed-in farmer's draft for this purpose. */
export const nameDraft = (key: string) => prefixOf(getSession().userId) + key;

export const readDraft = (name: string): Draft | undefined => drafts.get(name);

/** The name of the draft that holds this value, for work that goes on without the draft's screen. */
export const findDraft = (isIt: (value: unknown) => boolean): string | undefined =>
  [...drafts.keys()].find((name) => isIt(drafts.get(name)!.value));

export function watchDrafts(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** Writes what waits to be written. For the moment at which the app leaves the front. */
export async function saveDrafts(): Promise<void> {
  if (timer === undefined) return;
  clearTimeout(timer);
  timer = undefined;
  await storage.setJson(
    RECORD,
    Object.fromEntries([...drafts].filter(([, one]) => !one.isPrivate)),
  );
}

function changed() {
  timer ??= setTimeout(() => startAndForget(saveDrafts), WRITE_DELAY);
  listeners.forEach((listener) => listener());
}

/**
 * Changes what is known of a draft. An upload can end when its farmer has left: then there is nobody to
 * keep it for.
 */
export function writeDraft(name: string, part: Partial<Draft>): void {
  if (!name.startsWith(prefixOf(getSession().userId))) return;
  drafts.set(name, { value: undefined, ...drafts.get(name), ...part });
  changed();
}

/** It is being sent as it is. */
export function noteSent(name: string): void {
  const draft = drafts.get(name);
  if (draft) writeDraft(name, { sent: [...(draft.sent ?? []), draft.value] });
}

/** Notes what is being sent of a draft, and gives what was sent of it before without an answer. */
export function noteTry<Sent>(name: string, sent: Sent): Try<Sent>[] {
  const earlier = (drafts.get(name)?.tries ?? []) as Try<Sent>[];
  if (drafts.has(name)) writeDraft(name, { tries: [...earlier, { at: Date.now(), sent }] });
  return earlier;
}

/** The answer has come, to something new or to a change. */
export function noteAnswer(name: string, isNew: boolean): void {
  // What was told of a new comment stays while another one is changed.
  if (drafts.has(name)) writeDraft(name, { sent: undefined, ...(isNew && { tries: undefined }) });
}

export function dropDraft(name: string): void {
  if (drafts.delete(name)) changed();
}

/**
 * For the farmer who signs in, before her screens are drawn: brings back what she has left, and drops
 * what another one has, with its photos. It never rejects.
 */
export async function openDrafts(userId: string): Promise<void> {
  const saved = await saveDrafts()
    .then(() => storage.getJson<Record<string, Draft>>(RECORD))
    .catch((error) => recordErrorHandler(error, 'openDrafts'));
  drafts = new Map(
    [...Object.entries(saved ?? {}), ...drafts].filter(([name]) =>
      name.startsWith(prefixOf(userId)),
    ),
  );
  changed();
  startAndForget(saveDrafts().then(dropUnusedFiles));
}

/** She has signed out by herself. */
export async function clearDrafts(): Promise<void> {
  drafts = new Map();
  changed();
  await saveDrafts();
  await dropUnusedFiles();
}
