/*
 * Drives the forum's actions through a real Redux store while one shared fetch mock plays the
 * service, then checks the store, the posted bodies, the drafts and the stored queue. Each test
 * that dispatches calls start() first, since that installs the mock and hands its new store to the
 * app's store access. The tests of lists queue single replies, which are handed out in the order
 * of the fetch calls. The tests of asking use serve(), which answers by path instead and records
 * each question sent. The two tables at the end cover toggling a filter choice and telling whether
 * a filter is in force.
 */
import { combineReducers, configureStore } from '@reduxjs/toolkit';

import type { MediaItem } from '@/components';
import { findDraft, nameDraft, readDraft, writeDraft } from '@/core/drafts';
import { setStoreAccess, type AppDispatch, type RootState } from '@/core/state';
import { appStrings } from '@/core/strings';
import {
  authReducer,
  loadFilterDataFromFilterRecord,
  updateFilteredDataToStore,
  updateNetworkConnectionFlagToStore,
} from '@/features/account';
import { cropAdvisoryReducer } from '@/features/advisory';
import { storage } from '@/platform/storage';

import {
  commentsReducer,
  communityReducer,
  createPostApi,
  deletePostApi,
  fetchPostsApi,
  fetchPostsByIdApi,
  fetchPostsByUserIdApi,
  replayOfflinePost,
  restorePersonPosts,
  updatePostApi,
  updatePostVoteApi,
} from '.';
import { isFeedFiltered } from './feedQueries';
import { toggleChoice } from './filterChoice';
import type { PostData, QuestionMedia, WrittenQuestion } from './types';

// A path resolves to itself, so a picked file counts as found although nothing is on disk.
jest.mock('@/platform/files', () => ({ files: { findFile: async (path: string) => path } }));

const fetchMock = jest.fn();

function start() {
  globalThis.fetch = fetchMock;
  const store = configureStore({
    reducer: combineReducers({
      auth: authReducer,
      community: communityReducer,
      comments: commentsReducer,
      cropAdvisory: cropAdvisoryReducer,
    }),
  });
  // The store has just four slices, so its type has to be forced into the app's. A selector that
  // reads another slice compiles here but finds undefined.
  const access = {
    getState: store.getState as unknown as () => RootState,
    dispatch: store.dispatch as AppDispatch,
  };
  setStoreAccess(access);
  return access;
}

const page = (...ids: string[]) => ({
  ok: true,
  status: 200,
  // The cast hides that a post has nothing but its id. What else a test sees, such as the empty
  // title further down, was filled in on the way to the store.
  json: async () => ids.map((id) => ({ id }) as PostData),
});

test('the feed holds each question once, and no page of the one before', async () => {
  const { dispatch, getState } = start();
  const load = (number: number) =>
    dispatch(fetchPostsApi(number, 2, [], false, false, false, false, [], '', true, false));
  const shown = () => getState().community.posts.map(({ id }) => id);

  fetchMock.mockResolvedValueOnce(page('b', 'a'));
  await load(1);
  // A new question has come in above.
  fetchMock.mockResolvedValueOnce(page('a', 'older'));
  // The new question pushed everything down by one, so with two to a page the second page begins
  // with 'a' again. It has to be dropped, and 'older' appended.
  await load(2);
  expect(shown()).toEqual(['b', 'a', 'older']);

  let answerLate = (_reply: unknown) => {};
  // The promise runs its function at once, so answerLate is already the real resolve when the next
  // line starts. The test thereby decides when this reply comes.
  fetchMock.mockReturnValueOnce(new Promise((resolve) => (answerLate = resolve)));
  const late = load(3);
  fetchMock.mockResolvedValueOnce(page('new'));
  await load(1);
  // Page 3 belongs to the list that page 1 has just replaced, so 'oldest' must not be added to
  // 'new'.
  answerLate(page('oldest'));
  await late;
  expect(shown()).toEqual(['new']);

  // A filter whose questions don't come to be shown isn't in force.
  fetchMock.mockReturnValueOnce(new Promise((resolve) => (answerLate = resolve)));
  const filter = dispatch(updateFilteredDataToStore([], ['cotton'], false, false, 'latest', []));
  fetchMock.mockResolvedValueOnce(page('found'));
  await load(1);
  answerLate(page('of cotton'));
  // Undefined means overtaken, as opposed to true for applied and false for failed. The filter
  // hook shows a toast for those two and stays silent here.
  expect(await filter).toBeUndefined();
  expect(shown()).toEqual(['found']);
  expect(getState().auth.filterData.filteredCropZud).toEqual([]);
});

