/*
 * Walks through the news, blogs, videos and tips, and through the feed of short videos, as a
 * reader would. Screens are opened by messages from outside or by tabs, and those left behind stay
 * in the page, so most elements are looked up through shown, which keeps the visible ones. The
 * service is slowed, failed or cut off at chosen moments to check that likes, comments and linked
 * tips end up right. Locators are searched afresh at each use, so one for the current reel follows
 * the feed as it moves.
 */
import {
  expect,
  loseAnswer,
  sendFromOutside,
  startSignedIn,
  takePictures,
  test,
  type Page,
} from './journey';
import { idOf } from '../service/state/ids';

/**
 * Lists of other tabs can hold the same test ids while hidden; without the filter, first() could
 * pick one of those.
 */
const shown = (page: Page, testId: string) => page.getByTestId(testId).filter({ visible: true });

const goBack = (page: Page) =>
  page.getByRole('button', { name: /Back$/ }).filter({ visible: true }).click();

/**
 * A null tipId opens the tab alone, with no tip over it.
 */
const openHub = (page: Page, defaultTabCode: string) =>
  sendFromOutside(page, 'openScreen', 'Tivoran', { defaultTabCode, tipId: null });

test('from the news into an article and back to the same place', async ({ page, service }) => {
  await startSignedIn(page, service);
  await openHub(page, 'newsTab');
  await expect(shown(page, 'newsItem').first()).toContainText('Monsoon reaches the Deccan');
  await takePictures(page, 'news');

  const item = shown(page, 'newsItem').filter({ hasText: 'Crop insurance' });
  // The list draws what is near: it is scrolled until the item is there.
  await expect(async () => {
    // The wheel acts where the pointer is, so it is put over the list before each turn.
    await page.mouse.move(190, 500);
    await page.mouse.wheel(0, 250);
    // The short timeout lets a miss fail quickly, so that toPass scrolls on. Nine tenths of the
    // item must be in view before it counts as reached.
    await expect(item).toBeInViewport({ ratio: 0.9, timeout: 300 });
  }).toPass();
  await item.click();
  await expect(page.getByText('Never pay anybody for it.')).toBeVisible();
  await takePictures(page, 'article');
  await goBack(page);
  // Nothing is scrolled after going back, so the item is in view only if the list has kept its
  // place.
  await expect(item).toBeInViewport();

  await shown(page, 'blogsTab').click();
  await expect(shown(page, 'blogItem').first()).toBeVisible();
  await takePictures(page, 'blogs');
  await shown(page, 'blogItem').first().click();
  await expect(
    page.frameLocator('iframe').getByText('Put ten traps on an acre').first(),
  ).toBeVisible();
  await goBack(page);

  await shown(page, 'videosTab').click();
  await shown(page, 'playVideo').first().click();
  // A button whose name starts with Pause is there only when the video is playing.
  await expect(page.getByRole('button', { name: /^Pause/ })).toBeVisible();
  await takePictures(page, 'videos');
  await shown(page, 'fullscreen').first().click();
  await takePictures(page, 'video');
});

test('a tip in another language leads to its product', async ({ page, service }) => {
  await startSignedIn(page, service);
  await openHub(page, 'tipsTab');
  await shown(page, 'languageFilter').click();
  // After these two presses Telugu alone is left, as language=te in the request checked at the end
  // shows.
  await page.getByRole('checkbox', { name: 'All' }).click();
  await page.getByRole('checkbox', { name: 'తెలుగు' }).click();
  await takePictures(page, 'languages');
  await page.getByTestId('applyLanguages').click();
  await shown(page, 'tipItem').filter({ hasText: 'తెల్లదోమకు' }).click();
  // The tip opened is the first of the filtered list, so there is none before it.
  await expect(page.getByTestId('previousTip')).toBeHidden();
  await expect(shown(page, 'productTile').first()).toContainText('Yellow Sticky Traps');
  await takePictures(page, 'tip');
  await page.getByTestId('nextTip').click();
  await expect(page.getByTestId('tip')).toContainText('డ్రిప్ ఫిల్టర్');
  await shown(page, 'productTile').filter({ hasText: 'Drip Kit' }).click();
  // The tip lies over the screen and has to close, or it would cover the product.
  await expect(page.getByTestId('tip')).toBeHidden();
  await expect(page.getByText('Drip Kit for Vegetables').last()).toBeVisible();
  const calls = (await service.calls()).filter(({ path }) => path.endsWith('get-tips'));
  // The query is compared as a whole string: a change in the order of its parameters or in the
  // page size fails here.
  expect(calls.map(({ query }) => query)).toContain(
    '?pageNum=1&pageSize=10&language=te&api-version=2.0',
  );
});

