import { appApi } from '@/core/api';
import { apiEndpoints } from '@/core/endpoints';
import type { Shape } from '@/core/requests';

/** A crop that the feed can be limited to. */
export interface CropChip {
  id: string;
  name: string;
}

const chipShape: Shape<CropChip> = { id: '', name: '' };

/** The forum's part of the request cache. */
export const ravkoPranelApiSlice = appApi.injectEndpoints({
  endpoints: (build) => ({
    getRpChipsFilter: build.query<
      CropChip[],
      /** The language of the names is told in a header; here it keeps the answers apart. */
      { userId?: string | null; language?: string }
    >({
      query: ({ userId }) => ({
        url: apiEndpoints.getRPFiltersUrl,
        query: { userId: userId ?? null },
        shape: chipShape,
      }),
    }),
  }),
});

export const { useGetRpChipsFilterQuery } = ravkoPranelApiSlice;
