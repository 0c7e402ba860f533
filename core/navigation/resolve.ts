import type { NavigationState, PartialState } from '@react-navigation/native';

/**
 * For every route below the top: the routes that hold it, outermost first, such as
 * `Cart: ['MainStack', 'MainTabs', 'VivuDavedTab']`.
 */
export type RoutePaths = Readonly<Record<string, readonly string[]>>;

export interface NavigationTarget {
  name: string;
  params: object | undefined;
  /** Go back to the open instance instead of stacking a second one. */
  pop: boolean;
}

type AnyState = NavigationState | PartialState<NavigationState>;

/** Whether other routes stand in this one. */
export const isNavigator = (paths: RoutePaths, name: string) =>
  Object.values(paths).some((parents) => parents.includes(name));

/** Names that the framework can open by itself: those of the focused navigators, top to bottom. */
function reachableNames(rootState: AnyState | undefined): Set<string> {
  const names = new Set<string>();
  let state = rootState;
  while (state) {
    state.routeNames?.forEach((name) => names.add(name));
    state = state.routes[state.index ?? state.routes.length - 1]?.state;
  }
  return names;
}

/**
 * The framework opens a route by its bare name only in the focused navigators. For any other one
 * this finds the nearest navigator on the way down that is reachable and nests the rest of the way
 * in its parameters. The first screen of a stack entered so stays beneath, for the back button.
 */
export function resolveTarget(
  rootState: AnyState | undefined,
  paths: RoutePaths,
  route: string,
  params?: object,
): NavigationTarget {
  const reachable = reachableNames(rootState);
  const way = [...(paths[route] ?? []), route];
  const start = way.findLastIndex((name) => reachable.has(name));
  if (start < 0 || start === way.length - 1) {
    return { name: route, params, pop: isNavigator(paths, route) };
  }

  const nested = way.slice(start + 1).reduceRight<object | undefined>(
    (inner, screen) => ({
      screen,
      params: inner,
      initial: false,
      pop: isNavigator(paths, screen),
    }),
    params,
  );
  return { name: way[start]!, params: nested, pop: true };
}

/** How often Back leads to an earlier screen, down the open navigators. */
export function countBackSteps(state: AnyState | undefined): number {
  if (!state) return 0;
  const open = state.index ?? state.routes.length - 1;
  // Tabs and the side menu remember where the farmer was; a stack is its own history.
  const steps = state.history ? state.history.length - 1 : open;
  return steps + countBackSteps(state.routes[open]?.state);
}