test('a link to a tip opens it each time it is pressed', async ({ page, service }) => {
  await startSignedIn(page, service);
  // The same tip is asked for each time, so a link that looks unchanged must still open it.
  const follow = () =>
    sendFromOutside(page, 'openScreen', 'Tivoran', {
      defaultTabCode: 'tipsTab',
      tipId: idOf('tip whitefly en'),
    });
  await follow();
  await page.getByTestId('closeTip').click();
  await shown(page, 'newsTab').click();
  // One that comes late covers no other tab.
  await service.misbehave({ path: 'get-tips-by-id', delayMs: 1000, times: 1 });
  const tip = page.waitForResponse(/get-tips-by-id/);
  await follow();
  // The tab is changed while the tip is still on its way, held back for a second.
  await shown(page, 'newsTab').click();
  await tip;
  // The answer is there, but drawing takes a moment; without this pause a tip opening wrongly
  // could be missed.
  await page.waitForTimeout(300);
  await expect(page.getByTestId('tip')).toBeHidden();
  // The late tip was held for its own tab, not thrown away.
  await shown(page, 'tipsTab').click();
  await expect(page.getByTestId('tip')).toBeVisible();
});

test('short videos: a like that fails is taken back, a comment stays', async ({
  page,
  service,
}) => {
  await startSignedIn(page, service);
  // What moves on the home screen without an end holds up no video.
  await expect(async () => {
    await page.mouse.move(190, 500);
    await page.mouse.wheel(0, 500);
    await expect(page.getByTestId('weatherCard')).toBeInViewport({ timeout: 500 });
  }).toPass();
  await sendFromOutside(page, 'openScreen', 'RavkoBytes');
  const reel = page.getByTestId('currentReel');
  await expect(reel).toContainText('ఆకు ముడత');
  await expect(reel.locator('iframe')).toBeVisible();
  await takePictures(page, 'reel');

  const like = reel.getByTestId('likeReel');
  // The refusal comes after 600 ms, which leaves time to see the like counted at once, from 240 to
  // 241, before it is taken back to 240.
  await service.misbehave({ path: 'activities', status: 500, delayMs: 600, times: 1 });
  await like.click();
  await expect(like).toContainText('241');
  await expect(like).toContainText('240');
  await expect(page.getByText('Whoops! Something went wrong')).toBeVisible();
  await like.click();
  await expect(like).toContainText('241');

  await reel.getByTestId('commentReel').click();
  await expect(page.getByTestId('reelComment').first()).toBeVisible();
  // Written at the end of the list, it is seen at its beginning.
  await page.getByTestId('reelComment').first().hover();
  // More comments may load while scrolling, so the wheel is turned until the end of the list is in
  // view.
  await expect(async () => {
    await page.mouse.wheel(0, 400);
    await expect(page.getByText('You have reached the end')).toBeInViewport({ timeout: 200 });
  }).toPass();
  await page.getByTestId('commentTextBox').fill('Where do I get them?');
  // It has arrived, though the first answer is lost.
  await loseAnswer(page, /activities$/);
  // The listener is in place before the press, so that the loss of the first answer cannot be
  // missed.
  const isLost = page.waitForEvent('requestfailed', (request) =>
    request.url().endsWith('activities'),
  );
  await page.getByTestId('sendComment').click();
  await isLost;
  await page.getByTestId('sendComment').click();
  // A locator must match a single element here. If sending again had left the comment twice, this
  // check would fail.
  await expect(
    page.getByTestId('reelComment').filter({ hasText: 'Where do I get them?' }),
  ).toBeInViewport();
  await takePictures(page, 'reel-comments');
  await page.getByTestId('closeSheet').click();

  await page.mouse.move(190, 400);
  await page.mouse.wheel(0, 800);
  await expect(reel).toContainText('ड्रिप');
  // The one in sight, the one after it, and no more than one besides.
  expect(await page.locator('iframe').count()).toBeLessThanOrEqual(3);

  await page.context().setOffline(true);
  await expect(page.getByTestId('tryagain')).toBeVisible();
  await page.context().setOffline(false);
  // Nothing is pressed: the feed recovers by itself when the connection returns, and at the reel
  // where it was.
  await expect(page.getByTestId('tryagain')).toBeHidden();
  await expect(reel).toContainText('ड्रिप');
  await expect(reel.locator('iframe')).toBeVisible();

  // The next start still knows her like, so that she can take it back.
  await startSignedIn(page, service);
  await sendFromOutside(page, 'openScreen', 'RavkoBytes');
  await expect(like).toContainText('241');
  await like.click();
  await expect(like).toContainText('240');
});

test('a link opens its short video first, a broken one the feed', async ({ page, service }) => {
  await startSignedIn(page, service);
  const follow = (id: string) =>
    sendFromOutside(
      page,
      'openDynamicLink',
      `https://quorvia.example/open?deepLinkParam=${encodeURIComponent(`ravkoreels-${id}`)}`,
    );
  const reel = page.getByTestId('currentReel');
  // This id belongs to no video and holds characters with a meaning in addresses and scripts. The
  // feed then begins with its usual first reel, the same as in the test before.
  await follow("r1$x');alert(1)//");
  await expect(reel).toContainText('ఆకు ముడత');

  // The parameter holds the video's id, a dollar sign and the key from which the id was made. The
  // reel named must come first, in place of the feed's usual one.
  await follow(`${idOf('short video gRading_010')}$gRading_010`);
  await expect(reel).toContainText('Grading tomatoes');
});
