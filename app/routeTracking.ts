import { logEventsIntoExternalSource } from '@/core/analytics';
import { navigationRef, routeNameRef } from '@/core/navigation';
import { startAndForget } from '@/core/requests';
import { routePaths } from '@/navigation';
import { analytics } from '@/platform/firebase';
import { uxcam } from '@/platform/uxcam';

let firstRoute: string | undefined;

const getCurrentRoute = () => navigationRef.current?.getCurrentRoute();

/** Called when the container is ready: its first screen is no change. */
export function noteFirstRoute(): void {
  firstRoute = getCurrentRoute()?.name;
}

/** The navigators below the first one report themselves one by one until a screen is reached. */
const isStillFirst = (name: string) =>
  firstRoute !== undefined &&
  (name === firstRoute || Boolean(routePaths[name]?.includes(firstRoute)));

/** Tells the outside services of every change of screen. */
export function onNavigationStageChangeHandler(): void {
  const route = getCurrentRoute();
  const previousName = routeNameRef.current ?? '';
  const name = route?.name ?? '';
  if (!previousName && isStillFirst(name)) {
    firstRoute = name;
    return;
  }
  routeNameRef.current = name;
  if (name === previousName) return;
  try {
    uxcam.tagScreenName(name);
    startAndForget(analytics.logScreenView({ screen_class: name, screen_name: name }));
    startAndForget(
      logEventsIntoExternalSource(
        'screen_navigation',
        null,
        name,
        `${previousName}/${name}`,
        null,
        route?.params ?? {},
      ),
    );
  } catch {
    // Moving on matters more than its record.
  }
}
