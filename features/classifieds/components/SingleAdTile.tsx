import { memo, useState } from 'react';

import { AdCard, type AdCardProps } from './AdCard';
import { useAdViewers } from './AdViewers';

type SingleAdTileProps = Omit<
  AdCardProps,
  'isExpanded' | 'onToggleDetails' | 'hasBoldLabels' | 'onImagePress' | 'onVideoPress'
>;

/** The card of an ad on its own screen: its details are open, its media open in the viewers. */
export const SingleAdTile = memo(function SingleAdTile(card: SingleAdTileProps) {
  const { media, title } = card.postData;
  const [isExpanded, setIsExpanded] = useState(true);
  const viewers = useAdViewers(media, { images: title, video: title });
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
