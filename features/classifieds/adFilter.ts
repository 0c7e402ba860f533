/*
 * Holds the rules of the ad filter as pure functions: openFilter turns stored criteria into a
 * draft with explicit ticks, the toggles derive new drafts from it, and toCriteria turns the draft
 * back. In a draft the lists name whatever is ticked, even when an "all" flag is set, whereas
 * criteria may leave them empty in that case. The flags are mostly found by comparing counts, so
 * the lists must hold no duplicates and only ids that are on offer.
 */
import type { AppLanguage } from '@/core/config/settings';

import type { AdCategory, AdFilterCriteria, AdSubCategory } from './types';

/** The filter sheet's own copy of the filter, with the sub-categories that it offers. */
export interface AdFilterDraft extends AdFilterCriteria {
  /**
   * The sub-categories of the ticked categories. Its length is what subCategoryZud is measured
   * against, so the two have to change together.
   */
  shownSubCategories: AdSubCategory[];
}

/** What there is to choose from. */
export interface AdFilterChoices {
  categories: readonly AdCategory[];
  languages: readonly AppLanguage[];
}

/** Lets every ad through. */
export const noFilter: AdFilterCriteria = {
  allCategories: true,
  allSubCategories: true,
  allLanguages: true,
  categoryZud: [],
  subCategoryZud: [],
  languageZud: [],
  excludeSold: false,
};

const idsOf = (items: readonly { id: string }[]) => items.map(({ id }) => id);
const subCategoriesOf = (categories: readonly AdCategory[]) =>
  categories.flatMap(({ subCategories }) => subCategories);
/**
 * Returns a new array either way; a newly chosen id goes to the end.
 */
const toggle = (ids: string[], id: string) =>
  ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id];

/**
 * Writes out the ticks that an "all" flag stands for: noFilter has empty lists, but opens with
 * each category, sub-category and language ticked.
 */
export function openFilter(
  criteria: AdFilterCriteria,
  { categories, languages }: AdFilterChoices,
): AdFilterDraft {
  const { allCategories, allSubCategories, allLanguages, categoryZud } = criteria;
  const shownSubCategories = subCategoriesOf(
    allCategories ? categories : categories.filter(({ id }) => categoryZud.includes(id)),
  );
  // The sub-categories are filled in only if both flags are set. With just some categories chosen,
  // the criteria's own list is kept, even when allSubCategories is true.
  return {
    ...criteria,
    excludeSold: criteria.excludeSold ?? false,
    categoryZud: allCategories ? idsOf(categories) : categoryZud,
    subCategoryZud:
      allCategories && allSubCategories ? idsOf(shownSubCategories) : criteria.subCategoryZud,
    languageZud: allLanguages ? idsOf(languages) : criteria.languageZud,
    shownSubCategories,
  };
}

export const clearFilter = (choices: AdFilterChoices): AdFilterDraft =>
  openFilter(noFilter, choices);

/**
 * Switching off also clears the sub-categories and their flag, as none can be shown without a
 * category.
 */
export function toggleAllCategories(
  filter: AdFilterDraft,
  categories: readonly AdCategory[],
): AdFilterDraft {
  const isAll = !filter.allCategories;
  const shownSubCategories = isAll ? subCategoriesOf(categories) : [];
  return {
    ...filter,
    allCategories: isAll,
    allSubCategories: isAll,
    categoryZud: isAll ? idsOf(categories) : [],
    subCategoryZud: idsOf(shownSubCategories),
    shownSubCategories,
  };
}

/** A category takes its sub-categories along; those of a newly chosen one are all chosen. */
export function toggleCategory(
  filter: AdFilterDraft,
  category: AdCategory,
  categories: readonly AdCategory[],
): AdFilterDraft {
  // Tells whether the category was ticked before this toggle; the lists below are extended or cut
  // down accordingly.
  const isChosen = filter.categoryZud.includes(category.id);
  const ownIds = idsOf(category.subCategories);
  const categoryZud = toggle(filter.categoryZud, category.id);
  const shownSubCategories = isChosen
    ? filter.shownSubCategories.filter(({ catId }) => catId !== category.id)
    : [...filter.shownSubCategories, ...category.subCategories];
  const subCategoryZud = isChosen
    ? filter.subCategoryZud.filter((id) => !ownIds.includes(id))
    : [...filter.subCategoryZud, ...ownIds];

  // Without the first branch, removing the last category would compare 0 with 0 and report all
  // sub-categories as chosen. The second can also turn the flag on: with goat and tractor chosen
  // out of cow, goat and tractor, removing animals leaves one shown and one chosen. If neither
  // applies, the flag keeps its value.
  let { allSubCategories } = filter;
  if (isChosen && !shownSubCategories.length) allSubCategories = false;
  else if (shownSubCategories.length === subCategoryZud.length) allSubCategories = true;
  return {
    ...filter,
    allCategories: categories.length === categoryZud.length,
    categoryZud,
    shownSubCategories,
    subCategoryZud,
    allSubCategories,
  };
}

export const toggleAllSubCategories = (filter: AdFilterDraft): AdFilterDraft => ({
  ...filter,
  allSubCategories: !filter.allSubCategories,
  subCategoryZud: filter.allSubCategories ? [] : idsOf(filter.shownSubCategories),
});

/**
 * Ticking the last open sub-category sets the flag and unticking one clears it: two chosen of
 * three shown is false, three of three is true.
 */
export function toggleSubCategory(filter: AdFilterDraft, id: string): AdFilterDraft {
  const subCategoryZud = toggle(filter.subCategoryZud, id);
  return {
    ...filter,
    subCategoryZud,
    allSubCategories: filter.shownSubCategories.length === subCategoryZud.length,
  };
}

export const toggleAllLanguages = (
  filter: AdFilterDraft,
  languages: readonly AppLanguage[],
): AdFilterDraft => ({
  ...filter,
  allLanguages: !filter.allLanguages,
  languageZud: filter.allLanguages ? [] : idsOf(languages),
});

/**
 * Unlike the sub-categories, languages are counted against the full list, which the caller has to
 * pass in.
 */
export function toggleLanguage(
  filter: AdFilterDraft,
  id: string,
  languages: readonly AppLanguage[],
): AdFilterDraft {
  const languageZud = toggle(filter.languageZud, id);
  return { ...filter, languageZud, allLanguages: languages.length === languageZud.length };
}

/** The record that is handed back: the sheet's copy without what it only shows. */
export const toCriteria = ({
  shownSubCategories: _shown,
  ...criteria
}: AdFilterDraft): AdFilterCriteria => criteria;
