/*
 * Plays a farmer who posts, edits, sells, finds, saves and discusses ads, and checks that late,
 * failed or lost answers neither lose her words nor double an ad or a comment. Tests reach the ads
 * either by the tab, through openAds, or by a screen or push sent from outside. The service is
 * told just before a step how to answer it, and several checks have a time limit shorter than the
 * delay, which proves that the screen changed before the answer came.
 */
import path from 'node:path';

import { idOf } from '../service/state/ids';
import {
  expect,
  loseAnswer,
  sendFromOutside,
  startSignedIn,
  takePictures,
  test,
  type Page,
  type Service,
} from './journey';

const photo = path.join(__dirname, '../src/assets/images/ploughingImg.png');

// Holds for all tests in this file. The form for a new ad takes its address from this position,
// which is why one test finds the town filled in without typing it.
test.use({
  geolocation: { latitude: 17.786, longitude: 79.792 },
  permissions: ['geolocation'],
});

async function openAds(page: Page, service: Service) {
  await startSignedIn(page, service);
  await page.getByLabel('ravkoBazaarTab').click();
  await expect(cards(page).first()).toBeVisible();
}

/**
 * Several lists can be in the page at once, one behind the other, so only visible cards are looked
 * at. openAds above may use this constant because it runs only after the whole file has been
 * loaded.
 */
const cards = (page: Page) => page.getByTestId('adCard').filter({ visible: true });
const cardOf = (page: Page, title: string) => cards(page).filter({ hasText: title });

async function pickPhoto(page: Page) {
  await page.getByTestId('image').filter({ hasText: 'Image' }).first().click();
  // The wait for the file dialog starts before the tap that opens it, or the event could pass
  // unheard.
  const chooser = page.waitForEvent('filechooser');
  await page.getByTestId('gallery').click();
  await (await chooser).setFiles(photo);
}

test('a tractor is posted, though its first photo fails, back is pressed and the service refuses it', async ({
  page,
  service,
}) => {
  await openAds(page, service);
  // She comes back to the tab that she has left, and to all ads once hers is among them.
  const isShown = (tab: string) =>
    expect(page.getByTestId(tab)).toHaveAttribute('aria-selected', 'true');
  // Leaves the tab of saved ads for the home screen and comes back: the choice has to be
  // remembered. It also gives the later jump to all ads something to change.
  await page.getByTestId('savedAdsTab').click();
  await page.getByLabel('homeTab').click();
  await page.getByLabel('ravkoBazaarTab').click();
  await isShown('savedAdsTab');
  await page.getByTestId('sell').click();
  await takePictures(page, 'kinds');
  await page.getByLabel('Tractors and tillers').click();

  const title = 'Tractor of 2019, first owner';
  await page.getByTestId('whatSelling').fill(title);
  // Only the first upload fails, so the retry after the network returns can succeed without
  // another tap from her.
  await service.misbehave({ path: 'upload-ad-image', status: 500, times: 1 });
  await pickPhoto(page);
  await expect(page.getByTestId('uploadAgain')).toBeVisible();
  await page.getByTestId('moreDetails').click();
  await expect(page.getByTestId('addressDetails')).toHaveValue(/Nekkonda/);
  await page.getByTestId('brand').fill('50 HP');
  await takePictures(page, 'sell');

  // Leaving the form and choosing the same kind again has to bring back the draft, including the
  // field under the further details.
  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByLabel('Tractors and tillers').click();
  await expect(page.getByTestId('whatSelling')).toHaveValue(title);
  await expect(page.getByTestId('brand')).toHaveValue('50 HP');
  // The photo goes along as soon as there is a network again.
  await page.context().setOffline(true);
  await expect(page.getByText('You are offline')).toBeVisible();
  await page.context().setOffline(false);
  await expect(page.getByTestId('waitingMedium')).toHaveCount(0);
  await pickPhoto(page);
  await expect(page.getByLabel('Image 2 / 2')).toBeVisible();

  // The price is still missing, so this press must stop at the form. The refusal by the service
  // comes only with the next one, when all fields are filled.
  await page.getByTestId('postad').click();
  await expect(page.getByText('Fill all the mandatory fields')).toBeVisible();
  await page.getByTestId('cost').fill('450000');
  await service.misbehave({ path: 'create-ads', status: 500, times: 1 });
  await page.getByTestId('postad').click();
  await expect(page.getByText('Whoops! Not able to create ad')).toBeVisible();

  // Left while the ad is on its way and opened again, the form goes with it.
  await service.misbehave({ path: 'create-ads', delayMs: 4000, times: 1 });
  await page.getByTestId('postad').click();
  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByLabel('Tractors and tillers').click();
  await expect(page.getByTestId('whatSelling')).toHaveValue(title);
  await expect(page.getByText('Ad submitted successfully')).toBeVisible();
  await isShown('allAdsTab');
  await expect(cardOf(page, title).getByTestId('price')).toHaveText('₹450000');
  // The list begins with it, and not where it stood before.
  await expect(cardOf(page, title).getByTestId('author')).toBeInViewport();
});

