import { NavigationContext } from '@react-navigation/native';
import { use, useCallback } from 'react';

/** For work that takes time: tells whether its screen is in front by then. True outside of a screen too. */
export function useIsHere(): () => boolean {
  const screen = use(NavigationContext);
  return useCallback(() => screen?.isFocused() ?? true, [screen]);
}
