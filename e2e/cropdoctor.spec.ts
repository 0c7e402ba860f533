/*
 * Sends a photo from the gallery or the camera to the service and looks at what the app makes of
 * the answer: cards with treatments, a crop to be chosen, an entry in the history, spoken text.
 * The helpers lead past the tips to the camera and hand over the picture by the file chooser.
 * Delays and failures are set in the service before the step that is to meet them. Whether a photo
 * got through is told by today's date in the history and by the number of diagnose-crop calls
 * answered with 200.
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
import { idOf } from '../service/state/ids';

const picture = path.join(__dirname, '../src/assets/images/sprayingImg.jpg');

/** The farmer is at the camera, without its first tips. */
async function openCamera(page: Page, service: Service) {
  await startSignedIn(page, service);
  await sendFromOutside(page, 'openScreen', 'PlantDoctorIntro');
  await page.getByTestId('gotit').click();
}

async function pickPhoto(page: Page) {
  // The wait begins before the click and is awaited after it. Begun later it could miss the
  // chooser; awaited first it would hang, as nothing has been pressed yet.
  const chooser = page.waitForEvent('filechooser');
  await page.getByTestId('gallery').click();
  await (await chooser).setFiles(picture);
}

/** As the history writes it. */
const today = (page: Page) =>
  page.evaluate(() => {
    // Made in the browser, so that its clock and time zone decide on the day, as they do for the
    // app. The day has no leading zero: the fifth of March 2024 gives "5 Mar 2024".
    const now = new Date();
    const month = now.toLocaleString('en-US', { month: 'short' });
    return `${now.getDate()} ${month} ${now.getFullYear()}`;
  });

test('photos come to two diseases, to a crop that is to be told, and to nothing', async ({
  page,
  service,
}) => {
  await startSignedIn(page, service);
  await sendFromOutside(page, 'openScreen', 'PlantDoctorIntro');
  await expect(page.getByTestId('gotit')).toBeVisible();
  await takePictures(page, 'tips');
  await page.getByTestId('gotit').click();
  await takePictures(page, 'camera');
  await pickPhoto(page);

  // The treatment is always that of the card in front.
  const cards = page.getByTestId('diagnosisCard');
  await expect(cards).toHaveCount(2);
  const treatment = page.getByTestId('treatment');
  await expect(treatment).toContainText('Leaf Curl');
  await takePictures(page, 'diseases');
  // Swipes the second card to the front without a press; the treatment below has to follow by
  // itself.
  await cards.nth(1).evaluate((card) => card.scrollIntoView({ inline: 'start' }));
  await expect(treatment).toContainText('Fruit Rot');
  await expect(treatment).toContainText('azoxystrobin');
  // A string is compared with its case, so the line above finds the substance in the text, while
  // the capital and the digit here ask for a product with its strength.
  await expect(treatment.getByTestId('chemicalProducts')).toContainText(/Azoxystrobin \d/);

  await cards.nth(1).getByTestId('knowmore').click();
  const about = page.getByRole('heading', { name: 'Fruit Rot (Anthracnose)' });
  await expect(about.last()).toBeVisible();
  await expect(page.getByText('Sunken, dark round spots').last()).toBeVisible();
  await expect(page.getByTestId('chemicalProducts').last()).toContainText(/Azoxystrobin \d/);
  await takePictures(page, 'disease');

  // The tips were dismissed above, so the gallery is pressed straight away from here on.
  await sendFromOutside(page, 'openScreen', 'PlantDoctorIntro');
  // Her crop may be none of those that the service suggests.
  await service.misbehave({ path: 'get-plants', status: 500, times: 1 });
  await pickPhoto(page);
  await expect(page.getByText('Choose the crop for the diagnosis')).toBeVisible();
  // The failure was set for one call, so the second request for the crops gets through.
  await page.getByTestId('tryagain').click();
  await expect(page.getByText('Other Crops')).toBeVisible();
  await takePictures(page, 'cropChoice');
  await page.getByTestId('COTTON').filter({ visible: true }).click();
  await expect(page.getByTestId('diagnosisCard').first()).toContainText('Leafhopper');

  await sendFromOutside(page, 'openScreen', 'PlantDoctorIntro');
  // The file is the same as for the two photos before; the picture is not what makes the answers
  // differ.
  await pickPhoto(page);
  await expect(page.getByText('We could not find a disease').last()).toBeVisible();
  await takePictures(page, 'nothing');
  await page.getByTestId('takenewpicture').click();
  await expect(page.getByTestId('gallery')).toBeVisible();
});

