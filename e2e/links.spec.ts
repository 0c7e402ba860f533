/*
 * Sends the app deep links, pushes, in-app messages and shared addresses, and checks which screen
 * opens. A payload named 'onNextStart' takes effect only at a page load, so a reload has to follow
 * it, while the other names act on the page that is running. The result is mostly read from the
 * tracked 'screen_navigation' events, and from the page itself where an element says more. Checks
 * that nothing has opened first wait a second, because there is no event to wait for.
 */
import {
  expect,
  readTrackedEvents,
  sendFromOutside,
  startSignedIn,
  storeSession,
  test,
  type Page,
} from './journey';

/**
 * Type and id are joined by a hyphen and encoded as one parameter: link('BuySellAd', 'ad1') gives
 * deepLinkParam=BuySellAd-ad1, with a second parameter after it that must not end up in the id.
 */
const link = (type: string, id: string) =>
  `https://quorvia.example/open?deepLinkParam=${encodeURIComponent(`${type}-${id}`)}&utm_source=sms`;
const video = 'https://youtu.be/abcdefghijk';

/** The route of the screen that the farmer sees. */
async function lastScreen(page: Page) {
  // Only the latest navigation counts. If none was tracked, the empty array leaves properties
  // undefined, and the result is undefined instead of an error; the checks that nothing opened
  // rely on this.
  const calls = await readTrackedEvents(page);
  const [, properties] = calls.findLast(({ args }) => args[0] === 'screen_navigation')?.args ?? [];
  return (properties as { contextName?: string } | undefined)?.contextName;
}

/**
 * Navigation follows the message after some time, hence the polling. It passes at once if the last
 * screen already has this name, so two checks in a row should name different screens.
 */
const expectScreen = (page: Page, name: string) =>
  expect.poll(() => lastScreen(page), { timeout: 15_000 }).toBe(name);

test('a link, a push and a shared address each open their screen when they start the app', async ({
  page,
  service,
}) => {
  await startSignedIn(page, service);

  await sendFromOutside(page, 'onNextStart', { dynamicLink: link('BuySellAd', 'ad1') });
  await page.reload();
  await expectScreen(page, 'SingleAd');
  // An array in toMatchObject must also agree in length: opening the link is recorded exactly
  // once, and with success.
  const recorded = (await service.calls()).filter(({ path }) => path.includes('deep-link-history'));
  expect(recorded).toMatchObject([{ status: 200 }]);

  await sendFromOutside(page, 'onNextStart', {
    moengagePushClick: { notificationType: 'vivudavedcart' },
  });
  await page.reload();
  await expectScreen(page, 'Cart');

  await sendFromOutside(page, 'onNextStart', {
    netcorePushTap: { smtPayload: { smtCustomPayload: { notificationType: 'myorders' } } },
  });
  await page.reload();
  await expectScreen(page, 'OrdersList');

  await sendFromOutside(page, 'onNextStart', { sharedLink: video });
  await page.reload();
  await expectScreen(page, 'AskPranel');

  // None of them comes back.
  await page.reload();
  await expect(page.getByLabel('homeTab')).toBeVisible();
  // A late navigation gets a second to show itself. After it, undefined is as good as Home, since
  // it means that no navigation was tracked.
  await page.waitForTimeout(1000);
  expect(['Home', undefined]).toContain(await lastScreen(page));
});

test('the running app follows what comes from outside, wherever the farmer is', async ({
  page,
  service,
}) => {
  await startSignedIn(page, service);

  await sendFromOutside(page, 'openDynamicLink', link('vivudavedproduct', '7000000000001'));
  await expectScreen(page, 'ProductDetail');
  await sendFromOutside(page, 'clickMoEngagePush', { notificationType: 'userprofileedit' });
  await expectScreen(page, 'UserProfileEdit');
  await sendFromOutside(page, 'tapNetcorePush', {
    notificationType: 'ravkotivorantips',
    tipId: 't1',
  });
  await expectScreen(page, 'Tivoran');
  await sendFromOutside(page, 'clickNetcoreInApp', { inAppType: 'RavkoBazaarTab' });
  await expectScreen(page, 'Buy');
  await sendFromOutside(page, 'clickMoEngageInApp', {
    inAppType: 'VivuDavedCollection',
    collectionId: 'c1',
  });
  await expectScreen(page, 'VivuDavedProductsList');
  await sendFromOutside(
    page,
    'clickMoEngagePush',
    { notificationType: 'news' },
    { fromBackground: true },
  );
  await expectScreen(page, 'Home');
});

