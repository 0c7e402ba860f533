import type { Route } from '../../frame';

import { bannerRoutes } from './banners';
import { storeHomeRoutes } from './home';
import { productRoutes } from './products';
import { webStoreRoutes } from './webStore';
import { wishlistRoutes } from './wishlist';

/** The store's catalogue, and what the other screens show of it. */
export const shopRoutes: Route[] = [
  ...bannerRoutes,
  ...storeHomeRoutes,
  ...productRoutes,
  ...wishlistRoutes,
  ...webStoreRoutes,
];
