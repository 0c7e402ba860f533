import type { AppThunk } from '@/core/state';
import { fetchPostsApi } from '@/features/forum';

import type { FilterData } from '../types';

/** Loads the first page of the forum's feed under a filter. False when another load has overtaken it. */
export const loadFirstPosts =
  (
    filter: FilterData,
    {
      isUserPostsRequired,
      filterApplied,
    }: Record<'isUserPostsRequired' | 'filterApplied', boolean>,
  ): AppThunk<Promise<boolean>> =>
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
    return !!posts;
  };
