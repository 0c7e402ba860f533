import type { RootState } from '@/core/state';

/**
 * What the feed shows. Its first page and those that follow ask for the same, whatever is typed or
 * chosen meanwhile.
 */
export type FeedQuery =
  /** Under the filter in force. The farmer's own questions are among them when she has just asked. */
  | { kind: 'filtered'; withOwn: boolean }
  /** After a search. */
  | { kind: 'everything' }
  /** Pulled down without a filter. */
  | { kind: 'ownCrops' }
  | { kind: 'search'; text: string };

/** What `fetchPostsApi` takes behind the page and its size. */
type PostsRequest = [
  cropZud: string[],
  yourPosts: boolean,
  mostViewedPosts: boolean,
  unsolved: boolean,
  nearBy: boolean,
  languages: string[],
  searchCriteria: string,
  isUserPostsRequired: boolean,
  filterApplied: boolean,
];

/**
 * What the chips and the sheet show holds on, though it was not applied in this run. The farmer's own
 * language stands there from her sign-in on, without her having chosen anything.
 */
export const isFeedFiltered = ({
  isFilterApplied,
  filterData,
  selectedLanguage,
}: RootState['auth']): boolean =>
  isFilterApplied ||
  filterData.filteredCropZud.length > 0 ||
  filterData.filteredLanguages.some((code) => code !== 'all' && code !== selectedLanguage) ||
  filterData.mostViewedPosts ||
  filterData.nearBy;

export function toPostsRequest(query: FeedQuery, auth: RootState['auth']): PostsRequest {
  switch (query.kind) {
    case 'filtered': {
      const { filteredCropZud, mostViewedPosts, nearBy, filteredLanguages, yourPosts, unsolved } =
        auth.filterData;
      return [
        filteredCropZud,
        yourPosts && !query.withOwn,
        mostViewedPosts,
        unsolved && !query.withOwn,
        nearBy,
        filteredLanguages,
        '',
        query.withOwn,
        auth.isFilterApplied,
      ];
    }
    case 'everything':
      return [[], false, false, false, false, [], '', true, false];
    case 'ownCrops':
      return [auth.selectedCropZud ?? [], false, false, false, false, [], '', true, false];
    case 'search':
      return [[], false, false, false, false, [], query.text, false, false];
  }
}
