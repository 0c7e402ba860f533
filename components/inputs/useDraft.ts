import { NavigationContext } from '@react-navigation/native';
import { use, useCallback, useEffect, useMemo, useState, useSyncExternalStore } from 'react';

import { dropDraft, nameDraft, readDraft, watchDrafts, writeDraft } from '@/core/drafts';
import { isSame } from '@/core/utils';
import { useLatest } from '@/platform/useLatest';

import { carryOver } from './carryOver';
import { isOnItsWay } from './useSending';

/** Back is the farmer's own word that she is done with a screen. Whatever else closes it isn't. */
const backs = ['GO_BACK', 'POP'];

/** Who draws which draft. A push can open a form above itself: Back from one leaves it to the other. */
const drawings = new Set<{ name: string; screen: object }>();

interface DraftOptions {
  /** Too private for the disk: it ends with the app. */
  isPrivate?: boolean;
  /** The screen asks her at Back what is to become of it, or keeps it always. */
  staysAtBack?: boolean;
}

/**
 * As `useState`, for what the farmer writes: it outlives a screen that a push, a link or the end of
 * the app has closed. `key` tells what it belongs to: "address 12", "comment on post 7".
 *
 * `start` is what the form shows without her: empty, or the record that she changes, as it is now. Only
 * her changes are laid over it, and of those none whose field has changed since she left the form.
 *
 * Call `forget` when it has been sent: the form still draws it while it closes. A composer that stays
 * open begins anew by a change to `start`. What comes last tells the value of this moment, for work that
 * goes on when the form is closed.
 */
export function useDraft<Value>(
  key: string,
  start: Value,
  { isPrivate, staysAtBack = false }: DraftOptions = {},
) {
  const name = nameDraft(key);
  const screen = use(NavigationContext);
  const [held, setHeld] = useState({
    name,
    start,
    sent: undefined as { value: Value } | undefined,
    /** She writes in this form: a record that arrives now takes no word from under her fingers. */
    isWriting: false,
  });
  // Another record, or a newer one: that also takes the place of what was sent.
  if (held.name !== name || !isSame(held.start, start)) {
    setHeld({ name, start, sent: undefined, isWriting: held.isWriting && held.name === name });
  }

  /** A draft of an earlier version of the app doesn't tell what it was changed from. */
  const layOver = useCallback(
    (draft: ReturnType<typeof readDraft>): Value => {
      if (draft) {
        const bases = [draft.from ?? held.start, ...(draft.sent ?? [])];
        return carryOver(bases, draft.value, held.start, held.isWriting);
      }
      return held.sent ? held.sent.value : held.start;
    },
    [held],
  );
  const draft = useSyncExternalStore(watchDrafts, () => readDraft(name));
  const value = useMemo(() => layOver(draft), [layOver, draft]);

  const read = useCallback(() => layOver(readDraft(name)), [layOver, name]);
  const change = useCallback(
    (update: Value | ((now: Value) => Value)) => {
      const now = read();
      const next = typeof update === 'function' ? (update as (now: Value) => Value)(now) : update;
      // An upload can end while she is elsewhere.
      const isWriting = screen?.isFocused() ?? true;
      if (held.sent || held.isWriting !== isWriting)
        setHeld({ ...held, sent: undefined, isWriting });
      // Her record may hold by now what she has sent of a change, and is to become again what it was.
      const { sent, tries } = readDraft(name) ?? {};
      if (isSame(next, held.start) && (!sent || tries)) dropDraft(name);
      else writeDraft(name, { value: next, from: held.start, isPrivate });
    },
    [name, read, held, isPrivate, screen],
  );
  const drawn = useLatest(value);
  const forget = useCallback(() => {
    // Another screen with the same form may have forgotten it a moment ago.
    setHeld((last) => ({ ...last, sent: { value: drawn.current } }));
    dropDraft(name);
  }, [name, drawn]);

  // What changes while she is elsewhere is newer than her words here.
  useEffect(
    () => screen?.addListener('blur', () => setHeld((last) => ({ ...last, isWriting: false }))),
    [screen],
  );
  useEffect(() => {
    if (staysAtBack || !screen) return undefined;
    const own = { name, screen };
    drawings.add(own);
    const stop = screen.addListener('beforeRemove', ({ data }) => {
      const isOpenElsewhere = [...drawings].some(
        (one) => one.name === name && one.screen !== screen,
      );
      // What is being sent under the same key can still be refused: then she finds it there.
      if (!backs.includes(data.action.type) || isOpenElsewhere || isOnItsWay(name)) return;
      forget();
    });
    return () => {
      drawings.delete(own);
      stop();
    };
  }, [screen, name, forget, staysAtBack]);

  return [value, change, forget, read] as const;
}
