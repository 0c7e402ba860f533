/*
 * Passes each report about the connection to the component's own state, for the strip, and to the
 * store, for other code. A change of that state sets off a second effect, which decides whether a
 * return is worth telling and for how long.
 */
import { useEffect, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { AboveBar, useFootRoom } from '@/components';
import { useAppDispatch } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';
import { updateNetworkConnectionFlagToStore } from '@/features/account';
import { appState } from '@/platform/appState';
import { network } from '@/platform/network';

/** A start begins with reports about the connection: they are no return to the network. */
const READY_AFTER_MS = 6000;
const ONLINE_BAR_MS = 3000;

/** Tells when the connection is lost and when it is back, in a strip below the screens, its children. */
export function Network({ children }: { children: ReactNode }) {
  const dispatch = useAppDispatch();
  const room = useFootRoom();
  const [isConnected, setIsConnected] = useState<boolean>();
  const [isBack, setIsBack] = useState(false);
  const isReady = useRef(false);

  useEffect(() => {
    // A ref, since the end of the wait needs no new drawing.
    const timer = setTimeout(() => (isReady.current = true), READY_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);

  useEffect(
    () =>
      network.subscribe((state) => {
        setIsConnected(state.isConnected);
        dispatch(updateNetworkConnectionFlagToStore(state.isConnected));
      }),
    [dispatch],
  );

  useEffect(() => {
    // Until the first report nothing is known, so neither strip shows.
    if (isConnected === undefined) return;
    // With a loss at 10 s and a return at 20 s, the strip says so until 23 s. A return at 4 s
    // falls within the first 6 s and isn't told.
    setIsBack(isConnected && isReady.current);
    const timer = setTimeout(() => setIsBack(false), ONLINE_BAR_MS);
    return () => clearTimeout(timer);
  }, [isConnected]);

  const isOffline = isConnected === false;
  // A loss shows in any app state, a return just while the app is active.
  const isShown = isOffline || (isBack && appState.current() === 'active');
  return (
    <>
      <View style={styles.screens}>
        <AboveBar isBarShown={isShown}>{children}</AboveBar>
      </View>
      {isShown && (
        <View
          accessibilityLiveRegion="polite"
          style={[
            styles.bar,
            { paddingBottom: 4 + room },
            { backgroundColor: isOffline ? appColors.mandy : appColors.shamrockGreen },
          ]}
        >
          <Text style={[globalStyles.defaultText, styles.text]}>
            {isOffline ? appStrings.noconnection : appStrings.backonline}
          </Text>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  screens: { flex: 1 },
  bar: { width: '100%', paddingTop: 4 },
  text: { color: appColors.white, textAlign: 'center' },
});
