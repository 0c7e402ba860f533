import { appApi } from '@/core/api';
import { apiEndpoints } from '@/core/endpoints';
import { fit } from '@/core/requests';
import type { AppThunk } from '@/core/state';

import { updateLikeDisLike } from './actionTypes';
import { fitEntry, reelCommentShape } from './shapes';
import type { FeedEntry, RavkoByte, RavkoByteActivity, RavkoByteComment } from './types';

const opposites = { CLAP: 'UNCLAP', UNCLAP: 'CLAP', COMMENT: 'COMMENT' } as const;

/** Requests of the short videos. `reducer.ts` keeps what they bring. */
export const ravkoBytesApiSlice = appApi.injectEndpoints({
  endpoints: (build) => ({
    getRavkoBytes: build.mutation<FeedEntry[], { pageNum?: number; pageSize?: number }>({
      query: ({ pageNum = 1, pageSize = 4 }) => ({
        url: `${apiEndpoints.getRavkoBytesUrl}?&pageNum=${pageNum}&pageSize=${pageSize}`,
        expects: 'list',
      }),
      transformResponse: (entries: FeedEntry[]) => entries.map(fitEntry),
    }),
    /** A like is shown at once, and taken back when it can't be sent. */
    saveRavkoByteUserActivity: build.mutation<unknown, RavkoByteActivity>({
      query: (activity) => ({
        url: apiEndpoints.saveRavkoByteActivityByMediaIdUrl,
        method: 'POST',
        body: activity,
      }),
      invalidatesTags: ['rb-comments'],
      async onQueryStarted({ activityType, mediaId }, { dispatch, queryFulfilled }) {
        dispatch(updateLikeDisLike({ activityType, mediaId }));
        try {
          await queryFulfilled;
        } catch {
          dispatch(updateLikeDisLike({ activityType: opposites[activityType], mediaId }));
        }
      },
    }),
    getRavkoByteCommentsByMediaId: build.query<
      RavkoByteComment[],
      { mediaId: string; pageNum?: number; pageSize?: number }
    >({
      query: ({ mediaId, pageNum = 1, pageSize = 10 }) => ({
        url: apiEndpoints.getRavkoByteCommentsByMediaIdUrl,
        query: { mediaId, activityType: 'COMMENT', pageNum, pageSize },
        expects: 'list',
      }),
      transformResponse: (comments) => fit<RavkoByteComment[]>([reelCommentShape], comments),
      providesTags: ['rb-comments'],
    }),
    /** An id that the service doesn't know brings an empty record. */
    getRavkoByteByMediaId: build.query<Partial<RavkoByte>, { mediaId?: string }>({
      query: ({ mediaId }) => ({
        url: apiEndpoints.getRavkoByteByMediaIdUrl,
        query: { mediaid: mediaId ?? '' },
        expects: 'record',
      }),
      transformResponse: (entry: RavkoByte) =>
        Object.keys(entry).length ? (fitEntry(entry) as RavkoByte) : {},
      keepUnusedDataFor: 2,
    }),
  }),
});

export const {
  useGetRavkoBytesMutation,
  useSaveRavkoByteUserActivityMutation,
  useGetRavkoByteCommentsByMediaIdQuery,
  useGetRavkoByteByMediaIdQuery,
} = ravkoBytesApiSlice;

/** The first page of a short video's comments, as the service has it now. */
export const readNewestComments =
  (mediaId: string): AppThunk<Promise<RavkoByteComment[]>> =>
  (dispatch) => {
    const { getRavkoByteCommentsByMediaId } = ravkoBytesApiSlice.endpoints;
    const call = dispatch(
      getRavkoByteCommentsByMediaId.initiate({ mediaId }, { forceRefetch: true }),
    );
    return call.unwrap().finally(call.unsubscribe);
  };
