import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { getStoreState, useAppDispatch } from '@/core/state';

import { updateAudioStatusFlagToStore } from '../actions';

/**
 * The cards of a result speak one at a time, because the store names only one. They fall silent when
 * the farmer turns to another card or leaves the screen.
 */
export function useSilentBeyond(page: number) {
  const dispatch = useAppDispatch();
  const stopAudioHandler = useCallback(() => {
    const { currentAudioPlayIndex, currentAudioPlayStatus } = getStoreState()!.cropDoctor;
    if (currentAudioPlayStatus) {
      dispatch(updateAudioStatusFlagToStore(currentAudioPlayIndex, false));
    }
  }, [dispatch]);
  useFocusEffect(
    useCallback(() => {
      // An earlier run of the app may have been closed while it spoke.
      stopAudioHandler();
      return stopAudioHandler;
      // eslint-disable-next-line react-hooks/exhaustive-deps -- each page begins silent
    }, [stopAudioHandler, page]),
  );
}
