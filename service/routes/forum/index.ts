/*
 * Joins the post routes and the comment routes into one list, posts first.
 */
import type { Route } from '../../frame';

import { commentRoutes } from './comments';
import { postRoutes } from './posts';

export const forumRoutes: Route[] = [...postRoutes, ...commentRoutes];