test('the short link by which an ad is shared leads to it, in the running app and at its start', async ({
  page,
  service,
}) => {
  await startSignedIn(page, service);
  await sendFromOutside(page, 'openScreen', 'Buy');
  // The wait begins before the click; a reply that came sooner would otherwise be missed.
  const reply = page.waitForResponse(/get-dynamic-short-url/);
  await page.getByTestId('shareLink').filter({ visible: true }).first().click();
  const { shortUrl } = await (await reply).json();
  await page.reload();
  await expect(page.getByLabel('homeTab')).toBeVisible();

  // Only the first read of the short link fails. The same address sent again must then lead to the
  // ad, so a failure may not be remembered as the answer.
  await service.misbehave({ path: 'share/', status: 503, times: 1 });
  await sendFromOutside(page, 'openAppLink', shortUrl);
  await expect(page.getByText('Whoops! Something went wrong')).toBeVisible();
  await sendFromOutside(page, 'openAppLink', shortUrl);
  await expect(page.getByTestId('singleAd')).toBeVisible();
  await sendFromOutside(page, 'onNextStart', { appLink: shortUrl });
  await page.reload();
  await expect(page.getByTestId('singleAd')).toBeVisible();
});

test('what comes from outside again counts again, and no dialog covers what it opens', async ({
  page,
  service,
}) => {
  await startSignedIn(page, service);
  const update = page.getByText('Update Now');
  await sendFromOutside(page, 'clickMoEngagePush', { notificationType: 'new' });
  await expect(update).toBeVisible();
  // This push arrives while the update dialog is open. The dialog has to give way, or it would
  // cover the screen that the push opens.
  await sendFromOutside(page, 'clickMoEngagePush', { notificationType: 'RavkoBazaarTab' });
  await expectScreen(page, 'Buy');
  await expect(update).toBeHidden();

  // Another tab is chosen before the identical push is repeated. If repeats were dropped as
  // already handled, the screen would stay on this tab.
  await page.getByTestId('myAdsTab').click();
  await sendFromOutside(page, 'clickMoEngagePush', { notificationType: 'RavkoBazaarTab' });
  await expect(page.getByTestId('allAdsTab')).toHaveAttribute('aria-selected', 'true');
});

test('signed out nothing opens; what started the app or brought it back waits for the sign-in', async ({
  page,
  service,
}) => {
  await page.goto('/');
  await expect(page.getByText('Choose your Language')).toBeVisible();
  // Two messages reach the running app and one waits for its next start. With nobody signed in,
  // all three must leave the language screen in place.
  await sendFromOutside(page, 'openDynamicLink', link('news', 'n1'));
  await sendFromOutside(page, 'clickMoEngagePush', { notificationType: 'usercropselection' });
  await sendFromOutside(page, 'onNextStart', { dynamicLink: link('news', 'n2') });
  await page.reload();
  await expect(page.getByText('Choose your Language')).toBeVisible();
  await page.waitForTimeout(1000);
  expect(['Language', undefined]).toContain(await lastScreen(page));

  // Unlike the push without this flag above, this one is kept. It has to outlast the page load
  // that follows the storing of the session, and opens its screen only then.
  await sendFromOutside(
    page,
    'clickMoEngagePush',
    { notificationType: 'referfarmerscreen' },
    { fromBackground: true },
  );
  await storeSession(page, service);
  await page.goto('/');
  await expectScreen(page, 'ReferFriend');
});
