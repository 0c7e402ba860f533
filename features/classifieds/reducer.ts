/*
 * Holds the state of the classifieds: lists of ads, the open ad, the comments of one ad, the
 * filter, and the flags and counters that make lists load again. List actions write one list,
 * while changes to a single ad go through changeAd and countComments, which reach every copy, so
 * that all places agree. Cases run before matchers, and one action can meet several: DELETE_AD
 * first changes the copies and then drops the location.
 */
import { createReducer, isAnyOf } from '@reduxjs/toolkit';

import { USER_DATA_CLEARED } from '@/core/state/userData';

import * as actions from './actionTypes';
import { noFilter } from './adFilter';
import { changeAd, countComments } from './copies';
import type { AdData, RavkoBazaarState } from './types';

/**
 * Clearing the user's data returns this object whole, so a field added here is cleared along with
 * the rest.
 */
const initialState: RavkoBazaarState = {
  categories: [],
  metadata: [],
  allAds: [],
  savedAds: [],
  myAds: [],
  singleAd: null,
  adComments: [],
  commentedAdId: null,
  adUsers: [],
  reloadAdsFlag: false,
  locationDetails: null,
  homeLatestAds: [],
  subCatRelatedAds: [],
  reloadAllAdsFlag: false,
  reloadSavedAdsFlag: false,
  reloadMyAdsFlag: false,
  postedCount: 0,
  savedCount: 0,
  isFilterApplied: false,
  filterCriteria: noFilter,
};

/**
 * Appends without looking for duplicates: [1, 2] held and a page of [2, 3] give [1, 2, 2, 3]. Code
 * that changes an ad must therefore expect more than one match in a list.
 */
const addPage = (held: AdData[], page: AdData[], refresh: boolean) =>
  refresh ? page : [...held, ...page];

/**
 * The handlers get an Immer draft, so they may assign to it; the previous state object stays as it
 * was.
 */
