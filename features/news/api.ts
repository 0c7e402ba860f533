/*
 * Reads short videos and their comments and saves likes, through endpoints added to the shared
 * appApi. Entries that arrive pass through fitEntry into a read begun for reelShape, and comments
 * are cached under the 'rb-comments' tag, which a saved activity makes stale. A like goes to the
 * service first. Only when that succeeds is the store changed, and the state after that change is
 * then noted under the same reelShape.
 */
import { appApi } from '@/core/api';
import { apiEndpoints } from '@/core/endpoints';
import { recordErrorHandler } from '@/core/errors';
import { beginRead, noteSaved, withFailureText } from '@/core/requests';
import type { AppThunk } from '@/core/state';

import { updateLikeDisLike } from './actionTypes';
import { describeActivity } from './describeActivity';
import { fitEntry, reelCommentShape, reelShape } from './shapes';
import type { FeedEntry, RavkoByte, RavkoByteActivity, RavkoByteComment } from './types';

/** Begins a read of entries, and makes them whole when they come. */
function beginEntries() {
  // This runs while a request is being built, so the read has begun before the reply is there.
  // Moved into the returned function, it would begin only once the reply had come.
  const bringUpToDate = beginRead(reelShape);
  return (reply: unknown) => bringUpToDate((reply as FeedEntry[]).map(fitEntry));
}

/** Requests of the short videos. `reducer.ts` keeps what they bring. */
export const ravkoBytesApiSlice = appApi.injectEndpoints({
  endpoints: (build) => ({
    getRavkoBytes: build.mutation<FeedEntry[], { pageNum?: number; pageSize?: number }>({
      // A mutation, so RTK Query sends it at each trigger and doesn't answer a repeated page from
      // its cache.
      query: ({ pageNum = 1, pageSize = 4 }) => ({
        url: `${apiEndpoints.getRavkoBytesUrl}?&pageNum=${pageNum}&pageSize=${pageSize}`,
        expects: 'list',
        read: beginEntries(),
      }),
    }),
    saveRavkoByteUserActivity: build.mutation<unknown, RavkoByteActivity>({
      // A like is sent through this endpoint too, so it also makes the cached comments stale, not
      // just a new comment.
      query: (activity) => ({
        url: apiEndpoints.saveRavkoByteActivityByMediaIdUrl,
        method: 'POST',
        body: activity,
      }),
      invalidatesTags: ['rb-comments'],
    }),
    getRavkoByteCommentsByMediaId: build.query<
      RavkoByteComment[],
      { mediaId: string; pageNum?: number; pageSize?: number }
    >({
      query: ({ mediaId, pageNum = 1, pageSize = 10 }) => ({
        url: apiEndpoints.getRavkoByteCommentsByMediaIdUrl,
        query: { mediaId, activityType: 'COMMENT', pageNum, pageSize },
        shape: reelCommentShape,
      }),
      providesTags: ['rb-comments'],
    }),
    /** An id that the service doesn't know brings an empty record. */
    getRavkoByteByMediaId: build.query<Partial<RavkoByte>, { mediaId?: string }>({
      query: ({ mediaId }) => {
        const readEntries = beginEntries();
        return {
          url: apiEndpoints.getRavkoByteByMediaIdUrl,
          query: { mediaid: mediaId ?? '' },
          expects: 'record',
          // readEntries takes a list, so the record goes in as a list of one and comes back from
          // index 0. An empty record skips this and stays {}, so callers must expect the fields to
          // be absent.
          read: (entry) => (Object.keys(entry as RavkoByte).length ? readEntries([entry])[0] : {}),
        };
      },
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
    // With only mediaId given, the query falls back to page 1 with 10 comments. forceRefetch goes
    // past a cached answer. The call also subscribes to the cache entry, which would be kept for
    // good without the unsubscribe below, run after success and failure alike.
    const call = dispatch(
      getRavkoByteCommentsByMediaId.initiate({ mediaId }, { forceRefetch: true }),
    );
    return call.unwrap().finally(call.unsubscribe);
  };

/** Tells the service that she likes a short video, or that she takes it back. */
export const likeReel =
  (mediaId: string, isLiked: boolean): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    withFailureText('errorboundaryinappnotification', async () => {
      const activity: RavkoByteActivity = {
        activityType: isLiked ? 'CLAP' : 'UNCLAP',
        mediaId,
        userId: getState().auth.userId ?? '',
        comments: null,
      };
      const { saveRavkoByteUserActivity } = ravkoBytesApiSlice.endpoints;
      try {
        // unwrap turns a failed save into a throw; without it the catch would be skipped and the
        // like shown as saved. The error is thrown on after recording, so that withFailureText
        // gets it too.
        await dispatch(saveRavkoByteUserActivity.initiate(activity, { track: false })).unwrap();
      } catch (error) {
        recordErrorHandler(error, describeActivity('Like', activity));
        throw error;
      }
      dispatch(updateLikeDisLike(activity));
      // Read after the dispatch, so that activityStats are those the reducer left. A video that
      // the store doesn't hold has no stats to note, and its like is saved all the same.
      const reel = getState().ravkoBytes.bytes[mediaId] as RavkoByte | undefined;
      if (!reel) return;
      const { activityStats } = reel;
      noteSaved<RavkoByte>(reelShape, { id: mediaId, isLiked, activityStats });
    });
