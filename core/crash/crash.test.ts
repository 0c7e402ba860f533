/*
 * Checks how much each restart removes from the storage, and how a failure before the first screen
 * is told. The module's state, such as the registered records and the failure already seen, lasts
 * from one test to the next. So the order matters: the last test still runs with the records and
 * the `pause` that the first one registered.
 */
import { readTokenRecord, writeTokenRecord } from '@/core/session';
import { recorder } from '@/platform/recorder';
import { storage } from '@/platform/storage';

import {
  clearAppDataAndRestart,
  errorHandler,
  noteUse,
  onCrash,
  registerSavedState,
} from './index';

jest.mock('@/platform/updates', () => ({ updates: { restartApp: jest.fn() } }));

/** Restarts, and resolves to what the next start finds. */
async function restart() {
  await clearAppDataAndRestart();
  const keys = (await storage.getAllKeys()).filter((key) => key !== 'restarts');
  return [...keys.sort(), ...((await readTokenRecord()) ? ['session'] : [])];
}

beforeEach(() => {
  global.fetch = jest.fn().mockRejectedValue(new Error('offline'));
});

test('each restart after which she could do nothing empties more, her own things last', async () => {
  await storage.setItem('persist:payment', 'open');
  await writeTokenRecord({
    accessToken: 't',
    userId: 'u1',
    expiryDate: '',
    hideCropDoctorSliderFlag: false,
  });
  registerSavedState({
    records: ['persist:news'],
    // Writes late and then fails. The record must still be gone after the second restart, which
    // shows that the emptying comes after `pause` and doesn't depend on its success.
    pause: async () => {
      await storage.setItem('persist:news', 'last write');
      throw new Error('storage full');
    },
  });
  const all = ['persist:news', 'persist:payment', 'session'];

  await expect(restart()).resolves.toEqual(all);
  await expect(restart()).resolves.toEqual(['persist:payment', 'session']);
  // That one helped: what fails later, however often, has another cause.
  noteUse();
  // The count starts at 0 again, so nothing goes here. The next restart finds 1 and drops the
  // news, the one after finds 2 and empties the rest, session included.
  await expect(restart()).resolves.toEqual(all);
  await expect(restart()).resolves.toEqual(['persist:payment', 'session']);
  await expect(restart()).resolves.toEqual([]);

  const [event] = recorder.calls('netcore', 'trackEvent');
  expect(event?.args).toEqual([
    'mobile_app_crash_restart',
    expect.objectContaining({ userId: 'u1', contextName: 'app crash' }),
  ]);
});

test('what fails before there is a screen is reported at once, and the first screen offers a restart', async () => {
  recorder.clear();
  errorHandler(new Error('Early'));
  errorHandler(new Error('Its consequence'));
  await new Promise((done) => setTimeout(done, 0));
  const reports = recorder.calls('crashlytics', 'recordError').map(({ args }) => String(args[0]));
  expect(reports).toEqual([expect.stringMatching(/AppCrash.*Early/)]);
  const offer = jest.fn();
  onCrash(offer);
  expect(offer).toHaveBeenCalledTimes(1);
});

test('a phone without room to count gets it from the saved state', async () => {
  await storage.setItem('persist:payment', 'open');
  // When the count can't be written, 1 is assumed: the news goes, the payment stays.
  jest.spyOn(storage, 'setJson').mockRejectedValueOnce(new Error('No room'));
  await expect(restart()).resolves.toEqual(['persist:payment']);
});
