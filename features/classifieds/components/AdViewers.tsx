/*
 * Keeps track of which full-screen viewer of an ad is open and returns the functions that open
 * them along with the element to draw. One state value stands for both, so photos and video cannot
 * be open together.
 */
import { useState } from 'react';

import { getMediaAddress, ZUDImageViewer, ZUDVideoViewer } from '@/components';
import { useAppSelector } from '@/core/state';

import type { AdMedia } from '../types';

/** The full-screen viewers of an ad's photos and of its video. Draw the `element`. */
export function useAdViewers(media: readonly AdMedia[], titles: { images: string; video: string }) {
  const settings = useAppSelector(({ auth }) => auth.appSettings);
  const [shown, setShown] = useState<'images' | 'video'>();
  const close = () => setShown(undefined);
  const addressOf = ({ mediaUrl }: AdMedia) => getMediaAddress(mediaUrl, settings);
  // Of several videos the last one is played. Without any, showVideo sets the state but nothing is
  // drawn.
  const video = media.findLast(({ mediaType }) => mediaType === 'video');
  // The element has to be mounted by the caller, or the two show functions have no visible effect.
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
