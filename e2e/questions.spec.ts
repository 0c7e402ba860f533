/*
 * Takes the forum's questions through the app in a browser: written, illustrated, submitted,
 * corrected and left as drafts, with and without a network. The tests open the forum and its
 * composer through shared helpers, and the offline ones cut the network only once the composer is
 * open. What the screen can't show, such as whether a waiting question was sent and how often, is
 * read from the service's own list of calls. Most checks wait for a sign on the screen before the
 * next step, since a step taken too early would test something else.
 */
import path from 'node:path';

import {
  expect,
  sendFromOutside,
  startSignedIn,
  takePictures,
  test,
  type Page,
  type Service,
} from './journey';

const pictureOf = (name: string) => path.join(__dirname, '../src/assets/images', name);

async function openForum(page: Page, service: Service, farmer?: string) {
  await startSignedIn(page, service, farmer);
  await page.getByLabel('ravkoPranelTab').click();
  await expect(page.getByTestId('post').first()).toBeVisible();
}

async function openComposer(page: Page) {
  await page.getByTestId('askPranel').click();
  // The focus tells that the composer is ready to be written in.
  await expect(page.getByTestId('questionTitle')).toBeFocused();
}

/** A browser fetches a screen when it is first opened, a phone has them all: the network goes after. */
async function openComposerOffline(page: Page, service: Service) {
  await openForum(page, service);
  await openComposer(page);
  await page.context().setOffline(true);
}

async function attachPhoto(page: Page, name: string) {
  // The pictures of posts have the same test id, so the button is told by its label.
  await page.getByTestId('image').filter({ hasText: 'Image' }).click();
  const chooser = page.waitForEvent('filechooser');
  await page.getByTestId('gallery').click();
  await (await chooser).setFiles(pictureOf(name));
  // The button to delete it shows that the photo is attached, not that it is uploaded: tests that
  // slow the upload down rely on going on from here.
  await expect(page.getByTestId('delete')).toBeVisible();
}

/** The home screen beneath has tiles of the same names. */
const chooseCrop = (page: Page, crop: string) =>
  page.getByTestId(crop).filter({ visible: true }).click();

/** The composer stays as it is; leaving it, the farmer is asked for a draft. */
async function submitOffline(page: Page, crop: string, keepsDraft: 'Yes' | 'No' = 'No') {
  await page.getByTestId('submit').click();
  await chooseCrop(page, crop);
  // Seen before leaving, so that the question has been taken in by then and isn't just a draft.
  await expect(page.getByText('You seem to be offline currently').first()).toBeVisible();
  await page.getByLabel('Back', { exact: true }).click();
  await page.getByRole('button', { name: keepsDraft, exact: true }).click();
}

/**
 * Only calls answered with 200 count. Tries that a misbehaving service refused are left out, so a
 * question refused twice and then taken counts as one.
 */
const callsTo = async (service: Service, name: string) =>
  (await service.calls()).filter((call) => call.path.includes(name) && call.status === 200);

const sentLater = async (service: Service) =>
  (await callsTo(service, 'create-offline-post')).length;

