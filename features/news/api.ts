import { appApi } from '@/core/api';
import { apiEndpoints } from '@/core/endpoints';

import type { RavkoByte } from './types';

/** Requests of the short videos. `reducer.ts` keeps what they bring. */
export const ravkoBytesApiSlice = appApi.injectEndpoints({
  endpoints: (build) => ({
    getRavkoBytes: build.mutation<RavkoByte[], { pageNum?: number; pageSize?: number }>({
      query: ({ pageNum = 1, pageSize = 4 }) => ({
        url: `${apiEndpoints.getRavkoBytesUrl}?&pageNum=${pageNum}&pageSize=${pageSize}`,
        expects: 'list',
      }),
    }),
  }),
});

export const { useGetRavkoBytesMutation } = ravkoBytesApiSlice;
