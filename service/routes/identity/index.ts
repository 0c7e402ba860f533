/*
 * Joins the route lists of the identity area into one array, sign-in first and legal pages last,
 * with the order inside each list kept.
 */
import type { Route } from '../../frame';

import { accountRoutes } from './account';
import { alertRoutes } from './alerts';
import { communityRoutes } from './community';
import { configurationRoutes } from './configuration';
import { legalRoutes } from './legal';
import { sharedRoutes } from './shared';
import { signInRoutes } from './signIn';

export const identityRoutes: Route[] = [
  ...signInRoutes,
  ...configurationRoutes,
  ...accountRoutes,
  ...communityRoutes,
  ...alertRoutes,
  ...sharedRoutes,
  ...legalRoutes,
];
