/*
 * These tests drive the queue of waiting photos through its public functions, with the sending
 * itself, the error recorder and the file system replaced by fakes. Signing in means swapping the
 * store's state, so one test can move between farmers and check whose photos a replay sends.
 * Nothing here resets the queue's own state between tests, and each test therefore uses file names
 * of its own.
 */
import { ServiceError } from '@/core/requests';
import { setStoreAccess, type StoreAccess } from '@/core/state';
import { getSession } from '@/core/state/session';

import { diagnosePhoto } from './diagnosePhoto';
import type { DiagnoseCropData } from './types';
import { forgetPhoto, keepPhoto, leavePhoto, replayOfflineDiagnosis } from './waitingPhotos';

jest.mock('@/core/errors', () => ({ recordErrorHandler: jest.fn() }));
jest.mock('./diagnosePhoto', () => ({ diagnosePhoto: jest.fn() }));
// Jest lifts this call above the imports and lets its factory use no outer variables, so the set
// of copied paths lives inside. A path is found only after something was copied to it.
jest.mock('@/platform/files', () => {
  const copies = new Set<string>();
  return {
    files: {
      documentDirectory: 'file:///documents',
      copyFile: async (_from: string, to: string) => void copies.add(to),
      findFile: async (path: string) => (copies.has(path) ? path : undefined),
    },
  };
});

const dispatch = jest.fn();
const send = jest.mocked(diagnosePhoto);
const signIn = (userId: string) =>
  setStoreAccess({
    // The state has no isConnectedToNetwork. The replay stops only when that is exactly false, so
    // here it goes on.
    getState: () => ({ auth: { accessToken: 't', userId } }),
    dispatch,
  } as unknown as StoreAccess);
const photo = (name: string) => ({
  fileData: { fileName: name, fileType: 'image/jpeg', filePath: `file:///cache/${name}` },
  lat: 17.2,
  lon: '' as const,
});
const diagnosis = { cropDoctorId: 'r1' } as DiagnoseCropData;

/** A screen has tried to send it, without a network. */
async function leave(name: string, farmer = getSession()) {
  // keepPhoto marks the copy as taken, and the queue's sender throws for a taken photo. Without
  // leavePhoto no replay would send it.
  const copy = await keepPhoto(photo(name), farmer);
  leavePhoto(copy);
  return copy;
}

test('a photo waits in a file of its own, goes once, for its farmer only', async () => {
  send.mockRejectedValue(new Error('Network request failed'));
  signIn('asha');
  const leaf = await leave('leaf.jpg');
  expect(leaf.filePath).toMatch(/^file:\/\/\/documents\//);
  // The service asks for the crop, and her choice finds no network either.
  const choice = { cropId: 'cotton', cropDocId: 'r1' };
  // leaf already lies under the documents folder, so it is not copied again and is saved under the
  // same path. The entry with the crop replaces the one without: two photos are sent below, not
  // three.
  leavePhoto(await keepPhoto({ ...photo('leaf.jpg'), fileData: leaf, ...choice }));
  await leave('refused.jpg');
  await replayOfflineDiagnosis();

  signIn('ravi');
  send.mockClear();
  await replayOfflineDiagnosis();
  expect(send).not.toHaveBeenCalled();

  signIn('asha');
  send.mockImplementation(async ({ fileData }) => {
    if (fileData.fileName === 'refused.jpg') throw new ServiceError('No picture', 415);
    return diagnosis;
  });
  // Two replays at once must still send each photo once; toMatchObject also compares the length of
  // the list of calls.
  await Promise.all([replayOfflineDiagnosis(), replayOfflineDiagnosis()]);
  const place = { lat: 17.2, lon: '' };
  expect(send.mock.calls).toMatchObject([
    [{ fileData: leaf, ...place, ...choice, uploadedFrom: 'cropSelection' }],
    [{ fileData: { fileName: 'refused.jpg' }, ...place, uploadedFrom: 'gallery' }],
  ]);
  // toMatchObject lets extra properties pass, so the absence of a crop needs a check of its own.
  expect(send.mock.calls[1]![0]).not.toHaveProperty('cropDocId');
});

test('a photo that a screen is sending, or has sent, is left to it', async () => {
  send.mockReset().mockResolvedValue(diagnosis);
  signIn('asha');
  const copy = await keepPhoto(photo('open.jpg'));
  await replayOfflineDiagnosis();
  // Forgetting does not lift the taken mark, so the sender would still turn this path away.
  forgetPhoto(copy);
  await replayOfflineDiagnosis();
  expect(send).not.toHaveBeenCalled();
});

test("a photo stays its farmer's after she has signed out", async () => {
  send.mockReset().mockResolvedValue(diagnosis);
  signIn('asha');
  // Taken before Ravi signs in and handed to keepPhoto, whose default would read the session of
  // the moment.
  const asha = getSession();
  signIn('ravi');
  await leave('late.jpg', asha);
  await replayOfflineDiagnosis();
  expect(send).not.toHaveBeenCalled();

  signIn('asha');
  await replayOfflineDiagnosis();
  expect(send.mock.calls.map(([{ fileData }]) => fileData.fileName)).toEqual(['late.jpg']);
});

test('a photo that is answered while its farmer signs out is not sent again', async () => {
  send.mockReset().mockImplementation(jest.requireActual('./diagnosePhoto').diagnosePhoto);
  const diagnosed = jest.fn();
  // Every request changes the signed-in user before its reply comes back; only the diagnosis
  // itself is counted.
  const service = async (address: string) => {
    if (address.includes('diagnose-crop')) diagnosed();
    signIn('');
    return { ok: true, status: 200, json: async () => ({ cropDoctorId: 'r1' }) };
  };
  globalThis.fetch = service as never;
  signIn('asha');
  await leave('leaving.jpg');
  await replayOfflineDiagnosis();
  signIn('asha');
  await replayOfflineDiagnosis();
  expect(diagnosed).toHaveBeenCalledTimes(1);
});