/**
 * Counts the photos that were really answered. Dropped calls and those with 503 stay out, so a
 * photo that fails once and then succeeds counts as one.
 */
const countDiagnoses = async (service: Service) =>
  (await service.calls()).filter(
    ({ path: called, status }) => called.endsWith('diagnose-crop') && status === 200,
  ).length;

test('photos without a network, or for a busy service, are sent once, after the next start', async ({
  page,
  service,
}) => {
  await openCamera(page, service);
  // Has no "times", so a quick second try of the app would be dropped as well, until behave is
  // called.
  await service.misbehave({ path: 'diagnose-crop', drop: true });
  await pickPhoto(page);
  await expect(page.getByText('You seem to be offline currently')).toBeVisible();
  // Takes the dropping away first; otherwise the second photo might meet it instead of the 503.
  await service.behave();
  await service.misbehave({ path: 'diagnose-crop', status: 503 });
  await pickPhoto(page);
  await expect(page.getByText('The crop doctor is busy')).toBeVisible();
  // Must come before the reload, since the new start is to find a service that answers.
  await service.behave();

  // A reload empties the memory of the page, so both photos have to come from what the app has
  // stored.
  await page.reload();
  await expect(page.getByLabel('homeTab')).toBeVisible();
  // The home screen doesn't wait for the uploads; they go on behind it, hence the longer patience.
  await expect.poll(() => countDiagnoses(service), { timeout: 15_000 }).toBe(2);
  await sendFromOutside(page, 'openScreen', 'CropDoctorResults');
  await expect(page.getByText(await today(page)).first()).toBeInViewport();
  // Read once more without polling: the poll was content as soon as it saw 2, and a photo sent
  // twice would show as 3 by now.
  expect(await countDiagnoses(service)).toBe(2);
});

test('a photo whose upload gets no answer lets her go after two minutes, and outlives the app', async ({
  page,
  service,
}) => {
  // The 40 seconds pass in the service and not on the page's clock. The request therefore stays
  // open while the page is moved on by two minutes in a moment.
  const silence = { path: 'diagnose-crop', delayMs: 40_000, drop: true, times: 1 };
  // Before the app is loaded, so that the timers it sets belong to the clock that is moved below.
  await page.clock.install();
  await openCamera(page, service);
  await service.misbehave(silence);
  const isSent = page.waitForRequest(/diagnose-crop/);
  await pickPhoto(page);
  // The clock may be moved only when the upload is out; before that its time limit might not be
  // running.
  await isSent;
  // One second short of the two minutes she must still be waiting. The next step makes it 119 + 3
  // = 122 seconds, which is past them.
  await page.clock.fastForward(119_000);
  await expect(page.getByText('Analyzing crop image')).toBeVisible();
  await page.clock.fastForward(3000);
  await expect(page.getByText('You seem to be offline currently')).toBeVisible();
  // The silence was for one call, so the next sending of the same photo is answered, here without
  // a new start.
  await expect.poll(() => countDiagnoses(service)).toBe(1);

  await service.misbehave(silence);
  const isSentAgain = page.waitForRequest(/diagnose-crop/);
  await pickPhoto(page);
  await isSentAgain;
  // This time the app goes away while the upload is still open, before any failure is reported.
  // The photo must have been stored by then, and the count goes from 1 to 2.
  await page.reload();
  await expect.poll(() => countDiagnoses(service), { timeout: 15_000 }).toBe(2);
});

