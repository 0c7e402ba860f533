/*
 * Drives the app in a browser page: following a farmer, opening alerts, inviting friends,
 * filtering the feed and opening the profile editor. Every test signs in through startSignedIn
 * before it touches the page, then taps its way or jumps to a screen with openScreen. The service
 * fixture can be told to fail a path once, which lets a test see the error message and then the
 * success of a second try. Pictures are taken once an expected state is on the page or a step has
 * been done, so the order of expectations, taps and pictures matters.
 */
import { expect, sendFromOutside, startSignedIn, takePictures, test, type Page } from './journey';

const openScreen = (page: Page, name: string, params?: object) =>
  sendFromOutside(page, 'openScreen', name, params);

test('follows a farmer from her question, finds her in the list and leaves her there', async ({
  page,
  service,
}) => {
  await startSignedIn(page, service);
  await page.getByLabel('ravkoPranelTab').click();
  // The filter may match several of her posts, and Playwright refuses to click a locator that
  // matches more than one element, hence first().
  const question = page.getByTestId('post').filter({ hasText: 'Sattemma Banoth' }).first();
  await question.getByTestId('author').click();
  const head = page.getByTestId('userProfileHeader');
  await expect(head).toContainText('Sattemma Banoth');
  await expect(page.getByTestId('post').last()).toBeVisible();

  // The failure has to be set before the tap. With times: 1 it is used up by the first tap, so the
  // second tap on the same button gets a normal answer.
  await service.misbehave({ path: 'update-user-followers', status: 500, times: 1 });
  await head.getByTestId('follow').click();
  await expect(page.getByText('Whoops! Not able to update follower')).toBeVisible();
  await head.getByTestId('follow').click();
  await expect(head.getByTestId('follow')).toHaveText('Following');
  // The count is 1 after two taps: the failed one must not have been counted.
  await expect(head.getByLabel('1 Followers')).toBeVisible();
  await takePictures(page, 'person');

  await head.getByLabel('1 Followers').click();
  const ownRow = page.getByTestId('followingListItem');
  await expect(ownRow).toContainText('Lakshmi Gaddam');
  // The signed-in farmer is herself the follower listed here, and her own row must offer no follow
  // button. A count of 0 would also hold before the list is drawn, so the text of the row is
  // awaited first.
  await expect(ownRow.getByTestId('follow')).toHaveCount(0);
  await takePictures(page, 'followerList');

  await openScreen(page, 'Follow', { defaultTabCode: 'followingTab' });
  const row = page.getByTestId('farmerProfile').filter({ hasText: 'Sattemma Banoth' });
  await expect(row).toBeInViewport();
  await takePictures(page, 'following');
  await row.getByTestId('follow').click();
  // The locator is resolved anew for each look, so this also demands that the row stays in the
  // list after she is no longer followed.
  await expect(row.getByTestId('follow')).toHaveText('Follow');
  await page.getByTestId('followerTab').click();
  // Rows of a tab that isn't shown may still be in the page, so only visible ones count. The
  // negated expectation waits until there is at least one.
  await expect(page.getByTestId('farmerProfile').filter({ visible: true })).not.toHaveCount(0);
  await takePictures(page, 'followers');
});

test('an alert opens the answered question; one whose question is gone says so', async ({
  page,
  service,
}) => {
  await startSignedIn(page, service);
  await openScreen(page, 'MyAlerts');
  const answers = page.getByTestId('alert').filter({ hasText: 'answered' });
  await expect(answers.first()).toBeVisible();
  await takePictures(page, 'alerts');
  // count() doesn't wait, so it is read only after the first alert is visible. An opened alert
  // must leave the list: with 3 before, 2 are expected after coming back.
  const before = await answers.count();

  await answers.first().click();
  await expect(page.getByTestId('openedPost')).toContainText('Lakshmi Gaddam');
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await expect(answers).toHaveCount(before - 1);

  // Registered only now, so that the first alert opened an unchanged post. The real answer is
  // still fetched, and isDeleted is the one field overwritten, which leaves the rest of the post
  // as the app knows it.
  await page.route('**/get-post-by-Id**', async (route) => {
    const post = await (await route.fetch()).json();
    await route.fulfill({ json: { ...post, isDeleted: true } });
  });
  // The earlier alert is gone from the list, so first() now means the next one. The service must
  // therefore hold at least two answered alerts when the test begins.
  await answers.first().click();
  await expect(page.getByText('The post has been deleted by the user')).toBeVisible();
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await expect(answers.first()).toBeVisible();

  await page.getByText('Rain is expected from Thursday').click();
  await expect(page.getByText('Pick the cotton that has opened')).toBeVisible();
  await takePictures(page, 'textAlert');
});

