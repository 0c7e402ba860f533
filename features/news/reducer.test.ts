/*
 * Tests the short video feed through a real store and the real endpoints; only fetch is replaced.
 * Each test builds its own store with start(), feeds answers in through read(), and looks at the
 * entries and at the order in which they would be drawn. Covered are the order of the feed, likes
 * that cross with a page, the count of likes and the gathering of comments.
 */
import { configureStore } from '@reduxjs/toolkit';

import { appApi } from '@/core/api';
import { setStoreAccess } from '@/core/state';

import { likeReel, ravkoBytesApiSlice } from './api';
import { ravkoBytesReducer } from './reducer';
import { getLinkedId, startFeedAt } from './reels';
import { canBeDrawn, getFeed, listComments } from './selectors';
import type { HeldEntry } from './types';

const { endpoints } = ravkoBytesApiSlice;

/**
 * What the replaced fetch answers next. It is shared, so a read must be awaited before the next
 * one sets it.
 */
let reply: unknown;

// Set before each test, because the test of crossing answers puts in a fetch of its own. A new
// Response is made per call, as a body can be read only once.
beforeEach(() => {
  globalThis.fetch = async () => new Response(JSON.stringify(reply));
});

/**
 * A new store also means an empty request cache, so nothing read in one test answers another.
 */
function start() {
  const store = configureStore({
    reducer: {
      auth: () => ({ userId: 'u1', accessToken: 't' }),
      appApi: appApi.reducer,
      ravkoBytes: ravkoBytesReducer,
    },
    middleware: (standard) => standard().concat(appApi.middleware),
    // Without batching, subscribers hear of each change at once instead of a little later.
    enhancers: (standard) => standard({ autoBatch: false }),
  });
  // Lets code that reads the state outside a component find this store, so it comes before the
  // first dispatch.
  setStoreAccess(store as never);

  const dispatch = store.dispatch as any;
  return {
    dispatch,
    entry: (id: string) => store.getState().ravkoBytes.bytes[id] as HeldEntry & { title: string },
    // Goes through the same selectors as the feed, so entries that can't be drawn are missing here
    // though they are held.
    ids: () =>
      getFeed(store.getState() as never)
        .filter(canBeDrawn)
        .map(({ id }) => id),
    read: async (
      endpoint: { initiate: (...args: never[]) => unknown },
      args: object,
      answer: unknown,
    ) => {
      reply = answer;
      // The tests ask the same question repeatedly, and without forceRefetch the second time would
      // be answered from the cache.
      await dispatch(
        (endpoint.initiate as (args: object, options: object) => unknown)(args, {
          forceRefetch: true,
        }),
      );
    },
  };
}

/**
 * An undefined count vanishes in JSON.stringify, so such a reel arrives without any likes.
 */
const reel = (id: string, likes?: unknown) => ({
  id,
  title: `Reel ${id}`,
  contentProps: { source: 'youtube' },
  activityStats: { likes },
});

test('pages, a pressed reel and a linked one keep the order of the feed', async () => {
  const { dispatch, ids, entry, read } = start();
  // Whole numbers, which an object would sort.
  await read(endpoints.getRavkoBytes, {}, [
    reel('30'),
    reel('7'),
    { id: '8', title: 'No video' },
    reel('12'),
  ]);
  // The 7 comes again: it takes the new title but stays second, and only 5 joins the end.
  await read(endpoints.getRavkoBytes, {}, [{ ...reel('7'), title: 'Newer' }, reel('5')]);
  expect(ids()).toEqual(['30', '7', '12', '5']);
  expect(entry('7').title).toBe('Newer');

  // The pressed reel moves to the front, and the others keep their order behind it.
  await dispatch(startFeedAt({ navigatedFrom: 'RavkoPranel', rpVideoData: { id: '12' } }));
  expect(ids()).toEqual(['12', '30', '7', '5']);

  // A link with an unusable videoId gives no linked id and leaves the feed as it was.
  const broken = { navigatedFrom: 'deeplink', rpVideoData: { id: 'x', videoId: "'});alert(1)//" } };
  await dispatch(startFeedAt(broken));
  expect(getLinkedId(broken)).toBeUndefined();
  expect(ids()).toEqual(['12', '30', '7', '5']);

  const videoId = 'a1B2c3D4e5F';
  // A usable link starts a new feed: the earlier reels are gone, and 30 is there at the end only
  // because it is read again. The empty answer leaves the placeholder titled 'unknown'; the full
  // one replaces it in its place.
  await dispatch(startFeedAt({ navigatedFrom: 'deeplink', rpVideoData: { id: 'x', videoId } }));
  await read(endpoints.getRavkoBytes, {}, [reel('30')]);
  await read(endpoints.getRavkoByteByMediaId, { mediaId: 'x' }, {});
  expect(entry('x').title).toBe('unknown');
  await read(endpoints.getRavkoByteByMediaId, { mediaId: 'x' }, reel('x'));
  expect(entry('x').title).toBe('Reel x');
  expect(ids()).toEqual(['x', '30']);
});

