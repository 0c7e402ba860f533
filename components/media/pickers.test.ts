/*
 * Runs the real picking logic and `getRefusal` against mocks of the picker, the resizer, the
 * toasts and the error recording. Each test sets what the outside picker or resizer answers, then
 * checks the file that comes out and what the user was told. `uxcam` isn't mocked as a module but
 * watched by a spy.
 */
import { recordErrorHandler } from '@/core/errors';
import { showToaster } from '@/core/toasts';
import { imageResizer } from '@/platform/imageResizer';
import { mediaPicker } from '@/platform/mediaPicker';
import { uxcam } from '@/platform/uxcam';

import { getRefusal } from './CameraTile';
import { openCameraToCaptureImageHandler, openGalleryToSelectVideoHandler } from './pickers';

jest.mock('@/core/errors', () => ({ recordErrorHandler: jest.fn() }));
jest.mock('@/core/toasts', () => ({ showToaster: jest.fn() }));
jest.mock('@/platform/imageResizer', () => ({ imageResizer: { createResizedImage: jest.fn() } }));
jest.mock('@/platform/mediaPicker', () => ({
  mediaPicker: { openCamera: jest.fn(), openPicker: jest.fn() },
}));

const picked = {
  path: 'file:///cache/leaf.png',
  width: 800,
  height: 600,
  mime: 'image/png',
  size: 9000,
  duration: 0,
};
const original = { fileName: 'leaf.png', fileType: 'image/png', filePath: picked.path };

// Clears the recorded calls, which the counts below rely on; it leaves implementations set by
// `mockResolvedValue` in place.
beforeEach(() => jest.clearAllMocks());

test('a photo that can not be made smaller is used as it is', async () => {
  jest.mocked(mediaPicker.openCamera).mockResolvedValue(picked);
  const resize = jest.mocked(imageResizer.createResizedImage);
  resize.mockResolvedValueOnce({ uri: 'file:///cache/small.jpg', name: 'small.jpg' });
  expect(await openCameraToCaptureImageHandler(true, 50)).toEqual({
    fileName: 'small.jpg',
    fileType: 'image/png',
    filePath: 'file:///cache/small.jpg',
  });
  // `resizeImageHandler` catches this rejection and answers false, which sends `toPhotoFile` back
  // to the picked file.
  resize.mockRejectedValueOnce(new Error('No memory'));
  expect(await openCameraToCaptureImageHandler(true, 50)).toEqual(original);
  // One failure is recorded twice: the error itself by `resizeImageHandler`, then the fallback by
  // `toPhotoFile`. No toast follows, since the user still gets her photo.
  expect(recordErrorHandler).toHaveBeenCalledTimes(2);
  expect(showToaster).not.toHaveBeenCalled();
});

test('a video may last as long as the limit, no longer; a closed picker ends the break', async () => {
  const pick = jest.mocked(mediaPicker.openPicker);
  // Durations are in milliseconds and the limit in seconds: 15,000 isn't greater than 15 * 1000
  // and passes, while 15,001 below is refused.
  pick.mockResolvedValueOnce({ ...picked, duration: 15_000 });
  expect(await openGalleryToSelectVideoHandler(15)).toEqual(original);
  pick.mockResolvedValueOnce({ ...picked, duration: 15_001 });
  expect(await openGalleryToSelectVideoHandler(15)).toBeUndefined();
  const text = 'Video duration is more than 15 seconds';
  expect(showToaster).toHaveBeenCalledWith(text, 'LONG', 'TOP', 'WARNING');

  const allow = jest.spyOn(uxcam, 'allowShortBreakForAnotherApp');
  // A closed picker shows up as a rejection. `duringBreak` ends the break in its `finally`, hence
  // the last call with false, and `orNote` turns the error into a note and undefined.
  pick.mockRejectedValueOnce(new Error('Closed'));
  expect(await openGalleryToSelectVideoHandler(15)).toBeUndefined();
  expect(showToaster).toHaveBeenLastCalledWith('Video selection denied', 'LONG', 'TOP', 'NOTE');
  expect(allow).toHaveBeenLastCalledWith(false);
});

const image = { mediaType: 'image' } as const;
const video = { mediaType: 'video' } as const;

// The limit is 3 throughout. The first row reaches it with a video among the pictures, the third
// shows that a picture may follow a video, and the offline rows allow a first item but no second,
// although 3 isn't reached.
test.each([
  ['image', true, [image, image, video], 'Cannot add more than 3 media files'],
  ['video', true, [image, video], 'You can upload only one video'],
  ['image', true, [image, video], undefined],
  ['image', false, [], undefined],
  ['image', false, [image], 'You can upload only one media file in offline'],
  ['image', false, [image, image], 'You can upload only one media file in offline'],
] as const)(
  'one more %s, online %s, beside %j: %s',
  (iconName, isNetworkConnected, postMediaData, refusal) => {
    expect(getRefusal({ iconName, isNetworkConnected, postMediaData, maxImageCount: 3 })).toBe(
      refusal,
    );
  },
);
