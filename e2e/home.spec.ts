import { expect, sendFromOutside, startSignedIn, takePictures, test } from './journey';

test('a farmer scrolls down her morning page: prices, weather and products come once', async ({
  page,
  service,
}) => {
  await startSignedIn(page, service);
  await expect(page.getByTestId('COTTON')).toContainText('%');
  await expect(page.getByTestId('notifications')).toHaveAccessibleName(/[1-9]/);
  expect((await service.calls()).some(({ path }) => path.includes('get-markets-by-crops'))).toBe(
    false,
  );

  await page.getByTestId('whatsNewTile').hover();
  const lower = page.getByTestId('homeMandi').first();
  await expect(async () => {
    await page.mouse.wheel(0, 500);
    await expect(lower).toBeInViewport({ timeout: 500 });
  }).toPass();
  await takePictures(page, 'prices');
  await lower.click();
  await expect(page.getByTestId('marketPrices').first()).toBeVisible();
});

test('a failed section leaves the rest of the page alone', async ({ page, service }) => {
  await service.misbehave({ path: 'banner', status: 500 });
  await startSignedIn(page, service);
  await expect(page.getByTestId('COTTON')).toBeVisible();
  await expect(page.getByTestId('categoryTile').first()).toBeAttached();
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
  for (let start = 0; start < 3; start++) {
    await startSignedIn(page, service);
    await page.getByText('Later', { exact: true }).click();
  }
  await startSignedIn(page, service);
  await expect(page.getByTestId('COTTON')).toBeVisible();
  await page.waitForTimeout(1500);
  await expect(page.getByText('Later', { exact: true })).toHaveCount(0);
});
