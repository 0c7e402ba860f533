import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { useAppSelector, type RootState } from '@/core/state';
import { useLatest } from '@/platform/useLatest';

import type { PostData } from '../types';

/**
 * The store holds one list of a kind, and a screen of the same kind may have been opened above this
 * one. On the way back the list is read anew if it is no longer the one that was left.
 */
export function useRestartIfReplaced(
  select: (state: RootState) => readonly PostData[],
  restart: () => void,
) {
  const isFocused = useIsFocused();
  const first = useLatest(useAppSelector((state) => select(state)[0]?.id));
  const latestRestart = useLatest(restart);
  const left = useRef<string | undefined>(undefined);
  useEffect(() => {
    if (!isFocused) left.current = first.current;
    else if (left.current && left.current !== first.current) latestRestart.current();
  }, [first, isFocused, latestRestart]);
}
