import { logEventsIntoExternalSource } from '@/core/analytics';
import { isNavigator, navigationRef, routeNameRef } from '@/core/navigation';
import { startAndForget } from '@/core/requests';
import { routePaths } from '@/navigation';
import { analytics } from '@/platform/firebase';
import { uxcam } from '@/platform/uxcam';

/** The screen that the container began with, until the farmer leaves it. */
let firstRoute: string | undefined;

const getCurrentRoute = () => navigationRef.current?.getCurrentRoute();

/** Called when the container is ready: its first screen is no change. */
export function noteFirstRoute(): void {
  firstRoute = getCurrentRoute()?.name;
}

/** A container that is ready with a navigator alone begins with that one's first screen. */
const isStillFirst = (name: string) =>
  firstRoute !== undefined &&
  (name === firstRoute || Boolean(routePaths[name]?.includes(firstRoute)));

/** Tells the outside services of every change of screen. */
export function onNavigationStageChangeHandler(): void {
  const route = getCurrentRoute();
  const previousName = routeNameRef.current ?? '';
  const name = route?.name ?? '';
  // It has only just been drawn: its own first screen follows in a moment.
  if (isNavigator(routePaths, name)) return;
  firstRoute = isStillFirst(name) ? name : undefined;
  if (firstRoute) return;
  routeNameRef.current = name;
  if (name === previousName) return;
  try {
    uxcam.tagScreenName(name);
    startAndForget(analytics.logScreenView({ screen_class: name, screen_name: name }));
    void logEventsIntoExternalSource(
      'screen_navigation',
      null,
      name,
      `${previousName}/${name}`,
      null,
      route?.params ?? {},
    );
  } catch {
    // Moving on matters more than its record.
  }
}
