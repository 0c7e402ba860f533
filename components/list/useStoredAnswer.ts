import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';
import { useStore } from 'react-redux';

import { useAppSelector, type RootState } from '@/core/state';
import { useLatest } from '@/platform/useLatest';

export type Select<Data> = (state: RootState) => Data | undefined;

/** Gives what was found, and where nothing is found any more, what was found last under the key. */
function createMemory<Data>() {
  let last: { key: string | undefined; data: Data } | undefined;
  return (key: string | undefined, found: Data | undefined): Data | undefined => {
    if (found !== undefined) last = { key, data: found };
    return last?.key === key ? last?.data : undefined;
  };
}

/**
 * An answer that lies in the store. Where another screen has put the answer to its own question in
 * the same place, so that `select` finds none, the one seen last stays, and is brought back when this
 * screen is in front again. Without `select` nothing lies there.
 */
export function useStoredAnswer<Data>(
  select: Select<Data> | undefined,
  answeredKey: string | undefined,
  bringBack: (seen: Data | undefined) => void,
): Data | undefined {
  const store = useStore<RootState>();
  const navigation = useContext(NavigationContext);
  const [remember] = useState(createMemory<Data>);
  const answer = useAppSelector((state) => remember(answeredKey, select?.(state)));

  const returnToAnswer = useLatest(() => {
    if (answeredKey && select && select(store.getState()) === undefined) bringBack(answer);
  });
  useEffect(() => {
    // She can be back before this screen's own answer, which the other one's has then kept out.
    if (navigation?.isFocused()) returnToAnswer.current();
    return navigation?.addListener('focus', () => returnToAnswer.current());
  }, [navigation, returnToAnswer, answeredKey]);

  return answeredKey ? answer : undefined;
}
