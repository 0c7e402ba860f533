import type { AppThunk } from '@/core/state';
import { fetchPostsApi } from '@/features/forum';

import type { FilterData } from '../types';

/** Loads the first page of the forum's feed under a filter. Fails when another load overtakes it. */
export const loadFirstPosts =
  (
    filter: FilterData,
    {
      isUserPostsRequired,
      filterApplied,
    }: Record<'isUserPostsRequired' | 'filterApplied', boolean>,
  ): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const posts = await dispatch(
      fetchPostsApi(
        1,
        getState().auth.appSettings.ravkoPranelPageSize,
        filter.filteredCropZud,
        filter.yourPosts,
        filter.mostViewedPosts,
        filter.unsolved,
        filter.nearBy,
        filter.filteredLanguages,
        '',
        isUserPostsRequired,
        filterApplied,
      ),
    );
    if (!posts) throw new Error('The feed was loaded anew meanwhile');
  };
