/*
 * Asks the service for news, videos, tips, articles and languages, and reports views to it. Each
 * request runs inside withFailureText with the text key for its failure. The thunks dispatch only
 * after the awaited reply, so a request that fails leaves these parts of the store as they were.
 * Paged lists are both stored and returned, which lets a caller work with the page while the store
 * gathers the list.
 */
import { apiEndpoints } from '@/core/endpoints';
import { fit, request, requestList, withFailureText, type Shape } from '@/core/requests';
import type { AppThunk } from '@/core/state';

import {
  GET_BLOGS,
  GET_LATEST_NEWS,
  GET_LATEST_VIDEOS,
  GET_NEWS_BY_ID,
  GET_SINGLE_NEWS,
  GET_SINGLE_VIDEO,
  GET_TIPS,
  GET_TIVORAN_LANGUAGES,
  SET_CURRENT_PLAY_VIDEO_ID,
  UPDATE_BLOGS_VIEWS,
  UPDATE_TIVORAN_VIEWS,
} from './actionTypes';
import { blogShape, languageShape, newsShape, tipShape, videoShape } from './shapes';
import type { BlogArticle, NewsData, NewsId, TipsData, TivoranLanguage, VideoData } from './types';

/* The reads of lists store their page and resolve to its records. */

const version = '2.0';
/**
 * A missing page, 0 and 1 all count as the first and give true; 2 gives false, so that page
 * doesn't replace the list.
 */
const isFirst = (page?: number) => !page || page === 1;

/** An id that the service doesn't know brings an empty reply, or a record without one. */
function fitOne<Item extends { id: NewsId }>(shape: Shape<Item>, answer: unknown): Item {
  const item = fit<Item>(shape, answer);
  // Only undefined and null count as missing: an id of 0 passes, which a plain truth test would
  // turn away. The error comes before the caller's dispatch, so no empty record reaches the store.
  if (item.id === undefined || item.id === null) throw new Error('The service has no such record');
  return item;
}

/** Without a language all of them are asked for. */
const narrowTo = (languages: readonly NewsId[]) => (languages.length ? languages : undefined);

export const fetchLatestNewsApi =
  (
    pageNum: number | undefined,
    pageSize: number,
    signal?: AbortSignal,
  ): AppThunk<Promise<NewsData[]>> =>
  (dispatch) =>
    withFailureText('errorfetchlatestnews', async () => {
      const newsData = await requestList<NewsData>(apiEndpoints.getLatestNewsUrl, {
        shape: newsShape,
        query: { pageNum, pageSize },
        version,
        language: true,
        signal,
      });
      dispatch(GET_LATEST_NEWS({ newsData, refresh: isFirst(pageNum) }));
      // The caller gets this page alone, not the list gathered so far.
      return newsData;
    });

export const fetchNewsByIdApi =
  (id: NewsId, signal?: AbortSignal): AppThunk<Promise<NewsData>> =>
  (dispatch) =>
    withFailureText('errorfetchdetailednews', async () => {
      const options = { query: { id }, version, signal };
      const newsData = fitOne<NewsData>(
        newsShape,
        await request(apiEndpoints.getNewsByIdUrl, options),
      );
      dispatch(GET_NEWS_BY_ID({ newsData }));
      return newsData;
    });

export const fetchLatestVideosApi =
  (
    pageNum: number | undefined,
    pageSize: number,
    languages: readonly NewsId[],
    signal?: AbortSignal,
  ): AppThunk<Promise<VideoData[]>> =>
  (dispatch) =>
    withFailureText('errorfetchlatestvideos', async () => {
      // The languages in the query are those handed in, while `language: true` is a separate
      // option of the request. With [1, 3] both ids go into the query; with [] the field is
      // undefined.
      const latestVideosData = await requestList<VideoData>(apiEndpoints.getLatestVideosUrl, {
        shape: videoShape,
        query: { pageNum, pageSize, language: narrowTo(languages) },
        version,
        language: true,
        signal,
      });
      dispatch(GET_LATEST_VIDEOS({ latestVideosData, refresh: isFirst(pageNum) }));
      return latestVideosData;
    });

export const fetchTipsApi =
  (
    pageNum: number | undefined,
    pageSize: number,
    languages: readonly NewsId[],
    signal?: AbortSignal,
  ): AppThunk<Promise<TipsData[]>> =>
  (dispatch) =>
    withFailureText('errorfetchtips', async () => {
      const tipsData = await requestList<TipsData>(apiEndpoints.getTipsUrl, {
        shape: tipShape,
        query: { pageNum, pageSize, language: narrowTo(languages) },
        version,
        language: true,
        signal,
      });
      // Only a first page replaces the list, so after a change of languages the caller has to
      // begin again at page 1, or tips of the old choice stay among the new.
      dispatch(GET_TIPS({ tipsData, refresh: isFirst(pageNum) }));
      return tipsData;
    });

