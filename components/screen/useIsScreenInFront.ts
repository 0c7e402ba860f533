/*
 * Reads the navigator's focus state as an external store: focus and blur events prompt a new look
 * at `isFocused()`, and a changed answer draws the component again.
 */
import { NavigationContext } from '@react-navigation/native';
import { use, useCallback, useSyncExternalStore } from 'react';

const nothingToHear = () => () => undefined;

/** Whether no other screen covers this one. True outside of a screen too. */
export function useIsScreenInFront(): boolean {
  const navigation = use(NavigationContext);
  // Kept the same between drawings, since a new function would make the store hook unsubscribe and
  // subscribe again.
  const subscribe = useCallback(
    (changed: () => void) => {
      if (!navigation) return nothingToHear();
      const leave = [
        navigation.addListener('focus', changed),
        navigation.addListener('blur', changed),
      ];
      return () => leave.forEach((withdraw) => withdraw());
    },
    [navigation],
  );
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
}
