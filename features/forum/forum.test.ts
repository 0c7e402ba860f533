import { combineReducers, configureStore } from '@reduxjs/toolkit';

import { setStoreAccess, type AppDispatch, type RootState } from '@/core/state';
import { appStrings } from '@/core/strings';
import { authReducer } from '@/features/account';
import { storage } from '@/platform/storage';

import { commentsReducer, communityReducer, createPostApi, fetchPostsApi } from '.';
import { toggleChoice } from './filterChoice';
import type { PostData } from './types';

const fetchMock = jest.fn();

function start() {
  globalThis.fetch = fetchMock;
  const store = configureStore({
    reducer: combineReducers({
      auth: authReducer,
      community: communityReducer,
      comments: commentsReducer,
    }),
  });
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
  await load(2);
  expect(shown()).toEqual(['b', 'a', 'older']);

  let answerLate = (_reply: unknown) => {};
  fetchMock.mockReturnValueOnce(new Promise((resolve) => (answerLate = resolve)));
  const late = load(3);
  fetchMock.mockResolvedValueOnce(page('new'));
  await load(1);
  answerLate(page('oldest'));
  await late;
  expect(shown()).toEqual(['new']);
});

test('questions without a network wait behind each other, each with its own picture', async () => {
  const { dispatch } = start();
  fetchMock.mockRejectedValue(new TypeError('Failed to fetch'));
  const picture = (filePath: string) => ({ fileName: 'a.jpg', fileType: 'image/jpeg', filePath });
  const ask = (title: string, mediaUrl?: string) =>
    dispatch(
      createPostApi(
        title,
        '',
        'cotton',
        mediaUrl ? [{ mediaUrl, mediaType: 'image' }] : [],
        undefined,
        'Cotton',
      ),
    );

  await storage.setJson('askPranelFileData', picture('file:///1.jpg'));
  await expect(ask('no picture')).rejects.toThrow(appStrings.warningcreatepostnetworkfail);
  await expect(ask('picture 1', 'file:///1.jpg')).rejects.toThrow();
  await new Promise((done) => setTimeout(done, 50));

  const { waiting } = (await storage.getJson<{ waiting: { value: unknown }[] }>('createPostData'))!;
  expect(waiting.map(({ value }) => value)).toEqual([
    expect.not.objectContaining({ fileData: expect.anything() }),
    expect.objectContaining({ postTitle: 'picture 1', fileData: picture('file:///1.jpg') }),
  ]);
  expect(await storage.getItem('askPranelFileData')).toBeNull();
});

test.each([
  [['all'], 'te', ['te']],
  [['te'], 'hi', ['te', 'hi']],
  [['te'], 'te', ['all']],
  [['te', 'hi'], 'all', ['all']],
])('%j after a press on %s', (chosen, pressed, expected) => {
  expect(toggleChoice(chosen, pressed)).toEqual(expected);
});
