/*
 * Checks how a photo is found again after the app was ended behind the camera, with the file
 * system and the camera library faked.
 */
import { File } from 'expo-file-system';

import { mediaPicker } from '.';

let mockFiles: object[] = [];
// Jest lifts this call above the declarations and lets the factory use outer variables only if
// their names begin with "mock". The list is read at each call, so the test can swap the files
// later.
jest.mock('expo-file-system', () => ({
  File: class {},
  Directory: class {
    exists = true;
    list = () => mockFiles;
  },
  Paths: {},
}));
/**
 * The prototype lets these plain objects pass the picker's instanceof check.
 */
const file = (uri: string, size: number, modificationTime: number) =>
  Object.assign(Object.create(File.prototype), { uri, size, modificationTime }) as object;

/** The app is ended before the camera answers. */
jest.mock('expo-image-picker', () => ({
  requestCameraPermissionsAsync: async () => ({ granted: true }),
  // Never settles, so the cleanup after the camera doesn't run and the stored visit remains.
  launchCameraAsync: () => new Promise(() => undefined),
}));

test('a photo whose app was ended comes back once, and only to its own place', async () => {
  const old = file('file:///yesterday.jpeg', 900, Date.now() - 86_400_000);
  void mediaPicker.openCamera({ mediaType: 'photo', place: 'question of u1' });
  expect(await mediaPicker.takeLostPhoto('question of u2')).toBeUndefined();

  const photo = file('file:///leaf.jpeg', 900, Date.now() + 5000);
  // Only the leaf passes: the old file was written before the visit, and the crop, though newest,
  // is empty.
  mockFiles = [old, photo, file('file:///crop.jpeg', 0, Date.now() + 9000)];
  expect(await mediaPicker.takeLostPhoto('question of u1')).toBe('file:///leaf.jpeg');
  expect(await mediaPicker.takeLostPhoto('question of u1')).toBeUndefined();
});