test('asks with a photo, sees an answer come, and changes the question', async ({
  page,
  service,
}) => {
  await service.configure({ expertAnswersAfterSeconds: 3 });
  await openForum(page, service);
  await openComposer(page);
  await takePictures(page, 'composer');
  await page.getByTestId('submit').click();
  await expect(page.getByText('Question is mandatory')).toBeVisible();

  await page.getByTestId('questionTitle').fill('White insects under the leaves of my cotton');
  await attachPhoto(page, 'ploughingImg.png');
  await takePictures(page, 'composerFilled');
  await page.getByTestId('submit').click();
  await expect(page.getByTestId('skipsubmit')).toBeVisible();
  await takePictures(page, 'cropPicker');
  await page.getByTestId('searchBar').fill('cott');
  await chooseCrop(page, 'COTTON');
  await expect(page.getByText('Post submitted successfully')).toBeVisible();

  // The later titles all begin with "White insects" too, so this still finds the post after each
  // change.
  const own = page.getByTestId('post').filter({ hasText: 'White insects' });
  // Has to be seen within the 3 seconds before the expert's answer, or the "1 Reply" below would
  // show no change.
  await expect(own.getByTestId('replies')).toHaveText('0 Reply');
  await expect(own.getByTestId('image')).toBeVisible();
  // The same 3 seconds as configured above. The question was in before this wait began, so the
  // answer is due when the post is opened.
  await page.waitForTimeout(3000);
  await own.getByTestId('openPost').click();
  await expect(page.getByTestId('openedPost').getByTestId('replies')).toHaveText('1 Reply');

  // She doesn't wait for a slow answer, and goes on from what she has saved.
  await service.misbehave({ path: 'update-post', delayMs: 1500, times: 1 });
  await page.getByTestId('Edit Post').click();
  const title = page.getByTestId('questionTitle');
  await title.fill('White insects under leaves of young chilli');
  await page.getByTestId('chooseCrop').click();
  await chooseCrop(page, 'CHILLI');
  await page.getByTestId('submit').click();
  await page.getByLabel('Back', { exact: true }).last().click();
  // The capital tells the two apart: "Chilli" is the crop and "young chilli" the title, and both
  // must be new.
  await expect(page.getByTestId('openedPost')).toContainText(/Chilli.*young chilli/);
  await page.getByTestId('Edit Post').click();
  await expect(title).toHaveValue('White insects under leaves of young chilli');
  await expect(page.getByTestId('chooseCrop')).toHaveAccessibleName('Chilli');
  await title.fill('White insects under leaves of young cotton');
  await page.getByTestId('chooseCrop').click();
  await chooseCrop(page, 'COTTON');
  await takePictures(page, 'editor');
  await page.getByTestId('submit').click();
  await expect(page.getByText('Updated post successfully')).toBeVisible();
  await expect(own).toContainText('young cotton');

  await page.getByLabel('My Posts').click();
  await expect(page.getByTestId('userProfileHeader')).toBeVisible();
  await takePictures(page, 'myPosts');
  await page.getByTestId('postOptions').filter({ visible: true }).first().click();
  await page.getByLabel('Similar Posts').click();
  await expect(page.getByRole('heading', { name: 'Similar Posts' })).toBeVisible();
  // This read names no language, so the crop comes in that of her account.
  await expect(page.getByTestId('post').filter({ visible: true }).first()).toContainText('పత్తి');
  await takePictures(page, 'similarPosts');
});

test('two questions written offline are there once each after a restart, with their own photos', async ({
  page,
  context,
  service,
}) => {
  // The network is gone from here until the restart further down.
  await openComposerOffline(page, service);
  await page.getByTestId('questionTitle').fill('Why do my tomato leaves curl upwards?');
  await attachPhoto(page, 'ploughingImg.png');
  await takePictures(page, 'offline');
  await submitOffline(page, 'TOMATO', 'Yes');
  // She finds the first one still there, and writes the second in its place.
  await openComposer(page);
  const box = page.getByTestId('questionTitle');
  await box.fill('');
  await box.fill('Which wheat for late sowing here?');
  // Takes out the photo that came with the draft, so that the second question ends up with just
  // its own.
  await page.getByTestId('delete').click();
  await attachPhoto(page, 'plantingImg.png');
  // With no crop left from the draft, submitting opens the crop picker again, where Wheat is
  // chosen.
  await page.getByTestId('clearCrop').click();
  await page.getByTestId('submit').click();
  await chooseCrop(page, 'WHEAT');
  await expect(page.getByText('Ask the earlier question too?')).toBeVisible();
  // With Yes the first question goes on waiting beside the second, which makes the 2 that are
  // counted after the restart.
  await page.getByRole('button', { name: 'Yes', exact: true }).click();
  await expect(page.getByText('You seem to be offline currently').first()).toBeVisible();

  // Leaves the app before the network is back, so the questions can't be sent by the app that took
  // them in: they have to come out of what was stored.
  await page.goto('about:blank');
  await context.setOffline(false);
  await page.goto('/');
  await expect.poll(() => sentLater(service)).toBe(2);
  await page.getByLabel('ravkoPranelTab').click();
  const photos = [];
  for (const title of ['tomato leaves curl', 'late sowing']) {
    const post = page.getByTestId('post').filter({ hasText: title });
    // Two calls could also be one question sent twice, so each is looked for by its own title.
    await expect(post).toHaveCount(1);
    photos.push(await post.getByTestId('image').locator('img').first().getAttribute('src'));
  }
  expect(photos[0]).toContain('/posts/');
  // Different addresses show that the second question didn't keep the photo of the first, over
  // whose draft it was written.
  expect(photos[1]).not.toBe(photos[0]);
});

