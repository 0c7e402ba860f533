import { useEffect, useState } from 'react';
import type { NativeScrollEvent } from 'react-native';
import { useStore } from 'react-redux';

import { dispatchToStore, getStoreState, type RootState } from '@/core/state';
import { updateHomeScreenScrollFlagToStore } from '@/features/account';

/** Of the way down the screen; the lower sections load from there on. */
const deepScroll = 0.1;

const areWaiting = (state: RootState | undefined) => !!state?.auth.homeScreenInitialScrollFlag;

/** For the home screen's `onScroll`: the first way down calls the lower sections, once in a run. */
export function callLowerSections(event: NativeScrollEvent) {
  const { contentOffset, contentSize, layoutMeasurement } = event;
  const way = contentSize.height - layoutMeasurement.height;
  if (way > 0 && contentOffset.y / way >= deepScroll && areWaiting(getStoreState())) {
    dispatchToStore(updateHomeScreenScrollFlagToStore(false));
  }
}

/**
 * Whether a lower section may load. They are called at once and begin one after another, so that a
 * moving finger never meets them all: nothing is drawn for the call itself.
 */
export function useLowerTurn(afterMs: number): boolean {
  const store = useStore<RootState>();
  const [isTurn, setIsTurn] = useState(false);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const look = () => {
      if (areWaiting(store.getState())) return;
      stop();
      timer = setTimeout(() => setIsTurn(true), afterMs);
    };
    const stop = store.subscribe(look);
    look();
    return () => {
      stop();
      clearTimeout(timer);
    };
  }, [store, afterMs]);
  return isTurn;
}
