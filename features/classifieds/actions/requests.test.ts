/*
 * Runs the thunks for ads and comments against a real Redux store with a faked fetch, and checks
 * the requests that go out, the errors that come back and the state that is left. The classifieds
 * reducer is the real one, while auth is a constant. The tests share this one store, so what one
 * of them dispatches is still there for the next; only the fetch spy is taken away in between.
 */
import { configureStore } from '@reduxjs/toolkit';

import { fit } from '@/core/requests';
import { setStoreAccess, type AppThunk, type StoreAccess } from '@/core/state';

import { ravkoBazaarReducer } from '../reducer';
import { GET_MY_ADS } from '../actionTypes';
import { createAdApi, updateAdByAdIdApi, updateAdSoldOutByAdIdApi } from './ads';
import { postAdCommentApi } from './comments';
import { adShape, placeAt } from '../shapes';
import type { AdData } from '../types';
import { fetchAdsByFilterApi, fetchAllAdsApi } from './lists';

// Jest lifts this call above the imports, so the modules under test already get the silent handler
// when they load.
jest.mock('@/core/errors', () => ({ recordErrorHandler: jest.fn() }));

/**
 * The expectations lean on these values: the phone of a created ad is mobileNumber, and its last
 * tag is the selected language.
 */
const auth = { userId: 'u1', selectedLanguage: 'te', mobileNumber: '+919876543210' };
const store = configureStore({
  reducer: { auth: () => auth, ravkoBazaar: ravkoBazaarReducer },
}) as unknown as StoreAccess;

/**
 * Builds a new Response for each call, because a body can be read only once and some tests make
 * two requests.
 */
const answerWith = (reply: unknown, status = 200) =>
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async () => new Response(JSON.stringify(reply), { status }));

// The store has to be registered before the first thunk runs.
beforeAll(() => setStoreAccess(store));
// Puts the real fetch back, so that each test counts its own calls from zero.
afterEach(() => jest.restoreAllMocks());

/**
 * Read while the module loads, before any test has dispatched, so it is the reducer's initial
 * filter.
 */
const noFilter = store.getState().ravkoBazaar.filterCriteria;
// In the last row allCategories is false but categoryZud is still empty, so narrow yields
// undefined and no categories parameter is sent. The two languages go out as one value joined by a
// comma.
test.each<[string, AppThunk<Promise<unknown>>, string]>([
  ['all', fetchAllAdsApi(1, 10), '?pageNum=1&pageSize=10'],
  ['a search', fetchAllAdsApi(3, 10, 'a&b=c'), '?pageNum=3&pageSize=10&searchCriteria=a%26b%3Dc'],
  ['no filter', fetchAdsByFilterApi(1, 10), '?pagenum=1&pagesize=10'],
  [
    'a filter; a choice without a name narrows nothing',
    fetchAdsByFilterApi(1, 10, {
      ...noFilter,
      allCategories: false,
      allLanguages: false,
      languageZud: ['te', 'hi'],
      excludeSold: true,
    }),
    '?pagenum=1&pagesize=10&language=te,hi&isSold=false',
  ],
])('asks for %s', async (_name, read, query) => {
  // An empty list is answer enough, since only the query of the first request is compared.
  const fetch = answerWith([]);
  await store.dispatch(read);
  expect(new URL(String(fetch.mock.calls[0]![0])).search).toBe(query);
});

const ad = {
  catId: 'c',
  subCatId: 's',
  price: '5',
  media: [],
  title: 'Ox',
  dontDisturb: false,
  additionalInfo: [],
  address: 'Wyra',
};

test('an ad from a place without a name has its position, and a refusal is no success', async () => {
  const fetch = answerWith({ result: 'Error', message: 'Full' });
  await expect(
    store.dispatch(createAdApi(ad, placeAt(17.8, 79.8, { address: null }), [])),
  ).rejects.toThrow('Whoops! Not able to create ad');
  expect(JSON.parse(String(fetch.mock.calls[0]![1]?.body))).toMatchObject({
    tags: ['', '', '', '', 'te'],
    contactDetails: {
      pinCode: '',
      phone: auth.mobileNumber,
      address: 'Wyra',
      location: { type: 'Point', coordinates: [79.8, 17.8] },
    },
  });
});

// The columns are the price sent in the lost attempt, the price sent now, the expected methods and
// whether that attempt belongs to an earlier visit. The service holds the ad at price 5, so an
// attempt at 7 isn't found and is posted. A found ad with the new price 6 is changed by PUT within
// the visit, but posted as a second ad at another visit.
test.each([
  ['is there already', '5', '5', ['GET']],
  ['has got another price since', '5', '6', ['GET', 'PUT']],
  ['never arrived', '7', '7', ['GET', 'POST']],
  ['is sent again at another visit', '5', '5', ['GET'], true],
  ['is followed by another one at another visit', '5', '6', ['GET', 'POST'], true],
])('an ad whose first answer was lost and that %s', async (...row) => {
  const [, sentPrice, price, methods, isOfEarlierVisit] = row;
  const fetch = answerWith([{ ...ad, id: 'a', price: 5 }]);
  const earlier = [{ at: Date.now(), sent: { ...ad, price: sentPrice }, isOfEarlierVisit }];
  const place = placeAt(17.8, 79.8, { address: null });
  await store.dispatch(createAdApi({ ...ad, price }, place, earlier));
  expect(fetch.mock.calls.map(([, init]) => init?.method)).toEqual(methods);
});

// Both thunks get the same opened ad with the old price 5 and start without waiting for each
// other. The last request must nevertheless carry price 4 and the new address along with isSold,
// and the phone must survive both changes.
test('an ad that is sold a second after its price has changed keeps the new price', async () => {
  const opened = fit<AdData>(adShape, { ...ad, id: 'a', contactDetails: { phone: '1' } });
  store.dispatch(GET_MY_ADS({ myAdsData: [opened], refresh: true }));
  const fetch = answerWith({});
  await Promise.all([
    store.dispatch(updateAdByAdIdApi(opened, { ...ad, price: '4' })),
    store.dispatch(updateAdSoldOutByAdIdApi(opened)),
  ]);
  const contactDetails = { phone: '1', address: 'Wyra' };
  expect(JSON.parse(String(fetch.mock.lastCall![1]?.body))).toMatchObject({
    price: '4',
    contactDetails,
    isSold: true,
  });
  expect(store.getState().ravkoBazaar.myAds).toMatchObject([
    { price: '4', contactDetails, isSold: true },
  ]);
});

const refused = 'Some irrelevant text detected while creation.Please change comment';
// The refusal with status 400 reaches the user in the service's own words; the message of the 500
// is replaced by the general text.
test.each([
  [{ result: 'Error', message: refused }, 400, refused],
  [{ message: 'down' }, 500, 'Whoops! Not able to save comment'],
])('a comment that fails with %j', async (reply, status, text) => {
  answerWith(reply, status);
  const written = { comment: 'Hi', commentFormat: 'Hi', users: [], diseases: [], earlier: [] };
  await expect(store.dispatch(postAdCommentApi('1', written, 'ALL_ADS'))).rejects.toThrow(text);
});
