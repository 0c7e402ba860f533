import type { Route } from '../../frame';

import { addressRoutes } from './addresses';
import { checkoutRoutes } from './checkout';
import { orderRoutes } from './orders';

/** From the farmer's addresses to the order on its way. */
export const buyingRoutes: Route[] = [...addressRoutes, ...checkoutRoutes, ...orderRoutes];
