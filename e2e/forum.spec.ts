/*
 * Reads, answers, likes, searches, filters and reports questions in the forum, mostly while the
 * service is slow or fails. The tests start at a loaded feed, note a title, a number or a position
 * there, and compare it after the app has gone through other screens. One question can be on
 * several screens at once, in the feed, on its author's page and opened, and these copies have to
 * agree. Slow or failing answers are set just before the press that is to meet them, because many
 * are meant for a single call.
 */
import type { Locator } from '@playwright/test';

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

/**
 * Waits for the first question, so that a delay or failure set afterwards for get-posts isn't used
 * up by the first reading of the feed.
 */
async function openForum(page: Page, service: Service) {
  await startSignedIn(page, service);
  await page.getByLabel('ravkoPranelTab').click();
  await expect(page.getByTestId('post').first()).toBeVisible();
}

/**
 * Waits for an answer as well, so that the rows aren't counted before they are loaded. It
 * therefore needs a first question that has at least one answer.
 */
const openFirstPost = async (page: Page) => {
  await page.getByTestId('openPost').first().click();
  await expect(page.getByTestId('openedPost')).toBeVisible();
  await expect(page.getByTestId('commentRow').first()).toBeVisible();
};

test('answers with a mention, and changes the answer though the first try fails', async ({
  page,
  service,
}) => {
  await openForum(page, service);
  await openFirstPost(page);
  await takePictures(page, 'post');
  await expect(page.getByTestId('openedPost').getByTestId('replies')).toHaveText('2 Reply');

  const box = page.getByTestId('comment');
  // Typed key by key, as the suggestions follow what is being written after the @.
  await box.pressSequentially('Thank you @ven');
  await page.getByTestId('mentionSuggestion').first().click();
  // Typed without a space in front, yet the answer below reads with one after the name: choosing a
  // suggestion has to bring it along.
  await box.pressSequentially('for this');
  await takePictures(page, 'comment');
  await page.getByTestId('send').click();
  const own = page.getByTestId('commentRow').filter({ hasText: 'Thank you' });
  await expect(own).toContainText('Thank you @Dr. Venkata Ramana Murthy for this');
  await expect(page.getByTestId('openedPost').getByTestId('replies')).toHaveText('3 Reply');

  await own.getByTestId('editComment').click();
  // Puts the cursor behind the old text, wherever the editing has begun.
  await box.press('End');
  await box.pressSequentially(' advice');
  await service.misbehave({ path: 'update-comment', status: 500, times: 1 });
  await page.getByTestId('send').click();
  await expect(page.getByText('Whoops! Not able to update comment')).toBeVisible();
  // Nothing is typed again: the failed try must have left both the text and the editing in place.
  // Had the editing been lost, a fourth row would appear instead of the changed third.
  await page.getByTestId('send').click();
  await expect(own).toContainText('for this advice');
  await expect(page.getByTestId('commentRow')).toHaveCount(3);

  await page.getByRole('button', { name: 'Back', exact: true }).click();
  // The number in the feed must have gone from 2 to 3 along with that of the opened question.
  await expect(page.getByTestId('post').first().getByTestId('replies')).toHaveText('3 Reply');
});

test('an answer corrected again before the first correction is through stays one answer', async ({
  page,
  service,
}) => {
  await openForum(page, service);
  await openFirstPost(page);
  const box = page.getByTestId('comment');
  // Keeps the new answer on its way for a second, long enough to type into the box meanwhile.
  await service.misbehave({ path: 'create-comment', delayMs: 1000, times: 1 });
  await box.fill('Use 5 ml of neem oil');
  await page.getByTestId('send').click();
  // What is on its way isn't written on: it would be posted twice.
  await box.pressSequentially(' soon');
  const own = page.getByTestId('commentRow').filter({ hasText: 'neem oil' });
  await expect(own).toBeVisible();
  // Empty means that the sent text has gone and that " soon" was not taken in either.
  await expect(box).toHaveValue('');

  // Stays for the rest of the test, so that corrections and readings of the answers overlap with
  // her typing.
  await service.misbehave({ path: '/comments/', delayMs: 1500 });
  await own.getByTestId('editComment').click();
  await box.fill('Use 50 ml of neem oil');
  await page.getByTestId('send').click();
  // The second correction starts while the first is still held up for its 1.5 seconds, and has to
  // build on the 50 ml already shown.
  await own.getByTestId('editComment').click();
  await expect(own).toContainText('50 ml');
  // The comments are read again while she writes.
  await box.press('End');
  // Three keys at 250 ms take about 0.75 seconds, and the five below about 1.25. Together that is
  // longer than the delay of 1.5 seconds, so answers come in between the keys.
  await box.pressSequentially(' at', { delay: 250 });
  // A push about the open question reads them anew.
  const read = (await service.calls()).find(({ path }) => path.endsWith('get-comments-by-postId'))!;
  // The id of the open question is taken from the app's own request for its answers. The push thus
  // leads to the place where she already is, and must not cost her the half-written text.
  await sendFromOutside(page, 'clickMoEngagePush', {
    notificationType: 'ravko-pranel',
    postId: new URLSearchParams(read.query).get('postId')!,
    commentId: 'new',
  });
  await box.press('End');
  await box.pressSequentially(' dusk', { delay: 250 });
  await page.getByTestId('send').click();
  await expect(own).toContainText('Use 50 ml of neem oil at dusk');
  // The two answers from before and her own: neither correction has become a row of its own.
  await expect(page.getByTestId('commentRow')).toHaveCount(3);
});