test('two presses give one diagnosis; it joins the history to which she has gone back', async ({
  page,
  service,
}) => {
  await startSignedIn(page, service);
  // She comes to the camera by way of the history, so that going back leads there.
  await sendFromOutside(page, 'openScreen', 'CropDoctorResults');
  await page.getByTestId('uploadimage').click();
  await page.getByTestId('gotit').click();
  // Leaves two seconds in which she can go back before the diagnosis is there.
  await service.misbehave({ path: 'diagnose-crop', delayMs: 2000 });
  // Serves as many choosers as come. A single wait would leave a second one empty and so hide a
  // doubled upload.
  page.on('filechooser', (chooser) => void chooser.setFiles(picture));
  // Both clicks happen in one go inside the page, so no other task of the page, such as a timer,
  // runs between them.
  await page.getByTestId('gallery').evaluate((button: HTMLElement) => {
    button.click();
    button.click();
  });
  await expect(page.getByText('Upload in progress')).toBeVisible();
  await page.goBack();
  const newest = page.getByText(await today(page)).filter({ visible: true });
  // The order matters: first none, which shows that she was back before the answer, then one,
  // without the history being opened anew.
  await expect(newest).toHaveCount(0);
  await expect(newest).toHaveCount(1);
  expect(await countDiagnoses(service)).toBe(1);
});

test('a diagnosis on the screen follows a change of the language', async ({ page, service }) => {
  await openCamera(page, service);
  await pickPhoto(page);
  await expect(page.getByTestId('diagnosisCard').first()).toContainText('Leaf Curl');
  await sendFromOutside(page, 'openScreen', 'AppLanguage');
  await page.getByTestId('te').filter({ visible: true }).click();
  await page.getByTestId('change').click();
  // The diagnosis is neither opened again nor its photo chosen again; the card has to change its
  // words by itself.
  await expect(page.getByTestId('diagnosisCard').first()).toContainText('ఆకుముడత');
});

test('a push to another diagnosis begins it silent', async ({ page, service }) => {
  // Set before the app starts, so that the settings it reads there have speech turned on.
  await service.configure({
    appConfig: { additionalSettings: { enableTextToSpeechConversion: true } },
  });
  await startSignedIn(page, service);
  const open = (place: number) =>
    sendFromOutside(page, 'clickMoEngagePush', {
      notificationType: 'crop-doctor',
      cropDoctorResutId: idOf(`diagnosis ${place}`),
    });
  await open(0);
  await page.getByTestId('playAudio').first().click();
  await expect(page.getByTestId('pauseAudio')).toBeVisible();
  // The first diagnosis is still speaking when this push comes.
  await open(3);
  await expect(page.getByRole('heading', { name: /Fruit Rot/ })).toBeVisible();
  // A button that speaks is pauseAudio instead of playAudio, so one still speaking would be
  // missing from the three.
  await expect(page.getByTestId('playAudio')).toHaveCount(3);
});

test('a photo that is sent when the network returns joins the open history', async ({
  page,
  context,
  service,
}) => {
  await openCamera(page, service);
  // The history is read once before the photo is taken, so the new entry has to join a list that
  // is already loaded.
  await sendFromOutside(page, 'openScreen', 'CropDoctorResults');
  await expect(page.getByText('Whitefly').filter({ visible: true }).first()).toBeVisible();
  await sendFromOutside(page, 'openScreen', 'PlantDoctorIntro');
  // Cuts off the whole browser, which also tells the page that it is offline; misbehave would
  // touch one path of the service.
  await context.setOffline(true);
  await pickPhoto(page);
  await expect(page.getByText('You seem to be offline currently')).toBeVisible();
  await sendFromOutside(page, 'openScreen', 'CropDoctorResults');
  await expect(page.getByText('Whitefly').filter({ visible: true }).first()).toBeVisible();
  await expect(page.getByText(await today(page))).toHaveCount(0);
  await context.setOffline(false);
  // The one in front lies over an earlier one.
  await expect(page.getByText(await today(page)).last()).toBeInViewport();
});

