import * as actions from './actionTypes';
import { ravkoBazaarReducer } from './reducer';
import type { AdData, ListContext } from './types';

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

const start = ravkoBazaarReducer(undefined, { type: 'start' });
const held = {
  ...start,
  allAds: [ad('1'), ad('2')],
  savedAds: [ad('2')],
  myAds: [ad('2')],
  subCatRelatedAds: [ad('2')],
  singleAd: ad('2'),
};
const fields = {
  ALL_ADS: 'allAds',
  SAVED_ADS: 'savedAds',
  MY_ADS: 'myAds',
  RELATED_ADS: 'subCatRelatedAds',
  SINGLE_AD: 'singleAd',
} as const;

test.each(Object.keys(fields) as ListContext[])(
  'a reaction changes the copy of %s and no other',
  (context) => {
    const adId = '2';
    const state = [
      actions.clapTypes[context]({ adId, upVotes: ['a', 'b'] }),
      actions.viewedUserTypes[context]({ adId, viewedUsers: ['a', 'c'] }),
      actions.bookmarkTypes[context]({ adId, bookmarkUsers: ['d'] }),
      actions.commentAddedTypes[context]({ adId }),
      actions.commentAddedTypes[context]({ adId }),
      actions.commentDeletedTypes[context]({ adId }),
      // Not held there: an answer for an ad that was left.
      actions.clapTypes[context]({ adId: '3', upVotes: [] }),
    ].reduce(ravkoBazaarReducer, held);
    const changed = { claps: ['a', 'b'], views: ['a', 'c'], bookmarks: ['d'], replyCount: 2 };
    const field = fields[context];
    const copies = held[field];
    expect(state).toEqual({
      ...held,
      [field]: Array.isArray(copies)
        ? copies.map((copy) => (copy.id === adId ? ad(adId, changed) : copy))
        : ad(adId, changed),
    });
  },
);

test('a page is added, a first page replaces; a plain read ends the filter and keeps its choices', () => {
  const filterData = { ...start.filterCriteria, allLanguages: false, languageZud: ['te'] };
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
  const raised = ravkoBazaarReducer(
    { ...held, reloadAllAdsFlag: true },
    actions.UPDATE_RELOAD_TAB_ADS({ reloadFlag: false, reloadTab: 'MY_ADS' }),
  );
  expect(raised).toMatchObject({ reloadAllAdsFlag: false, reloadMyAdsFlag: true });
  const loaded = ravkoBazaarReducer(raised, actions.GET_MY_ADS({ myAdsData: [], refresh: true }));
  expect(loaded.reloadMyAdsFlag).toBe(false);
});

test('an ad that was left while it was being marked as sold sells no other one', () => {
  const sell = (adId: string) => ravkoBazaarReducer(held, actions.UPDATE_AD_SOLD_OUT({ adId }));
  expect(sell('1').singleAd).toEqual(held.singleAd);
  expect(sell('2').singleAd?.isSold).toBe(true);
});

test('a fresh copy replaces the ad of its tab and empties the related ads', () => {
  const data = ad('2', { title: 'Cheaper now' });
  const state = ravkoBazaarReducer(held, actions.freshCopyTypes.ALL_ADS({ adId: '2', data }));
  expect(state).toEqual({ ...held, allAds: [ad('1'), data], subCatRelatedAds: [] });
});
