/*
 * Joins the route lists about crops into one and adds two routes of its own, for the crops by
 * category and for errors that the app reports.
 */
import type { Route } from '../../frame';
import { categorizedCrops } from '../../state/crops';

import { advisoryRoutes } from './advisory';
import { cropDoctorRoutes } from './cropDoctor';
import { mandiRoutes } from './mandi';
import { newsRoutes } from './news';
import { promotionRoutes } from './promotions';

export const cropRoutes: Route[] = [
  ...advisoryRoutes,
  ...cropDoctorRoutes,
  ...mandiRoutes,
  ...newsRoutes,
  ...promotionRoutes,
  {
    method: 'GET',
    path: 'crop/api/plant/get-categorize-crops',
    reply: ({ language }) => categorizedCrops(language),
  },
  {
    method: 'POST',
    path: 'crop/api/logerror/create-error-log',
    access: 'apiKey',
    requires: { query: ['message'] },
    // The message goes to the service's console and is not kept in the state.
    reply: ({ query }) => {
      console.warn(`The app reports an error: ${query.message}`);
      return {};
    },
  },
];