test('a question that waits is sent for the farmer who wrote it, not for the next one', async ({
  page,
  context,
  service,
}) => {
  await openComposerOffline(page, service);
  await page.getByTestId('questionTitle').fill('Is this rain good for the groundnut?');
  await submitOffline(page, 'GROUNDNUT');

  await page.goto('about:blank');
  // Set while the app is closed and still offline. The question is refused as soon as the app
  // tries to send it, and so still waits when she signs out.
  await service.misbehave({ path: 'create-offline-post', status: 500 });
  await context.setOffline(false);
  await page.goto('/');
  await page.getByTestId('drawer').filter({ visible: true }).click();
  await page.getByText('Sign Out').click();
  await page.getByRole('button', { name: 'Sign Out' }).last().click();
  await expect(page.getByText('Choose your Language')).toBeVisible();
  // Not before she has signed out: with the service well again, the question could go out under
  // her own name and nothing would be left to wait.
  await service.behave();

  await openForum(page, service, '9000000001');
  // A thing that mustn't happen can't be waited for. Half a second gives a wrong sending time to
  // show, and the tries refused above don't count.
  await page.waitForTimeout(500);
  expect(await sentLater(service)).toBe(0);

  // Without a number it is the first farmer again, and now her question has to go.
  await openForum(page, service);
  await expect.poll(() => sentLater(service)).toBe(1);
});

test('a question submitted offline and corrected is asked once, with the photos it had last', async ({
  page,
  context,
  service,
}) => {
  await openComposerOffline(page, service);
  const box = page.getByTestId('questionTitle');
  await box.fill('How much water does young chilli need?');
  await attachPhoto(page, 'ploughingImg.png');
  await page.getByTestId('chooseCrop').click();
  await chooseCrop(page, 'CHILLI');
  await page.getByTestId('submit').click();
  const offlineNote = page.getByText('You seem to be offline currently').first();
  await expect(offlineNote).toBeVisible();
  // She corrects a question that is already submitted: this photo goes and another takes its
  // place.
  await page.getByTestId('delete').click();
  await expect(page.getByTestId('delete')).toHaveCount(0);
  await attachPhoto(page, 'plantingImg.png');

  // Until she submits it again, it isn't sent.
  await context.setOffline(false);
  // The upload of the new photo shows that the app has noticed the network. Only after that does
  // it mean something that no question was sent.
  await expect.poll(async () => (await callsTo(service, 'upload-post-image')).length).toBe(1);
  expect(await sentLater(service)).toBe(0);
  await context.setOffline(true);
  await box.fill('How much water does young chilli need in May?');
  // The change takes the note of the first submit away, so the note expected next can only come
  // from the second.
  await expect(offlineNote).toBeHidden();
  await page.getByTestId('submit').click();
  await expect(offlineNote).toBeVisible();

  await context.setOffline(false);
  await expect(page.getByText('Post submitted successfully')).toBeVisible();
  await expect(box).toHaveValue('');
  await page.getByLabel('Back', { exact: true }).click();
  // Both wordings contain "young chilli", so a first version posted beside the corrected one would
  // make two.
  const own = page.getByTestId('post').filter({ hasText: 'young chilli' });
  await expect(own).toHaveCount(1);
  await expect(own).toContainText('in May');
  await expect(own.getByTestId('image')).toHaveCount(1);
  // One upload in all: the photo deleted offline wasn't sent, and the one that replaced it wasn't
  // sent again with the question.
  expect(await callsTo(service, 'upload-post-image')).toHaveLength(1);
});

