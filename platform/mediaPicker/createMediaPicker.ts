/*
 * Builds the camera and library calls that the phone's and the browser's picker share. Each call
 * translates the options, launches Expo's picker and passes the result through one function, which
 * throws when nothing was chosen and otherwise joins the common fields with what the caller's
 * mapper returns. Only the camera call asks for a permission first.
 */
import * as ImagePicker from 'expo-image-picker';
import type { MediaPicker, PickedMedia, PickOptions } from './types';

const toOptions = (options: PickOptions): ImagePicker.ImagePickerOptions => ({
  mediaTypes: options.mediaType === 'photo' ? ['images'] : ['videos'],
  allowsEditing: options.mediaType === 'photo' && options.cropping === true,
  quality: options.compressImageQuality ?? 1,
});

/** `toMedia` settles what the library reports differently on the phone and in the browser. */
export function createMediaPicker(
  toMedia: (asset: ImagePicker.ImagePickerAsset) => Pick<PickedMedia, 'path' | 'duration'>,
): Omit<MediaPicker, 'takeLostPhoto'> {
  const take = (result: ImagePicker.ImagePickerResult): PickedMedia => {
    // A cancelled result has null for its assets. Of several, only the first is used.
    const asset = result.assets?.[0];
    if (!asset) {
      throw new Error('The picker was closed without a choice');
    }
    // Without a reported MIME type, whatever isn't a video counts as JPEG; a size of 0 means that
    // none was reported.
    return {
      width: asset.width,
      height: asset.height,
      mime: asset.mimeType ?? (asset.type === 'video' ? 'video/mp4' : 'image/jpeg'),
      size: asset.fileSize ?? 0,
      ...toMedia(asset),
    };
  };

  return {
    async openCamera(options) {
      const { granted } = await ImagePicker.requestCameraPermissionsAsync();
      if (!granted) {
        throw new Error('The camera permission was refused');
      }
      return take(await ImagePicker.launchCameraAsync(toOptions(options)));
    },
    async openPicker(options) {
      return take(await ImagePicker.launchImageLibraryAsync(toOptions(options)));
    },
  };
}
