import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';

import { recordErrorHandler } from '@/core/errors';
import { readOwnPosition } from '@/core/position';
import { useAppDispatch, useAppSelector, type RootState } from '@/core/state';
import { updateUserLocationApi } from '@/features/account';

const NAME_AFTER_MS = 1000;
const POSITION_AFTER_MS = 1500;

/**
 * What the feed asks of a farmer who has just asked something herself: her name while she bears the
 * default one, and where she is while that is unknown.
 */
export function usePrompts() {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const isInFront = useIsFocused();
  /** She may have given her name elsewhere since. */
  const hasDefaultName = useAppSelector(
    ({ auth }) => auth.userFirstname === auth.appSettings.defaultUserName,
  );
  const [isNameWanted, setIsNameWanted] = useState(false);
  const timers = useRef<ReturnType<typeof setTimeout>[]>([]);

  useEffect(() => () => timers.current.forEach(clearTimeout), []);

  const ask = useCallback(() => {
    const { userFirstname, appSettings, locData } = store.getState().auth;

    const askPosition = async () => {
      const { position, refusal } = await readOwnPosition();
      const report = (error: unknown) =>
        recordErrorHandler(error, 'fetchCurrentLocationCoordinates');
      if (refusal === 'noFix') report({ message: refusal });
      if (!position) return;
      await dispatch(updateUserLocationApi(position.latitude, position.longitude)).catch(report);
    };
    if (userFirstname === appSettings.defaultUserName) {
      timers.current.push(setTimeout(() => setIsNameWanted(true), NAME_AFTER_MS));
    }
    const isPlaceUnknown = locData.coordinates.every((part) => part === 0);
    if (appSettings.additionalSettings?.enableLocationPopupRP && isPlaceUnknown) {
      timers.current.push(setTimeout(() => void askPosition(), POSITION_AFTER_MS));
    }
  }, [dispatch, store]);

  return {
    ask,
    // The sheet would lie over whatever screen is open.
    nameSheet: {
      modalVisible: isNameWanted && hasDefaultName && isInFront,
      setModalVisible: setIsNameWanted,
    },
  };
}
