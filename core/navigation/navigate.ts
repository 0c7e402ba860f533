import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';

import { isNavigator, resolveTarget, type RoutePaths } from './resolve';

/** The navigation container, from the moment it is drawn. The app navigator hands it over. */
export const navigationRef: { current: NavigationContainerRef<ParamListBase> | null } = {
  current: null,
};

/** True while the container can be used. Set by the app navigator. */
export const isReadyRef: { current: boolean } = { current: false };

/** Name of the route last seen at a route change; the first screen shown is not in it. */
export const routeNameRef: { current: string | undefined } = { current: undefined };

let routePaths: RoutePaths = {};

/** Called once at start with the way down to every route. */
export function registerRoutePaths(paths: RoutePaths) {
  routePaths = paths;
}

/**
 * Opens a screen by its bare name from anywhere, wherever in the tree it stands. Before the
 * container is ready, or after it is gone, it does nothing: whoever must not lose a navigation
 * parks it.
 */
export function navigate(route: string, params?: object) {
  const container = navigationRef.current;
  if (!isReadyRef.current || !container) return;
  const target = resolveTarget(container.getRootState(), routePaths, route, params);
  container.navigate(target.name, target.params, { pop: target.pop });
}

/** Names the open screen, each time that it is opened anew; nothing while its navigators are being drawn. */
export function getOpenScreen(): string | undefined {
  const route = navigationRef.current?.getCurrentRoute();
  return route && !isNavigator(routePaths, route.name) ? route.key : undefined;
}