test('a like and an answer show on every copy of the question, also after an older read', async ({
  page,
  service,
}) => {
  await openForum(page, service);
  const inFeed = page.getByTestId('post').first();
  // The title is what finds the same question again on the other screens, where its position
  // differs.
  const title = await inFeed.getByTestId('openPost').textContent();
  // Reads the digits at the beginning and leaves out a word after them, so "7 Likes" would give 7.
  const likes = async (copy: Locator) => parseInt((await copy.getByTestId('likes').textContent())!);
  const before = await likes(inFeed);
  await inFeed.getByTestId('author').click();
  // The feed stays in the page beneath her profile; the visible and last copy is the one on top.
  const onHerPage = page.getByTestId('post').filter({ hasText: title!, visible: true }).last();
  await expect(page.getByTestId('userProfileHeader')).toBeVisible();
  // The answer carries null where the list of viewers belongs; the question must open all the
  // same.
  await service.misbehave({ path: 'update-viewed-users', reply: { viewedUsers: null } });
  await onHerPage.getByTestId('openPost').click();
  const opened = page.getByTestId('openedPost');
  await opened.getByTestId('clap').click();
  await expect.poll(() => likes(opened)).toBe(before + 1);

  // She takes one of two answers back, and the first try is done though nobody hears of it.
  for (const text of ['Use neem oil', 'Spray at dusk']) {
    await page.getByTestId('comment').fill(text);
    await page.getByTestId('send').click();
    await expect(page.getByTestId('commentRow').filter({ hasText: text })).toBeVisible();
  }
  // Set after both answers are posted, so that it meets the first deletion.
  await loseAnswer(page, /delete-comment-by-Id/);
  const own = page.getByTestId('commentRow').filter({ hasText: 'Spray at dusk' });
  const deleteOwn = async () => {
    await own.getByTestId('deleteComment').click();
    await page.getByRole('button', { name: 'Yes', exact: true }).click();
  };
  await deleteOwn();
  await expect(page.getByText('Whoops! Not able to delete comment')).toBeVisible();
  // The answer is already gone from the service, so the second try deletes nothing there and must
  // still count as done. The number may go down just once: 2 + 2 - 1 = 3.
  await deleteOwn();
  await expect(own).toHaveCount(0);
  await expect(opened.getByTestId('replies')).toHaveText('3 Reply');

  // The question is read again as she leaves it; she is faster.
  const isReadAgain = page.waitForResponse(/get-post-by-Id/);
  // Fetches the question at once but hands it over a second later. What arrives then still holds
  // her like, although she has taken it back in the meantime.
  await page.route('**/get-post-by-Id**', async (route) => {
    const response = await route.fetch();
    await page.waitForTimeout(1000);
    await route.fulfill({ response });
  });
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await onHerPage.getByTestId('clap').click();
  await expect.poll(() => likes(onHerPage)).toBe(before);
  await isReadAgain;
  // Gives the app a moment to take in the old answer. The number is then read once, because a poll
  // could pass over a wrong number that is soon put right.
  await page.waitForTimeout(100);
  expect(await likes(onHerPage)).toBe(before);
  await page.goBack();
  await expect.poll(() => likes(inFeed)).toBe(before);
  await expect(inFeed.getByTestId('replies')).toHaveText('3 Reply');
});

