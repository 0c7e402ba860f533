/*
 * Joins the route lists of the feature modules into one array, in the order of the spreads. Each
 * module owns its paths, and its routes belong to `routes` only once it is spread here.
 */
import type { Route } from '../frame';

import { buyingRoutes } from './checkout';
import { buySellRoutes } from './buySell';
import { cropRoutes } from './crop';
import { forumRoutes } from './forum';
import { identityRoutes } from './identity';
import { loansRoutes } from './loans';
import { nativeServiceRoutes } from './nativeService';
import { streamRoutes } from './stream';
import { shopRoutes } from './shop';
import { textToSpeechRoutes } from './textToSpeech';

export const routes: Route[] = [
  ...identityRoutes,
  ...cropRoutes,
  ...nativeServiceRoutes,
  ...shopRoutes,
  ...buyingRoutes,
  ...forumRoutes,
  ...buySellRoutes,
  ...streamRoutes,
  ...textToSpeechRoutes,
  ...loansRoutes,
];
