import { secureStorage } from '@/platform/secureStorage';

import { readTokenRecord, removeTokenRecord, updateTokenRecord, writeTokenRecord } from './index';

const record = {
  accessToken: 't',
  userId: 'u',
  expiryDate: '2030-01-01T00:00:00.000Z',
  hideCropDoctorSliderFlag: false,
};

test('changes that nobody waits for all count, in the order of their start', async () => {
  void writeTokenRecord(record);
  void updateTokenRecord({ languageCode: 'te', isUserDataSelected: true });
  void updateTokenRecord({ hideCropDoctorSliderFlag: true });
  void updateTokenRecord({ languageCode: 'hi' });
  await expect(readTokenRecord()).resolves.toEqual({
    ...record,
    languageCode: 'hi',
    isUserDataSelected: true,
    hideCropDoctorSliderFlag: true,
  });
});

test('a late change does not bring a signed-out session back', async () => {
  void removeTokenRecord();
  await expect(updateTokenRecord({ languageCode: 'en' })).rejects.toThrow();
  await expect(readTokenRecord()).resolves.toBeNull();
});

test('a damaged record is no session', async () => {
  await secureStorage.setItem('userData', '{"userId":');
  await expect(readTokenRecord()).resolves.toBeNull();
});
