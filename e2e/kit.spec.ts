/*
 * Tries out the app's building blocks one at a time on gallery pages, which are opened by an
 * address that names the section and the language, with no sign-in before. The tests act as a user
 * would, by mouse, keyboard and file chooser, and read the outcome from the page, partly from
 * fields in the gallery that report what a block has passed on. The service comes in where a block
 * calls it, and serves the pages as well.
 */
import path from 'node:path';

import { expect, sendFromOutside, test, type Page } from './journey';

const open = (page: Page, section: string, language = 'en') =>
  page.goto(`/?gallery=${section}&language=${language}`);

const picture = path.join(__dirname, '../src/assets/images/sprayingImg.jpg');

/** One finger across the middle of an element, to the left. */
async function swipeLeft(page: Page, testId: string) {
  // The element must be visible, or there is no box to measure. On one 360 wide at the left edge,
  // the finger goes from 288 to 72, in eight moves so that it counts as a drag and not as a jump.
  const box = (await page.getByTestId(testId).first().boundingBox())!;
  const y = box.y + box.height / 2;
  await page.mouse.move(box.x + box.width * 0.8, y);
  await page.mouse.down();
  await page.mouse.move(box.x + box.width * 0.2, y, { steps: 8 });
  await page.mouse.up();
}

test('a search takes typed and spoken words, in the language of its place', async ({
  page,
  context,
}) => {
  await context.grantPermissions(['microphone']);
  await open(page, 'search', 'te');
  const box = page.getByTestId('searchTextBox');
  await box.fill('వరి');
  await expect(page.getByTestId('searchOrigin')).toHaveText('typed');
  await page.getByTestId('clearText').click();

  // More than one microphone may be there while the box is empty, hence first(). Its language is
  // that of its own place, English, although the page is in Telugu.
  await page.getByTestId('microphone').first().click();
  await expect(page.getByText('English (United States)')).toBeVisible();
  await sendFromOutside(page, 'speak', 'paddy');
  await expect(box).toHaveValue('paddy');
  await expect(page.getByTestId('searchOrigin')).toHaveText('spoken');

  // Opened again, the view knows nothing of the last phrase; nor does the button of another place.
  await page.getByTestId('microphone').click();
  await expect(page.getByText('తెలుగు')).toBeVisible();
  await expect(page.getByText('ఏదైనా మాట్లాడండి')).toBeVisible();
  await page.getByTestId('closeSpeech').click();
  // The view is closed by now, so a phrase that still arrives must not be shown.
  await sendFromOutside(page, 'speak', 'too late');
  await expect(page.getByText('too late')).toHaveCount(0);
});

test('pictures are attached, looked at closely and taken off again', async ({ page }) => {
  await open(page, 'viewers');
  const attach = async () => {
    await page.getByTestId('image').first().click();
    // The wait has to begin before the press that opens the chooser, or the event could be missed.
    const chooser = page.waitForEvent('filechooser');
    await page.getByTestId('gallery').click();
    await (await chooser).setFiles(picture);
  };
  const attached = page.getByTestId('delete');
  // Each picture brings one delete button, and waiting for the new count keeps the next attachment
  // from starting too early.
  for (let count = 1; count <= 3; count++) {
    await attach();
    await expect(attached).toHaveCount(count);
  }
  await page.getByTestId('image').first().click();
  await expect(page.getByText('Cannot add more than 3 media files')).toBeVisible();

  // The first image tile is the one that adds, so nth(1) is the first picture and the viewer opens
  // at 1 / 3.
  await page.getByTestId('image').nth(1).click();
  await expect(page.getByText('1 / 3')).toBeVisible();
  await swipeLeft(page, 'zoomPages');
  await expect(page.getByText('2 / 3')).toBeVisible();
  // A viewer that is still fading in doesn't hear the key yet.
  await expect(page.getByRole('dialog')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByText('2 / 3')).toHaveCount(0);

  await attached.first().click();
  await expect(attached).toHaveCount(2);
});

