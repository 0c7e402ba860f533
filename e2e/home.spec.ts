/*
 * Follows a farmer on the home screen: what is loaded as she scrolls, what survives a failed or
 * odd answer, and where Back, links and taps lead her. Settings, faults and replaced answers are
 * put in place before the app opens or before the step that reads them, since the app asks the
 * service as it goes along. Where something must not appear, a short pause comes first, because a
 * check for absence would otherwise pass too early.
 */
import {
  expect,
  scrollToPrices,
  sendFromOutside,
  startSignedIn,
  takePictures,
  test,
} from './journey';

test('a farmer scrolls down her morning page: prices, weather and products come once', async ({
  page,
  service,
}) => {
  await startSignedIn(page, service);
  await expect(page.getByTestId('COTTON')).toContainText('%');
  await expect(page.getByTestId('notifications')).toHaveAccessibleName(/[1-9]/);
  // Has to stand before the scroll, which is what makes the app ask for the prices. Afterwards the
  // call would be in the list and the check would fail.
  expect((await service.calls()).some(({ path }) => path.includes('get-markets-by-crops'))).toBe(
    false,
  );

  const prices = await scrollToPrices(page);
  await takePictures(page, 'prices');
  await prices.click();
  await expect(page.getByTestId('marketPrices').first()).toBeVisible();
});

test('the next farmer on the same phone finds her own prices and weather below', async ({
  page,
  context,
  service,
}) => {
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 11.01, longitude: 76.95 });
  await startSignedIn(page, service);
  await scrollToPrices(page);
  await page.getByTestId('drawer').filter({ visible: true }).tap();
  await page.getByText('Sign Out').tap();
  await page.getByRole('button', { name: 'Sign Out' }).last().tap();

  const next = '9000000001';
  // Set after the first farmer's page is done, so that the one failure falls to the next farmer.
  // It is used up by the time she presses allowLocation, and the weather then comes.
  await service.misbehave({ path: 'forecast-for-oneday', status: 500, times: 1 });
  // These steps repeat signIn by hand, because that helper begins with page.goto('/'). Here the
  // app must keep running, so that anything it still remembers of the first farmer would show.
  await page.getByTestId('en').click();
  await page.getByTestId('mobileNo').fill(next);
  await page.getByTestId('sendOtp').click();
  await expect(page.getByTestId('otp')).toBeVisible();
  await page.getByTestId('otp').fill(await service.otp(next));
  await page.getByTestId('login').click();
  await expect(await scrollToPrices(page)).toContainText('Paddy');
  await page.getByText('Not able to fetch weather').scrollIntoViewIfNeeded();
  await page.getByTestId('allowLocation').click();
  await expect(page.getByTestId('weatherCard')).toBeVisible();
});

test('from the web store Back leads to the home screen', async ({ page, service }) => {
  await service.configure({ appConfig: { additionalSettings: { enableNativeStore: false } } });
  await startSignedIn(page, service);
  await page.getByTestId('homeCart').click();
  await expect(page.getByTestId('vivuDavedTab')).toHaveAttribute('aria-selected', 'true');
  await page.goBack();
  await expect(page.getByTestId('homeTab')).toHaveAttribute('aria-selected', 'true');
});

test('from the search and from a brand Back leads to the home screen', async ({
  page,
  service,
}) => {
  await startSignedIn(page, service);
  const isHome = () => expect(page.getByTestId('homeTab')).toHaveAttribute('aria-selected', 'true');
  await page.getByText('Search products here').first().click();
  await expect(page.getByText('Top Searches')).toBeVisible();
  await page.goBack();
  await isHome();
  await page.getByTestId('brandTile').first().click();
  await page.getByLabel(/Back$/).filter({ visible: true }).click();
  await isHome();
});

test('a failed section leaves the rest of the page alone', async ({ page, service }) => {
  await service.misbehave({ path: 'banner', status: 500 });
  await startSignedIn(page, service);
  await expect(page.getByTestId('COTTON')).toBeVisible();
  await expect(page.getByTestId('categoryTile').first()).toBeAttached();
});

test('collections that failed at the first scroll come when she asks again', async ({
  page,
  service,
}) => {
  // Without times the fault lasts until behave() lifts it, so repeated calls fail too. It must be
  // lifted before the button is pressed, or the new attempt would fail as well.
  await service.misbehave({ path: 'get-collections-details', status: 500 });
  await startSignedIn(page, service);
  await scrollToPrices(page);
  const again = page.getByTestId('tryagain');
  await expect(again).toBeAttached();
  await service.behave();
  await again.click();
  await expect(page.getByRole('heading', { name: 'Fertilizers' })).toBeVisible();
});

