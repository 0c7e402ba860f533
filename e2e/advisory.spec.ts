/*
 * Walks through the crop guide, the pest pages, the fertiliser calculator and the weather in a
 * browser, as a signed-in farmer would. Most tests open a crop through `openCrop` or a screen
 * through `sendFromOutside`, act on test ids and then check what the page shows. The `service`
 * fixture makes chosen requests fail or come late, and it has to be told before the step that
 * sends the request. Some tests also move the page's clock, which must be installed before the app
 * is loaded.
 */
import {
  expect,
  sendFromOutside,
  startSignedIn,
  storeSession,
  takePictures,
  test,
  type Page,
  type Service,
} from './journey';

/** Opens the crop choice for one of the tools, and a crop in it. */
async function openCrop(page: Page, service: Service, tabCode: string, cropCode: string) {
  await startSignedIn(page, service);
  await sendFromOutside(page, 'openScreen', 'CropSelection', { tabCode });
  // Pages beneath the open one may hold the same test id, and Playwright won't click a locator
  // with several matches.
  await page.getByTestId(cropCode).filter({ visible: true }).click();
}

/**
 * Gives a local date such as 2024-03-07, the form a date input takes. toISOString would give the
 * UTC day, which can differ from the farmer's. getMonth counts from 0, hence the 1 added.
 */
const dayBefore = (days: number) => {
  const day = new Date(Date.now() - days * 86_400_000);
  return [day.getFullYear(), day.getMonth() + 1, day.getDate()]
    .map((part) => String(part).padStart(2, '0'))
    .join('-');
};

/**
 * `hasText` finds the name anywhere in a tile, so several tiles may match; callers then take the
 * first.
 */
const pest = (page: Page, name: string) => page.getByTestId('stageTile').filter({ hasText: name });

test('from the sowing date to the work of today, and to what helps against a pest', async ({
  page,
  service,
}) => {
  // The farmer has chosen red gram, but not yet told when she sowed it.
  await openCrop(page, service, 'cropCare', 'RED_GRAM');
  // Without a sowing date there is no progress yet, which makes the date below the cause of all
  // that follows.
  await expect(page.getByTestId('cropProgress')).toHaveText('0%');
  await page.getByTestId('gotocurrentweek').click();
  // Counted as in `getCurrentWeekFlag`, day 110 lies in week 16, between days 105 and 112. The
  // activity and the pest expected below depend on this number.
  await page.getByTestId('dateTimePicker').fill(dayBefore(110));
  await page.getByRole('button', { name: 'Ok', exact: true }).click();
  await expect(page.getByText('CURRENT WEEK', { exact: true })).toBeVisible();
  await takePictures(page, 'guide');

  await page.getByTestId('advisoryTab').click();
  const today = page.getByTestId('cropAdvisory');
  await expect(today).toContainText('Current Activity');
  await expect(today).toContainText('Full Bloom');
  await today.getByTestId('taskCard').click();
  await expect(page.getByTestId('diseaseTile').first()).toContainText('Fruit and Pod Borer');
  await takePictures(page, 'task');
  await page.getByLabel('Back').last().click();

  await page.getByTestId('protectionTab').click();
  await pest(page, 'Fruit and Pod Borer').click();
  await expect(page.getByTestId('chemicalProducts')).toContainText('Chlorantraniliprole');
  await takePictures(page, 'disease');
  await page.getByRole('button', { name: /Chlorantraniliprole/ }).click();
  // `toBeHidden` holds both when the disease page is covered and when it is gone.
  await expect(page.getByTestId('chemicalProducts')).toBeHidden();
});

test('the calculator takes half acres, in every unit', async ({ page, service }) => {
  await openCrop(page, service, 'fertilizerCal', 'WHEAT');
  // Pressed with no area on purpose: the message must come before any result.
  await page.getByTestId('calculate').click();
  await expect(page.getByText('Area of farm is mandatory')).toBeVisible();

  // A locator searches anew at each use, so it can be made before there is a result and follows
  // every recalculation.
  const urea = page.getByTestId('fertiliserResult').first();
  // Typed key by key, so the field also has to bear the unfinished "12." on the way to 12.5.
  await page.getByTestId('areaSize').pressSequentially('12.5');
  // The area stays 12.5 while the unit changes. The hectare amount is 2.47 times that of the acre,
  // and the gunta amount a fortieth of it: 1049.15 / 40 = 26.23.
  for (const [unit, amount] of [
    ['acre', '1049.15 kg'],
    ['hectare', '2591.40 kg'],
    ['gunta', '26.23 kg'],
  ] as const) {
    await page.getByTestId(unit).click();
    await page.getByTestId('calculate').click();
    await expect(urea).toContainText(amount);
  }
  await takePictures(page, 'calculator');
});