export const ravkoBazaarReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(USER_DATA_CLEARED, () => initialState)

    // The ad that is being written
    .addCase(actions.GET_CATEGORIES, (state, { payload }) => {
      state.categories = payload.data;
    })
    .addCase(actions.GET_SUBCAT_METADATA, (state, { payload }) => {
      state.metadata = payload.data;
    })
    .addCase(actions.GET_AD_CURRENT_LOCATION, (state, { payload }) => {
      state.locationDetails = payload.data;
    })

    // Lists
    .addCase(actions.GET_ALL_ADS, (state, { payload }) => {
      state.allAds = addPage(state.allAds, payload.allAdsData, payload.refresh);
      state.reloadAllAdsFlag = false;
      // Only the mark is taken off. The filterCriteria stay, so the last choices are still there
      // when the filter is opened again.
      state.isFilterApplied = false;
    })
    .addCase(actions.GET_ADS_BY_FILTER, (state, { payload }) => {
      state.allAds = addPage(state.allAds, payload.allAdsData, payload.refresh);
      state.reloadAllAdsFlag = false;
      state.filterCriteria = payload.filterData;
      state.isFilterApplied = true;
    })
    .addCase(actions.GET_SAVED_ADS, (state, { payload }) => {
      state.savedAds = addPage(state.savedAds, payload.savedAdsData, payload.refresh);
      state.reloadSavedAdsFlag = false;
    })
    .addCase(actions.GET_MY_ADS, (state, { payload }) => {
      state.myAds = addPage(state.myAds, payload.myAdsData, payload.refresh);
      state.reloadMyAdsFlag = false;
    })
    .addCase(actions.GET_RELATED_ADS, (state, { payload }) => {
      state.subCatRelatedAds = payload.data;
    })
    .addCase(actions.GET_HOME_SCREEN_ADS, (state, { payload }) => {
      state.homeLatestAds = payload.data;
    })
    .addCase(actions.UPDATE_ADS_RELOAD_FLAG, (state, { payload }) => {
      state.reloadAdsFlag = payload.reloadFlag;
    })
    // The tab that is named is to load again, and it alone.
    .addCase(actions.UPDATE_RELOAD_TAB_ADS, (state, { payload }) => {
      state.reloadAllAdsFlag = payload.reloadTab === 'ALL_ADS';
      state.reloadSavedAdsFlag = payload.reloadTab === 'SAVED_ADS';
      state.reloadMyAdsFlag = payload.reloadTab === 'MY_ADS';
    })

    // Comments
    .addCase(actions.GET_AD_COMMENTS, (state, { payload: { adId, data } }) => {
      state.adComments = data;
      state.commentedAdId = adId;
      // The number of comments just read replaces whatever countComments had reckoned in the
      // meantime. Where no copy of the ad is held, nothing happens.
      changeAd(state, { id: adId, replyCount: data.length });
    })
    .addCase(actions.GET_AD_USERS, (state, { payload }) => {
      state.adUsers = payload.data;
    })
    .addCase(actions.UPDATE_AD_COMMENT, (state, { payload }) => {
      // The comments of another ad may have taken the slot by now. Then nothing is found and the
      // change is passed over.
      const comment = state.adComments.find(({ id }) => id === payload.commentId);
      if (comment) comment.commentFormat = payload.commentFormat;
    })
    .addCase(actions.UPDATE_AD_COMMENT_CLAP, (state, { payload }) => {
      const comment = state.adComments.find(({ id }) => id === payload.commentId);
      if (comment) comment.upvotes = payload.upVotes;
    })

    // One ad, wherever it is held
    .addCase(actions.GET_SINGLE_AD, (state, { payload }) => {
      // Merges the new fields into the copies that are held; the open ad is then replaced whole,
      // whichever ad was open before.
      changeAd(state, payload.data);
      state.singleAd = payload.data;
    })
    .addCase(actions.CREATE_AD, (state) => {
      // The new ad isn't put into a list here. The count is the version of the list of own ads.
      state.postedCount += 1;
    })
    .addMatcher(
      isAnyOf(actions.UPDATE_AD, actions.UPDATE_AD_SOLD_OUT, actions.DELETE_AD),
      (state, { payload }) => changeAd(state, payload.ad),
    )
    .addMatcher(isAnyOf(actions.CREATE_AD, actions.UPDATE_AD, actions.DELETE_AD), (state) => {
      // The place belongs to the ad being written, so the next one begins without it. Marking an
      // ad as sold leaves it alone.
      state.locationDetails = null;
    })
    .addMatcher(isAnyOf(...Object.values(actions.clapTypes)), (state, { payload }) =>
      changeAd(state, { id: payload.adId, claps: payload.upVotes }),
    )
    .addMatcher(isAnyOf(...Object.values(actions.viewedUserTypes)), (state, { payload }) =>
      changeAd(state, { id: payload.adId, views: payload.viewedUsers }),
    )
    .addMatcher(isAnyOf(...Object.values(actions.bookmarkTypes)), (state, { payload }) => {
      changeAd(state, { id: payload.adId, bookmarks: payload.bookmarkUsers });
      // An ad missing from savedAds may be newly bookmarked, so the list's version goes up. Only
      // the pages loaded so far are held, so an ad further down counts as missing too. For one
      // that is there, the change to its copy is enough.
      if (!state.savedAds.some(({ id }) => id === payload.adId)) state.savedCount += 1;
    })
    .addMatcher(isAnyOf(...Object.values(actions.commentAddedTypes)), (state, { payload }) =>
      countComments(state, payload.adId, 1),
    )
    .addMatcher(isAnyOf(...Object.values(actions.commentDeletedTypes)), (state, { payload }) => {
      // Lowers the count in each copy, say from 3 to 2, even when the comments held are those of
      // another ad.
      countComments(state, payload.adId, -1);
      // Needs no check of commentedAdId: an id that isn't in the list removes nothing.
      state.adComments = state.adComments.filter(({ id }) => id !== payload.commentId);
    })
    .addMatcher(isAnyOf(...Object.values(actions.freshCopyTypes)), (state, { payload }) => {
      // She may have opened another ad by now.
      if (state.singleAd?.id === payload.data.id) state.subCatRelatedAds = [];
      // Merges instead of replacing, so a field that the fresh copy lacks keeps its old value. A
      // copy that says isDeleted takes the ad out of the lists. Unlike GET_SINGLE_AD, this doesn't
      // change which ad is open.
      changeAd(state, payload.data);
    });
});
