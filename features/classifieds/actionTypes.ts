/*
 * Defines the redux actions that carry ads, their comments and the choices of the sell form to the
 * store. The thunks dispatch them after the service has answered, with what was read or saved as
 * payload. A change that can be made from several lists has one action per list: a small helper
 * fixes the payload's type, and a map from list context to creator lets a thunk pick the right one
 * by the context it was given. Reducers tell actions apart by the type string, so each string has
 * to stay unique.
 */
import { createAction } from '@reduxjs/toolkit';

import type { Saved } from '@/core/requests';

import type {
  AdCategory,
  AdComment,
  AdData,
  AdFilterCriteria,
  AdLocationDetails,
  AdMentionUser,
  AdMetadata,
  ListContext,
  TabContext,
} from './types';

// What there is to choose from, and the ad that is being written
export const GET_CATEGORIES = createAction<{ data: AdCategory[] }>('GET_CATEGORIES');
export const GET_SUBCAT_METADATA = createAction<{ data: AdMetadata }>('GET_SUBCAT_METADATA');
/**
 * The data may be null, so a reducer has to cope with having no place.
 */
export const GET_AD_CURRENT_LOCATION = createAction<{ data: AdLocationDetails | null }>(
  'GET_AD_CURRENT_LOCATION',
);
/**
 * Has no payload: it says that an ad was posted, not which one.
 */
export const CREATE_AD = createAction('CREATE_AD');
/**
 * `ad` holds the id and the changed fields, not a whole ad, so it has to be merged into a copy
 * rather than replace it.
 */
export const UPDATE_AD = createAction<{ ad: Saved<AdData> }>('UPDATE_AD');
/**
 * Comes with the id and `isDeleted: true`.
 */
export const DELETE_AD = createAction<{ ad: Saved<AdData> }>('DELETE_AD');
export const UPDATE_AD_SOLD_OUT = createAction<{ ad: Saved<AdData> }>('UPDATE_AD_SOLD_OUT');

// Lists; `refresh` marks a first page, which replaces the list
export const GET_ALL_ADS = createAction<{ allAdsData: AdData[]; refresh: boolean }>('GET_ALL_ADS');
/**
 * The criteria travel with the ads they found, so that list and filter can be stored in one step.
 */
export const GET_ADS_BY_FILTER = createAction<{
  allAdsData: AdData[];
  refresh: boolean;
  filterData: AdFilterCriteria;
}>('GET_ADS_BY_FILTER');
export const GET_SAVED_ADS = createAction<{ savedAdsData: AdData[]; refresh: boolean }>(
  'GET_SAVED_ADS',
);
export const GET_MY_ADS = createAction<{ myAdsData: AdData[]; refresh: boolean }>('GET_MY_ADS');
export const GET_RELATED_ADS = createAction<{ data: AdData[] }>('GET_RELATED_ADS');
export const GET_HOME_SCREEN_ADS = createAction<{ data: AdData[] }>('GET_HOME_SCREEN_ADS');
export const UPDATE_ADS_RELOAD_FLAG = createAction<{ reloadFlag: boolean }>(
  'UPDATE_ADS_RELOAD_FLAG',
);
/**
 * Unlike the flag above, this one is meant for a single tab, named in `reloadTab`.
 */
export const UPDATE_RELOAD_TAB_ADS = createAction<{ reloadFlag: boolean; reloadTab: TabContext }>(
  'UPDATE_RELOAD_TAB_ADS',
);

// One ad
export const GET_SINGLE_AD = createAction<{ data: AdData }>('GET_SINGLE_AD');

// Comments
export const GET_AD_COMMENTS = createAction<{ adId: string; data: AdComment[] }>('GET_AD_COMMENTS');
export const GET_AD_USERS = createAction<{ data: AdMentionUser[] }>('GET_AD_USERS');
/**
 * Carries the formatted text alone; the plain text that is sent along with it isn't part of the
 * payload.
 */
export const UPDATE_AD_COMMENT = createAction<{ commentId: string; commentFormat: string }>(
  'UPDATE_AD_COMMENT',
);
/**
 * `upVotes` is the full list from the service's answer, not the one vote that was added or taken
 * back.
 */
export const UPDATE_AD_COMMENT_CLAP = createAction<{ commentId: string; upVotes: string[] }>(
  'UPDATE_AD_COMMENT_CLAP',
);

