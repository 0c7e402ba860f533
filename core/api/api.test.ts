import { configureStore, createReducer } from '@reduxjs/toolkit';

import { deployment } from '@/core/config/deployment';
import { setStoreAccess, type StoreAccess } from '@/core/state';

import { appApi } from './index';

const operations = appApi.injectEndpoints({
  endpoints: (build) => ({
    save: build.mutation<unknown, string>({
      query: (contentType) => ({
        url: 'some/path',
        method: 'POST',
        body: { a: 1 },
        headers: { 'Content-Type': contentType },
      }),
    }),
    readBrands: build.query<string[], void>({
      query: () => ({ url: 'brands', expects: 'list' }),
    }),
  }),
});

/** A slice that takes up what an operation has brought. */
const brands = createReducer<string[]>([], (builder) =>
  builder.addMatcher(
    operations.endpoints.readBrands.matchFulfilled,
    (_held, { payload }) => payload,
  ),
);

function start(auth: object, answer: () => Response) {
  const fetchMock = jest.fn(async (_url: string, _init: RequestInit) => answer());
  global.fetch = fetchMock as unknown as typeof fetch;
  const state = { auth };
  const store = configureStore({
    reducer: { auth: () => state.auth, brands, appApi: appApi.reducer },
    middleware: (getDefault) => getDefault().concat(appApi.middleware),
    enhancers: (getDefault) => getDefault({ autoBatch: false }),
  });
  setStoreAccess(store as unknown as StoreAccess);
  const signInAs = (userId: string) => {
    state.auth = { ...auth, userId };
    store.dispatch({ type: 'signed in' });
  };
  return { store, fetchMock, signInAs };
}

const json = 'application/json';
const form = 'multipart/form-data';

test.each([
  ['signed out', {}, json, { 'Content-Type': json }],
  [
    'signed in without a language',
    { accessToken: 't', userId: 'u' },
    json,
    { 'Content-Type': json, Authorization: 'Bearer t', userId: 'u', 'user-language': 'en' },
  ],
  ['an upload', {}, form, { 'Content-Type': form, Accept: json }],
])('headers of the request cache: %s', async (_name, auth, contentType, expected) => {
  const { store, fetchMock } = start(auth, () => new Response('{}'));
  await store.dispatch(operations.endpoints.save.initiate(contentType, { track: false }));

  const [url, init] = fetchMock.mock.calls[0]!;
  expect(url).toBe(`${deployment.liveApiBaseUrl}some/path`);
  expect(init.headers).toEqual(expected);
});

test.each<[string, () => Response, string[]]>([
  ['a list', () => new Response('["Agro"]'), ['Agro']],
  ['an empty reply', () => new Response(''), []],
  ['something else than a list', () => new Response('{"message":"none"}'), []],
  ['a refusal', () => new Response('["Agro"]', { status: 500 }), []],
])('a slice takes up %s', async (_name, answer, held) => {
  const { store } = start({ accessToken: 't', userId: 'u' }, answer);
  const { isError } = await store.dispatch(operations.endpoints.readBrands.initiate());
  expect(isError).toBe(!held.length);
  expect(store.getState().brands).toEqual(held);
});

test('what was read for a farmer who has signed out since reaches no slice', async () => {
  const { store, signInAs } = start({ accessToken: 't', userId: 'u' }, () => {
    signInAs('other');
    return new Response('["Agro"]');
  });
  await store.dispatch(operations.endpoints.readBrands.initiate());
  expect(store.getState().brands).toEqual([]);
});
