/*
 * Serves short videos page by page or singly, with their comments, and records what a user does to
 * them. A like is kept as a pair of user and video in one set, while the count stands on the reel
 * itself, so keepActivity has to move both together. toEntry fills isLiked for the asking user in
 * a copy, which leaves the shared entry untouched.
 */
import { randomUUID } from 'node:crypto';

import type { FeedEntry } from '@/features/news/types';

import { refusal, type Call, type Route } from '../frame';
import { takePage } from '../paging';

function keepActivity({ state: { shortVideos }, body, user }: Call) {
  const { activityType, mediaId, comments } = body;
  const reel = shortVideos.reels.get(String(mediaId));
  if (!reel) throw refusal(404, 'There is no such video');
  if (activityType === 'COMMENT') {
    // Newest comes first. The reel needs a list here beforehand, even if it is empty.
    shortVideos.comments.get(reel.id)!.unshift({
      id: `c-${randomUUID()}`,
      mediaId: reel.id,
      comments: String(comments),
      publisherName: [user.firstName, user.lastName].filter(Boolean).join(' '),
      publisherImageUrl: user.profilePic,
      updatedOn: new Date().toISOString(),
    });
  } else {
    const { likes } = shortVideos;
    const like = `${user.id} ${reel.id}`;
    // The change in size is what counts: a first CLAP adds 1, a repeated one 0, and taking a like
    // back gives -1.
    const before = likes.size;
    // Whatever is neither COMMENT nor CLAP takes the like back.
    if (activityType === 'CLAP') likes.add(like);
    else likes.delete(like);
    reel.activityStats.likes += likes.size - before;
  }
  return {};
}

/** As this user is to see it. */
const toEntry = <Entry extends FeedEntry>({ state, user }: Call, entry: Entry): Entry =>
  'isLiked' in entry
    ? { ...entry, isLiked: state.shortVideos.likes.has(`${user.id} ${entry.id}`) }
    : entry;

const bytes = 'stream/api/media/ravko/bytes';

export const streamRoutes: Route[] = [
  {
    method: 'GET',
    path: bytes,
    requires: { query: ['pageNum', 'pageSize'] },
    reply: (call) =>
      takePage(call.state.shortVideos.feed, call.query).map((entry) => toEntry(call, entry)),
  },
  {
    method: 'GET',
    path: `${bytes}/mediaid`,
    requires: { query: ['mediaid'] },
    // An unknown id gets an empty object, not a refusal.
    reply: (call) => {
      const reel = call.state.shortVideos.reels.get(call.query.mediaid!);
      return reel ? toEntry(call, reel) : {};
    },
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