test('a list belongs to the member whose page was opened last, however late the others come', async () => {
  const { dispatch, getState } = start();
  const load = (userId: string, number: number) =>
    dispatch(fetchPostsByUserIdApi(userId, 2, number, 'personPosts'));
  let answerLate = (_reply: unknown) => {};
  fetchMock.mockReturnValueOnce(new Promise((resolve) => (answerLate = resolve)));
  // It isn't awaited, so ravi's request is still open when sita's begins. It must be dispatched
  // first to get the reply that is held back.
  const late = load('ravi', 1);
  fetchMock.mockResolvedValueOnce(page('s1', 's2'));
  await load('sita', 1);
  answerLate(page('r1'));
  await late;
  fetchMock.mockResolvedValueOnce(page('s3'));
  // A second page is added to what is there: s3 follows s1 and s2, and the late r1 is nowhere
  // among them.
  await load('sita', 2);
  expect(getState().community.personPosts.map(({ id }) => id)).toEqual(['s1', 's2', 's3']);
});

test("a member's list comes back with what is known of its questions by then", async () => {
  const { dispatch, getState } = start();
  const answer = (reply: unknown) =>
    fetchMock.mockResolvedValueOnce({ ok: true, status: 200, json: async () => reply });
  const load = (userId: string) => dispatch(fetchPostsByUserIdApi(userId, 2, 1, 'personPosts'));
  answer([{ id: 'liked' }, { id: 'changed' }, { id: 'deleted' }]);
  // The action resolves to the list it loaded. Whoever opens another member's page on top keeps
  // that value to hand it back later.
  const covered = await load('ravi');
  answer([]);
  await load('sita');
  answer({ upVotes: ['asha'] });
  await dispatch(updatePostVoteApi('liked', true, 'RAVKO_PRANEL_REPLY'));
  answer({});
  await dispatch(updatePostApi('changed', 'White roots', '', 'cotton', [], 'Cotton'));
  answer({});
  await dispatch(deletePostApi('deleted'));
  // The vote, the new title and the deletion all came while sita's empty list was in the store.
  // The copy in `covered` knows none of them, so restoring has to apply them: three questions go
  // in, two come out.
  dispatch(restorePersonPosts('ravi', covered));
  const shown = () =>
    getState().community.personPosts.map(({ id, title, upvotes }) => [id, title, ...upvotes]);
  expect(shown()).toEqual([
    ['liked', '', 'asha'],
    ['changed', 'White roots'],
  ]);

  // Reading a single question that turns out to be deleted takes it out of the list that is shown.
  answer({ id: 'liked', isDeleted: true });
  await dispatch(fetchPostsByIdApi('liked'));
  expect(shown()).toEqual([['changed', 'White roots']]);
});

const question = {
  id: 'q',
  postTitle: 'Curled leaves',
  postDescription: '',
  cropId: 'cotton',
  cropName: 'Cotton',
  postMedia: [],
};

/** The service, or no network at all. Answers by the end of the path and tells what was posted. */
function serve(replies: Record<string, (sent: RequestInit) => object> | 'offline') {
  const asked: { title: string; medias: MediaItem[] }[] = [];
  // This answer stays until serve is called again, but a reply queued with a Once method still
  // goes first.
  fetchMock.mockImplementation(async (address: string, init: RequestInit) => {
    if (replies === 'offline') throw new TypeError('Failed to fetch');
    const name = new URL(address).pathname.split('/').pop()!;
    // Noted before the reply is worked out, so a question counts as asked even if its answer is an
    // error. Both 'create-post' and 'create-offline-post' match.
    if (name.startsWith('create')) asked.push(JSON.parse(init.body as string));
    // A path without an entry gets an empty object, which passes for success. An entry that throws
    // makes the whole fetch reject, like a broken connection.
    const reply = replies[name]?.(init) ?? {};
    return { ok: true, status: 200, json: async () => reply };
  });
  return asked;
}

