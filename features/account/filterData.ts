import type { FilterChoice, FilterData } from './types';

/** The filter in force that a choice on the filter screens makes. */
export const toFilterData = (choice: FilterChoice): FilterData => ({
  unsolved: choice.unSolvedFlag,
  mostViewedPosts: choice.sortByType === 'popular',
  yourPosts: choice.yourPostsFlag,
  nearBy: choice.sortByType === 'nearBy',
  filteredCropZud: choice.filteredCropZud,
  filteredCrops: choice.filteredCrops,
  filteredLanguages: choice.filteredLanguages,
});
