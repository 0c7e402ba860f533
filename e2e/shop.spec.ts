import { expect, sendFromOutside, startSignedIn, test } from './journey';

test('a push opens a collection, which goes on after a failed page', async ({ page, service }) => {
  await startSignedIn(page, service);
  await sendFromOutside(page, 'clickMoEngagePush', {
    notificationType: 'productscollection',
    collectionId: 'agri-implements',
    collectionTitle: 'farm machines',
  });
  await expect(page.getByText('Farm Machines')).toBeVisible();
  const tile = (name: string) => page.getByTestId('productTile').filter({ hasText: name });
  await expect(tile('Battery Sprayer')).toContainText('2450');

  await service.misbehave({ path: 'get-products-by-collection-handle', status: 500, times: 1 });
  await tile('Battery Sprayer').hover();
  await page.mouse.wheel(0, 3000);
  await page.getByLabel('Try again').click();
  await expect(async () => {
    await page.mouse.wheel(0, 3000);
    await expect(page.getByText('You have reached the end')).toBeVisible({ timeout: 500 });
  }).toPass();
});
