/*
 * Plays out what becomes of a farmer's unsent text and half-saved forms when screens close,
 * answers fail or get lost, and the app starts anew. Each test signs in by a stored session,
 * disturbs the service or the network, and then reads from the page what was kept. A
 * page.goto('/') in mid-test stands for the end of the app: the page's memory is gone, the
 * browser's storage stays. Faults and response waits have to be in place before the press they
 * concern.
 */
import {
  expect,
  fillAddress,
  loseAnswer,
  sendFromOutside,
  startSignedIn,
  storeSession,
  test,
  type Page,
  type Service,
} from './journey';

const pushIntoTab = (page: Page) =>
  sendFromOutside(page, 'clickMoEngagePush', { notificationType: 'RavkoBazaarTab' });

async function openPost(page: Page, service: Service) {
  await startSignedIn(page, service);
  await page.getByLabel('ravkoPranelTab').click();
  await page.getByTestId('openPost').first().click();
  await expect(page.getByTestId('commentRow').first()).toBeVisible();
}

/**
 * Doesn't touch the stored session, so it can follow a fresh start or a change of farmer. It waits
 * for nothing itself; the expect or click after it retries until the post is there.
 */
async function openFirstPost(page: Page) {
  await page.getByLabel('ravkoPranelTab').click();
  await page.getByTestId('openPost').first().click();
}

test('what she writes outlives a push and the end of the app, until she goes back or another farmer comes', async ({
  page,
  service,
}) => {
  await openPost(page, service);
  const box = page.getByTestId('comment');
  await box.pressSequentially('Spray at dusk');
  await pushIntoTab(page);
  await expect(page.getByTestId('allAdsTab')).toBeVisible();
  await openFirstPost(page);
  await expect(box).toHaveText('Spray at dusk');

  // The pause gives the app time to put the text by before the page is loaded anew.
  await page.waitForTimeout(700);
  await page.goto('/');
  await openFirstPost(page);
  await expect(box).toHaveText('Spray at dusk');

  // Overwrites the session without a sign-out, so the next start finds another farmer. The text
  // must be missing for her, and also afterwards for the first one: it is dropped, not just
  // hidden.
  await storeSession(page, service, '9123456780');
  await page.goto('/');
  await openFirstPost(page);
  await expect(box).toHaveText('');
  await storeSession(page, service);
  await page.goto('/');
  await openFirstPost(page);
  await expect(box).toHaveText('');

  await box.pressSequentially('Wait');
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await page.getByTestId('openPost').first().click();
  await expect(box).toHaveText('');
});

test('a form that is open twice or being saved loses nothing at Back', async ({
  page,
  service,
}) => {
  await startSignedIn(page, service);
  const openProfile = () => sendFromOutside(page, 'openScreen', 'UserProfileEdit');
  const description = page.getByTestId('description');
  await openProfile();
  await description.fill('Okra');
  await sendFromOutside(page, 'openScreen', 'ReferFriend');
  await openProfile();
  await expect(description).toHaveCount(2);
  // getByLabel ignores case and may also find the buttons of screens beneath, so last() takes the
  // topmost. The first Back closes the second form, the next one the screen between, and the first
  // form must still read 'Okra'.
  await page.getByLabel('Back').last().click();
  await page.getByLabel('back').last().click();
  await expect(description).toHaveValue('Okra');

  // The refusal comes 700 ms after the press, which leaves time to go Back while the save is still
  // under way.
  await service.misbehave({ path: 'update-user-profile', status: 500, delayMs: 700, times: 1 });
  await page.getByTestId('done').click();
  await page.getByLabel('Back').click();
  await expect(page.getByText('Not able to update user profile')).toBeVisible();
  await openProfile();
  await expect(description).toHaveValue('Okra');
});

test('an answer that comes late moves nobody, and a screen that saved beneath another is gone', async ({
  page,
  service,
}) => {
  await startSignedIn(page, service);
  await sendFromOutside(page, 'openScreen', 'UserProfileEdit');
  await service.misbehave({ path: 'update-user-profile', delayMs: 1500 });
  await page.getByTestId('done').click();
  await sendFromOutside(page, 'openScreen', 'ReferFriend');
  await expect(page.getByText('User profile updated successfully')).toBeVisible();
  await expect(page.getByTestId('invitedUsers')).toBeVisible();
  await service.misbehave({ path: 'dynamic-short-url', delayMs: 700 });
  // The wait begins before the press, or a quick answer could slip by unseen.
  const link = page.waitForResponse(/dynamic-short-url/);
  await page.getByTestId('referFriend').click();
  await page.getByLabel('back').last().click();
  // One Back leads from the upper screen straight home, because the form beneath it closed when
  // its save succeeded.
  await expect(page.getByLabel('homeTab')).toBeVisible();
  await expect(page.getByTestId('done')).toBeHidden();
  await link;
  // A check for zero passes at once, so the late link first gets 300 ms in which Copy could still
  // turn up.
  await page.waitForTimeout(300);
  await expect(page.getByRole('button', { name: 'Copy' })).toHaveCount(0);
});

