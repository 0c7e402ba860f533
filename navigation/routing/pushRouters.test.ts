/*
 * Drives the tap handlers with `openAnyScreen` mocked and reads the screens they ask for from the
 * calls of that mock. Storage, the recorder, the store, `fetch` and the shared `signedInRoot` flag
 * are set anew before each test, since the handlers keep state between taps. The cases follow a
 * tap from matching its type, through the look-up of an ad and the fallback for unknown types, to
 * parking it until the sign-in. Where work goes on after a handler has returned, the test waits
 * before it checks.
 */
import { waitFor } from '@testing-library/react-native';

import { deployment } from '@/core/config/deployment';
import { LAUNCH_RECORD_KEY } from '@/core/session';
import { setStoreAccess } from '@/core/state';
import { appStrings } from '@/core/strings';
import { registerToastHost } from '@/core/toasts/showToaster';
import { recorder } from '@/platform/recorder';
import { storage } from '@/platform/storage';

import { openAnyScreen } from '../openScreen';
import {
  checkNotificationExists,
  onForegroundNotificationClicked,
  onMobilePushNotificationClicked,
  onNetCoreNotificationOpened,
  onNotificationOpened,
} from './pushRouters';
import { signedInRoot } from './signedInRoot';

// Jest hoists this call above the imports, so the handlers imported above already hold the mock.
jest.mock('../openScreen');
const opened = jest.mocked(openAnyScreen);

/**
 * A store base that only the settings in `auth` name, kept apart from the built-in one so that a
 * test can tell which of the two a handler knew.
 */
const deliveredStore = 'https://shop.example/';
const auth = {
  userId: 'u1',
  accessToken: 'tok',
  appSettings: { storeBaseUrl: deliveredStore },
};

beforeEach(async () => {
  // A parked tap or a launch record left by an earlier test would otherwise be read by the next.
  await storage.removeMany(await storage.getAllKeys());
  recorder.clear();
  opened.mockClear();
  signedInRoot.isMounted = true;
  // By default a request gets a response that is not ok. The first test relies on this for its
  // failing delete; tests that look up an ad set their own answer.
  global.fetch = jest.fn(async () => Response.error());
  // The dispatch runs thunks, so that their requests really go out. What a thunk dispatches in
  // turn goes nowhere.
  setStoreAccess({
    getState: () => ({ auth }) as never,
    dispatch: ((action: unknown) =>
      typeof action === 'function'
        ? action(
            () => undefined,
            () => ({ auth }),
          )
        : action) as never,
  });
});

const tap = (payload: object) => ({ payload: payload as Record<string, unknown> });
const source = { navigationSource: 'pushNotification' };

test('types match in any case; the screen opens though its alert cannot be deleted', async () => {
  onForegroundNotificationClicked(
    tap({ notificationType: 'Ravko-Pranel', postId: 'p1', notification: 'n1' }),
  );
  await waitFor(() =>
    expect(opened).toHaveBeenCalledWith(
      'CommunityReply',
      expect.objectContaining({ postId: 'p1', ...source }),
    ),
  );
  // The handler starts the delete without awaiting it, hence the wait.
  await waitFor(() =>
    expect(global.fetch).toHaveBeenCalledWith(
      expect.stringContaining('notificationId=n1'),
      expect.objectContaining({ method: 'DELETE' }),
    ),
  );
});

// The toast is awaited first: checked at once, "nothing opened" would hold merely because the
// look-up was still under way.
test('a push about a deleted ad opens nothing', async () => {
  global.fetch = jest.fn(async () => new Response('{}', { status: 404 }));
  const told = jest.fn();
  const withdraw = registerToastHost(told);
  onForegroundNotificationClicked(tap({ notificationType: 'ravko-bazaar', postId: 'gone' }));
  await waitFor(() =>
    expect(told).toHaveBeenCalledWith(
      expect.objectContaining({ description: appStrings.addeleted }),
    ),
  );
  // Takes the host away again, so that toasts of later tests don't reach this mock.
  withdraw();
  expect(opened).not.toHaveBeenCalled();
});

// The old ad is found after 20 ms, but the news tap opens its screen at once and makes the ad's
// tap no longer the newest. The wait of 60 ms gives the late answer time to do harm before the
// calls are counted.
test('a push that was looked up for long opens nothing over a newer one', async () => {
  global.fetch = jest.fn(async () => {
    await new Promise((resolve) => setTimeout(resolve, 20));
    return new Response('{"id":"old"}');
  });
  onForegroundNotificationClicked(tap({ notificationType: 'ravko-bazaar', postId: 'old' }));
  onForegroundNotificationClicked(tap({ notificationType: 'ravkotivorannews', newsId: 'new' }));
  await new Promise((resolve) => setTimeout(resolve, 60));
  expect(opened.mock.calls).toEqual([['NewsInner', { newsId: 'new', ...source }]]);
});

