import { createTransform } from 'redux-persist';

import type { CommunityState } from './types';

/** What one part of the app asks of another concerns this run only. */
const flags = [
  'reloadPostsFlag',
  'resetPageIndexFlag',
  'initialPostsLoadFlag',
  'postsRefreshFlag',
  'postsScrollFlag',
] as const satisfies (keyof CommunityState)[];

/** Lists are saved as far as the first page: the next start shows it until it has loaded anew. */
const FIRST_PAGE = 10;
const pagedLists = ['posts', 'myPosts', 'personPosts', 'similarPosts'] as const;

/** How the `community` slice is saved: a clap must not make the phone write hundreds of posts. */
export const communitySaving = createTransform<CommunityState, Partial<CommunityState>>(
  (community) => {
    const saved: Partial<CommunityState> = { ...community };
    for (const flag of flags) delete saved[flag];
    for (const list of pagedLists) saved[list] = community[list].slice(0, FIRST_PAGE);
    return saved;
  },
  (saved) => saved as CommunityState,
  { whitelist: ['community'] },
);
