import { readTokenRecord, writeTokenRecord } from '@/core/session';
import { systemAlert } from '@/platform/alert';
import { recorder } from '@/platform/recorder';
import { storage } from '@/platform/storage';
import { updates } from '@/platform/updates';

import { errorHandler, registerPersistencePause } from './index';

jest.mock('@/platform/alert', () => ({ systemAlert: { show: jest.fn() } }));
jest.mock('@/platform/updates', () => ({ updates: { restartApp: jest.fn() } }));

test('Restart begins again from nothing, also when the state was still being saved', async () => {
  global.fetch = jest.fn().mockRejectedValue(new Error('offline'));
  await storage.setItem('persist:auth', 'broken');
  await writeTokenRecord({
    accessToken: 't',
    userId: 'u1',
    expiryDate: '',
    hideCropDoctorSliderFlag: false,
  });
  registerPersistencePause(async () => {
    await storage.setItem('persist:cart', 'last write');
    throw new Error('storage full');
  });
  const left = new Promise<unknown[]>((done) => {
    jest.mocked(updates.restartApp).mockImplementation(async () => {
      done([await storage.getAllKeys(), await readTokenRecord()]);
    });
  });

  errorHandler(undefined, false);
  const buttons = jest.mocked(systemAlert.show).mock.calls[0]?.[2];
  expect(buttons?.map(({ text }) => text)).toEqual(['Restart']);
  buttons?.[0]?.onPress?.();

  await expect(left).resolves.toEqual([[], null]);
  const [event] = recorder.calls('netcore', 'trackEvent');
  expect(event?.args).toEqual([
    'mobile_app_crash_restart',
    expect.objectContaining({ userId: 'u1', contextName: 'app crash' }),
  ]);
});
