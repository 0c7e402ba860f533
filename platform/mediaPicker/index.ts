import { createMediaPicker } from './createMediaPicker';

export type * from './types';

export const mediaPicker = createMediaPicker((asset) => ({
  path: asset.uri,
  duration: asset.duration ?? 0,
}));