test('what is asked without a network is sent once, as it was submitted last, and comes back if refused', async () => {
  const { dispatch } = start();
  dispatch({ type: 'AUTHENTICATE', payload: { userId: 'asha', languageCode: 'en' } });
  const connect = (isConnected: boolean) =>
    dispatch(updateNetworkConnectionFlagToStore(isConnected));
  const ask = (id: string, postTitle: string, postMedia: QuestionMedia[] = []) =>
    dispatch(createPostApi({ ...question, id, postTitle, postMedia }));
  const pick = (name: string): QuestionMedia => {
    // Until it is uploaded, a file's address on the phone serves as its mediaUrl too, and fileData
    // marks it as not yet at the service.
    const filePath = `file:///own/${name}`;
    return {
      mediaUrl: filePath,
      mediaType: 'image',
      fileData: { fileName: name, fileType: 'image/jpeg', filePath },
    };
  };
  /** The composer has it open. */
  const write = (id: string, part: Partial<WrittenQuestion>) =>
    writeDraft(nameDraft(`question ${id}`), { value: { id, postMedia: [], ...part } });

  connect(false);
  serve('offline');
  const waits = appStrings.warningcreatepostnetworkfail;
  await expect(ask('a', 'Curled', [pick('old.jpg')])).rejects.toThrow(waits);
  await expect(ask('b', 'White roots', [pick('root.jpg')])).rejects.toThrow(waits);
  await expect(ask('c', 'Lottery')).rejects.toThrow(waits);
  // The same id again replaces what waits under it: neither the title 'Curled' nor old.jpg may
  // turn up in what is sent.
  await expect(ask('a', 'Curled leaves', [pick('leaf.jpg')])).rejects.toThrow(waits);
  // This question is open with changes that weren't submitted, so the replay must leave it alone
  // until it is asked again below.
  write('b', { postTitle: 'White roots of', state: 'changed' });

  connect(true);
  const append = jest.spyOn(FormData.prototype, 'append');
  // The uploaded address is made from the file that was appended last: leaf.jpg becomes
  // posts/leaf.jpg. This holds as long as one upload reaches fetch before the next fills its form.
  const upload = () => {
    const { name } = append.mock.lastCall![1] as unknown as File;
    return { data: [{ mediaUrl: `posts/${name}`, mediaType: 'image' }] };
  };
  const message = 'Some irrelevant text detected in title or description';
  // The refusal of 'Lottery' comes with status 200 and is told by the body alone.
  const asked = serve({
    'upload-post-image': upload,
    'get-posts': () => [],
    'create-offline-post': ({ body }) =>
      String(body).includes('Lottery') ? { result: 'Error', message } : {},
  });
  // Two replays at once must share the work; otherwise a question would appear twice in `asked`.
  await Promise.all([replayOfflinePost(), replayOfflinePost()]);
  const feedComposer = () => readDraft(nameDraft('question Community'))?.value;
  // No composer had 'c' open, so the refused question comes back in the feed's composer under its
  // own id.
  expect(feedComposer()).toMatchObject({ id: 'c', postTitle: 'Lottery' });
  await ask('b', 'White roots of cotton', [pick('root.jpg')]);
  await replayOfflinePost();

  // Three entries for five submissions: 'a' in its second form, 'b' in the form submitted online,
  // 'c' once although it was refused.
  expect(asked.map(({ title, medias }) => [title, ...medias.map((item) => item.mediaUrl)])).toEqual(
    [['Lottery'], ['Curled leaves', 'posts/leaf.jpg'], ['White roots of cotton', 'posts/root.jpg']],
  );
  expect(findDraft((value) => (value as WrittenQuestion).id === 'b')).toBeUndefined();
  expect(await storage.getJson('createPostData')).toBeNull();
});