test('a disease whose products fail shows none of the disease before, and can be heard', async ({
  page,
  service,
}) => {
  // Set before `openCrop` signs her in, so that the app starts with speech turned on.
  await service.configure({
    appConfig: { additionalSettings: { enableTextToSpeechConversion: true } },
  });
  await openCrop(page, service, 'pestCare', 'TOMATO');
  await pest(page, 'Late Blight').first().click();
  // The first disease must have shown its products; otherwise nothing could be left over for the
  // second.
  await expect(page.getByTestId('chemicalProducts')).toContainText('Cymoxanil 8%');
  await page.getByLabel('Back').last().click();

  await service.misbehave({ path: 'get-products-by-diseaseId', status: 500 });
  await pest(page, 'Root-Knot').first().click();
  await expect(page.getByText('Whoops! Not able to fetch pest chemical products')).toBeVisible();
  await expect(page.getByTestId('chemicalProducts')).toContainText('agriculture officer');
  // A count of 0 is stricter than hidden: the old product may not even remain in a covered page.
  await expect(page.getByText('Cymoxanil 8%')).toHaveCount(0);

  await page.getByTestId('playAudio').first().click();
  // The seconds must have left 00:00, which shows that the sound really plays. Its full length is
  // left open.
  await expect(page.getByTestId('audioTime')).toHaveText(/00:0[1-9] \/ 00:[0-9]{2}/);
  // The same locator now finds another button, because the one that plays has become `pauseAudio`.
  await page.getByTestId('playAudio').first().click();
  // One voice at a time: the first has paused.
  await expect(page.getByTestId('audioTime')).toHaveCount(2);
  await expect(page.getByTestId('pauseAudio')).toHaveCount(1);
});

test('a pest guide that fails shows no other crop', async ({ page, service }) => {
  await openCrop(page, service, 'pestCare', 'TOMATO');
  await expect(page.getByTestId('pestGuide')).toBeVisible();
  // Told only after the tomato guide has loaded, so the single failure meets the request for
  // cotton and "tryagain" succeeds.
  await service.misbehave({ path: 'get-pests-by-crop', status: 500, times: 1 });
  await page.getByTestId('Choose a crop').click();
  await page.getByTestId('COTTON').filter({ visible: true }).click();
  await expect(page.getByText('Whoops! Not able to fetch pests')).toBeVisible();
  // Tomato tiles under the cotton heading would be the wrong crop's pests, so no visible tile may
  // remain.
  await expect(page.getByTestId('stageTile').filter({ visible: true })).toHaveCount(0);
  await page.getByTestId('tryagain').click();
  await expect(pest(page, 'Pink Bollworm')).toBeVisible();
});

test('a pest opens from its crop after another crop was looked at', async ({ page, service }) => {
  await openCrop(page, service, 'pestCare', 'TOMATO');
  await page.getByTestId('Choose a crop').click();
  await page.getByTestId('WHEAT').filter({ visible: true }).click();
  await expect(pest(page, 'Rust').first()).toBeVisible();
  await page.getByLabel(/back/i).filter({ visible: true }).first().click();
  // Back on tomato, the tile must open with tomato's data although wheat was the last crop loaded.
  await pest(page, 'Late Blight').first().click();
  await expect(page.getByTestId('chemicalProducts')).toContainText('Cymoxanil 8%');
});

/** She puts the phone away for some days, with the app open. */
async function passDays(page: Page, days: number) {
  // Works only after `page.clock.install()`. The jump fires timers that have fallen due, each at
  // most once.
  await page.clock.fastForward(days * 86_400_000);
  // The test page never really goes to the background, so the event that tells the app of a return
  // is sent by hand.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
}

