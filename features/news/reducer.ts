/*
 * Holds the state of the news and of the short videos in two reducers. The first keeps lists that
 * grow page by page or are replaced by a refresh. The second keeps reels by id with a separate
 * order, and is fed by plain actions as well as by the answers of the api slice. Its helpers see
 * to it that an entry and its place in the order come into being together.
 */
import { createReducer, isAnyOf } from '@reduxjs/toolkit';

import { answersOf } from '@/core/api/answers';
import { LANGUAGE_CHANGED, USER_DATA_CLEARED } from '@/core/state/userData';

import * as actions from './actionTypes';
import type { ravkoBytesApiSlice } from './api';
import { isReel } from './selectors';
import type { FeedEntry, HeldEntry, RavkoBytesState, RavkoOmbrelState } from './types';

const initialState: RavkoOmbrelState = {
  latestVideos: [],
  blogs: [],
  latestNews: [],
  singleNewsData: null,
  tips: [],
  currentPlayVideoId: null,
  homeNews: [],
  homeVideos: [],
  tivoranLanguages: [],
};

/**
 * Held [a, b] and page [c] give [a, b, c], or just [c] on a refresh. Ids aren't compared.
 */
const joined = <Item>(held: Item[], page: Item[], refresh: boolean) =>
  refresh ? page : [...held, ...page];

/** News are the same for everybody, but not in every language. */
export const ravkoOmbrelReducer = createReducer(initialState, (builder) => {
  // In both builders the matchers stand after the cases, as Redux Toolkit demands.
  builder
    .addCase(actions.GET_LATEST_VIDEOS, (state, { payload }) => {
      state.latestVideos = joined(state.latestVideos, payload.latestVideosData, payload.refresh);
    })
    .addCase(actions.GET_BLOGS, (state, { payload }) => {
      state.blogs = joined(state.blogs, payload.blogsData.articles, payload.refresh);
    })
    .addCase(actions.GET_LATEST_NEWS, (state, { payload }) => {
      state.latestNews = joined(state.latestNews, payload.newsData, payload.refresh);
    })
    .addCase(actions.GET_TIPS, (state, { payload }) => {
      state.tips = joined(state.tips, payload.tipsData, payload.refresh);
    })
    .addCase(actions.GET_NEWS_BY_ID, (state, { payload }) => {
      state.singleNewsData = payload.newsData;
    })
    .addCase(actions.GET_SINGLE_NEWS, (state, { payload }) => {
      state.homeNews = payload.newsData;
    })
    .addCase(actions.GET_SINGLE_VIDEO, (state, { payload }) => {
      state.homeVideos = payload.videosData;
    })
    .addCase(actions.GET_TIVORAN_LANGUAGES, (state, { payload }) => {
      state.tivoranLanguages = payload.languagesData;
    })
    .addCase(actions.SET_CURRENT_PLAY_VIDEO_ID, (state, { payload }) => {
      // Null when the playing video was paused.
      state.currentPlayVideoId = payload.videoId;
    })
    // Who signs in next may read another language too.
    .addMatcher(isAnyOf(LANGUAGE_CHANGED, USER_DATA_CLEARED), (state) => {
      // Just these two lists are emptied; the rest of this state stays.
      state.latestNews = [];
      state.blogs = [];
    });
});

const answerTo = answersOf<typeof ravkoBytesApiSlice.endpoints>();

/**
 * Ids in order are strings. The order is kept apart because an object puts keys that are whole
 * numbers in rising order: 30, 7, 12 would become 7, 12, 30.
 */
const noBytes: RavkoBytesState = { bytes: {}, order: [] };

/** The entry of this id, a new one at the end if there is none. */
function entryOf(state: RavkoBytesState, mediaId: string | number): HeldEntry {
  // So 7 and '7' are the same entry.
  const id = String(mediaId);
  if (!state.order.includes(id)) state.order.push(id);
  // The new entry is empty, for instance when comments arrive before their reel. It is held, but
  // there is nothing to draw yet.
  return (state.bytes[id] ??= {} as HeldEntry);
}

/** A record that comes again keeps its place, and the comments in which she may be writing. */
function put(state: RavkoBytesState, id: string | number, entry: FeedEntry) {
  // Taken out before the entry is replaced, and put last into the new one, so the held values win
  // over those in the record. Likes aren't held back: they come from the new record.
  const { showComments, comments } = entryOf(state, id);
  state.bytes[id] = { ...entry, showComments, comments };
}

/** The entries carry the farmer's likes. */
export const ravkoBytesReducer = createReducer(noBytes, (builder) => {
  builder
    .addCase(USER_DATA_CLEARED, () => noBytes)
    .addCase(actions.clearRavkoBytes, () => noBytes)
    .addCase(actions.updateRavkoBytes, ({ order }, { payload: bytes, meta: { first } }) => {
      // A Set keeps the first place of an id. With first '12' and order 30, 7, 12 the result is
      // 12, 30, 7; new ids follow at the end.
      const ids = new Set([...(first ? [first] : []), ...order, ...Object.keys(bytes)]);
      // The given entries replace all that were held, so ids without one leave the order too.
      return { bytes, order: [...ids].filter((id) => bytes[id]) };
    })
    .addCase(actions.showHideComments, (state, { payload: { id, showComments = false } }) => {
      entryOf(state, id).showComments = showComments;
    })
    // The service has taken her like. A page that was read in between may have brought it already.
    .addCase(actions.updateLikeDisLike, (state, { payload: { activityType, mediaId } }) => {
      const reel = state.bytes[mediaId];
      const isLiked = activityType === 'CLAP';
      // A comment is no like, and a reel that isn't held has nothing to count. If the page already
      // brought 6 likes and her own among them, the last check stops it from becoming 7.
      if (activityType === 'COMMENT' || !reel || !isReel(reel) || reel.isLiked === isLiked) return;
      reel.isLiked = isLiked;
      // Never below zero: taking back a like that wasn't counted gives max(0, 0 - 1) = 0.
      reel.activityStats.likes = Math.max(0, reel.activityStats.likes + (isLiked ? 1 : -1));
    })
    // Whoever asked for a page, its entries join those that are there.
    .addMatcher(answerTo('getRavkoBytes'), (state, { payload }) => {
      for (const entry of payload) if (entry.id) put(state, entry.id, entry);
    })
    .addMatcher(answerTo('getRavkoByteByMediaId'), (state, { payload, meta }) => {
      // Filed under the id that was asked for, not the one in the answer. An empty answer leaves
      // what is held, such as the placeholder of a linked reel.
      const { mediaId } = meta.arg.originalArgs;
      if (mediaId && Object.keys(payload).length) put(state, mediaId, payload as FeedEntry);
    })
    .addMatcher(answerTo('getRavkoByteCommentsByMediaId'), (state, { payload, meta }) => {
      // An empty page names no reel, so the id comes from the question.
      const mediaId = payload[0]?.mediaId ?? meta.arg.originalArgs.mediaId;
      if (!mediaId) return;
      const entry = entryOf(state, mediaId);
      // The comments share one object with the mark for the end. Earlier ones stay, one with the
      // same id is replaced, and only an empty page sets the mark; the next page with content
      // takes it away.
      entry.comments = { ...entry.comments, isEndReached: payload.length === 0 };
      for (const comment of payload) if (comment.id) entry.comments[comment.id] = comment;
    });
});
