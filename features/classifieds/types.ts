export interface AdData {
  id: string;
}

/** The filter last applied to the list of all ads. */
export interface AdFilterCriteria {
  allCategories: boolean;
  allSubCategories: boolean;
  allLanguages: boolean;
  categoryZud: string[];
  subCategoryZud: string[];
  languageZud: string[];
  excludeSold: boolean;
}

export interface RavkoBazaarState {
  categories: { id: string }[];
  /** The fields of an ad of the chosen kind. */
  metadata: unknown[];
  allAds: AdData[];
  savedAds: AdData[];
  myAds: AdData[];
  singleAd: AdData | null;
  /** Comments of the ad whose comments were opened last, and who can be mentioned there. */
  adComments: { id: string }[];
  adUsers: { id: string }[];
  /** The list of all ads is to forget its search and to load again. */
  reloadAdsFlag: boolean;
  /** The place of the ad that is being written. */
  locationDetails: object | null;
  homeLatestAds: AdData[];
  subCatRelatedAds: AdData[];
  reloadAllAdsFlag: boolean;
  reloadSavedAdsFlag: boolean;
  reloadMyAdsFlag: boolean;
  /** `allAds` holds filtered results. */
  isFilterApplied: boolean;
  filterCriteria: AdFilterCriteria;
}

declare module '@/core/state/types' {
  interface RootState {
    ravkoBazaar: RavkoBazaarState;
  }
}
