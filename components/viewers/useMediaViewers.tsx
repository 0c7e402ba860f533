/*
 * Keeps track of which viewer is open and builds the one to draw. `showImages` and `showVideo`
 * only set that state, so nothing appears unless the caller renders `element`. Closing removes the
 * viewer from the tree instead of lowering its flag, so it starts afresh the next time.
 */
import { useState } from 'react';

import { useAppSelector } from '@/core/state';

import { getMediaAddress, selectMediaSettings } from '../media/mediaAddress';
import type { MediaItem } from '../media/types';
import { ZUDImageViewer } from './ZUDImageViewer';
import { ZUDVideoViewer } from './ZUDVideoViewer';

/** The full-screen viewers of the photos and the video of a post or an ad. Draw the `element`. */
export function useMediaViewers(
  media: readonly MediaItem[],
  titles: { images: string; video: string },
) {
  const settings = useAppSelector(selectMediaSettings);
  // One value serves both viewers, so they cannot be open together; undefined means neither is.
  const [shown, setShown] = useState<'images' | 'video'>();
  const close = () => setShown(undefined);
  const addressOf = ({ mediaUrl }: MediaItem) => getMediaAddress(mediaUrl, settings);
  // Of several videos the last one is shown. With none, `showVideo` still sets the state but draws
  // nothing.
  const video = media.findLast(({ mediaType }) => mediaType === 'video');
  return {
    showImages: () => setShown('images'),
    showVideo: () => setShown('video'),
    element: (
      <>
        {shown === 'images' && (
          <ZUDImageViewer
            title={titles.images}
            imagesArray={media
              .filter(({ mediaType }) => mediaType !== 'video')
              .map((photo) => ({ url: addressOf(photo) }))}
            modalVisibleFlag
            setModalVisibleFlag={close}
          />
        )}
        {shown === 'video' && video && (
          <ZUDVideoViewer
            title={titles.video}
            videoUrl={addressOf(video)}
            modalVisibleFlag
            setModalVisibleFlag={close}
          />
        )}
      </>
    ),
  };
}
