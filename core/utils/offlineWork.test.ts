import { getSession } from '@/core/state/session';
import { storage } from '@/platform/storage';

import { saveDataToAsyncStoreWhenInOffline, sendOfflineWork } from './offlineWork';

jest.mock('@/core/state/session', () => ({ getSession: jest.fn() }));
const signIn = (userId: string) =>
  jest.mocked(getSession).mockReturnValue({ accessToken: 't', userId, language: 'en' });

test('waiting work is kept whole, sent once and only for the user who made it', async () => {
  const sent: string[] = [];
  const send = async (title: string) => {
    if (title === 'refused now') throw new Error('Network request failed');
    sent.push(title);
  };

  signIn('asha');
  await storage.setJson('posts', 'from an earlier version');
  saveDataToAsyncStoreWhenInOffline('posts', 'first');
  saveDataToAsyncStoreWhenInOffline('posts', 'refused now');
  signIn('ravi');
  saveDataToAsyncStoreWhenInOffline('posts', "ravi's");

  signIn('asha');
  await Promise.all([sendOfflineWork('posts', send), sendOfflineWork('posts', send)]);
  expect(sent).toEqual(['from an earlier version', 'first']);

  signIn('ravi');
  await sendOfflineWork('posts', send);
  expect(sent).toHaveLength(3);

  signIn('asha');
  await sendOfflineWork('posts', async (title: string) => sent.push(title));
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
  saveDataToAsyncStoreWhenInOffline('posts', 'hangs');
  const run = sendOfflineWork('posts', send);
  await new Promise(setImmediate);
  signIn('ravi');
  saveDataToAsyncStoreWhenInOffline('posts', "ravi's");
  await sendOfflineWork('posts', send);
  end();
  await run;
  expect(sent).toEqual(['hangs', "ravi's"]);
});
