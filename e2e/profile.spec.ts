/*
 * Takes a farmer's profile, crops, settings and sign-out through the app in a browser. Screens are
 * reached from the side menu or by a push from outside, and the service is told to fail or to be
 * slow where a test needs it. The tests then look at what the farmer is told and what stays on the
 * screen; several load the page again, so that what they find must have been saved and not just
 * shown.
 */
import path from 'node:path';

import { expect, sendFromOutside, signIn, startSignedIn, test, type Page } from './journey';

const picture = path.join(__dirname, '../src/assets/images/sprayingImg.jpg');

async function openFromMenu(page: Page, item: string) {
  // A click needs a single match, so the buttons of hidden screens are filtered out.
  await page.getByTestId('drawer').filter({ visible: true }).click();
  await page.getByText(item, { exact: true }).click();
}

/** The side menu beneath has it too. */
const shownName = (page: Page) => page.getByText(/^\S+ Gaddam$/).last();

async function openCrops(page: Page) {
  await sendFromOutside(page, 'tapNetcorePush', { notificationType: 'usercropselection' });
  await expect(page.getByText('Select Your Crops')).toBeVisible();
}

test('a profile is edited whole, and a new language reaches every open screen', async ({
  page,
  service,
}) => {
  await startSignedIn(page, service);
  await openFromMenu(page, 'User Profile');
  await expect(shownName(page)).toHaveText('Lakshmi Gaddam');

  const uploadPicture = async () => {
    // The wait begins before the click and is awaited after it; begun later, it could miss a
    // chooser that opens at once. The upload's answer below is caught in the same way.
    const chooser = page.waitForEvent('filechooser');
    await page.getByTestId('changeprofilepic').click();
    const uploaded = page.waitForResponse(/upload-user-profile-image/);
    await (await chooser).setFiles(picture);
    const { data } = await (await uploaded).json();
    // The answer's data is part of the address the picture is shown from, which tells the new
    // picture from the one before.
    await expect(page.locator(`img[src*="${data}"]`).first()).toBeVisible();
    // Looked up afresh at each use, so it serves for finding the picture on another screen and for
    // finding it gone.
    return page.locator(`img[src*="${data}"]`);
  };

  // A picture that isn't saved is forgotten.
  await page.getByTestId('editprofile').click();
  const abandoned = await uploadPicture();
  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByTestId('editprofile').click();
  // The name shows that the editor has opened and is filled. Without it, the count of 0 below
  // could pass on a page that shows nothing yet.
  await expect(page.getByTestId('userFirstName')).toHaveValue('Lakshmi');
  await expect(abandoned).toHaveCount(0);

  // Blanks alone count as no name.
  await page.getByTestId('userFirstName').fill('  ');
  await page.getByTestId('done').click();
  await expect(page.getByText('Firstname is mandatory')).toBeVisible();

  await page.getByTestId('userFirstName').fill(' Sita ');
  const saved = await uploadPicture();
  await page.getByText('English', { exact: true }).last().click();
  await page.getByRole('radio', { name: 'తెలుగు' }).click();
  // Only the first save fails. Nothing is filled in again before the second press, so the editor
  // must have kept the name, picture and language.
  await service.misbehave({ path: 'update-user-profile', status: 500, times: 1 });
  await page.getByTestId('done').click();
  await expect(page.getByText('Whoops! Not able to update user profile')).toBeVisible();
  await page.getByTestId('done').click();

  // These texts change with no reload in between. After the reload the language must still hold,
  // as the menu is then used by its Telugu name.
  await expect(page.getByText('ప్రొఫైల్ మార్చండి')).toBeVisible();
  await expect(shownName(page)).toHaveText('Sita Gaddam');
  await expect(saved.filter({ visible: true }).last()).toBeVisible();
  await expect(page.getByText('రైతు', { exact: true })).toBeVisible();

  await page.reload();
  await openFromMenu(page, 'నా ప్రొఫైల్');
  await expect(shownName(page)).toHaveText('Sita Gaddam');
});

test('a push during the upload of her picture loses nothing', async ({ page, service }) => {
  await startSignedIn(page, service);
  const openEditor = () => sendFromOutside(page, 'openScreen', 'UserProfileEdit');
  await openEditor();
  // Two seconds keep the upload under way while the push opens another tab and the editor is
  // opened again.
  await service.misbehave({ path: 'upload-user-profile-image', delayMs: 2000 });
  const chooser = page.waitForEvent('filechooser');
  await page.getByTestId('changeprofilepic').click();
  const sent = page.waitForRequest(/upload-user-profile-image/);
  await (await chooser).setFiles(picture);
  // Not awaited here: the push has to arrive before the answer does.
  const uploaded = (await sent).response();
  await sendFromOutside(page, 'clickMoEngagePush', { notificationType: 'RavkoBazaarTab' });
  await expect(page.getByTestId('allAdsTab')).toBeVisible();

  await openEditor();
  // Saved before its end, the profile would keep the old one.
  await expect(page.getByTestId('done')).toBeDisabled();
  const { data } = await (await uploaded)!.json();
  // The editor opened second shows the picture that was chosen in the first.
  await expect(page.locator(`img[src*="${data}"]`)).toBeVisible();
  await expect(page.getByTestId('done')).toBeEnabled();
});