/** `cursor` is that of the last article held; empty for the first page. */
export const fetchBlogsApi =
  (
    pageNum: number | undefined,
    pageSize: number,
    cursor: string,
    signal?: AbortSignal,
  ): AppThunk<Promise<BlogArticle[]>> =>
  (dispatch) =>
    withFailureText('errorfetchblogs', async () => {
      // The records of this reply lie under `articles`, which listField names. The cursor goes
      // along with the page number and has to belong to the same list.
      const articles = await requestList<BlogArticle>(apiEndpoints.getBlogsUrl, {
        shape: blogShape,
        query: { pageNum, pageSize, cursor },
        version,
        language: true,
        listField: 'articles',
        signal,
      });
      // requestList gives a bare array, but the action expects it wrapped in `articles` again.
      dispatch(GET_BLOGS({ blogsData: { articles }, refresh: isFirst(pageNum) }));
      return articles;
    });

export const fetchTivoranLanguagesApi =
  (signal?: AbortSignal): AppThunk<Promise<void>> =>
  (dispatch) =>
    withFailureText('errorfetchtivoranlanguages', async () => {
      const languagesData = await requestList<TivoranLanguage>(
        apiEndpoints.getTivoranLanguagesUrl,
        {
          shape: languageShape,
          version,
          signal,
        },
      );
      // There are no pages here and so no refresh. The promise resolves to nothing; the languages
      // are to be read from the store.
      dispatch(GET_TIVORAN_LANGUAGES({ languagesData }));
    });

export const fetchSingleNewsApi = (): AppThunk<Promise<void>> => (dispatch) =>
  withFailureText('errorfetchlatestnews', async () => {
    // Sends version 2.1, where the paged lists send 2.0. The reply is handled as a list and stored
    // as an array, and without a signal the caller can't cancel the request.
    const newsData = await requestList<NewsData>(apiEndpoints.getSingleNewsUrl, {
      shape: newsShape,
      version: '2.1',
      language: true,
    });
    dispatch(GET_SINGLE_NEWS({ newsData }));
  });

export const fetchSingleVideoApi = (): AppThunk<Promise<void>> => (dispatch) =>
  withFailureText('errorfetchlatestvideos', async () => {
    const videosData = await requestList<VideoData>(apiEndpoints.getSingleVideoUrl, {
      shape: videoShape,
      version: '2.1',
      language: true,
    });
    dispatch(GET_SINGLE_VIDEO({ videosData }));
  });

export const updateTivoranViewsApi =
  (id: NewsId, viewType: 'news' | 'videos' | 'tips'): AppThunk<Promise<void>> =>
  (dispatch) =>
    withFailureText('errorupdateviewedusers', async () => {
      // Awaited so that the store hears of a view only after the request has succeeded. The
      // viewType tells the service which of the three kinds of record the id belongs to.
      await request(apiEndpoints.updateTivoranViewsUrl, {
        method: 'PUT',
        version,
        body: { id, viewType },
      });
      dispatch(UPDATE_TIVORAN_VIEWS());
    });

/**
 * What is reported of an article when it is viewed. The object becomes the request's body as it
 * stands, so a field added here is sent too.
 */
export interface BlogView {
  cursorId: string;
  title: string;
  handle: string;
  imageUrl?: string;
}

export const updateBlogsViewsApi =
  (blog: BlogView): AppThunk<Promise<void>> =>
  (dispatch) =>
    withFailureText('errorupdateviewedusers', async () => {
      await request(apiEndpoints.updateBlogsViewsUrl, { method: 'PUT', version, body: blog });
      dispatch(UPDATE_BLOGS_VIEWS());
    });

/** The video of the list that plays from now on; null stops it. */
export const updateCurrentPlayVideoIdToStore = (videoId: NewsId | null) =>
  SET_CURRENT_PLAY_VIDEO_ID({ videoId });

/** Reads one tip, past the store. */
export const getTipDataByTipId = (
  id: NewsId,
  accessToken: string,
  signal?: AbortSignal,
): Promise<TipsData> =>
  withFailureText('errorfetchdetailedtip', async () => {
    // The access token comes from the caller and goes into the options of this one request. Since
    // nothing is dispatched, the caller has to keep the tip itself; an unknown id rejects through
    // fitOne.
    const options = { query: { id }, version, accessToken, signal };
    return fitOne<TipsData>(tipShape, await request(apiEndpoints.getTipByIdUrl, options));
  });