test('a push into a tab takes nothing of a question, and Back asks what is to become of it', async ({
  page,
  service,
}) => {
  await openForum(page, service);
  await openComposer(page);
  const box = page.getByTestId('questionTitle');
  await box.fill('Which mango variety bears early?');
  await page.getByTestId('chooseCrop').click();
  await chooseCrop(page, 'COTTON');
  // Slow enough that the push can come while the photo is still on its way.
  await service.misbehave({ path: 'upload-post-image', delayMs: 1500 });
  await attachPhoto(page, 'ploughingImg.png');
  const openTab = () =>
    sendFromOutside(page, 'clickMoEngagePush', { notificationType: 'RavkoBazaarTab' });
  await openTab();
  await expect(page.getByTestId('allAdsTab')).toBeVisible();
  await expect(box).toBeHidden();

  await page.waitForTimeout(700);
  // Loads the app afresh, so the title, crop and photo must come from what was stored and not from
  // a composer left open beneath.
  await page.goto('/');
  await page.getByLabel('ravkoPranelTab').click();
  await openComposer(page);
  await expect(box).toHaveValue('Which mango variety bears early?');
  await expect(page.getByTestId('chooseCrop')).toHaveAccessibleName('Cotton');
  await expect(page.getByTestId('delete')).toHaveCount(1);

  // Opens the composer again after each answer, so that the checks see what was kept: the title
  // after Yes, and neither title nor photo after No.
  const leave = async (answer: 'Yes' | 'No') => {
    await page.getByLabel('Back', { exact: true }).click();
    await page.getByRole('button', { name: answer, exact: true }).click();
    await openComposer(page);
  };
  await leave('Yes');
  await expect(box).toHaveValue('Which mango variety bears early?');
  await leave('No');
  await expect(box).toHaveValue('');
  await expect(page.getByTestId('delete')).toHaveCount(0);
});

test('a video page alone is a question, about no crop in particular', async ({ page, service }) => {
  await openForum(page, service);
  await openComposer(page);
  await page.getByTestId('youtube').click();
  // The link of a short is refused, while the short address below is taken even with a start time
  // behind it.
  await page.getByTestId('youtubeLink').fill('https://www.youtube.com/shorts/aqz-KE-bpKQ');
  await page.getByTestId('addYouTubeLink').click();
  await expect(page.getByText('Please post a valid YouTube URL!')).toBeVisible();
  await takePictures(page, 'youtube');
  await page.getByTestId('youtubeLink').fill('https://youtu.be/aqz-KE-bpKQ?t=12');
  await page.getByTestId('addYouTubeLink').click();
  await expect(page.getByTestId('youtubeLink')).toBeHidden();
  await takePictures(page, 'video');
  // Neither title nor crop is given. The video stands in for the title, and the crop picker
  // doesn't come in between; the post then goes under "Other".
  await page.getByTestId('submit').click();
  await expect(page.getByText('Post submitted successfully')).toBeVisible();
  const own = page.getByTestId('post').filter({ hasText: 'Other' });
  await expect(own).toContainText('Lakshmi');
  // Her post must be in sight without scrolling, not just somewhere in the list.
  await expect(own.getByText('Lakshmi')).toBeInViewport();
});

test('who asks without a name is asked for it, and where she is', async ({
  page,
  context,
  service,
}) => {
  // Granted beforehand, as nobody is there to answer when the browser asks.
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 17.25, longitude: 80.15 });
  await openForum(page, service, '9000000777');
  await openComposer(page);
  const title = 'Which maize should I sow after the rain?';
  await page.getByTestId('questionTitle').fill(title);
  // Gone back from the crops, she chooses one and can still change her mind.
  await page.getByTestId('submit').click();
  await expect(page.getByRole('dialog').getByTestId('skipsubmit')).toBeVisible();
  // Going back closes only the crop picker: the composer beneath goes on being used.
  await page.goBack();
  await page.getByTestId('chooseCrop').click();
  await chooseCrop(page, 'COTTON');
  // Without this, Cotton would be taken as the answer and the picker, where Maize is chosen,
  // wouldn't open on submit.
  await page.getByTestId('clearCrop').click();
  await page.getByTestId('submit').click();
  await chooseCrop(page, 'MAIZE');

  await page.getByTestId('userName').fill('  Ravi ');
  // Saving the name also sends the question that waited for it; she doesn't submit a second time.
  await page.getByTestId('saveName').click();
  await expect(page.getByText('Name saved successfully')).toBeVisible();
  await expect(page.getByTestId('post').filter({ hasText: title })).toContainText('Ravi');
  // Asks for the calls anew each time, since the place may reach the service after the post is on
  // the screen.
  const placed = async () =>
    (await service.calls()).filter(({ path: called }) => called.includes('update-user-location'));
  await expect.poll(placed).toHaveLength(1);
});
