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

/** An entry that plays, and not one of the cards between. */
export const isReel = (entry: FeedEntry): entry is RavkoByte =>
  'contentProps' in entry && entry.contentProps?.source === 'youtube';

const cards: unknown[] = [
  'news',
  'product-ad',
  'products-collection-ad',
] satisfies FeedEntry['type'][];

/** What the feed can't draw would be a black page: a video from elsewhere, a card of a new kind. */
export const canBeDrawn = (entry: HeldEntry): boolean =>
  isReel(entry) || cards.includes(entry.type);

/** The entries in their order. One of which only a like or comments are known is left out. */
export const getFeed = createSelector(
  ({ ravkoBytes }: RootState) => ravkoBytes,
  ({ bytes, order }): HeldEntry[] =>
    order.flatMap((id) => (bytes[id]?.id === undefined ? [] : [bytes[id]])),
);

/** The newest first, so that what the farmer has just written is in sight. */
export const listComments = (comments: RavkoByteComments = {}): RavkoByteComment[] =>
  Object.values(comments)
    .filter((comment) => typeof comment === 'object')
    .sort((one, other) => other.updatedOn.localeCompare(one.updatedOn));
