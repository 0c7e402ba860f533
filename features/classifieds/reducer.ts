import { createReducer } from '@reduxjs/toolkit';

import { USER_DATA_CLEARED } from '@/core/state/userData';

import type { RavkoBazaarState } from './types';

const initialState: RavkoBazaarState = {
  categories: [],
  metadata: [],
  allAds: [],
  savedAds: [],
  myAds: [],
  singleAd: null,
  adComments: [],
  adUsers: [],
  reloadAdsFlag: false,
  locationDetails: null,
  homeLatestAds: [],
  subCatRelatedAds: [],
  reloadAllAdsFlag: false,
  reloadSavedAdsFlag: false,
  reloadMyAdsFlag: false,
  isFilterApplied: false,
  filterCriteria: {
    allCategories: true,
    allSubCategories: true,
    allLanguages: true,
    categoryZud: [],
    subCategoryZud: [],
    languageZud: [],
    excludeSold: false,
  },
};

export const ravkoBazaarReducer = createReducer(initialState, (builder) => {
  builder.addCase(USER_DATA_CLEARED, () => initialState);
});
