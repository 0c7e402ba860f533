import type { AppThunk } from '@/core/state';
import { fetchPostsApi } from '@/features/forum';

import type { FilterData } from '../types';

/** Loads the first page of the forum's feed under a filter. */
export const loadFirstPosts =
  (
    filter: FilterData,
    {
      isUserPostsRequired,
      filterApplied,
    }: Record<'isUserPostsRequired' | 'filterApplied', boolean>,
  ): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    await dispatch(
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
  };
