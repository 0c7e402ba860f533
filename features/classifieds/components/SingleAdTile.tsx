import { memo, useState } from 'react';

import { useMediaViewers } from '@/components';

import { AdCard, type AdCardProps } from './AdCard';

type SingleAdTileProps = Omit<
  AdCardProps,
  'isExpanded' | 'onToggleDetails' | 'hasBoldLabels' | 'onImagePress' | 'onVideoPress'
>;

/** The card of an ad on its own screen: its details are open, its media open in the viewers. */
export const SingleAdTile = memo(function SingleAdTile(card: SingleAdTileProps) {
  const { media, title } = card.postData;
  const [isExpanded, setIsExpanded] = useState(true);
  const viewers = useMediaViewers(media, { images: title, video: title });
  return (
    <>
      <AdCard
        {...card}
        hasBoldLabels
        isExpanded={isExpanded}
        onToggleDetails={() => setIsExpanded(!isExpanded)}
        onImagePress={viewers.showImages}
        onVideoPress={viewers.showVideo}
      />
      {viewers.element}
    </>
  );
});
