import { createSelector } from '@reduxjs/toolkit';

import { useAppSelector, type RootState } from '@/core/state';

import type { FeedEntry, HeldEntry, RavkoByte, RavkoByteComment, RavkoByteComments } from './types';

export const getRavkoBytesData = ({ ravkoBytes }: RootState) => ravkoBytes.bytes;
export const useGetRavkoBytesData = () => useAppSelector(getRavkoBytesData);

export const getRavkoByteCommentsData =
  (mediaId: string) =>
  ({ ravkoBytes }: RootState): RavkoByteComments | undefined =>
    ravkoBytes.bytes[mediaId]?.comments;
export const useGetRavkoByteCommentsData = ({ mediaId }: { mediaId: string }) =>
  useAppSelector(getRavkoByteCommentsData(mediaId));

/** The entries as the feed shows them. One of which only a like or comments are known is left out. */
export const getFeed = createSelector(
  ({ ravkoBytes }: RootState) => ravkoBytes,
  ({ bytes, order }): HeldEntry[] =>
    order.flatMap((id) => (bytes[id]?.id === undefined ? [] : [bytes[id]])),
);

/** An entry that plays, and not one of the cards between. */
export const isReel = (entry: FeedEntry): entry is RavkoByte =>
  'contentProps' in entry && entry.contentProps?.source === 'youtube';

/** The newest first, so that what the farmer has just written is in sight. */
export const listComments = (comments: RavkoByteComments = {}): RavkoByteComment[] =>
  Object.values(comments)
    .filter((comment) => typeof comment === 'object')
    .sort((one, other) => other.updatedOn.localeCompare(one.updatedOn));
