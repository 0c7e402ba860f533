import { createReducer } from '@reduxjs/toolkit';

import { USER_DATA_CLEARED } from '@/core/state/userData';

import * as actions from './actionTypes';
import { noFilter } from './adFilter';
import type { AdData, ListContext, RavkoBazaarState, TabContext } from './types';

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
  changesOfOwnAds: 0,
  isFilterApplied: false,
  filterCriteria: noFilter,
};

const listFields = {
  ALL_ADS: 'allAds',
  SAVED_ADS: 'savedAds',
  MY_ADS: 'myAds',
  RELATED_ADS: 'subCatRelatedAds',
} as const satisfies Record<Exclude<ListContext, 'SINGLE_AD'>, keyof RavkoBazaarState>;

const contexts = Object.keys(actions.clapTypes) as ListContext[];
const tabs = Object.keys(actions.freshCopyTypes) as TabContext[];

/** A route names an ad by text; the service may count its ads. */
const isSame = (id: unknown, other: unknown) => String(id) === String(other);

/** The copy of an ad that this list holds; none when it doesn't. */
function findCopy(state: RavkoBazaarState, context: ListContext, adId: string): AdData | undefined {
  const copies = context === 'SINGLE_AD' ? [state.singleAd] : state[listFields[context]];
  return copies.find((ad) => isSame(ad?.id, adId)) ?? undefined;
}

const addPage = (held: AdData[], page: AdData[], refresh: boolean) =>
  refresh ? page : [...held, ...page];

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
    .addCase(actions.UPDATE_AD_SOLD_OUT, (state, { payload }) => {
      const ad = findCopy(state, 'SINGLE_AD', payload.adId);
      if (ad) ad.isSold = true;
      state.changesOfOwnAds += 1;
    })

    // Lists
    .addCase(actions.GET_ALL_ADS, (state, { payload }) => {
      state.allAds = addPage(state.allAds, payload.allAdsData, payload.refresh);
      state.reloadAllAdsFlag = false;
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

    // One ad and its comments
    .addCase(actions.GET_SINGLE_AD, (state, { payload }) => {
      state.singleAd = payload.data;
    })
    .addCase(actions.GET_AD_COMMENTS, (state, { payload }) => {
      state.adComments = payload.data;
      state.commentedAdId = payload.adId;
    })
    .addCase(actions.GET_AD_USERS, (state, { payload }) => {
      state.adUsers = payload.data;
    })
    .addCase(actions.UPDATE_AD_COMMENT_CLAP, (state, { payload }) => {
      const comment = state.adComments.find(({ id }) => isSame(id, payload.commentId));
      if (comment) comment.upvotes = payload.upVotes;
    });

  for (const written of [actions.CREATE_AD, actions.UPDATE_AD, actions.DELETE_AD]) {
    builder.addCase(written, (state) => {
      state.locationDetails = null;
      state.changesOfOwnAds += 1;
    });
  }

  for (const context of contexts) {
    builder
      .addCase(actions.clapTypes[context], (state, { payload }) => {
        const ad = findCopy(state, context, payload.adId);
        if (ad) ad.claps = payload.upVotes;
      })
      .addCase(actions.viewedUserTypes[context], (state, { payload }) => {
        const ad = findCopy(state, context, payload.adId);
        if (ad) ad.views = payload.viewedUsers;
      })
      .addCase(actions.bookmarkTypes[context], (state, { payload }) => {
        const ad = findCopy(state, context, payload.adId);
        if (ad) ad.bookmarks = payload.bookmarkUsers;
      })
      .addCase(actions.commentAddedTypes[context], (state, { payload }) => {
        const ad = findCopy(state, context, payload.adId);
        if (ad) ad.replyCount += 1;
      })
      .addCase(actions.commentDeletedTypes[context], (state, { payload }) => {
        const ad = findCopy(state, context, payload.adId);
        if (ad) ad.replyCount -= 1;
      });
  }

  for (const context of tabs) {
    builder.addCase(actions.freshCopyTypes[context], (state, { payload }) => {
      const field = listFields[context];
      state[field] = state[field].map((ad) => (isSame(ad.id, payload.adId) ? payload.data : ad));
      state.subCatRelatedAds = [];
    });
  }
});
