/*
 * Defines the actions that carry the news feature's data and choices to the store. The thunks
 * dispatch theirs once the service has answered, so a payload holds finished records. Only
 * updateRavkoBytes prepares its payload: called without arguments it carries an empty record, and
 * a `first` of 42 becomes "42" to match the string keys of the entries.
 */
import { createAction } from '@reduxjs/toolkit';

import type {
  BlogArticle,
  HeldEntry,
  NewsData,
  NewsId,
  RavkoByteActivity,
  TipsData,
  TivoranLanguage,
  VideoData,
} from './types';

// Lists; `refresh` marks a first page, which replaces the list
export const GET_LATEST_VIDEOS = createAction<{ latestVideosData: VideoData[]; refresh: boolean }>(
  'GET_LATEST_VIDEOS',
);
export const GET_BLOGS = createAction<{ blogsData: { articles: BlogArticle[] }; refresh: boolean }>(
  'GET_BLOGS',
);
export const GET_LATEST_NEWS = createAction<{ newsData: NewsData[]; refresh: boolean }>(
  'GET_LATEST_NEWS',
);
export const GET_TIPS = createAction<{ tipsData: TipsData[]; refresh: boolean }>('GET_TIPS');

/**
 * Carries one record, while GET_SINGLE_NEWS carries an array under the same field name, so their
 * payloads can't be exchanged.
 */
export const GET_NEWS_BY_ID = createAction<{ newsData: NewsData }>('GET_NEWS_BY_ID');
export const GET_SINGLE_NEWS = createAction<{ newsData: NewsData[] }>('GET_SINGLE_NEWS');
export const GET_SINGLE_VIDEO = createAction<{ videosData: VideoData[] }>('GET_SINGLE_VIDEO');
export const GET_TIVORAN_LANGUAGES = createAction<{ languagesData: TivoranLanguage[] }>(
  'GET_TIVORAN_LANGUAGES',
);
export const SET_CURRENT_PLAY_VIDEO_ID = createAction<{ videoId: NewsId | null }>(
  'SET_CURRENT_PLAY_VIDEO_ID',
);
/**
 * Has no payload: it tells that a view was reported, not which record was seen.
 */
export const UPDATE_TIVORAN_VIEWS = createAction('UPDATE_TIVORAN_VIEWS');
export const UPDATE_BLOGS_VIEWS = createAction('UPDATE_BLOGS_VIEWS');

// Short videos
/** Replaces all entries. Those that stay keep their order, but `first` comes before them. */
export const updateRavkoBytes = createAction(
  'ravkoBytes/updateRavkoBytes',
  (bytes: Record<string, HeldEntry> = {}, first?: string | number) => ({
    payload: bytes,
    // The service may count its entries.
    meta: { first: first === undefined ? undefined : String(first) },
  }),
);
export const showHideComments = createAction<{ id: string; showComments?: boolean }>(
  'ravkoBytes/showHideComments',
);
export const updateLikeDisLike = createAction<Pick<RavkoByteActivity, 'activityType' | 'mediaId'>>(
  'ravkoBytes/updateLikeDisLike',
);
export const clearRavkoBytes = createAction('ravkoBytes/clearRavkoBytes');
