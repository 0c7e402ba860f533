import { Directory, File, Paths } from 'expo-file-system';
import { storage } from '../storage';
import { createMediaPicker } from './createMediaPicker';
import type { MediaPicker } from './types';

export type * from './types';

/** Stands in the storage while the camera is in front, and stays there when the app is ended meanwhile. */
interface Visit {
  place: string;
  since: number;
}
const VISIT = 'cameraVisit';

const picker = createMediaPicker((asset) => ({
  path: asset.uri,
  duration: asset.duration ?? 0,
}));

export const mediaPicker: MediaPicker = {
  ...picker,
  async openCamera(options) {
    const { place } = options;
    if (!place) return picker.openCamera(options);
    // Full storage is no reason to take no photo.
    const ignore = () => undefined;
    await storage.setJson(VISIT, { place, since: Date.now() } satisfies Visit).catch(ignore);
    try {
      return await picker.openCamera(options);
    } finally {
      await storage.removeItem(VISIT).catch(ignore);
    }
  },
  async takeLostPhoto(place) {
    const visit = await storage.getJson<Visit>(VISIT);
    if (visit?.place !== place) return undefined;
    await storage.removeItem(VISIT);
    // The library keeps a result only for an app that was still running. But the camera has written
    // its photo to the file that was made for it here.
    const folder = new Directory(Paths.cache, 'ImagePicker');
    const written = (folder.exists ? folder.list() : [])
      .filter((entry) => entry instanceof File)
      .filter((file) => file.size > 0 && (file.modificationTime ?? 0) >= visit.since)
      .sort((one, other) => other.modificationTime! - one.modificationTime!);
    return written[0]?.uri;
  },
};