test('leaves a search whose answer is late, and sees the feed', async ({ page, service }) => {
  await openForum(page, service);
  const box = page.getByTestId('searchTextBox');
  await box.fill('ginger');
  await box.press('Enter');
  await expect(page.getByTestId('postResult').first()).toBeVisible();
  await takePictures(page, 'search');

  await service.misbehave({ path: 'get-posts', delayMs: 2000, times: 1 });
  await box.fill('cold storage');
  await box.press('Enter');
  await page.getByTestId('clearText').click();
  await expect(page.getByTestId('post').first()).toBeVisible();
  // Longer than the delay of 2000 ms: that no results are shown means something only after the
  // late answer has come.
  await page.waitForTimeout(2200);
  await expect(page.getByTestId('postResult')).toHaveCount(0);
  await expect(page.getByTestId('post').first()).toContainText('24 min');
});

test('reads on without seeing a question twice, and finds its place again', async ({
  page,
  service,
}) => {
  await openForum(page, service);
  const seen = new Set<string>();
  // Titles are gathered at every turn, as rows scrolled past may be gone from the page later. The
  // set keeps a title once, so the loop ends at 25 different questions and not at 25 rows.
  const look = async () => {
    for (const title of await page.getByTestId('openPost').allTextContents()) seen.add(title);
  };
  await page.getByTestId('post').first().hover();
  while (seen.size < 25) {
    await page.mouse.wheel(0, 600);
    await page.waitForTimeout(60);
    await look();
  }
  // The row that is measured must not go on to another question.
  await page.waitForTimeout(300);
  const inView = page.getByTestId('openPost').nth(2);
  const title = await inView.textContent();
  // Scrolled before it is measured. Otherwise the click would do the scrolling, and the noted
  // position would not be the one she left.
  await inView.scrollIntoViewIfNeeded();
  const before = await inView.boundingBox();
  await inView.click();
  await expect(page.getByTestId('openedPost')).toBeVisible();
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  // Looked up by its title, since the third row in the page may be another question after the
  // return.
  const again = page.getByTestId('openPost').filter({ hasText: title! });
  await expect
    .poll(async () => Math.abs((await again.boundingBox())!.y - before!.y))
    .toBeLessThan(5);
});

test('reports a post, and it leaves the feed', async ({ page, service }) => {
  await openForum(page, service);
  // Noted now, because afterwards there is no row left to read it from.
  const title = await page.getByTestId('openPost').first().textContent();
  await page.getByTestId('postOptions').first().click();
  // Back on another screen leaves that one, and here it closes the menu.
  await page.getByTestId('author').first().click();
  await expect(page.getByTestId('userProfileHeader')).toBeVisible();
  await page.goBack();
  await expect(page.getByTestId('userProfileHeader')).toHaveCount(0);
  await page.goBack();
  await expect(page.getByLabel('Report Post')).toHaveCount(0);
  await page.getByTestId('postOptions').first().click();
  await takePictures(page, 'options');
  await page.getByLabel('Report Post').click();
  // Pressed without a reason first: the sheet has to ask for one and stay open.
  await page.getByTestId('applyReport').click();
  await expect(page.getByText('Please select reason for reporting')).toBeVisible();
  await page.getByLabel('Spam').click();
  await takePictures(page, 'report');
  await page.getByTestId('applyReport').click();
  await expect(page.getByText('Thanks for letting us know')).toBeVisible();
  await takePictures(page, 'thanks');
  await page.getByTestId('closeSheet').click();
  await expect(page.getByText(title!)).toHaveCount(0);
});

