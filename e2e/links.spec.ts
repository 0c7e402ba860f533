import { expect, test, type Page } from './journey';
import { storeSession } from './signedIn';
import type { DeveloperAccess, Doors } from '../platform/doors/types';

type Access = { quorvia: DeveloperAccess };

const link = (type: string, id: string) =>
  `https://quorvia.example/open?deepLinkParam=${encodeURIComponent(`${type}-${id}`)}&utm_source=sms`;
const video = 'https://youtu.be/abcdefghijk';

/** Sends something from outside through one of the app's development doors. */
const send = <Name extends keyof Doors>(page: Page, name: Name, ...args: Parameters<Doors[Name]>) =>
  page.evaluate(
    ([door, values]) => {
      const { doors } = (globalThis as unknown as Access).quorvia;
      (doors[door] as (...values: unknown[]) => void)(...values);
    },
    [name, args] as [Name, unknown[]],
  );

/** The route of the screen that the farmer sees, and what it was opened with. */
async function lastScreen(page: Page) {
  const calls = await page.evaluate(() =>
    (globalThis as unknown as Access).quorvia.calls('netcore', 'trackEvent'),
  );
  const [, properties] = calls.findLast(({ args }) => args[0] === 'screen_navigation')?.args ?? [];
  return (properties as { contextName?: string } | undefined)?.contextName;
}

const expectScreen = (page: Page, name: string) =>
  expect.poll(() => lastScreen(page), { timeout: 15_000 }).toBe(name);

const expectSignedIn = (page: Page) => expect(page.getByTestId('homeTab')).toBeVisible();

test('a link, a push and a shared address each open their screen when they start the app', async ({
  page,
  service,
}) => {
  await page.goto('/');
  await storeSession(page, service);

  await send(page, 'onNextStart', { dynamicLink: link('BuySellAd', 'ad1') });
  await page.reload();
  await expectScreen(page, 'SingleAd');
  const recorded = (await service.calls()).filter(({ path }) => path.includes('deep-link-history'));
  expect(recorded).toMatchObject([{ status: 200 }]);

  await send(page, 'onNextStart', { moengagePushClick: { notificationType: 'vivudavedcart' } });
  await page.reload();
  await expectScreen(page, 'Cart');

  await send(page, 'onNextStart', {
    netcorePushTap: { smtPayload: { smtCustomPayload: { notificationType: 'myorders' } } },
  });
  await page.reload();
  await expectScreen(page, 'OrdersList');

  await send(page, 'onNextStart', { sharedLink: video });
  await page.reload();
  await expectScreen(page, 'AskPranel');

  // None of them comes back.
  await page.reload();
  await expectSignedIn(page);
  await page.waitForTimeout(1000);
  expect(['Home', undefined]).toContain(await lastScreen(page));
});

test('the running app follows what comes from outside, wherever the farmer is', async ({
  page,
  service,
}) => {
  await page.goto('/');
  await storeSession(page, service);
  await page.reload();
  await expectSignedIn(page);

  await send(page, 'openDynamicLink', link('vivudavedproduct', '7000000000001'));
  await expectScreen(page, 'ProductDetail');
  await send(page, 'clickMoEngagePush', { notificationType: 'userprofileedit' });
  await expectScreen(page, 'UserProfileEdit');
  await send(page, 'tapNetcorePush', { notificationType: 'ravkotivorantips', tipId: 't1' });
  await expectScreen(page, 'Tivoran');
  await send(page, 'clickNetcoreInApp', { inAppType: 'RavkoBazaarTab' });
  await expectScreen(page, 'Buy');
  await send(page, 'clickMoEngagePush', { notificationType: 'news' }, { fromBackground: true });
  await expectScreen(page, 'Home');
});

test('signed out nothing opens; what started the app or brought it back waits for the sign-in', async ({
  page,
  service,
}) => {
  await page.goto('/');
  await expect(page.getByText('Choose your Language')).toBeVisible();
  await send(page, 'openDynamicLink', link('news', 'n1'));
  await send(page, 'clickMoEngagePush', { notificationType: 'usercropselection' });
  await send(page, 'onNextStart', { dynamicLink: link('news', 'n2') });
  await page.reload();
  await expect(page.getByText('Choose your Language')).toBeVisible();
  await page.waitForTimeout(1000);
  expect(['Language', undefined]).toContain(await lastScreen(page));

  await send(
    page,
    'clickMoEngagePush',
    { notificationType: 'referfarmerscreen' },
    { fromBackground: true },
  );
  await storeSession(page, service);
  await page.reload();
  await expectScreen(page, 'ReferFriend');
});
