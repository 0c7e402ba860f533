import { ServiceError } from '@/core/requests';
import { setStoreAccess } from '@/core/state';
import { getSession } from '@/core/state/session';
import { files } from '@/platform/files';

import { diagnosePhoto } from './diagnosePhoto';
import { forgetPhoto, keepPhoto, replayOfflineDiagnosis } from './waitingPhotos';

jest.mock('@/core/state/session', () => ({ getSession: jest.fn() }));
jest.mock('@/core/errors', () => ({ recordErrorHandler: jest.fn() }));
jest.mock('./diagnosePhoto', () => ({ diagnosePhoto: jest.fn() }));
jest.mock('@/platform/files', () => {
  const copies = new Set<string>();
  return {
    files: {
      documentDirectory: 'file:///documents',
      copyFile: async (_from: string, to: string) => void copies.add(to),
      findFile: async (path: string) => (copies.has(path) ? path : undefined),
      deleteFile: async (path: string) => void copies.delete(path),
    },
  };
});

const dispatch = jest.fn();
setStoreAccess({ getState: () => undefined as never, dispatch });
const send = jest.mocked(diagnosePhoto);
const signIn = (userId: string) =>
  jest.mocked(getSession).mockReturnValue({ accessToken: 't', userId, language: 'en' });
const photo = (name: string) => ({
  fileData: { fileName: name, fileType: 'image/jpeg', filePath: `file:///cache/${name}` },
  lat: 17.2,
  lon: '' as const,
});

test('a photo waits in a file of its own, goes once, for its farmer only', async () => {
  signIn('asha');
  await keepPhoto(photo('leaf.jpg'));
  await keepPhoto(photo('leaf.jpg'));
  await keepPhoto(photo('refused.jpg'));

  signIn('ravi');
  await replayOfflineDiagnosis();
  expect(send).not.toHaveBeenCalled();

  signIn('asha');
  send.mockRejectedValue(new Error('Network request failed'));
  await replayOfflineDiagnosis();
  expect(send).toHaveBeenCalledTimes(2);

  send.mockReset().mockImplementation(async ({ fileData }) => {
    if (fileData.fileName === 'refused.jpg') throw new ServiceError('No picture', 415);
    return { cropDoctorId: 'r1' };
  });
  await Promise.all([replayOfflineDiagnosis(), replayOfflineDiagnosis()]);
  await replayOfflineDiagnosis();
  const sent = send.mock.calls.map(([{ fileData, lat, lon }]) => [fileData.fileName, lat, lon]);
  expect(sent).toEqual([
    ['leaf.jpg', 17.2, ''],
    ['refused.jpg', 17.2, ''],
  ]);
  const [[{ fileData }]] = send.mock.calls as [Parameters<typeof diagnosePhoto>];
  expect(fileData.filePath).toMatch(/^file:\/\/\/documents\//);
  expect(await files.findFile(fileData.filePath)).toBeUndefined();
});

test("a photo stays its farmer's after she has signed out, until she has sent it herself", async () => {
  send.mockReset().mockResolvedValue({ cropDoctorId: 'r1' });
  signIn('asha');
  const asha = getSession();
  await keepPhoto(photo('again.jpg'), asha);
  forgetPhoto(photo('again.jpg').fileData);
  signIn('ravi');
  await keepPhoto(photo('late.jpg'), asha);
  await replayOfflineDiagnosis();
  expect(send).not.toHaveBeenCalled();

  signIn('asha');
  await replayOfflineDiagnosis();
  expect(send.mock.calls.map(([{ fileData }]) => fileData.fileName)).toEqual(['late.jpg']);
});

test('a photo that is answered while its farmer signs out is not sent again', async () => {
  send.mockReset().mockImplementation(jest.requireActual('./diagnosePhoto').diagnosePhoto);
  const service = jest.fn(async () => {
    signIn('');
    return { ok: true, status: 200, json: async () => ({ cropDoctorId: 'r1' }) };
  });
  globalThis.fetch = service as never;
  signIn('asha');
  await keepPhoto(photo('leaving.jpg'));
  await replayOfflineDiagnosis();
  signIn('asha');
  await replayOfflineDiagnosis();
  expect(service).toHaveBeenCalledTimes(1);
});
