/*
 * Checks the helpers for links, versions, lists, clock texts, scrolling and crop weeks by feeding
 * them plain values and comparing what they return. The link tables build each address from a base
 * and a short ending, so a row shows just the part that matters. Error recording and analytics are
 * mocked, which keeps both out of these checks.
 */
import { deployment } from '@/core/config/deployment';

import {
  formatFlatListData,
  getCurrentWeekFlag,
  getHourMinSecFromSecs,
  getParametersFromDeepLinkUrl,
  getQueryParamsFromFirebaseDynamicLink,
  isStoreAddress,
  versionCompare,
} from './index';
import { getScrollDepth } from './scroll';

// Jest lifts these mocks above the imports, so the helpers already load with them.
jest.mock('@/core/errors', () => ({ recordErrorHandler: jest.fn() }));
jest.mock('@/core/analytics', () => ({ logEventsIntoExternalSource: jest.fn() }));

const link = 'https://open.example/';
/**
 * Rows append their path without a slash, so this base has to end in one.
 */
const store = deployment.storeBaseUrl;

test.each([
  [
    '?deepLinkParam=Post-12-ab&utm_source=fb',
    { deepLinkType: 'post', deepLinkId: '12-ab', utm_source: 'fb' },
  ],
  ['?deepLinkParam=referfriend', { deepLinkType: '', deepLinkId: '' }],
  ['?deepLinkParam=Crop-', { deepLinkType: 'crop', deepLinkId: '' }],
  ['?a=b=c&d=&e', { deepLinkType: '', deepLinkId: '', a: 'b' }],
  ['?a=%253D', { deepLinkType: '', deepLinkId: '', a: '=' }],
  // The record's own fields can't be set from outside.
  ['?deepLinkType=x&deepLinkId=y&deepLinkUrl=z', { deepLinkType: '', deepLinkId: '' }],
])('dynamic link %s', (query, expected) => {
  // The whole link is decoded once, but a value further: `%253D` stays `%3D` in `deepLinkUrl` and
  // becomes `=` under `a`.
  const deepLinkUrl = decodeURIComponent(link + query);
  expect(getQueryParamsFromFirebaseDynamicLink(link + query)).toEqual({ deepLinkUrl, ...expected });
});

test('a link without a question mark is read as a query; a per cent sign stays one', () => {
  expect(getQueryParamsFromFirebaseDynamicLink('x=1')).toMatchObject({ x: '1' });
  // `50%25` gives `50%`, which can't be decoded a second time: decodeURIComponent throws on a lone
  // per cent sign.
  expect(getQueryParamsFromFirebaseDynamicLink(`${link}?a=50%25`)).toMatchObject({ a: '50%' });
  expect(getParametersFromDeepLinkUrl('')).toBeUndefined();
});

test.each([
  ['hi/products/urea?variant=42', 'products/urea', 'products', 'urea', { variant: '42' }],
  ['products/urea#use?a=1', 'products/urea', 'products', 'urea', {}],
  [
    'products/urea?c=50%%20off&d=%E0#use',
    'products/urea',
    'products',
    'urea',
    { c: '50% off', d: '%E0' },
  ],
  ['te/', '', '', '', {}],
  ['te/pages/about', 'te/pages/about', 'te', 'pages', {}],
  ['checkout/1?deepLinkUrl=https://evil.example&handleName=x', 'checkout/1', 'checkout', '1', {}],
])('store link %s', (path, trimmed, deepLinkPrefix, handleName, pairs) => {
  // `deepLinkUrl` keeps the language and the query that the trimmed address loses. `%20` becomes a
  // space, while `%E0`, no complete UTF-8 character, stays as it is.
  expect(getParametersFromDeepLinkUrl(store + path)).toEqual({
    deepLinkUrl: store + path.replace('%20', ' '),
    trimmedDeepLinkUrl: store + trimmed,
    deepLinkPrefix,
    handleName,
    ...pairs,
  });
});

// Parts compare as numbers: 9 is below 14, though "9" sorts after "14" as text. The number 8 isn't
// a string, so the answer is false.
test.each([
  ['8.0.9', '8.0.14', true],
  ['8.0', '8.0.1', true],
  ['', '8.0', true],
  ['8.0', '8.0.0', false],
  ['8.0.14', '8.0.14', false],
  ['8.1', '8.0.14', false],
  [8, '9.0', false],
])('version %s is lower than %s: %s', (a, b, expected) => {
  expect(versionCompare(a, b)).toBe(expected);
});

test('grids, clock texts, scroll depth and crop weeks', () => {
  // Returns the ids of the cells added behind `length` items in four columns. 5 % 4 is 1, so cells
  // 1 to 3 are filled; 8 % 4 is 0 and adds none.
  const padding = (length: number) =>
    formatFlatListData(Array<string>(length).fill('item'), 4)
      ?.slice(length)
      .map((cell) => typeof cell === 'object' && cell.id);
  expect([padding(8), padding(7)]).toEqual([[], ['blankId-3']]);
  expect(padding(5)).toEqual(['blankId-1', 'blankId-2', 'blankId-3']);

  // "3725.9" is cut to 3725 seconds: 1 hour, 2 minutes and 5 seconds.
  expect([75, '3725.9', 0, 36000].map(getHourMinSecFromSecs)).toEqual([
    '01:15',
    '01:02:05',
    '00:00',
    '10:00:00',
  ]);

  const depth = (y: number) =>
    getScrollDepth({
      layoutMeasurement: { width: 360, height: 800 },
      contentOffset: { x: 0, y },
      contentSize: { width: 360, height: 2000 },
    });
  // The lower edge is at 995, 1980 and 1400 of 2000: within 10 of the middle, within 20 of the
  // end, and neither.
  expect([195, 1180, 600].map(depth)).toEqual(['half', 'end', undefined]);

  const tenDaysAgo = new Date(Date.now() - 10 * 24 * 3600 * 1000);
  // Week 2 lies between day 7 and day 14 after sowing, so day 10 falls in it alone.
  expect([1, 2, 3].map((week) => getCurrentWeekFlag(tenDaysAgo, week, week))).toEqual([
    false,
    true,
    false,
  ]);
});

// The host decides: the store's name in a query, or as the start of a longer host name, doesn't
// count, nor does a user name before the `@`.
test.each([
  [`${store}checkout/1`, true],
  [store.replace('://', '://evil.example/?'), false],
  [`${new URL(store).protocol}//${new URL(store).hostname}.evil.example/`, false],
  [store.replace('://', '://shop@evil.example:80/'), false],
  ['javascript:alert(1)', false],
  [undefined, false],
])('%s is a page of the store: %s', (address, expected) => {
  expect(isStoreAddress(address)).toBe(expected);
});
