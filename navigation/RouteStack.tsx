/*
 * Turns one object of the route table into a native stack with a screen for each entry. Call
 * `createRouteStack` at module level, not in a render: each call makes a new navigator, and a
 * change of navigator drops the open screens. The component it returns hands its stack to a
 * `children` function, by which a caller adds screens of its own.
 */
import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ReactNode } from 'react';

import { useAppSelector } from '@/core/state';
import { appStrings, useLanguage } from '@/core/strings';
import { selectAdditionalSetting } from '@/features/account';

import { headerOptions } from './headers';
import { keepHiddenScreens } from './keepHiddenScreens';
import type { RouteTitle, ScreenRoute } from './routes';

// The table has checked names and parameters; from here on all routes are alike.
type AnyRoute = Omit<ScreenRoute, 'title' | 'id'> & {
  /**
   * A parameter of type `never` lets a function with any parameter type fit, at the price of a
   * cast at the call.
   */
  title?: string | ((params: never) => RouteTitle);
  /**
   * Tells apart screens of one route: navigating with an id that is already in the stack uses that
   * screen instead of adding another. It isn't asked where the route has no params.
   */
  id?: (params: never) => string | undefined;
};

/**
 * A string is a key, looked up in `appStrings` at each call; an object brings finished text. So `{
 * text: 'Tomato' }` gives 'Tomato', and a missing title gives ''.
 */
function readTitle({ title }: AnyRoute, params: object | undefined): string {
  const found = typeof title === 'function' ? title(params as never) : title;
  if (!found) return '';
  return typeof found === 'object'
    ? (found.text ?? '')
    : (appStrings[found as keyof typeof appStrings] as string);
}

const hasNativeStoreSetting = selectAdditionalSetting('enableNativeStore');

/** Makes the navigator of one object of the route table. */
export function createRouteStack(routes: object) {
  keepHiddenScreens();
  const Stack = createNativeStackNavigator<ParamListBase>();
  const entries = Object.entries(routes) as [string, AnyRoute][];

  /** `children` are routes that hold a navigator; they come first. */
  return function RouteStack({ children }: { children?: (stack: typeof Stack) => ReactNode }) {
    // The titles follow the language.
    useLanguage();
    const hasNativeStore = Boolean(useAppSelector(hasNativeStoreSetting));
    return (
      <Stack.Navigator>
        {children?.(Stack)}
        {entries.map(([name, entry]) => (
          <Stack.Screen
            key={name}
            name={name}
            component={entry.screen}
            getId={entry.id && (({ params }) => params && entry.id!(params as never))}
            options={({ route, navigation }) => ({
              ...headerOptions(entry.header, {
                title: readTitle(entry, route.params),
                route,
                navigation,
                hasNativeStore,
              }),
              animation: entry.animated === false ? 'none' : 'default',
              gestureEnabled: entry.backSwipe !== false,
            })}
          />
        ))}
      </Stack.Navigator>
    );
  };
}
