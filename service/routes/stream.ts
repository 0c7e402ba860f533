import { randomUUID } from 'node:crypto';

import { refusal, type Call, type Route } from '../frame';
import { takePage } from '../paging';

function keepActivity({ state: { shortVideos }, body, user }: Call) {
  const { activityType, mediaId, comments } = body;
  const reel = shortVideos.reels.get(String(mediaId));
  if (!reel) throw refusal(404, 'There is no such video');
  if (activityType === 'COMMENT') {
    shortVideos.comments.get(reel.id)!.unshift({
      id: `c-${randomUUID()}`,
      mediaId: reel.id,
      comments: String(comments),
      publisherName: [user.firstName, user.lastName].filter(Boolean).join(' '),
      publisherImageUrl: user.profilePic,
      updatedOn: new Date().toISOString(),
    });
  } else {
    reel.activityStats.likes += activityType === 'CLAP' ? 1 : -1;
  }
  return {};
}

const bytes = 'stream/api/media/ravko/bytes';

export const streamRoutes: Route[] = [
  {
    method: 'GET',
    path: bytes,
    requires: { query: ['pageNum', 'pageSize'] },
    reply: ({ state, query }) => takePage(state.shortVideos.feed, query),
  },
  {
    method: 'GET',
    path: `${bytes}/mediaid`,
    requires: { query: ['mediaid'] },
    reply: ({ state, query }) => state.shortVideos.reels.get(query.mediaid!) ?? {},
  },
  {
    method: 'GET',
    path: 'stream/api/media/comments/by/mediaid',
    requires: { query: ['mediaId', 'activityType', 'pageNum', 'pageSize'] },
    reply: ({ state, query }) =>
      takePage(state.shortVideos.comments.get(query.mediaId!) ?? [], query),
  },
  {
    method: 'POST',
    path: `${bytes}/activities`,
    requires: { body: ['activityType', 'mediaId', 'userId'] },
    reply: keepActivity,
  },
];