test('an own ad gets another price, on its way when she goes back, then it is sold', async ({
  page,
  service,
}) => {
  await openAds(page, service);
  await page.getByTestId('myAdsTab').click();
  const own = cardOf(page, 'Battery sprayer');
  await own.getByTestId('image').click();
  await page.getByTestId('Edit').click();
  await page.getByTestId('cost').fill('2100');
  await service.misbehave({ path: 'update-post-ad', delayMs: 2500, times: 1 });
  await page.getByTestId('postad').click();
  // It would be confirmed and forgotten.
  await expect(page.getByTestId('Sold Out')).toHaveCount(0, { timeout: 1000 });
  await page.getByLabel('Back').last().click();
  await expect(page.getByText('Ad updated successfully')).toBeVisible();

  await page.getByTestId('Edit').click();
  // Opening the form again shows whether the change reached it, though she had left before the
  // answer. The ad is then marked as sold from here, and must keep the new price.
  await expect(page.getByTestId('cost')).toHaveValue('2100');
  await page.getByTestId('Sold Out').click();
  await page.getByText('Yes', { exact: true }).click();
  await expect(page.getByText('Ad marked as sold out successfully')).toBeVisible();
  await expect(own).toContainText('Sold Out');
  await expect(own.getByTestId('price')).toHaveText('₹2100');
  await expect(own.getByTestId('call')).toBeDisabled();
});

test('an ad is found by a filter, saved and commented on; a refused edit stays one', async ({
  page,
  service,
}) => {
  await openAds(page, service);
  await takePictures(page, 'ads');
  await page.getByTestId('applyFilter').click();
  await takePictures(page, 'filter');
  // Takes the choice of all categories away first, so that the one ticked next is the only one
  // left.
  await page.getByTestId('allCats').click();
  await page.getByRole('checkbox', { name: 'Livestock' }).click();
  await page.getByRole('checkbox', { name: 'Exclude Sold Out' }).click();
  await page.getByTestId('applyFilter').last().click();
  const title = 'ముర్రా గేదె';
  await expect(cards(page).first()).toContainText(title);

  // The saved ads are read before the service knows of this one.
  await service.misbehave({ path: 'update-post-adbookmark', delayMs: 2500, times: 1 });
  await cardOf(page, title).getByTestId('bookmark').click();
  // Two seconds against an answer after two and a half: the mark must appear at once. The tab of
  // saved ads opened next must hold the ad too.
  await expect(cardOf(page, title).getByTestId('bookmarked')).toBeVisible({ timeout: 2000 });
  await page.getByTestId('savedAdsTab').click();
  await cardOf(page, title).getByTestId('image').first().click();
  await takePictures(page, 'ad');

  await page.getByTestId('answer').filter({ visible: true }).first().click();
  await expect(page.getByText('Comments (1)')).toBeVisible();
  await page.getByTestId('comment').fill('Can I see her tomorrow?');
  await page.getByTestId('send').click();
  await expect(page.getByText('Comments (2)')).toBeVisible();
  await takePictures(page, 'comments');

  await page.getByTestId('edit').last().click();
  await page.getByTestId('comment').fill('I come on Sunday');
  await service.misbehave({ path: 'update-ad-comment', status: 500, times: 1 });
  await page.getByTestId('send').click();
  await expect(page.getByText('Whoops! Not able to update comment')).toBeVisible();
  // The text is still in the box after the failure, so she only presses again. If the edit had
  // turned into a new comment, the count below would be three and not two.
  await page.getByTestId('send').click();
  await expect(page.getByTestId('adComment').last()).toContainText('I come on Sunday');
  await expect(page.getByText('Comments (2)')).toBeVisible();
});