// Both cases begin with 5 likes and must end with 6. In the first, an older page still says 5 and
// not liked; in the second, the page already says 6, and the like must not make it 7.
test.each([
  ['was read before it', ['like', 'page'], { ...reel('a', 5), isLiked: false }],
  ['tells of it first', ['page', 'like'], { ...reel('a', 6), isLiked: true }],
] as const)('her like is counted once when a page %s', async (_when, order, page) => {
  const { dispatch, entry, read } = start();
  await read(endpoints.getRavkoBytes, {}, [reel('a', 5)]);
  // Holds the means to answer each request, so the test decides which comes back first.
  const answers: Record<string, () => void> = {};
  globalThis.fetch = ((url: string) =>
    new Promise((resolve) => {
      const isLike = url.endsWith('activities');
      answers[isLike ? 'like' : 'page'] = () =>
        resolve(new Response(JSON.stringify(isLike ? {} : [page])));
    })) as typeof fetch;
  const calls = {
    page: dispatch(endpoints.getRavkoBytes.initiate({})),
    like: dispatch(likeReel('a', true)),
  };
  // Gives both requests time to reach fetch; before that there would be nothing in answers to
  // call.
  await new Promise(setImmediate);
  for (const name of order) {
    answers[name]!();
    // Waits until one answer has been dealt with before the next is given, or the order would not
    // be certain.
    await calls[name];
  }
  expect(entry('a')).toMatchObject({ isLiked: true, activityStats: { likes: 6 } });
});

// A missing count has to be taken as 0 to become 1, 7 goes down to 6, and 0 stays 0 instead of
// falling to -1.
test.each([
  ['a first like', { likes: undefined, isLiked: false }, 1],
  ['a like taken back', { likes: 7, isLiked: true }, 6],
  ['one that was never counted', { likes: 0, isLiked: true }, 0],
])('%s: %j becomes %s', async (_what, { likes, isLiked }, after) => {
  const { dispatch, entry, read } = start();
  await read(endpoints.getRavkoBytes, {}, [{ ...reel('a', likes), isLiked }]);
  await dispatch(likeReel('a', !isLiked));
  expect(entry('a')).toMatchObject({ isLiked: !isLiked, activityStats: { likes: after } });
});

test('comments gather under their reel until an empty page ends them', async () => {
  const { entry, ids, read } = start();
  const comment = (id: string, updatedOn: string) => ({
    id,
    mediaId: 'b',
    comments: id,
    updatedOn,
  });
  const page = endpoints.getRavkoByteCommentsByMediaId;
  await read(page, { mediaId: 'b', pageNum: 1 }, [
    comment('1', '2026-01-01'),
    comment('2', '2026-01-03'),
  ]);
  // A null in a page must neither break the reading nor show up as a comment.
  await read(page, { mediaId: 'b', pageNum: 2 }, [null]);
  await read(page, { mediaId: 'b', pageNum: 2 }, []);
  expect(entry('b').comments?.isEndReached).toBe(true);
  // A page with a comment opens the end again and adds to those held. The list goes by date,
  // newest first: 2, 3, 1, not by id.
  await read(page, { mediaId: 'b', pageNum: 1 }, [comment('3', '2026-01-02')]);
  expect(entry('b').comments?.isEndReached).toBe(false);
  expect(listComments(entry('b').comments).map(({ id }) => id)).toEqual(['2', '3', '1']);
  // Nothing but its comments is known of it.
  expect(ids()).toEqual([]);
});