test('an entry missing in a list costs only itself', async ({ page, service }) => {
  // Puts a gap in front of the real entries: [a, b] reaches the app as [null, a, b]. An answer
  // that is not a list passes unchanged.
  await page.route('**/api/**/*banner*', async (route) => {
    const json = await (await route.fetch()).json();
    await route.fulfill({ json: Array.isArray(json) ? [null, ...json] : json });
  });
  await startSignedIn(page, service);
  await expect(page.getByTestId('carouselPage').first()).toBeAttached();
});

test('a store link opens its product, and one of another site opens nothing', async ({
  page,
  service,
}) => {
  await startSignedIn(page, service);
  await sendFromOutside(page, 'openAppLink', 'https://elsewhere.example/checkout/1');
  await sendFromOutside(
    page,
    'openAppLink',
    `${service.address}/store/te/products/hybrid-tomato-seeds-ge-12`,
  );
  await expect(page.getByTestId('productName')).toHaveText('Hybrid Tomato Seeds GE-12');
});

test('an update that can be put off is silent after three times', async ({ page, service }) => {
  const versionHandleContent = { isForceUpdateNeeded: true, latestPlayStoreVersion: '9.0.0' };
  await service.configure({ appConfig: { versionSpecific: versionHandleContent } });
  // The dialog is put off at starts 0, 1 and 2, and the fourth start below must stay silent. The
  // app's count therefore has to outlive a page load.
  for (let start = 0; start < 3; start++) {
    await startSignedIn(page, service);
    await page.getByText('Later', { exact: true }).click();
    // The closed dialog takes its entry out of the browser's history, which would stop the next start.
    await page.waitForFunction(() => !history.state?.appDepth);
  }
  await startSignedIn(page, service);
  await expect(page.getByTestId('COTTON')).toBeVisible();
  // Gives a dialog that comes late the time to show itself before its absence is checked.
  await page.waitForTimeout(1500);
  await expect(page.getByText('Later', { exact: true })).toHaveCount(0);
});

test('an order that is first reported while she is on the page waits for her next visit', async ({
  page,
  service,
}) => {
  let orders: object[] = [];
  // The handler reads the variable anew at each request, so assigning to orders changes the next
  // answer without another route.
  await page.route('**/orders-by-user-externalid**', (route) =>
    route.fulfill({ json: { orders } }),
  );
  // Leaving the home tab and coming back makes the app read the orders again. The 300 ms let it
  // draw the answer before the caller checks.
  const visit = async () => {
    const isRead = page.waitForResponse(/orders-by-user-externalid/);
    await page.getByLabel('ravkoPranelTab').click();
    await page.getByLabel('homeTab').click();
    await isRead;
    await page.waitForTimeout(300);
  };
  await startSignedIn(page, service);
  await visit();
  // The first visit read an empty list. The second one reads #1001 but must not show it yet, as it
  // would push in while she is looking; the third one shows it.
  orders = [{ id: 1, name: '#1001' }];
  await visit();
  await expect(page.getByTestId('activeOrder')).toHaveCount(0);
  await visit();
  await expect(page.getByTestId('activeOrder')).toContainText('#1001');
});

test('a double tap opens a sheet, and presses nothing on it', async ({ page, service }) => {
  // By the app's own clock, the second tap comes in time on a busy machine too.
  await page.clock.install();
  await startSignedIn(page, service);
  const { x, y } = (await page.getByTestId('userSupport').boundingBox())!;
  // The clock can only be paused at a time still to come, hence a minute ahead. From here the
  // app's time moves by runFor alone, so exactly 120 ms pass for it between the taps.
  await page.clock.pauseAt(Date.now() + 60_000);
  await page.touchscreen.tap(x + 8, y + 8);
  await expect(page.getByTestId('popupClose')).toBeVisible();
  await page.clock.runFor(120);
  // Lands on the same spot as the first tap, though the sheet may lie there by now. If it pressed
  // something there, the sheet could be gone half a second later.
  await page.touchscreen.tap(x + 8, y + 8);
  await page.clock.resume();
  await page.waitForTimeout(500);
  await expect(page.getByTestId('popupClose')).toBeVisible();
});
