import { NavigationContext } from '@react-navigation/native';
import { useMemo, type ComponentType } from 'react';

import { ErrorBoundary, lazyComponent } from '@/components';
import { useLanguage } from '@/core/strings';

import { ownMoves, type AnyNavigation } from './ownMoves';

// A route gives its own parameters to its own screen; the table can't tell them apart.

export type AnyScreen = ComponentType<any>;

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
      </NavigationContext>
    );
  };
}
