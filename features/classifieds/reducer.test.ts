/*
 * Runs plain actions through the classifieds reducer and compares the states that come out. The
 * shared state holds ad 2 in four lists, twice in one of them, and as the open ad, so a change
 * that misses a copy shows up. The tests cover changes to one ad, paging and filters, reload
 * flags, and fresh copies.
 */
import * as actions from './actionTypes';
import { ravkoBazaarReducer } from './reducer';
import type { AdData, ListContext } from './types';

/**
 * The cast lets an ad carry only the fields that matter here.
 */
const ad = (id: string, fields: Partial<AdData> = {}) =>
  ({
    id,
    claps: ['a'],
    views: ['a'],
    bookmarks: [],
    replyCount: 1,
    isSold: false,
    ...fields,
  }) as AdData;

/**
 * With no state given, the reducer answers an action it doesn't know with its initial state.
 */
const start = ravkoBazaarReducer(undefined, { type: 'start' });
const held = {
  ...start,
  allAds: [ad('1'), ad('2'), ad('2')],
  savedAds: [ad('2')],
  myAds: [ad('2')],
  subCatRelatedAds: [ad('2')],
  singleAd: ad('2'),
};

// The keys of clapTypes stand for the contexts, and the other action maps are indexed with them
// too. The expected state is the same for each.
test.each(Object.keys(actions.clapTypes) as ListContext[])(
  'what she does to an ad in %s shows wherever it is held, and on no other',
  (context) => {
    const adId = '2';
    // Two comments are added and one deleted, so replyCount goes 1, 2, 3, 2. The bookmark leaves
    // savedCount as it was, because ad 2 is already in savedAds.
    const state = [
      actions.clapTypes[context]({ adId, upVotes: ['a', 'b'] }),
      actions.viewedUserTypes[context]({ adId, viewedUsers: ['a', 'c'] }),
      actions.bookmarkTypes[context]({ adId, bookmarkUsers: ['d'] }),
      actions.commentAddedTypes[context]({ adId }),
      actions.commentAddedTypes[context]({ adId }),
      actions.commentDeletedTypes[context]({ adId, commentId: 'c' }),
      // Held nowhere any more.
      actions.clapTypes[context]({ adId: '3', upVotes: [] }),
    ].reduce(ravkoBazaarReducer, held);
    const changed = ad(adId, {
      claps: ['a', 'b'],
      views: ['a', 'c'],
      bookmarks: ['d'],
      replyCount: 2,
    });
    // Comparing the whole state also shows that ad 1, the counters and the flags haven't moved.
    expect(state).toEqual({
      ...held,
      // A page can bring again what the one before has brought.
      allAds: [ad('1'), changed, changed],
      savedAds: [changed],
      myAds: [changed],
      subCatRelatedAds: [changed],
      singleAd: changed,
    });
  },
);

test('a page is added, a first page replaces; a plain read ends the filter and keeps its choices', () => {
  const filterData = { ...start.filterCriteria, allLanguages: false, languageZud: ['te'] };
  // The first action refreshes and drops the three held ads; the second one's page is appended to
  // ad 5.
  const filtered = [
    actions.GET_ADS_BY_FILTER({ allAdsData: [ad('5')], refresh: true, filterData }),
    actions.GET_ADS_BY_FILTER({ allAdsData: [ad('6')], refresh: false, filterData }),
  ].reduce(ravkoBazaarReducer, held);
  expect(filtered.allAds.map(({ id }) => id)).toEqual(['5', '6']);
  expect(filtered).toMatchObject({ isFilterApplied: true, filterCriteria: filterData });

  const plain = ravkoBazaarReducer(
    filtered,
    actions.GET_ALL_ADS({ allAdsData: [ad('7')], refresh: true }),
  );
  expect(plain.allAds.map(({ id }) => id)).toEqual(['7']);
  expect(plain).toMatchObject({ isFilterApplied: false, filterCriteria: filterData });
});

test('only the named tab is to load again, until its list has arrived', () => {
  // Naming one tab also lowers a flag that was already up for another.
  const raised = ravkoBazaarReducer(
    { ...held, reloadAllAdsFlag: true },
    actions.UPDATE_RELOAD_TAB_ADS({ reloadFlag: false, reloadTab: 'MY_ADS' }),
  );
  expect(raised).toMatchObject({ reloadAllAdsFlag: false, reloadMyAdsFlag: true });
  const loaded = ravkoBazaarReducer(raised, actions.GET_MY_ADS({ myAdsData: [], refresh: true }));
  expect(loaded.reloadMyAdsFlag).toBe(false);
});

test('an ad that was read again shows so everywhere; the ads related to another one stay', () => {
  // Ad 2 is the open one, so reading it empties the related ads; reading ad 1 doesn't touch them.
  const read = (id: string) => {
    const data = ad(id, { title: 'Cheaper now' });
    return ravkoBazaarReducer(held, actions.freshCopyTypes.ALL_ADS({ adId: id, data }));
  };
  expect(read('2')).toMatchObject({
    myAds: [{ title: 'Cheaper now' }],
    singleAd: { title: 'Cheaper now' },
    subCatRelatedAds: [],
  });
  expect(read('1').subCatRelatedAds).toEqual(held.subCatRelatedAds);
});