/*
 * Changes of an ad, each by the list in which the farmer has acted on it. They reach every copy.
 */

const clap = (type: string) => createAction<{ adId: string; upVotes: string[] }>(type);
/**
 * `satisfies` makes a missing list a type error, yet keeps the exact creator type of each entry.
 * The strings follow no single pattern (ALL_ADS has `ADS`, RELATED_ADS has `AD`), so take them
 * from the map instead of building them from the key.
 */
export const clapTypes = {
  ALL_ADS: clap('UPDATE_ALL_ADS_CLAP'),
  SAVED_ADS: clap('UPDATE_SAVED_ADS_CLAP'),
  MY_ADS: clap('UPDATE_MY_ADS_CLAP'),
  RELATED_ADS: clap('UPDATE_RELATED_AD_CLAP'),
  SINGLE_AD: clap('UPDATE_SINGLE_AD_CLAP'),
} satisfies Record<ListContext, unknown>;

const viewedUser = (type: string) => createAction<{ adId: string; viewedUsers: string[] }>(type);
export const viewedUserTypes = {
  ALL_ADS: viewedUser('UPDATE_ALL_AD_VIEWED_USER'),
  SAVED_ADS: viewedUser('UPDATE_SAVED_AD_VIEWED_USER'),
  MY_ADS: viewedUser('UPDATE_MY_AD_VIEWED_USER'),
  RELATED_ADS: viewedUser('UPDATE_RELATED_AD_VIEWED_USER'),
  SINGLE_AD: viewedUser('UPDATE_SINGLE_AD_VIEWED_USER'),
} satisfies Record<ListContext, unknown>;

const bookmark = (type: string) => createAction<{ adId: string; bookmarkUsers: string[] }>(type);
export const bookmarkTypes = {
  ALL_ADS: bookmark('UPDATE_ALL_AD_BOOKMARK'),
  SAVED_ADS: bookmark('UPDATE_SAVED_AD_BOOKMARK'),
  MY_ADS: bookmark('UPDATE_MY_AD_BOOKMARK'),
  RELATED_ADS: bookmark('UPDATE_RELATED_AD_BOOKMARK'),
  SINGLE_AD: bookmark('UPDATE_SINGLE_AD_BOOKMARK'),
} satisfies Record<ListContext, unknown>;

const commentAdded = (type: string) => createAction<{ adId: string }>(type);
/**
 * With the ad's id alone, a reducer can raise a count but can't show the new comment; its text
 * isn't in here.
 */
export const commentAddedTypes = {
  ALL_ADS: commentAdded('CREATE_ALL_AD_COMMENT'),
  SAVED_ADS: commentAdded('CREATE_SAVED_AD_COMMENT'),
  MY_ADS: commentAdded('CREATE_MY_AD_COMMENT'),
  RELATED_ADS: commentAdded('CREATE_RELATED_AD_COMMENT'),
  SINGLE_AD: commentAdded('CREATE_SINGLE_AD_COMMENT'),
} satisfies Record<ListContext, unknown>;

const commentDeleted = (type: string) => createAction<{ adId: string; commentId: string }>(type);
/**
 * Needs both ids: the comment that goes, and the ad it is taken from.
 */
export const commentDeletedTypes = {
  ALL_ADS: commentDeleted('DELETE_ALL_AD_COMMENT'),
  SAVED_ADS: commentDeleted('DELETE_SAVED_AD_COMMENT'),
  MY_ADS: commentDeleted('DELETE_MY_AD_COMMENT'),
  RELATED_ADS: commentDeleted('DELETE_RELATED_AD_COMMENT'),
  SINGLE_AD: commentDeleted('DELETE_SINGLE_AD_COMMENT'),
} satisfies Record<ListContext, unknown>;

/** The ad as it now stands, read again for the tab that it was opened from. */
const freshCopy = (type: string) => createAction<{ adId: string; data: AdData }>(type);
/**
 * Keyed by tab, not by list: related ads and the single ad have no entry here.
 */
export const freshCopyTypes = {
  ALL_ADS: freshCopy('GET_ALL_AD_SINGLE'),
  SAVED_ADS: freshCopy('GET_SAVED_AD_SINGLE'),
  MY_ADS: freshCopy('GET_MY_AD_SINGLE'),
} satisfies Record<TabContext, unknown>;
