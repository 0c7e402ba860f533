import { useEffect } from 'react';

import { startAndForget } from '@/core/requests';
import { useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { useLatest } from '@/platform/useLatest';

import { CameraTile } from './CameraTile';
import {
  openCameraToCaptureImageHandler,
  openCameraToCaptureVideoHandler,
  openGalleryToSelectImageHandler,
  openGalleryToSelectVideoHandler,
  takeLostImageHandler,
  type FileData,
} from './pickers';
import type { MediaItem } from './types';

export type PickKind = 'imageCapture' | 'imagePicker' | 'videoCapture' | 'videoPicker';

interface LostPhoto {
  /** What the photos are for, as "question". */
  place: string;
  onFound: (file: FileData) => unknown;
}

/**
 * Lets the farmer take or choose a photo or a video; no file comes when she doesn't. When Android ends
 * the app while the camera is in front, the photo comes as soon as she is back at the same `place`.
 */
export function useMediaPicker(videoDuration: number, lost?: LostPhoto) {
  const compress = useAppSelector(({ auth }) => auth.appSettings.imageCompressFlag ?? true);
  const quality = useAppSelector(({ auth }) => auth.appSettings.imageQuality ?? 50);
  const userId = useAppSelector(({ auth }) => auth.userId);
  const place = lost && `${lost.place} of ${userId}`;

  const latest = useLatest({ compress, quality, onFound: lost?.onFound });
  useEffect(() => {
    const find = async (at: string) => {
      const file = await takeLostImageHandler(latest.current.compress, latest.current.quality, at);
      if (file) await latest.current.onFound?.(file);
    };
    if (place) startAndForget(find(place));
  }, [place, latest]);

  const pickers: Record<PickKind, () => Promise<FileData | undefined>> = {
    imageCapture: () => openCameraToCaptureImageHandler(compress, quality, place),
    imagePicker: () => openGalleryToSelectImageHandler(compress, quality),
    videoCapture: () => openCameraToCaptureVideoHandler(videoDuration),
    videoPicker: () => openGalleryToSelectVideoHandler(videoDuration),
  };
  return (kind: PickKind) => pickers[kind]();
}

interface MediaTilesProps {
  /** What is attached already. */
  attached: readonly Pick<MediaItem, 'mediaType'>[];
  /** Seconds. */
  videoDuration?: number;
  maxImageCount?: number;
  disablePress?: boolean;
  onPick: (kind: PickKind) => void;
}

/** The two tiles that attach photos and a video to a post or an ad. */
export function MediaTiles({ attached, onPick, ...limits }: MediaTilesProps) {
  const isNetworkConnected = useAppSelector(({ auth }) => auth.isConnectedToNetwork);
  const tile = { ...limits, postMediaData: attached, isNetworkConnected };
  return (
    <>
      <CameraTile
        {...tile}
        title={appStrings.image}
        modalTitle={appStrings.chooseimagefrom}
        iconName="image"
        onCameraPress={() => onPick('imageCapture')}
        onGalleryPress={() => onPick('imagePicker')}
      />
      <CameraTile
        {...tile}
        title={appStrings.video}
        modalTitle={appStrings.choosevideofrom}
        iconName="video"
        isNoteRequired
        onCameraPress={() => onPick('videoCapture')}
        onGalleryPress={() => onPick('videoPicker')}
      />
    </>
  );
}
