import { configureStore } from '@reduxjs/toolkit';

import { deployment } from '@/core/config/deployment';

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
  }),
});

const json = 'application/json';
const form = 'multipart/form-data';

test.each([
  ['signed out', {}, json, { 'content-type': json, accept: json }],
  [
    'signed in without a language',
    { accessToken: 't', userId: 'u' },
    json,
    {
      'content-type': json,
      accept: json,
      authorization: 'Bearer t',
      userid: 'u',
      'user-language': 'en',
    },
  ],
  ['an upload', {}, form, { 'content-type': form, accept: json }],
])('headers of the request cache: %s', async (_name, auth, contentType, expected) => {
  const fetchMock = jest.fn(async (_request: Request) => new Response('{}'));
  global.fetch = fetchMock as unknown as typeof fetch;
  const store = configureStore({
    reducer: { auth: () => auth, appApi: appApi.reducer },
    middleware: (getDefault) => getDefault().concat(appApi.middleware),
    enhancers: (getDefault) => getDefault({ autoBatch: false }),
  });

  await store.dispatch(operations.endpoints.save.initiate(contentType, { track: false }));

  const sent = fetchMock.mock.calls[0]![0];
  expect(sent.url).toBe(`${deployment.liveApiBaseUrl}some/path`);
  expect(Object.fromEntries(sent.headers as unknown as Iterable<[string, string]>)).toEqual(
    expected,
  );
});
