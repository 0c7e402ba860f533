import path from 'node:path';

import { expect, scrollToPrices, signIn, test, type Page } from './journey';

const photo = path.join(__dirname, '../src/assets/images/sprayingImg.jpg');
const nextFarmer = '9123456781';

const goHome = async (page: Page) => {
  await page.getByLabel('homeTab').click();
  await expect(page.getByTestId('notifications')).toBeInViewport();
};

const back = (page: Page) => page.getByLabel(/Back$/).filter({ visible: true }).last().click();

test("a farmer's day, and nothing of it for the next farmer", async ({ page, service }) => {
  test.setTimeout(180_000);
  page.setDefaultTimeout(20_000);
  await signIn(page, service);

  // In the morning: what do the markets pay?
  await (await scrollToPrices(page)).click();
  await expect(page.getByTestId('marketPrices').first()).toContainText('₹');
  await back(page);

  // In the field: she asks, and has a leaf looked at.
  await page.getByLabel('ravkoPranelTab').click();
  await page.getByTestId('askPranel').click();
  await page.getByTestId('questionTitle').fill('Curled leaves after the rain');
  await page.getByTestId('submit').click();
  await page.getByTestId('searchBar').fill('chil');
  await page.getByTestId('CHILLI').last().click();
  const question = page.getByTestId('post').filter({ hasText: 'Curled leaves after the rain' });
  await expect(question).toBeVisible();

  await page.getByLabel('cropDoctorTab').click();
  await page.getByText('Upload Image').click();
  await page.getByTestId('gotit').click();
  const chooser = page.waitForEvent('filechooser');
  await page.getByTestId('gallery').click();
  await (await chooser).setFiles(photo);
  await expect(page.getByTestId('treatment')).toContainText('Leaf Curl');

  // She buys what helps.
  await page.getByTestId('treatment').getByTestId('productTile').first().click();
  await expect(page.getByTestId('productName').last()).toBeVisible();
  await page.getByTestId('buyNow').last().click();
  await page.getByTestId('proceed').click();
  await page.getByTestId('proceedBtn').click();
  await page
    .frameLocator('iframe')
    .getByRole('button', { name: /^Pay ₹/ })
    .click();
  await expect(page.getByTestId('orderId')).toContainText('#');

  // The evening: she hands the phone on.
  await goHome(page);
  await page.getByTestId('drawer').filter({ visible: true }).last().click();
  await page.getByText('Sign Out', { exact: true }).first().click();
  await page.getByRole('button', { name: 'Sign Out' }).last().click();
  await signIn(page, service, nextFarmer);
  await expect(page.getByTestId('CHILLI')).toHaveCount(0);
  await expect(page.getByTestId('activeOrder')).toHaveCount(0);
  // Her question is everybody's to read; her number, with her addresses and orders, is not.
  // The state is saved a moment after it has changed.
  await expect
    .poll(() =>
      page.evaluate(() =>
        Object.keys(localStorage).filter((key) => localStorage[key].includes('9876543210')),
      ),
    )
    .toEqual([]);
});