test('what depends on the day follows it while the app stays open', async ({ page, service }) => {
  await page.clock.install();
  // The last argument is 100 days in milliseconds, more than the 30 and 2 days that pass below.
  await storeSession(page, service, undefined, 'en', 100 * 86_400_000);
  await page.goto('/');
  await expect(page.getByLabel('homeTab')).toBeVisible();
  const open = async (cropCode: string) => {
    await sendFromOutside(page, 'openScreen', 'CropSelection', { tabCode: 'cropAdvisory' });
    await page.getByTestId(cropCode).filter({ visible: true }).last().click();
  };
  await open('COTTON');
  const advice = page.getByTestId('cropAdvisory');
  await expect(advice).toContainText('Branching');
  await passDays(page, 30);
  // Nothing is opened again in between: the page on the screen has to move on from "Branching" by
  // itself.
  await expect(advice).toContainText('Full Bloom');

  // She has told the area, but not yet when she sowed.
  await open('RED_GRAM');
  await page.getByTestId('addCropDetails').filter({ visible: true }).click();
  await page.getByTestId('plus').filter({ visible: true }).click();
  const date = page.getByText(/^\d\d\/\d\d\/\d{4}$/).filter({ visible: true });
  // Kept as text, because the `date` locator would read the new value later.
  const before = await date.innerText();
  await sendFromOutside(page, 'clickMoEngagePush', { notificationType: 'RavkoBazaarTab' });
  await passDays(page, 2);
  await open('RED_GRAM');
  await page.getByTestId('addCropDetails').filter({ visible: true }).click();
  // One press of "plus" made 0.5. What she entered survives the two days, while the date she never
  // chose moves with them.
  await expect(page.getByTestId('areaSize').filter({ visible: true })).toHaveValue('0.5');
  await expect(date).not.toHaveText(before);
});

test('a pest that is open when she changes the language is told in the new one', async ({
  page,
  service,
}) => {
  await openCrop(page, service, 'pestCare', 'COTTON');
  await pest(page, 'Leafhopper').first().click();
  await sendFromOutside(page, 'openScreen', 'AppLanguage');
  await page.getByTestId('te').filter({ visible: true }).click();
  await page.getByTestId('change').click();
  // The Telugu name of the same pest, on the page that was open before the change.
  await expect(page.getByRole('heading', { name: 'పచ్చదోమ' })).toBeVisible();
});

test('a crop that she takes out while its page lies beneath is there as one of the others', async ({
  page,
  service,
}) => {
  await startSignedIn(page, service);
  await page.getByTestId('COTTON').click();
  await expect(page.getByTestId('cropProgress')).toBeVisible();
  await sendFromOutside(page, 'openScreen', 'SelectCrop', { navigatedFromEditCrop: true });
  await page.getByTestId('selectedCrop').filter({ hasText: 'Cotton' }).click();
  await page.getByText('Ok', { exact: true }).click();
  await page.getByTestId('done').click();
  // The cotton page was opened while the crop was still hers. Uncovered again, it must treat
  // cotton as a crop she hasn't selected.
  await expect(page.getByText('Please add this crop to your selection')).toBeVisible();
});

test('weather without leave to read the position', async ({ page, service }) => {
  await startSignedIn(page, service);
  await sendFromOutside(page, 'openScreen', 'DetailedWeatherReport');
  await page.getByRole('button', { name: 'Deny' }).click();
  // With no position to go by, the page still names a place and has a forecast for it.
  await expect(page.getByTestId('weatherToday')).toContainText('Nekkonda');
  await expect(page.getByTestId('weatherForecast')).toContainText('Next 7 Days');
  await takePictures(page, 'weather');
});

test('on a trip the forecast of home does not stand under the name of another place', async ({
  page,
  context,
  service,
}) => {
  // Granted before the start, so the page finds the position without asking, unlike in the test
  // above.
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 17.25, longitude: 80.15 });
  await startSignedIn(page, service);
  await sendFromOutside(page, 'openScreen', 'DetailedWeatherReport');
  await expect(page.getByTestId('weatherToday')).toContainText('Wyra');
  await expect(page.getByTestId('weatherForecast')).toBeVisible();

  await context.setGeolocation({ latitude: 28.6, longitude: 77.2 });
  // The forecast fails only after one has been shown for Wyra, so there is an old one that could
  // wrongly stay.
  await service.misbehave({ path: 'detailed-forecast', status: 500 });
  await page.getByTestId('refresh').click();
  await expect(page.getByTestId('weatherToday')).toContainText('New Delhi');
  await expect(page.getByTestId('tryagain')).toBeVisible();
  // The new name arrives even though the forecast fails. An empty place with "tryagain" is right
  // here; seven days of Wyra under New Delhi would not be.
  await expect(page.getByTestId('weatherForecast')).toHaveCount(0);
});