test('a link is shared with its text, and a failure is told', async ({ page, service }) => {
  await open(page, 'viewers');
  const link = 'identity/api/users/get-dynamic-short-url';
  // Answers one call with a made-up text and link, so that the exact words can be looked for on
  // the page.
  await service.misbehave({
    path: link,
    status: 200,
    reply: { smsContent: 'Read this', shortUrl: 'https://quorvia.example/abc' },
    times: 1,
  });
  await page.getByTestId('shareLink').first().click();
  await expect(page.getByText('https://quorvia.example/abc')).toContainText('Read this');
  await page.getByText('Close', { exact: true }).click();
  // The report of the shared link goes out on its own, so the list of calls is asked repeatedly
  // until it is there.
  await expect
    .poll(async () => (await service.calls()).some(({ path }) => /deep-?link/i.test(path)))
    .toBe(true);

  await service.misbehave({ path: link, drop: true });
  await page.getByTestId('shareLink').first().click();
  await expect(page.getByText('Whoops! Not able to generate dynamic link')).toBeVisible();
});

test('a list goes on after a page that failed, and says so when there is nothing', async ({
  page,
}) => {
  await open(page, 'list');
  // A rail above the list shows the same rows.
  await page.getByText('Row 1', { exact: true }).last().hover();
  const again = page.getByTestId('tryagain').last();
  // Turns the wheel before each look, because further rows load only as the list is scrolled. The
  // wheel acts where the mouse rests, so the hover above has to put it over the list and not the
  // rail.
  const scrollUntil = (goal: () => Promise<boolean>) =>
    expect
      .poll(
        async () => {
          await page.mouse.wheel(0, 1500);
          return goal();
        },
        { intervals: [200] },
      )
      .toBe(true);
  await scrollUntil(() => again.isVisible());
  await again.click();
  await scrollUntil(() => page.getByText('Row 40', { exact: true }).last().isVisible());

  await page.getByText('empty', { exact: true }).click();
  await expect(page.getByText('Whoops!')).toBeVisible();
  await page.getByText('failed', { exact: true }).click();
  await expect(again).toBeVisible();
});

test('a form can be sent once every field is right', async ({ page }) => {
  await open(page, 'inputs');
  const button = page.getByTestId('submit');
  // The colour is read from the page and not written down here, so the test holds for other
  // colours too. With nine digits it must stay the same although the pincode is complete; the
  // tenth digit changes it.
  const incomplete = await button.evaluate((view) => getComputedStyle(view).backgroundColor);
  await page.getByTestId('mobileNo').fill('987654321');
  await page.getByTestId('pinCode').fill('500001');
  await expect(button).toHaveCSS('background-color', incomplete);
  await page.getByTestId('mobileNo').fill('9876543210');
  await expect(button).not.toHaveCSS('background-color', incomplete);
});

test('a tab mounts when it is first shown and keeps its place', async ({ page }) => {
  await open(page, 'tabs');
  await page.getByText('Crop Care 3', { exact: true }).hover();
  await page.mouse.wheel(0, 1200);
  await expect(page.getByText('Crop Care 30', { exact: true })).toBeVisible();
  // A count of zero means that the tab isn't in the page yet. Further down, the first tab need
  // only be hidden, since it stays mounted.
  await expect(page.getByText('Fertilizer Calc 1', { exact: true })).toHaveCount(0);
  await page.getByTestId('calculatorTab').click();
  await expect(page.getByText('Fertilizer Calc 1', { exact: true })).toBeVisible();
  await expect(page.getByText('Crop Care 30', { exact: true })).toBeHidden();
  await page.getByTestId('guideTab').click();
  // Nobody has scrolled again, so row 30 is in sight only if the tab kept its place.
  await expect(page.getByText('Crop Care 30', { exact: true })).toBeVisible();
  await expect(page.getByTestId('shownTabs')).toHaveText('guideTab, calculatorTab, guideTab');
});

test('a comment is written with mentions, sent and pressed', async ({ page }) => {
  await open(page, 'comments');
  await page.getByTestId('comment').click();
  await page.keyboard.type('Thanks @su');
  await page.getByTestId('mentionSuggestion').click();
  await page.keyboard.type('for this');
  await page.keyboard.press('Enter');
  await expect(page.getByTestId('pressed')).toHaveText(
    '{"comment":"Thanks @Sunil for this","users":["2"],"diseases":[]}',
  );
  await expect(page.getByTestId('comment')).toHaveValue('');
  await page.getByRole('link', { name: '@Sunil' }).click();
  await expect(page.getByTestId('pressed')).toHaveText('2');
});
