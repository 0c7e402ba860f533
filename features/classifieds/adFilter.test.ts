/*
 * Checks how ticking categories and their kinds moves the two lists of ids and the two "all" flags
 * of the filter draft. The cases start from everything or nothing ticked and chain the toggles,
 * which works because each returns a new draft and leaves the shared starting one untouched.
 */
import {
  clearFilter,
  openFilter,
  toCriteria,
  toggleAllCategories,
  toggleCategory,
  toggleSubCategory,
  type AdFilterDraft,
} from './adFilter';
import type { AdCategory } from './types';

const category = (id: string, subs: string[]): AdCategory => ({
  id,
  name: id,
  media: [],
  subCategories: subs.map((sub) => ({ id: sub, name: sub, catId: id, media: [] })),
});
const animals = category('animals', ['cow', 'goat']);
const machines = category('machines', ['tractor']);
const categories = [animals, machines];
const choices = { categories, languages: [{ id: 'te', shortForm: 'తె', title: 'తెలుగు' }] };
const everything = clearFilter(choices);
/**
 * One toggle from the full state switches everything off, which gives the empty starting point.
 */
const nothing = toggleAllCategories(everything, categories);

/**
 * Reduces a draft to its two flags and two lists of ids, joined by commas, so that a row also
 * fixes their order.
 */
const show = ({ allCategories, allSubCategories, categoryZud, subCategoryZud }: AdFilterDraft) => [
  allCategories,
  allSubCategories,
  categoryZud.join(),
  subCategoryZud.join(),
];

// In the last row animals brings cow and goat, and cow is taken out again. Adding machines then
// makes three kinds shown and two chosen, so allSubCategories stays false although both categories
// are ticked.
test.each<[string, AdFilterDraft, unknown[]]>([
  ['all are ticked', everything, [true, true, 'animals,machines', 'cow,goat,tractor']],
  ['none is', nothing, [false, false, '', '']],
  [
    'a category brings its kinds',
    toggleCategory(nothing, machines, categories),
    [false, true, 'machines', 'tractor'],
  ],
  [
    'and takes them away',
    toggleCategory(everything, animals, categories),
    [false, true, 'machines', 'tractor'],
  ],
  [
    'the last one leaves nothing',
    toggleCategory(toggleCategory(nothing, machines, categories), machines, categories),
    [false, false, '', ''],
  ],
  [
    'a kind less is not all kinds, also when a category is added',
    toggleCategory(
      toggleSubCategory(toggleCategory(nothing, animals, categories), 'cow'),
      machines,
      categories,
    ),
    [true, false, 'animals,machines', 'goat,tractor'],
  ],
])('%s', (_name, filter, shown) => expect(show(filter)).toEqual(shown));

// toCriteria drops shownSubCategories, so openFilter has to rebuild it from the chosen categories
// for the two drafts to be equal.
test('opens again with what was applied', () => {
  const applied = toggleSubCategory(toggleCategory(nothing, animals, categories), 'goat');
  expect(openFilter(toCriteria(applied), choices)).toEqual(applied);
});