test('weather kept from the morning is not told as that of now', async ({
  page,
  context,
  service,
}) => {
  await page.clock.install();
  await startSignedIn(page, service);
  await sendFromOutside(page, 'openScreen', 'DetailedWeatherReport');
  const now = page.getByTestId('weatherToday');
  // Matches a clock time such as "07:30 AM", which the page shows only with weather that isn't
  // fresh.
  const time = /\d{2}:\d{2} [AP]M/;
  await page.getByRole('button', { name: 'Deny' }).click();
  await expect(now).toContainText('Nekkonda');
  await expect(now).not.toContainText(time);

  await page.getByLabel(/back/i).filter({ visible: true }).first().click();
  // Cut off after the first weather has arrived, so that five hours later the stored one is all
  // there is to show.
  await context.setOffline(true);
  await page.clock.fastForward('05:00:00');
  await sendFromOutside(page, 'openScreen', 'DetailedWeatherReport');
  await expect(now).toContainText(time);
});

test('a crop profile that could not be saved is sent again', async ({ page, service }) => {
  await openCrop(page, service, 'cropAdvisory', 'RED_GRAM');
  await page.getByTestId('addCropDetails').click();
  await page.getByTestId('plus').click();
  // Fails once: the form has to stay open with its values, since the second "submit" is pressed
  // without filling in anything.
  await service.misbehave({ path: 'update-crop-profile', status: 500, times: 1 });
  await page.getByTestId('submit').click();
  await expect(page.getByText('Whoops! Not able to update crop profile')).toBeVisible();
  await page.getByTestId('submit').click();

  await expect(page.getByTestId('cropAdvisory')).toContainText('Seed and Bed');
  await expect(page.getByTestId('addCropDetails')).toHaveText('Edit Crop Details');
  // One step back must lead past the form; had it stayed in the history, "submit" would show
  // again.
  await page.getByLabel(/back/i).first().click();
  await expect(page.getByTestId('submit')).toBeHidden();
});

test('a save that ends late does not call the farmer back', async ({ page, service }) => {
  await openCrop(page, service, 'cropAdvisory', 'RED_GRAM');
  await page.getByTestId('addCropDetails').click();
  await page.getByTestId('plus').click();
  // Two seconds leave time to close the form and change the tab while the save is still under way.
  await service.misbehave({ path: 'update-crop-profile', delayMs: 2000 });
  await page.getByTestId('submit').click();
  await page.getByLabel('Close', { exact: true }).click();
  await page.getByTestId('protectionTab').click();
  // Waited for first, because only when the save has ended could it have pulled her off the pest
  // guide.
  await expect(page.getByText('Crop profile updated successfully')).toBeVisible();
  await expect(page.getByTestId('pestGuide')).toBeVisible();
});

test('a calculation outlives a push, but not the field that it was for', async ({
  page,
  service,
}) => {
  await openCrop(page, service, 'fertilizerCal', 'RED_GRAM');
  const area = page.getByTestId('areaSize').filter({ visible: true });
  await area.fill('7');
  // The push takes her to another tab, so the calculator is left without a step back and then
  // opened anew.
  await sendFromOutside(page, 'clickMoEngagePush', { notificationType: 'RavkoBazaarTab' });
  await sendFromOutside(page, 'openScreen', 'CropSelection', { tabCode: 'fertilizerCal' });
  await page.getByTestId('RED_GRAM').filter({ visible: true }).last().click();
  await expect(area).toHaveValue('7');

  await page.getByTestId('advisoryTab').click();
  await page.getByTestId('addCropDetails').click();
  await page.getByTestId('plus').filter({ visible: true }).click();
  await page.getByTestId('submit').click();
  await page.getByTestId('calculatorTab').click();
  // The crop's details now say 0.5, from one press of "plus", and this replaces the 7 typed for
  // the field before.
  await expect(area).toHaveValue('0.5');
});

test('a guide that could not be read comes with its steps at the next try', async ({
  page,
  service,
}) => {
  // Both requests fail once, so a single "tryagain" has to repeat both.
  await service.misbehave({ path: 'get-stages-by-cropId', status: 500, times: 1 });
  await service.misbehave({ path: 'get-stagetypes-by-cropId', status: 500, times: 1 });
  await openCrop(page, service, 'cropCare', 'COTTON');
  await page.getByTestId('tryagain').click();
  await expect(page.getByTestId('cropGuide')).toBeVisible();
  // The guide alone could appear after one of the two answers; the "Sowing" button shows that its
  // steps came as well.
  await expect(page.getByRole('button', { name: 'Sowing', exact: true })).toBeVisible();
});
