import { NavigationContext } from '@react-navigation/native';
import { use, useCallback, useEffect, useState, useSyncExternalStore } from 'react';

import { dropDraft, nameDraft, readDraft, watchDrafts, writeDraft } from '@/core/drafts';
import { useLatest } from '@/platform/useLatest';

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
 * Call `forget` when it has been sent: the form still draws it while it closes. A composer that stays
 * open begins anew by a change to the value that it began with.
 */
export function useDraft<Value>(
  key: string,
  initial: Value | (() => Value),
  { isPrivate, staysAtBack = false }: DraftOptions = {},
) {
  const name = nameDraft(key);
  const begin = () => ({
    name,
    value: typeof initial === 'function' ? (initial as () => Value)() : initial,
    sent: undefined as { value: unknown } | undefined,
  });
  const [start, setStart] = useState(begin);
  // The screen that is there already has been opened for something else.
  if (start.name !== name) setStart(begin());

  const read = useCallback(
    () => (readDraft(name) ?? start.sent ?? start).value as Value,
    [name, start],
  );
  const value = useSyncExternalStore(watchDrafts, read);

  const change = useCallback(
    (update: Value | ((held: Value) => Value)) => {
      const next =
        typeof update === 'function' ? (update as (held: Value) => Value)(read()) : update;
      if (start.sent) setStart({ ...start, sent: undefined });
      if (next === start.value) dropDraft(name);
      else writeDraft(name, { value: next, isPrivate });
    },
    [name, read, start, isPrivate],
  );
  const drawn = useLatest(value);
  const forget = useCallback(() => {
    // Another screen with the same form may have forgotten it a moment ago.
    setStart((held) => ({ ...held, sent: { value: drawn.current } }));
    dropDraft(name);
  }, [name, drawn]);

  const screen = use(NavigationContext);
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

  return [value, change, forget] as const;
}