test('shares an invitation, and sees the rank of the friend who came by an earlier one', async ({
  page,
  service,
}) => {
  await startSignedIn(page, service);
  await openScreen(page, 'ReferFriend');
  await expect(page.getByTestId('podiumPlace')).toHaveCount(3);
  await takePictures(page, 'refer');
  await page.getByTestId('podiumPlace').first().scrollIntoViewIfNeeded();
  await takePictures(page, 'podium');

  await page.getByTestId('referFriend').click();
  // The message is accepted in English or in Telugu.
  await expect(
    page.getByText('I use Quorvia for my farm').or(page.getByText('నా వ్యవసాయానికి')),
  ).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).click();
  // The request may reach the service after the dialog is shown, so the list of calls is read
  // again until it has the path. Only the last part is compared: "a/b/create-deep-link" counts as
  // "create-deep-link".
  await expect
    .poll(async () => (await service.calls()).map(({ path }) => path.split('/').at(-1)))
    .toContain('create-deep-link');

  const friend = page.getByTestId('rankRow').filter({ hasText: 'Venkatesh Yadav' });
  await friend.scrollIntoViewIfNeeded();
  await takePictures(page, 'ranking');
  await expect(friend).toContainText('9');
  await page.getByTestId('invitedUsers').click();
  await expect(page.getByTestId('referredFriend')).toHaveCount(3);
  await takePictures(page, 'friends');
});

test('limits the feed to crops and a language on a page of its own', async ({ page, service }) => {
  await startSignedIn(page, service);
  await openScreen(page, 'BadgeRules');
  await expect(page.getByText('Steps to earn Gold badge')).toBeVisible();
  await takePictures(page, 'badges');

  await openScreen(page, 'CommunityFilter');
  await page.getByTestId('addCrop').click();
  await page.getByTestId('searchBar').fill('cott');
  await page.getByLabel('Cotton').last().click();
  await takePictures(page, 'cropPicker');
  await page.getByTestId('done').click();
  await page.getByTestId('addLanguage').click();
  await page.getByTestId('hi').click();
  await takePictures(page, 'languagePicker');
  await page.getByTestId('done').click();
  await takePictures(page, 'filter');

  // Set only after the filter is put together, so that the one failure is spent on the tap on
  // apply and not on an earlier load of posts. The second tap shows that the chosen crop and
  // language outlive the failed request.
  await service.misbehave({ path: 'get-posts', status: 500, times: 1 });
  await page.getByTestId('apply').click();
  await expect(page.getByText('Whoops! Not able to fetch posts')).toBeVisible();
  await page.getByTestId('apply').click();
  await expect(page.getByText('Filter applied successfully')).toBeVisible();
  await expect(page.getByTestId('post')).toHaveCount(1);
  // The one post left is in Hindi, the language picked by the "hi" entry above.
  await expect(page.getByTestId('post')).toContainText('गुलाबी सुंडी');
});

test('the quick editor opens once the profile was read', async ({ page, service }) => {
  // Comes before the sign-in so that the first read of the profile is the one that fails. The
  // editor must show the name all the same, and toHaveValue waits for it.
  await service.misbehave({ path: 'get-user-by-Id', status: 500, times: 1 });
  await startSignedIn(page, service);
  await openScreen(page, 'MyPosts');
  await page.getByTestId('editProfile').click();
  await expect(page.getByTestId('userName')).toHaveValue('Lakshmi Gaddam');
  await takePictures(page, 'editor');
});