test('limits the feed to a crop and a language', async ({ page, service }) => {
  await openForum(page, service);
  // From far down, while more of all questions are on their way, to the beginning of the chosen ones.
  const chips = page.getByTestId('cropChips');
  // Meant for the second page of all questions, whose late answer must not mix with the chosen
  // ones.
  await service.misbehave({ path: 'get-posts', delayMs: 2000, times: 1 });
  const more = page.waitForRequest(/pagenum=2/);
  await page.getByTestId('post').first().hover();
  // Scrolls on until the second page is asked for, however far down that happens. It is stopped
  // before the filter is opened, or it would move the new list as well.
  const scrolling = setInterval(() => void page.mouse.wheel(0, 900), 100);
  await more;
  clearInterval(scrolling);
  await page.getByTestId('applyFilter').click();
  await page.getByLabel('हिन्दी').click();
  await takePictures(page, 'filter');
  await page.getByTestId('apply').click();
  // The chips are at the top of the feed, so seeing them shows that it has gone back there.
  await expect(chips).toBeInViewport();
  await chips.getByLabel('Cotton').click();
  await expect(page.getByText('Filter applied successfully')).toBeVisible();
  await expect(page.getByTestId('post')).toHaveCount(1);
  await expect(page.getByTestId('post')).toContainText('गुलाबी सुंडी');

  await service.misbehave({ path: 'get-posts', status: 500, times: 1 });
  await chips.getByLabel('All Crops').click();
  await expect(page.getByText('Whoops! Not able to fetch posts')).toBeVisible();
  // The failed reading leaves the question of the earlier choice in place instead of an empty
  // feed.
  await expect(page.getByTestId('post')).toHaveCount(1);

  // Her own question is there all the same, also when the filter is one of an earlier run.
  await page.reload();
  await page.getByLabel('ravkoPranelTab').click();
  await page.getByTestId('askPranel').click();
  await page.getByTestId('questionTitle').fill('Which wheat for late sowing here?');
  await page.getByTestId('submit').click();
  await page.getByTestId('WHEAT').filter({ visible: true }).click();
  await expect(page.getByTestId('post').first()).toContainText('Which wheat for late sowing');
  // The last reading is the one that counts: it must ask for her own questions too and no longer
  // for the filter.
  const asked = (await service.calls()).filter(({ path }) => path.endsWith('get-posts'));
  expect(asked.at(-1)!.query).toContain('isUserPostsRequired=true&filterApplied=false');
});

test('what lies beneath another screen of its kind is as it was left', async ({
  page,
  service,
}) => {
  // Screens beneath stay in the page with the same ids, so the visible ones have to be picked out.
  const shown = (id: string) => page.getByTestId(id).filter({ visible: true });
  const openSimilar = async (post: Locator) => {
    await post.getByTestId('postOptions').click();
    await page.getByLabel('Similar Posts').last().click();
    await expect(page.getByRole('heading', { name: 'Similar Posts' }).last()).toBeVisible();
    await expect(shown('openPost').first()).toBeVisible();
  };
  // Listens before the forum is opened, as the feed is read during that. Its questions supply the
  // ids and titles for the links below.
  const feed = page.waitForResponse((reply) => reply.url().includes('get-posts'));
  await openForum(page, service);
  const posts = await (await feed).json();
  await openSimilar(shown('post').first());
  const first = await shown('openPost').first().textContent();
  await shown('author').first().click();
  await expect(shown('userProfileHeader')).toBeVisible();
  await expect(shown('openPost').first()).toBeVisible();
  await openSimilar(shown('post').last());
  // The two lists must begin differently, or finding the first title again after going back would
  // prove nothing.
  await expect(shown('openPost').first()).not.toHaveText(first!);
  await page.goBack();
  await expect(shown('userProfileHeader')).toBeVisible();
  await page.goBack();
  await expect(shown('openPost').first()).toHaveText(first!);

  // Half an answer stays with its question when a link opens another one.
  await shown('openPost').first().click();
  await page.getByTestId('comment').pressSequentially('@');
  await expect(shown('mentionSuggestion').first()).toBeVisible();
  // Kept to compare later: after the visit to another question the same people have to be offered,
  // in the same order.
  const people = await shown('mentionSuggestion').allTextContents();
  await page.getByTestId('comment').fill('Spray in the');
  const openLink = ({ id }: { id: string }) =>
    sendFromOutside(
      page,
      'openDynamicLink',
      `https://quorvia.example/open?deepLinkParam=${encodeURIComponent(`ravkoPranelReply-${id}`)}`,
    );
  await openLink(posts[5]);
  await expect(shown('openedPost')).toContainText(posts[5].title);
  await expect(shown('comment')).toHaveValue('');
  await page.goBack();
  await expect(shown('openedPost')).toContainText(first!);
  await expect(shown('comment')).toHaveValue('Spray in the');
  await shown('comment').fill('@');
  await expect(shown('mentionSuggestion')).toHaveText(people);

  // She is back before the question beneath has come.
  await service.misbehave({ path: 'get-post-by-Id', delayMs: 2000, times: 1 });
  const isAsked = page.waitForRequest(/get-post-by-Id/);
  await openLink(posts[6]);
  // The delay is for one call and has to fall to this question. Without the wait the next link
  // could take it, and the question beneath would be there in time.
  await isAsked;
  await openLink(posts[5]);
  await expect(shown('openedPost')).toContainText(posts[5].title);
  await page.goBack();
  // Its answer is still to come when she returns, so the screen has to fill itself without being
  // opened again.
  await expect(shown('openedPost')).toContainText(posts[6].title);
});
