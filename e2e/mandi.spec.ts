/*
 * Follows a farmer through the market prices: choosing crops, choosing markets by state and
 * district, and reading the prices of both. openPrices brings each test to the list of her crops,
 * one card per crop, and from a card the test goes on to that crop's markets. Most tests then make
 * the service fail, delay or send odd data, and check that the screen never shows data belonging
 * to another crop, district or earlier choice. Such a disturbance must be set up before the press
 * that causes the request.
 */
import { expect, sendFromOutside, startSignedIn, test, type Page, type Service } from './journey';

/** The farmer is on the screen with the prices of all her crops. */
async function openPrices(page: Page, service: Service) {
  await startSignedIn(page, service);
  await sendFromOutside(page, 'clickMoEngagePush', { notificationType: 'mandiprices' });
  // No crop is pressed here: done saves those already marked, and the list of prices follows. The
  // first card shows that they have been read.
  await page.getByTestId('addcroptoseeprice').click();
  await page.getByTestId('done').click();
  await expect(page.getByTestId('marketCard').first()).toBeVisible();
}

/**
 * Without the exact name, 'Jammu' would also match the row of 'Jammu & Kashmir'.
 */
const districtRow = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

test('chooses a crop, then its markets by state and district, and sees their prices', async ({
  page,
  service,
}) => {
  await openPrices(page, service);
  await page.getByTestId('addcroptoseeprice').click();
  await page.getByTestId('TOMATO').click();
  await page.getByTestId('done').click();

  await page.getByLabel('Tomato More Details').click();
  await expect(page.getByTestId('marketPrices')).toHaveCount(5);
  await page.getByTestId('selectmandis').click();
  await page.getByLabel('Jammu & Kashmir').click();
  await districtRow(page, 'Jammu').click();
  await page.getByRole('checkbox', { name: 'Akhnoor' }).click();
  // Pressing a market already selected takes it out again. One is added and one removed, so 5 + 1
  // - 1 leaves the 5 prices expected below.
  await page.getByTestId('selectedMandi').first().click();
  await page.getByTestId('done').click();

  await expect(page.getByTestId('marketPrices')).toHaveCount(5);
  const chosen = page.getByTestId('marketPrices').filter({ hasText: 'Akhnoor' });
  await expect(chosen).toContainText('Jammu, Jammu & Kashmir');
  await expect(chosen).toContainText(/₹\d{4}\/Q/);
});

test('a failed read shows no other crop and is tried again', async ({ page, service }) => {
  await openPrices(page, service);
  // The list is where it was left when she comes back.
  await page.getByTestId('marketCard').first().hover();
  // The wheel turns whatever lies under the pointer, which is why the pointer was first put on a
  // card.
  await page.mouse.wheel(0, 2000);
  await page.getByLabel('Cotton More Details').click();
  await expect(page.getByTestId('marketPrices').first()).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByLabel('Chilli More Details')).toBeInViewport();

  // Only one read fails, so the press on try again reaches a working service.
  await service.misbehave({ path: 'get-mandis-by-crop', status: 500, times: 1 });
  await page.getByLabel('Chilli More Details').click();
  await expect(page.getByText('Whoops! Not able to fetch mandi prices')).toBeVisible();
  // Cotton's prices were on show just before. None of them may stand under Chilli while its own
  // could not be read.
  await expect(page.getByTestId('marketPrices')).toHaveCount(0);
  await page.getByTestId('tryagain').click();
  await expect(page.getByTestId('marketPrices').first()).toBeVisible();
});

test('crops that could not be read are not replaced', async ({ page, service }) => {
  await openPrices(page, service);
  await service.misbehave({ path: 'get-mandi-user-crops', status: 500, times: 1 });
  await page.getByTestId('addcroptoseeprice').click();
  await expect(page.getByTestId('tryagain')).toBeVisible();
  // As long as her crops are unknown, a save would be made without them, so done stays disabled
  // until the second read has succeeded.
  await expect(page.getByTestId('done')).toBeDisabled();

  await page.getByTestId('tryagain').click();
  // Her crops stand on the home screen too, beneath.
  await expect(page.getByTestId('COTTON').last()).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByTestId('done')).toBeEnabled();
});

test('markets that arrive late do not stand under another district', async ({ page, service }) => {
  await openPrices(page, service);
  await page.getByLabel('Cotton More Details').click();
  await page.getByTestId('selectmandis').click();
  await page.getByLabel('Telangana').click();

  // The first request for markets, the one for Khammam, is held for 1.5 seconds, which leaves time
  // to press the second district while it is still out.
  await service.misbehave({ path: 'get-markets-by-district', delayMs: 1500, times: 1 });
  // Listening starts before the presses. Changing the district makes the page give up the older
  // request, which the browser reports as failed.
  const isDropped = page.waitForEvent('requestfailed', (request) =>
    request.url().endsWith('district=Khammam'),
  );
  await districtRow(page, 'Khammam').click();
  await districtRow(page, 'Nizamabad').click();
  await isDropped;
  await expect(page.getByRole('checkbox', { name: 'Bodhan' })).toBeVisible();
  // Madhira is a market of Khammam and Bodhan one of Nizamabad. The check comes after the old
  // request has ended, when its markets could have appeared.
  await expect(page.getByRole('checkbox', { name: 'Madhira' })).toBeHidden();
});