test('what has arrived though its answer was lost is sent no second time', async ({
  page,
  service,
}) => {
  await openPost(page, service);
  // The service stores the comment while the page sees a broken call, so the app reports a failure
  // for something that has arrived.
  await loseAnswer(page, /create-comment$/);
  await page.getByTestId('comment').pressSequentially('Spray at dusk');
  await page.getByTestId('send').click();
  await expect(page.getByText('Whoops! Not able to save comment')).toBeVisible();
  // Neither does the end of the app make it forget.
  await page.waitForTimeout(700);
  await page.goto('/');
  await openFirstPost(page);
  // Nothing is typed again, so the text has to have come back by itself. The emptied box and the
  // single row show that this press counted as done and added nothing.
  await page.getByTestId('send').click();
  await expect(page.getByTestId('comment')).toHaveText('');
  await expect(page.getByTestId('commentRow').filter({ hasText: 'dusk' })).toHaveCount(1);

  await sendFromOutside(page, 'openScreen', 'UserAddressList');
  await page.getByTestId('addAddress').click();
  await fillAddress(page, 'Suresh Gaddam', '9000000099', 'Cold store, Ring Road');
  // Back during a save that fails leaves the form as it was.
  await service.misbehave({ path: 'save-address', status: 500, delayMs: 700, times: 1 });
  await page.getByTestId('saveAddress').click();
  await page.getByLabel('back').last().click();
  // What tells her of it slides over the button: there it would take the second half of her tap.
  await page.getByText('Some error Occoured').click();
  await page.getByTestId('addAddress').click();
  await expect(page.getByTestId('lastName')).toHaveValue('Suresh Gaddam');
  await loseAnswer(page, /save-address$/);
  // After the lost answer the app reads the addresses again, and the second press has to come
  // after that reading. Otherwise the app could not yet know that the address has arrived, and
  // userAddress2 might appear.
  const isReadAgain = page.waitForResponse(/customer\/address-by-userid/);
  await page.getByTestId('saveAddress').click();
  await isReadAgain;
  await page.getByTestId('saveAddress').click();
  await expect(page.getByTestId('userAddress1')).toContainText('Suresh Gaddam');
  await expect(page.getByTestId('userAddress2')).toHaveCount(0);

  // What she corrects afterwards is newer than what has arrived, also when it is what stood there first.
  const lastName = page.getByTestId('userLastName');
  await sendFromOutside(page, 'openScreen', 'UserProfileEdit');
  await lastName.fill('Redy');
  // From here the service holds 'Redy', though the app was told that the save failed. 'Gaddam' is
  // typed but not sent, and has to win over the service's name after the new start.
  await loseAnswer(page, /update-user-profile$/);
  await page.getByTestId('done').click();
  await expect(page.getByText('Whoops! Not able to update user profile')).toBeVisible();
  await lastName.fill('Gaddam');
  await page.waitForTimeout(700);
  await page.goto('/');
  await expect(page.getByLabel('homeTab')).toBeVisible();
  await sendFromOutside(page, 'openScreen', 'UserProfileEdit');
  await expect(lastName).toHaveValue('Gaddam');
});

test('something new never replaces what an earlier visit has saved', async ({ page, service }) => {
  await openPost(page, service);
  const box = page.getByTestId('comment');
  const own = page.getByTestId('commentRow').filter({ hasText: 'dusk' });
  await box.pressSequentially('Spray at dusk');
  await page.getByTestId('send').click();
  await own.getByTestId('editComment').click();
  await sendFromOutside(page, 'openScreen', 'UserAddressList');
  await page.getByTestId('addAddress').click();
  await fillAddress(page, 'Suresh Gaddam', '9000000099', 'Cold store, Ring Road');
  // This address reaches the service, yet its form stays filled in as if unsaved. On the next
  // visit another address is typed into that same form, and it must become a second entry instead
  // of overwriting this one.
  await loseAnswer(page, /save-address$/);
  await page.getByTestId('saveAddress').click();
  await expect(page.getByText('Some error Occoured')).toBeVisible();
  await page.waitForTimeout(700);
  await page.goto('/');

  // Nor does her new one wait for what else is being read.
  await service.misbehave({ path: 'wishlist/all', delayMs: 20_000 });
  await page.getByLabel('vivuDavedTab').click();
  await sendFromOutside(page, 'openScreen', 'UserAddressList');
  await page.getByTestId('addAddress').click();
  await expect(page.getByTestId('lastName')).toHaveValue('Suresh Gaddam');
  await fillAddress(page, 'Lakshmi Gaddam', '9000000088', 'Near the school');
  await page.getByTestId('saveAddress').click();
  await expect(page.getByTestId('userAddress2')).toContainText('Lakshmi Gaddam');
  await expect(page.getByTestId('userAddress1')).toContainText('Suresh Gaddam');

  await openFirstPost(page);
  await expect(box).toHaveText('Spray at dusk');
  // The box still holds the text of the edit begun before the app ended. What replaces it has to
  // be sent as a comment of its own, so both rows must be there at the end.
  await box.fill('Thank you');
  await page.getByTestId('send').click();
  await expect(page.getByTestId('commentRow').filter({ hasText: 'Thank you' })).toBeVisible();
  await expect(own).toBeVisible();
});
