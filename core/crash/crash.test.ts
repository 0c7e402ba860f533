import { readTokenRecord, writeTokenRecord } from '@/core/session';
import { systemAlert } from '@/platform/alert';
import { recorder } from '@/platform/recorder';
import { storage } from '@/platform/storage';
import { updates } from '@/platform/updates';

import { errorHandler, registerSavedState } from './index';

jest.mock('@/platform/alert', () => ({ systemAlert: { show: jest.fn() } }));
jest.mock('@/platform/splash', () => ({ splash: { hide: jest.fn() } }));
jest.mock('@/platform/updates', () => ({ updates: { restartApp: jest.fn() } }));

/** Fails, has "Restart" pressed, and resolves to what the next start finds. */
async function failAndRestart() {
  const restart = new Promise<void>((done) => {
    jest.mocked(updates.restartApp).mockImplementation(async () => done());
  });
  errorHandler(undefined, false);
  const buttons = jest.mocked(systemAlert.show).mock.lastCall?.[2];
  expect(buttons?.map(({ text }) => text)).toEqual(['Restart']);
  buttons?.[0]?.onPress?.();
  await restart;
  const keys = (await storage.getAllKeys()).filter((key) => key !== 'restarts');
  return [...keys.sort(), ...((await readTokenRecord()) ? ['session'] : [])];
}

test('each restart that is no help empties more, also when the state was still being saved', async () => {
  global.fetch = jest.fn().mockRejectedValue(new Error('offline'));
  await storage.setItem('drafts', 'hers');
  await writeTokenRecord({
    accessToken: 't',
    userId: 'u1',
    expiryDate: '',
    hideCropDoctorSliderFlag: false,
  });
  registerSavedState({
    records: ['persist:cart'],
    pause: async () => {
      await storage.setItem('persist:cart', 'last write');
      throw new Error('storage full');
    },
  });
  const all = ['drafts', 'persist:cart', 'session'];
  const now = jest.spyOn(Date, 'now');

  await expect(failAndRestart()).resolves.toEqual(all);
  // That one helped for a while.
  now.mockReturnValue(Date.now() + 600_000);
  await expect(failAndRestart()).resolves.toEqual(all);
  await expect(failAndRestart()).resolves.toEqual(['drafts', 'session']);
  await expect(failAndRestart()).resolves.toEqual([]);

  const [event] = recorder.calls('netcore', 'trackEvent');
  expect(event?.args).toEqual([
    'mobile_app_crash_restart',
    expect.objectContaining({ userId: 'u1', contextName: 'app crash' }),
  ]);
});

test('a phone without room to count gets it from the saved state', async () => {
  await storage.setItem('drafts', 'hers');
  jest.spyOn(storage, 'setJson').mockRejectedValueOnce(new Error('No room'));
  await expect(failAndRestart()).resolves.toEqual(['drafts']);
});
