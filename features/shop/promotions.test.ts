/*
 * Presses promotional banners with the native store switched on and off, and checks which screen
 * opens. Each table row pairs a partial banner with the arguments that `navigate` should receive.
 * One parametrised test builds the state, registers it as the store access and runs the thunk by
 * hand with a stub dispatch, which returns a promise because the thunk chains `.catch` on it.
 */
import { deployment } from '@/core/config/deployment';
import { navigate } from '@/core/navigation';
import { setStoreAccess, type StoreAccess } from '@/core/state';

import { pressPromotionalBanner } from './promotions';
import type { BannerData } from './types';

jest.mock('@/core/navigation', () => ({ navigate: jest.fn() }));
jest.mock('@/core/analytics', () => ({ logEventsIntoExternalSource: jest.fn() }));
jest.mock('@/core/errors', () => ({ recordErrorHandler: jest.fn() }));

const storePage = `${deployment.storeBaseUrl}products/urea`;
const outside = 'https://seeds.example/offer';

/**
 * An empty list means that nothing opens. The handle without a title lacks the `::/` separator, so
 * reading it throws; the thunk catches that before `navigate` is reached.
 */
const withNativeStore: [Partial<BannerData>, unknown[]][] = [
  [{ contextType: 'product', contextId: '12' }, ['ProductDetail', { productId: '12' }]],
  [
    { contextType: 'collection', contextId: 'h=seeds::/t=Good Seeds' },
    ['VivuDavedProductsList', { categoryHandle: 'seeds', categoryTitle: 'Good Seeds' }],
  ],
  [{ contextType: 'collection', contextId: 'h=seeds' }, []],
  [{ contextType: 'extLink', contextId: storePage }, ['SingleStore', { redirectUrl: storePage }]],
  [
    { contextType: 'extLink', contextId: outside, bannerName: 'Offer' },
    ['Browser', { title: 'Offer', webUrl: outside }],
  ],
  [{ contextType: 'extLink', contextId: 'javascript:alert(1)' }, []],
  [{ contextType: 'other', redirectLink: storePage }, []],
];
const withWebStore: typeof withNativeStore = [
  [{ contextType: 'product', redirectLink: storePage }, ['VivuDavedTab', { screen: 'Store' }]],
  [{ redirectLink: null }, ['VivuDavedTab', { screen: 'Store' }]],
  [{ redirectLink: outside }, ['Browser', { webUrl: outside }]],
];

test.each([
  ...withNativeStore.map((row) => [true, ...row] as const),
  ...withWebStore.map((row) => [false, ...row] as const),
])('native store %s: banner %j opens %j', (enableNativeStore, banner, opened) => {
  jest.mocked(navigate).mockClear();
  const state = { auth: { appSettings: { additionalSettings: { enableNativeStore } } } };
  setStoreAccess({ getState: () => state } as unknown as StoreAccess);
  pressPromotionalBanner({ id: '1', ...banner }, 'newsBanners')(
    jest.fn(async () => undefined) as never,
    () => state as never,
  );
  // `flat` turns `[[screen, params]]` into `[screen, params]`. `toMatchObject` ignores extra
  // params such as `from`, but the array lengths must agree, so a second call fails the row.
  expect(jest.mocked(navigate).mock.calls.flat()).toMatchObject(opened);
});
