import { createRouteStack } from './RouteStack';
import { userRoutes } from './routes';

/** What a farmer sees until she has signed in. */
export const UserStackNavigator = createRouteStack(userRoutes);
