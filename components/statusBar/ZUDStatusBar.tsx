import { HeaderShownContext } from '@react-navigation/elements';
import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useSyncExternalStore } from 'react';
import { StatusBar, View, type StatusBarStyle } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

interface ZUDStatusBarProps {
  barStyle: Extract<StatusBarStyle, 'light-content' | 'dark-content'>;
  backgroundColor: string;
  hidden?: boolean;
  /** What the screen draws shows through the bar. */
  translucent?: boolean;
}

/** True outside of a navigator too. */
function useIsInFront(): boolean {
  const navigation = useContext(NavigationContext);
  const subscribe = useCallback(
    (notify: () => void) => {
      const stops = [
        navigation?.addListener('focus', notify),
        navigation?.addListener('blur', notify),
      ];
      return () => stops.forEach((stop) => stop?.());
    },
    [navigation],
  );
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
}

/**
 * Holds the phone's status bar as the screen wants it, while the screen is in front.
 *
 * Android draws apps behind the status bar and no longer colours it. Where no navigation header
 * fills that space, a strip of the wanted colour does, so this stands first in a screen.
 */
export function ZUDStatusBar({
  barStyle,
  backgroundColor,
  hidden = false,
  translucent = false,
}: ZUDStatusBarProps) {
  const isInFront = useIsInFront();
  const hasHeader = useContext(HeaderShownContext);
  const top = useContext(SafeAreaInsetsContext)?.top ?? 0;
  return (
    <>
      {isInFront && <StatusBar barStyle={barStyle} hidden={hidden} />}
      {!hasHeader && !hidden && !translucent && <View style={{ height: top, backgroundColor }} />}
    </>
  );
}
