import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';
import { useStore } from 'react-redux';

import { useAppSelector, type RootState } from '@/core/state';
import { useLatest } from '@/platform/useLatest';

export type Select<Data> = (state: RootState) => Data | undefined;

const selectNothing = () => undefined;

/**
 * An answer that lies in the store. Where another screen has put the answer to its own question in
 * the same place, so that `select` finds none, the one seen last stays, and is read again when this
 * screen is in front.
 */
export function useStoredAnswer<Data>(
  select: Select<Data> | undefined,
  answeredKey: string | undefined,
  reload: () => void,
): Data | undefined {
  const store = useStore<RootState>();
  const navigation = useContext(NavigationContext);
  const found = useAppSelector<Data | undefined>(select ?? selectNothing);
  const [seen, setSeen] = useState<{ key: string; data: Data }>();
  const isMovedOn = useLatest(
    () => !!answeredKey && !!select && select(store.getState()) === undefined,
  );

  useEffect(() => {
    if (!answeredKey || found === undefined) return;
    const look = isMovedOn;
    return () => {
      if (look.current()) setSeen({ key: answeredKey, data: found });
    };
  }, [answeredKey, found, isMovedOn]);

  useEffect(
    () =>
      navigation?.addListener('focus', () => {
        if (isMovedOn.current()) reload();
      }),
    [navigation, isMovedOn, reload],
  );

  if (!answeredKey) return undefined;
  return found === undefined && seen?.key === answeredKey ? seen.data : found;
}
