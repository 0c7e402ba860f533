/*
 * Runs the offline queue through its public functions and the storage module, with a sign-in that
 * only swaps the user id in a fake store. The tests share the key `posts` and the queue's own
 * memory of settled work, so one that left work waiting would disturb the next. Only the last ends
 * with a record still stored, because it makes the storage refuse changes.
 */
import { ServiceError } from '@/core/requests';
import { setStoreAccess, type StoreAccess } from '@/core/state';
import { storage } from '@/platform/storage';

import {
  forgetOfflineWork,
  saveDataToAsyncStoreWhenInOffline,
  sendOfflineWork,
  type WorkSender,
} from './offlineWork';

const signIn = (userId: string) =>
  setStoreAccess({
    getState: () => ({ auth: { accessToken: 't', userId } }),
  } as unknown as StoreAccess);

/**
 * By default no failure is final and the user can be told at once; a test overrides what it is
 * about.
 */
const sendWork = (send: WorkSender<string>['send'], rest?: Partial<WorkSender<string>>) =>
  sendOfflineWork('posts', { send, isFinal: () => false, onRefused: () => true, ...rest });

test('waiting work is kept whole, sent once and only for the user who made it', async () => {
  const sent: string[] = [];
  const send = async (title: string) => {
    if (title === 'refused now') throw new Error('Network request failed');
    sent.push(title);
  };

  signIn('asha');
  // A bare value without a `waiting` list: the first save reads it as the signed-in user's piece
  // and puts it ahead of "first".
  await storage.setJson('posts', 'from an earlier version');
  // Needs no await: the user id is read during the call, so the later sign-in can't change the
  // owner.
  void saveDataToAsyncStoreWhenInOffline('posts', 'first');
  void saveDataToAsyncStoreWhenInOffline('posts', 'refused now');
  signIn('ravi');
  void saveDataToAsyncStoreWhenInOffline('posts', "ravi's");

  signIn('asha');
  // The second call only marks the key, and the first then runs twice. "refused now" fails both
  // times without a ServiceError, so it stays and no failure is counted.
  await Promise.all([sendWork(send), sendWork(send)]);
  expect(sent).toEqual(['from an earlier version', 'first']);

  signIn('ravi');
  await sendWork(send);
  expect(sent).toHaveLength(3);

  signIn('asha');
  await sendWork(async (title) => sent.push(title));
  expect(sent.at(-1)).toBe('refused now');
  expect(await storage.getAllKeys()).toEqual([]);
});

test('a run asked for while an upload hangs follows it, for the user signed in then', async () => {
  const sent: string[] = [];
  let end = () => {};
  const send = (title: string) => {
    sent.push(title);
    return title === 'hangs' ? new Promise<void>((resolve) => (end = resolve)) : Promise.resolve();
  };
  signIn('asha');
  void saveDataToAsyncStoreWhenInOffline('posts', 'hangs');
  const run = sendWork(send);
  // Lets the run reach `send`, which sets `end`. Called sooner, `end` would do nothing and the run
  // would never finish.
  await new Promise(setImmediate);
  signIn('ravi');
  void saveDataToAsyncStoreWhenInOffline('posts', "ravi's");
  await sendWork(send);
  end();
  await run;
  expect(sent).toEqual(['hangs', "ravi's"]);
});

test('what the service never takes is given back, once there is room for it, and not sent again', async () => {
  signIn('asha');
  await saveDataToAsyncStoreWhenInOffline('posts', 'refused');
  const send = jest.fn().mockRejectedValue(new ServiceError('Broken', 500));
  const onRefused = jest.fn().mockReturnValue(false);
  for (let run = 0; run < 30; run += 1) await sendWork(send, { onRefused });
  // The 20th failure reaches MAX_FAILURES. As `onRefused` answers false, the refusal is stored,
  // and runs 21 to 30 ask only `onRefused` again.
  expect(send).toHaveBeenCalledTimes(20);

  onRefused.mockReset().mockReturnValue(true);
  await sendWork(send, { onRefused });
  await sendWork(send, { onRefused });
  expect(onRefused.mock.calls).toEqual([['refused', 'Broken']]);
  expect(await storage.getAllKeys()).toEqual([]);
});

test('a full phone and a change of mind send nothing twice', async () => {
  signIn('asha');
  await saveDataToAsyncStoreWhenInOffline('posts', 'first', '1');
  await saveDataToAsyncStoreWhenInOffline('posts', 'second', '2');
  const sent: string[] = [];
  const isFull = jest.spyOn(storage, 'setJson');
  const send = async (title: string) => {
    sent.push(title);
    forgetOfflineWork('posts', '2');
    // The forgetting of "second" is written while storage still works. After that "first" can't be
    // removed, and only the `settled` set keeps it from going out again.
    await new Promise(setImmediate);
    isFull.mockRejectedValue(new Error('database or disk is full'));
    jest.spyOn(storage, 'removeItem').mockRejectedValueOnce(new Error('database or disk is full'));
  };
  await sendWork(send);
  await sendWork(send);
  expect(sent).toEqual(['first']);
  await expect(saveDataToAsyncStoreWhenInOffline('posts', 'third')).rejects.toThrow('full');
  isFull.mockRestore();
});
