import { createMediaPicker } from './createMediaPicker';
import type { MediaPicker } from './types';

export type * from './types';

/** The browser has no cropper: the photo comes whole. */
const picker = createMediaPicker((asset) => ({
  // The part after "#" isn't looked at when the address is read; it only carries the name.
  path: `${asset.uri}#/${encodeURIComponent(asset.fileName ?? 'file')}`,
  // Seconds here, milliseconds on the phone.
  duration: Math.round((asset.duration ?? 0) * 1000),
}));

/** The page stays open beside the picker. */
export const mediaPicker: MediaPicker = { ...picker, takeLostPhoto: async () => undefined };