test('the history comes in pages; an entry opens with its plot', async ({ page, service }) => {
  await startSignedIn(page, service);
  await sendFromOutside(page, 'openScreen', 'CropDoctorResults');
  const results = page.getByTestId('cropDoctorResult');
  await expect(results.first()).toContainText('Whitefly');
  await expect(results.first().getByTestId('expertBadge')).toBeVisible();
  await takePictures(page, 'history');
  const last = page.getByText('Stem Borer', { exact: true });
  // The wheel turns what lies under the pointer, so the pointer has to be over the list.
  await results.first().hover();
  // More entries load only after scrolling, so turning and looking are repeated together. The
  // short limit of 300 ms lets the next turn come soon.
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    await expect(last).toBeInViewport({ timeout: 300 });
  }).toPass();

  await sendFromOutside(page, 'openScreen', 'Home');
  await sendFromOutside(page, 'openScreen', 'CropDoctorResults');
  // It begins again at its top.
  await expect(results.filter({ hasText: 'Whitefly' })).toBeInViewport();
  await results.filter({ hasText: 'Whitefly' }).click();
  await expect(page.getByText('0.4 acres')).toBeVisible();
  await takePictures(page, 'result');
  await page.getByTestId('plotDetails').click();
  await expect(page.getByTestId('plotMap').locator('canvas')).toBeVisible();
  await takePictures(page, 'map');
  await page.getByTestId('closeMap').click();
  await page.getByLabel('Back').last().click();
  await results.filter({ hasText: 'QV Doctor' }).filter({ hasText: 'Description' }).click();
  await expect(page.getByText('We could not find a disease').last()).toBeVisible();
});

test('a shared diagnosis opens from its link, also at the second try, and is read aloud', async ({
  page,
  service,
}) => {
  await service.configure({
    appConfig: { additionalSettings: { enableTextToSpeechConversion: true } },
  });
  await startSignedIn(page, service);
  await service.misbehave({ path: 'crop-doctor-by-id', status: 500, times: 1 });
  // The kind of the link and the id form one parameter, encoded because it stands inside another
  // address.
  const link = encodeURIComponent(`cropDoctorResult-${idOf('diagnosis 2')}`);
  await sendFromOutside(
    page,
    'openDynamicLink',
    `https://quorvia.example/open?deepLinkParam=${link}`,
  );
  await expect(page.getByTestId('diagnosisCard')).toHaveCount(0);
  await page.getByTestId('tryagain').click();
  await expect(page.getByTestId('diagnosisCard')).toHaveCount(2);
  await expect(page.getByTestId('treatment')).toContainText('Leaf Curl');
  await takePictures(page, 'shared');

  // One card speaks at a time.
  const [first, second] = [0, 1].map((place) => page.getByTestId('diagnosisCard').nth(place));
  await first!.getByTestId('playAudio').click();
  await expect(first!.getByTestId('pauseAudio')).toBeVisible();
  await second!.evaluate((card) => card.scrollIntoView({ inline: 'start' }));
  // The swipe alone has silenced the first card; nobody pressed its pauseAudio.
  await expect(first!.getByTestId('playAudio')).toHaveCount(1);
  await second!.getByTestId('playAudio').click();
  await expect(second!.getByTestId('pauseAudio')).toBeVisible();
});

test('a photo of the camera goes with its place', async ({ page, context, service }) => {
  await context.grantPermissions(['camera', 'geolocation']);
  await context.setGeolocation({ latitude: 17.25, longitude: 80.15 });
  // Runs before the scripts of the page on each load, so the app finds this camera when it first
  // asks for one.
  await page.addInitScript(() => {
    navigator.mediaDevices.getUserMedia = async () => {
      const field = document.createElement('canvas');
      const pen = field.getContext('2d')!;
      // A canvas stream gives a new frame only when something is drawn, so drawing goes on to keep
      // the picture alive.
      setInterval(() => pen.fillRect(0, 0, field.width, field.height), 100);
      return field.captureStream(10);
    };
  });
  await openCamera(page, service);
  // Waits until the app has reported on its access to the place; a photo taken earlier might go
  // without one. Requests without a body have no post data, hence the empty string.
  await page.waitForRequest((request) => (request.postData() ?? '').includes('cd_location_access'));
  await page.getByTestId('camera').click();
  await expect(page.getByTestId('diagnosisCard')).toHaveCount(2);
  const sent = (await service.calls()).find(({ path: called }) => called.endsWith('diagnose-crop'));
  // Compared as one piece, so the order of the parameters counts too, and the numbers must arrive
  // unrounded.
  expect(sent?.query).toContain('uploadedFrom=camera&lat=17.25&lon=80.15');
});