test('an editor waits for the profile instead of saving empty fields over it', async ({
  page,
  service,
}) => {
  // Two failed reads leave the editor without a profile, so it has to offer another try; that one
  // brings the fields.
  await service.misbehave({ path: 'get-user-by-Id', status: 500, times: 2 });
  await startSignedIn(page, service);
  await sendFromOutside(page, 'tapNetcorePush', { notificationType: 'userprofileedit' });
  await page.getByTestId('tryagain').click();
  await expect(page.getByTestId('userLastName')).toHaveValue('Gaddam');
});

test('crops are chosen up to the limit, found, taken out and saved', async ({ page, service }) => {
  // Four crops are chosen from the start, so a limit of 5 leaves room for one: Wheat fits and
  // Maize is refused.
  await service.configure({ appConfig: { cropSelectionCount: 5 } });
  await service.misbehave({ path: 'get-categorize-crops', status: 500, times: 1 });
  await startSignedIn(page, service);
  await openCrops(page);
  await page.getByTestId('tryagain').click();
  const chosen = page.getByTestId('selectedCrop');
  await expect(chosen).toHaveCount(4);

  // Looks past the chosen crops, which carry the same names as those in the catalogue.
  const inCatalogue = (name: string) =>
    page
      .locator('[data-testid]:not([data-testid=selectedCrop])')
      .getByText(name, { exact: true })
      // The home screen beneath tells her crops too.
      .filter({ visible: true });
  await page.getByTestId('searchBar').fill('COT');
  await inCatalogue('Cotton').click();
  await expect(page.getByText('The selected crop has been already added')).toBeVisible();
  await page.getByTestId('searchBar').fill('whe');
  await inCatalogue('Wheat').click();
  await expect(chosen).toHaveCount(5);
  // The search still says "whe", and with Wheat chosen nothing is left to find. It has to be
  // cleared before Maize can show.
  await expect(page.getByText('No crops found')).toBeVisible();
  await page.getByTestId('clearSearch').click();
  await inCatalogue('Maize').click();
  await expect(page.getByText('More than 5 crops can not be added')).toBeVisible();

  // Cotton has a crop profile, which goes with it.
  await chosen.filter({ hasText: 'Cotton' }).click();
  await page.getByRole('button', { name: 'Cancel' }).last().click();
  // Cancel changes nothing; only Ok takes the crop out.
  await expect(chosen).toHaveCount(5);
  await chosen.filter({ hasText: 'Cotton' }).click();
  await page.getByRole('button', { name: 'Ok', exact: true }).click();
  await expect(chosen).toHaveCount(4);
  await expect(inCatalogue('Cotton')).toBeVisible();

  await page.getByTestId('done').click();
  // The screen closes when the crops are saved. A reload right after the press could cut the
  // saving off.
  await expect(page.getByText('Select Your Crops')).toBeHidden();
  await page.reload();
  await expect(page.getByLabel('homeTab')).toBeVisible();
  await openCrops(page);
  // With an array, the texts must be found in different boxes and in this order: the new Wheat
  // after the three that stayed.
  await expect(chosen).toContainText(['Chilli', 'Paddy', 'Red Gram', 'Wheat']);
});

test('pushes are switched one by one, and the language from the menu', async ({
  page,
  service,
}) => {
  await startSignedIn(page, service);
  await openFromMenu(page, 'Settings');
  const claps = page.getByRole('switch', { name: 'Clap to your post' });
  await service.misbehave({ path: 'update-user-clap-notification', status: 500, times: 1 });
  await claps.click();
  // The message has to come first: the switch was on before the click, so checking it at once
  // could pass before the service has refused.
  await expect(page.getByText('Whoops! Not able to update settings')).toBeVisible();
  await expect(claps).toBeChecked();

  await claps.click();
  await expect(claps).not.toBeChecked();
  await page.reload();
  await openFromMenu(page, 'Settings');
  await expect(claps).not.toBeChecked();
  // The other four are still on, so switching one has left them alone.
  await expect(page.getByRole('switch', { checked: true })).toHaveCount(4);

  await page.reload();
  await openFromMenu(page, 'Change Language');
  await page.getByTestId('kn').click();
  await page.getByTestId('change').click();
  await expect(page.getByText('ಭಾಷೆ', { exact: false }).first()).toBeVisible();
  await expect(page.getByTestId('kn')).toBeHidden();
});

test('the next farmer on the phone finds nothing of the last one', async ({ page, service }) => {
  await signIn(page, service);
  await openCrops(page);
  await page.keyboard.press('Escape');
  await openFromMenu(page, 'User Profile');
  await expect(shownName(page)).toHaveText('Lakshmi Gaddam');
  const readStored = () => page.evaluate(() => JSON.stringify({ ...localStorage }));
  // Makes sure that her name is stored at all; otherwise finding nothing after the sign-out would
  // prove nothing.
  await expect.poll(readStored).toMatch(/Lakshmi/);

  await page.reload();
  await openFromMenu(page, 'Sign Out');
  await page.getByRole('button', { name: 'Sign Out' }).last().click();
  await expect(page.getByTestId('en')).toBeVisible();
  // Looks through keys and values alike, in capitals or not, and again until the clearing is done.
  await expect.poll(readStored).not.toMatch(/Lakshmi|Gaddam|506122/i);

  await signIn(page, service, '7012345678');
  await openCrops(page);
  // Once the catalogue shows Cotton the screen has loaded, so no chosen crops means none and not
  // "not yet".
  await expect(page.getByText('Cotton', { exact: true })).toBeVisible();
  await expect(page.getByTestId('selectedCrop')).toHaveCount(0);
});
