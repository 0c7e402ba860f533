import { NavigationContext } from '@react-navigation/native';
import { useEffect, useMemo, useState, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import { ErrorBoundary, lazyComponent } from '@/components';
import { useLanguage } from '@/core/strings';

import { ownMoves, type AnyNavigation } from './ownMoves';

// A route gives its own parameters to its own screen; the table can't tell them apart.

export type AnyScreen = ComponentType<any>;

/** The second tap of a double tap comes within this time. */
const DOUBLE_TAP_MS = 300;

/** Lies over a new screen, so that the tap that opened it, made twice, presses nothing there. */
function SecondTapShield() {
  const [isUp, setIsUp] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsUp(false), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, []);
  return isUp && <View style={StyleSheet.absoluteFill} />;
}

/** A screen whose code is loaded when it is first opened. One that fails leaves the app standing. */
export function lazyScreen(load: () => Promise<{ default: AnyScreen }>): AnyScreen {
  const Content: AnyScreen = lazyComponent(load);

  return function LazyScreen(props: { navigation: AnyNavigation }) {
    const navigation = useMemo(() => ownMoves(props.navigation), [props.navigation]);
    // Screens that stay open beneath the choice of another language follow it.
    useLanguage();
    return (
      <NavigationContext value={navigation}>
        <ErrorBoundary>
          <Content {...props} navigation={navigation} />
        </ErrorBoundary>
        <SecondTapShield />
      </NavigationContext>
    );
  };
}