test('a question whose answer was lost is corrected, not asked again, another one in the same words is asked', async () => {
  const { dispatch } = start();
  dispatch({ type: 'AUTHENTICATE', payload: { userId: 'asha', languageCode: 'en' } });
  const posts: { id: string; title: string }[] = [];
  // Turns a posted body into the shape in which the list returns it, so that the app can recognise
  // its own question there.
  const take = ({ body }: RequestInit) => {
    const { medias, postContext, ...post } = JSON.parse(body as string);
    const crops = [{ id: postContext.cropId }];
    const id = `post ${posts.length}`;
    posts.unshift({ ...post, id, media: medias, crops, postedAt: new Date().toISOString() });
    // Just the first question meets this: it is already stored when the connection breaks, so the
    // app sees a failure although the service has it.
    if (posts.length === 1) throw new TypeError('Failed to fetch');
    return {};
  };
  serve({
    'get-posts': () => posts,
    'create-post': take,
    'update-post': ({ body }) => {
      const { id, title } = JSON.parse(body as string);
      posts.find((post) => post.id === id)!.title = title;
      return {};
    },
  });
  const composer = nameDraft('question Community');
  const written = () => readDraft(composer)?.value as typeof question;
  writeDraft(composer, { value: question });
  await expect(dispatch(createPostApi(question))).rejects.toThrow();
  // As the composer keeps it over the end of the app.
  const kept = JSON.parse(JSON.stringify(written()));
  // The title differs from the stored one, yet 'post 0' must be found and updated: one post
  // remains, with the new words.
  await dispatch(createPostApi({ ...kept, postTitle: 'Curled leaves of cotton' }));
  expect(posts.map(({ title }) => title)).toEqual(['Curled leaves of cotton']);
  expect(written()).toBeUndefined();

  // Equal words under another id are a new question, so the count goes to two.
  await dispatch(createPostApi({ ...question, id: 'y', postTitle: 'Curled leaves of cotton' }));
  expect(posts).toHaveLength(2);
  await replayOfflinePost();
  expect(await storage.getJson('createPostData')).toBeNull();
});

test('a question that finds no network before its farmer signs out waits for her', async () => {
  const { dispatch } = start();
  const signIn = (userId: string) =>
    dispatch({ type: 'AUTHENTICATE', payload: { userId, languageCode: 'en' } });
  signIn('asha');
  let giveUp = () => {};
  // Holds the request open until giveUp is called, so that the failure arrives when ravi is
  // already signed in.
  fetchMock.mockReturnValueOnce(new Promise((_, reject) => (giveUp = () => reject(new Error()))));
  const asking = dispatch(createPostApi(question));
  signIn('ravi');
  giveUp();
  await expect(asking).rejects.toThrow(appStrings.warningcreatepostnetworkfail);

  const asked = serve({ 'get-posts': () => [] });
  // The waiting question is asha's. Sending it now would publish it under ravi's name.
  await replayOfflinePost();
  expect(asked).toEqual([]);
  signIn('asha');
  await replayOfflinePost();
  expect(asked).toHaveLength(1);
});

// 'all' and single choices exclude each other, and the choice never ends up empty: taking away the
// last one, 'te', gives 'all'.
test.each([
  [['all'], 'te', ['te']],
  [['te'], 'hi', ['te', 'hi']],
  [['te'], 'te', ['all']],
  [['te', 'hi'], 'all', ['all']],
])('%j after a press on %s', (chosen, pressed, expected) => {
  expect(toggleChoice(chosen, pressed)).toEqual(expected);
});

test.each([
  [['te'], 'latest', true],
  // Her own, which she has by signing in.
  [['en'], 'latest', false],
  [['all'], 'popular', true],
  [['all'], 'latest', false],
] as const)(
  'a filter of the last run, %j and %s, is in force: %s',
  (languages, order, expected) => {
    // Nobody signs in here, so the language that counts as her own is the one the store starts
    // with.
    const { dispatch, getState } = start();
    dispatch(
      loadFilterDataFromFilterRecord({
        cropZudFilter: [],
        cropsFilter: [],
        languagesFilter: [...languages],
        myPosts: false,
        unSolved: false,
        sortBy: order,
      }),
    );
    expect(isFeedFiltered(getState().auth)).toBe(expected);
  },
);