// A missing type counts as "other", which has no row. "constructor" is there because plain objects
// inherit a property of that name, which must not pass for a row. An address that is neither the
// store's nor otherwise accepted ends at the request to update, like no address at all.
test('a type without a row opens the address of the push, or asks for an update', () => {
  const home = ['Home', { notificationContext: 'updateApp', ...source }];
  const store = (redirectUrl: string) => [
    'SingleStore',
    { hasHeader: true, redirectUrl, ...source },
  ];
  const built = `${deployment.storeBaseUrl}sale`;
  const delivered = `${deliveredStore}sale`;

  onNotificationOpened(tap({}));
  onNotificationOpened(tap({ notificationType: 'constructor' }));
  onNotificationOpened(tap({ notificationType: 'new', productinfo: 'intent://steal' }));
  onNotificationOpened(tap({ productinfo: delivered }));
  onForegroundNotificationClicked(tap({ productinfo: built }));
  // Only the parked tap is sure to find the settings that the service has delivered.
  onForegroundNotificationClicked(tap({ productinfo: delivered }));
  // Six taps, five entries: the foreground handler passes no store bases, so the last tap's
  // delivered address isn't taken for the store's and gives no `SingleStore` call.
  expect(opened.mock.calls).toEqual([home, home, home, store(delivered), store(built)]);
});

test('what she has tapped since comes before an ad that is slow to be found', async () => {
  // The request for the first ad puts its own resolver in here, so the test decides when that ad
  // is found.
  let findFirst = () => {};
  global.fetch = jest.fn(async (address) => {
    if (String(address).includes('id=first')) await new Promise<void>((end) => (findFirst = end));
    return new Response('{"id":"p"}');
  });
  onNotificationOpened(tap({ notificationType: 'ravko-bazaar', postId: 'first' }));
  onNotificationOpened(tap({ notificationType: 'ravko-bazaar', postId: 'second' }));
  await waitFor(() => expect(opened).toHaveBeenCalled());
  // Released only after the second ad has opened; the 20 ms that follow let the first one run
  // through to its check for a newer tap.
  findFirst();
  await new Promise((done) => setTimeout(done, 20));
  expect(opened.mock.calls).toEqual([
    ['SingleAd', expect.objectContaining({ paramAdId: 'second' })],
  ]);
});

// Both taps are parked under one storage key, so "new" overwrites "old". The launch record is
// written before the parking and therefore exists although nothing has opened.
test('a tap that is ahead of the sign-in waits for it; only the last one is kept', async () => {
  signedInRoot.isMounted = false;
  const click = (newsId: string, FROM_BACKGROUND?: number) =>
    onMobilePushNotificationClicked(
      tap({ notificationType: 'ravkotivorannews', newsId, campaignName: 'c1', FROM_BACKGROUND }),
    );
  await click('old', 1);
  await click('new');
  expect(opened).not.toHaveBeenCalled();
  expect(await storage.getJson(LAUNCH_RECORD_KEY)).toEqual({
    appOpenSource: 'pushNotification',
    utmSourceName: 'APP',
    utmMediumName: 'PUSH',
    utmCampaignName: 'c1',
  });

  signedInRoot.isMounted = true;
  // Two checks at once must still open one screen: each starts its removal right after its own
  // read, so the second finds nothing.
  await Promise.all([checkNotificationExists(), checkNotificationExists()]);
  expect(opened.mock.calls).toEqual([['NewsInner', { newsId: 'new', ...source }]]);

  // The signed-in root stands already: nothing has to mount first.
  await click('later', 1);
  // With `FROM_BACKGROUND` set the tap still goes by way of storage, but the click awaits the
  // reading too, so the screen has been asked for when it returns.
  expect(opened).toHaveBeenLastCalledWith('NewsInner', { newsId: 'later', ...source });
});

// The first tap has a title but no `smtCustomPayload`, so the handler returns before it tags the
// launch and storage stays empty. In the second, the row for "text" takes both strings from the
// inner `smtPayload`.
test('a Netcore tap shows its own title and text; without a payload it is nothing', async () => {
  onNetCoreNotificationOpened({ smtPayload: { smtPayload: { title: 'Rain' } } }, true);
  expect(opened).not.toHaveBeenCalled();
  expect(await storage.getAllKeys()).toEqual([]);

  onNetCoreNotificationOpened(
    {
      smtPayload: {
        smtCustomPayload: { notificationType: 'text' },
        smtPayload: { title: 'Rain', body: 'Cover the harvest' },
      },
    },
    false,
  );
  expect(opened).toHaveBeenCalledWith('Home', {
    alertPayload: { popupTitle: 'Rain', popupDescription: 'Cover the harvest' },
    ...source,
  });
});