test('an ad that is gone says so, and nothing else', async ({ page, service }) => {
  await startSignedIn(page, service);
  await sendFromOutside(page, 'openScreen', 'SingleAd', { paramAdId: 'gone', navFrom: 'HOME' });
  await expect(page.getByText('Whoops! Not able to fetch ad')).toBeVisible();
  // An ad that can't be fetched must not be reported as viewed either; the message above is
  // awaited first, so the attempt is over by now.
  expect((await service.calls()).filter(({ path }) => /view/.test(path))).toEqual([]);
});

test('each push about an ad opens its comments, also when the ad is open already', async ({
  page,
  service,
}) => {
  await startSignedIn(page, service);
  for (let push = 1; push <= 2; push += 1) {
    await sendFromOutside(page, 'clickMoEngagePush', {
      notificationType: 'ravko-bazaar',
      postId: idOf('ad 0'),
      commentId: null,
    });
    await page.getByTestId('closeComments').click();
    // The comments must be gone before the next push. Otherwise the second round could find the
    // ones that the first had opened, and pass without the push having done anything.
    await expect(page.getByTestId('closeComments')).toHaveCount(0);
  }
});

test('a comment is changed while a new one is on its way, and a push opens them anew: none comes twice', async ({
  page,
  service,
}) => {
  const openComments = () =>
    sendFromOutside(page, 'clickMoEngagePush', {
      notificationType: 'ravko-bazaar',
      postId: idOf('ad 0'),
      commentId: null,
    });
  const box = page.getByTestId('comment');
  // Counts only the comments written in this test, by the words they share. Texts added here need
  // those words, or the counts leave them out.
  const texts = page.getByTestId('adComment').filter({ hasText: /of mine/ });
  const send = async (text: string) => {
    await box.fill(text);
    await page.getByTestId('send').click();
  };
  await startSignedIn(page, service);
  await openComments();
  await send('First of mine');
  await expect(texts).toHaveCount(1);

  await service.misbehave({ path: 'create-ad-comment', delayMs: 2500, times: 1 });
  await send('Second of mine');
  await page.getByTestId('edit').click();
  await box.fill('First of mine, changed');
  // Comes while one comment is being sent and another is being changed. The new one may appear
  // once only, and the words in the box must outlast the reopening.
  await openComments();
  await expect(texts).toHaveCount(2);
  await expect(box).toHaveValue('First of mine, changed');
  await page.getByTestId('send').click();
  await expect(texts).toContainText(['First of mine, changed', 'Second of mine']);
  await expect(box).toHaveValue('');

  // The answer to a new one is lost. She changes another one before she corrects it.
  await loseAnswer(page, /create-ad-comment/);
  await send('Third of mine');
  await expect(page.getByText('Whoops! Not able to save comment')).toBeVisible();
  await page.getByTestId('edit').first().click();
  await send('First of mine, again');
  // Changing the other comment took over the box for a while. Once that is sent, the unsent text
  // has to come back.
  await expect(box).toHaveValue('Third of mine');
  await send('Third of mine, corrected');
  await expect(texts).toContainText(['again', 'Second of mine', 'corrected']);
  await expect(texts).toHaveCount(3);

  await service.misbehave({ path: 'delete-ad-comment', delayMs: 2500, times: 2 });
  await page.getByTestId('delete').last().click();
  // The limit is shorter than the delay, so the comment must vanish before the service has
  // answered. The second is deleted while the first may still be on its way.
  await expect(texts).toHaveCount(2, { timeout: 2000 });
  await page.getByTestId('delete').last().click();
  await expect(texts).toHaveCount(1);
  // The screen runs ahead of the service here, so its list of calls is asked repeatedly until both
  // deletions are in it.
  await expect
    .poll(async () => (await service.calls()).filter(({ path }) => /delete-ad/.test(path)))
    .toHaveLength(2);

  // Another phone has changed one since she began to change it here: she goes on from there.
  await page.getByTestId('edit').first().click();
  await box.fill('Older words of mine');
  // Lets the real request through and changes one text in the answer, as if it had been edited
  // elsewhere. The new words still contain "of mine", so the filter above finds them.
  await page.route(/get-ads-comments/, async (route) => {
    const response = await route.fetch();
    const body = (await response.text()).replace('First of mine, again', 'Newer words of mine');
    await route.fulfill({ response, body });
  });
  await openComments();
  await expect(texts.first()).toContainText('Newer words');
  await expect(box).toHaveValue('Newer words of mine');
});
