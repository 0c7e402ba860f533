import { navigate } from '@/core/navigation';

import type { AppRouteParams, RouteName } from './params';

/** The arguments that a route is opened with; none where it needs none. */
export type RouteArguments<Name extends RouteName> = undefined extends AppRouteParams[Name]
  ? [params?: AppRouteParams[Name]]
  : [params: AppRouteParams[Name]];

/**
 * Screens that a tab begins with. They are opened without another one beneath, and when one is open
 * already, what lies above it closes.
 */
const tabOfFirstScreen: { [Name in RouteName]?: RouteName } = {
  Home: 'HomeTab',
  Community: 'RavkoPranelTab',
  CropDoctorResults: 'CropDoctorTab',
  PlantDoctorIntro: 'CropDoctorTab',
  Buy: 'RavkoBazaarTab',
  VivuDavedHome: 'VivuDavedTab',
  Store: 'VivuDavedTab',
};

/** Opens a screen from outside of the screens; any other one of a tab gets the tab's first beneath. */
export function openAnyScreen(name: RouteName, params?: object) {
  const tab = tabOfFirstScreen[name];
  if (tab) navigate(tab, { screen: name, params, pop: true });
  else navigate(name, params);
}

/** The same with the parameters of one known route; a wrong one doesn't compile. */
export const openScreen = <Name extends RouteName>(
  name: Name,
  ...[params]: RouteArguments<Name>
): void => openAnyScreen(name, params);