test('markets of a second state join those of the first, which are still being saved', async ({
  page,
  service,
}) => {
  await openPrices(page, service);
  await page.getByLabel('Cotton More Details').click();
  await page.getByTestId('selectmandis').click();
  // Expects the list of states to be on show. Screens opened earlier stay in the page beneath, so
  // labels and buttons are narrowed to the visible ones.
  const choose = async (state: string, district: string, market: string) => {
    await page.getByLabel(state).filter({ visible: true }).click();
    await districtRow(page, district).click();
    await page.getByRole('checkbox', { name: market }).click();
    await page.getByTestId('done').filter({ visible: true }).click();
  };
  // With no number of times given, each save takes 4 seconds. The second choice is thus made while
  // the first save is still running, and must not overwrite it.
  await service.misbehave({ path: 'create-user-mandis', delayMs: 4000 });
  await choose('Telangana', 'Khammam', 'Madhira');
  // Leads back to the states, where choose begins. Of several visible back buttons the last one is
  // taken.
  await page.getByLabel(/back/i).filter({ visible: true }).last().click();
  await choose('Gujarat', 'Rajkot', 'Gondal');

  const prices = page.getByTestId('marketPrices');
  await expect(prices.filter({ hasText: 'Gondal' })).toBeVisible();
  // The first market may lie further down the list, so it is enough that it is in the page.
  await expect(prices.filter({ hasText: 'Madhira' })).toBeAttached();
});

test('markets can be chosen for a crop that has none yet', async ({ page, service }) => {
  await openPrices(page, service);
  // The crop comes once with an empty list of markets. After the save the real service answers
  // again, and the only market chosen is the only price shown.
  await service.misbehave({
    path: 'get-mandis-by-crop',
    reply: [{ commodity: 'COTTON', mandi: [] }],
    times: 1,
  });
  await page.getByLabel('Cotton More Details').click();
  await page.getByTestId('selectmandis').click();
  await page.getByLabel('Telangana').click();
  await districtRow(page, 'Khammam').click();
  await page.getByRole('checkbox', { name: 'Wyra' }).click();
  await page.getByTestId('done').click();
  await expect(page.getByTestId('marketPrices')).toHaveCount(1);
});

test('prices of the choice before are not shown after a save, and the next save reads again', async ({
  page,
  service,
}) => {
  await openPrices(page, service);
  // A press on a crop adds it to those already marked, and done saves them together.
  const choose = async (crop: string) => {
    await page.getByTestId('addcroptoseeprice').click();
    await page.getByTestId(crop).click();
    await page.getByTestId('done').click();
  };
  // Saving the crops works, but every read of their prices fails until behave() is called.
  await service.misbehave({ path: 'get-markets-by-crops', status: 500 });
  await choose('TOMATO');
  await expect(page.getByTestId('tryagain')).toBeVisible();
  // The old cards belong to the choice before the tomato was added, so an error is shown in their
  // place.
  await expect(page.getByTestId('marketCard')).toHaveCount(0);

  await service.behave();
  await choose('ONION');
  // Tomato was saved although its prices could not be read. The save of Onion reads for both.
  await expect(page.getByLabel('Tomato More Details')).toBeAttached();
  await expect(page.getByLabel('Onion More Details')).toBeAttached();
});

test('a malformed crop costs its own row, also when it was saved', async ({ page, service }) => {
  await openPrices(page, service);
  // The one sound price in the reply. Chilli has null for its markets and loses its row; Okra has
  // null beside this price and keeps its row, so one card of the two remains.
  const price = { id: '1', cropId: 'c', cropName: 'Okra', market: 'Wyra', modal_Price: 2100 };
  await service.misbehave({
    path: 'get-markets-by-crops',
    reply: [
      { commodity: 'CHILLI', mandi: null },
      { commodity: 'OKRA', mandi: [null, price] },
    ],
  });
  await page.getByTestId('addcroptoseeprice').click();
  await page.getByTestId('done').click();
  await expect(page.getByTestId('marketCard')).toHaveCount(1);

  // The page starts again from what it has kept, with the same odd reply still in force. The
  // malformed crop must not break this start either.
  await page.reload();
  await expect(page.getByLabel('homeTab')).toBeVisible();
  await sendFromOutside(page, 'clickMoEngagePush', { notificationType: 'mandiprices' });
  await expect(page.getByTestId('marketCard')).toHaveCount(1);
});

test('a push shows the prices of the last visit only until the new ones have come', async ({
  page,
  service,
}) => {
  await openPrices(page, service);
  // Leaving the prices makes the push open them anew, with those of this visit kept from before.
  await sendFromOutside(page, 'openScreen', 'Home');
  const price = { id: '1', cropId: 'c', cropName: 'Okra', market: 'Wyra', modal_Price: 2100 };
  await service.misbehave({
    path: 'get-markets-by-crops',
    delayMs: 1500,
    reply: [{ commodity: 'OKRA', mandi: [price] }],
  });
  await sendFromOutside(page, 'clickMoEngagePush', { notificationType: 'mandiprices' });
  // The order of these checks matters. Cotton comes from the last visit and can be seen only
  // during the 1.5 seconds before the reply; once Okra has arrived, Cotton has to be gone.
  await expect(page.getByLabel('Cotton More Details')).toBeVisible();
  await expect(page.getByLabel('Okra More Details')).toBeVisible();
  await expect(page.getByLabel('Cotton More Details')).toHaveCount(0);
});
