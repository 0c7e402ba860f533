import { memo, useState } from 'react';

import { useMediaViewers } from '@/components';

import { useCommentSheet } from '../useCommentSheet';
import { AdCard, type AdCardProps } from './AdCard';

interface SingleAdTileProps extends Pick<
  AdCardProps,
  'postData' | 'userId' | 'onAdClap' | 'onViewAd' | 'onAdBookmark'
> {
  /** The comments are open from the start. */
  openCommentsModal: boolean;
  commentId: string | null;
}

/** The card of an ad on its own screen: its details are open, its media open in the viewers. */
export const SingleAdTile = memo(function SingleAdTile({
  openCommentsModal,
  commentId,
  ...card
}: SingleAdTileProps) {
  const { id, media, title } = card.postData;
  const [isExpanded, setIsExpanded] = useState(true);
  const viewers = useMediaViewers(media, { images: title, video: title });
  const comments = useCommentSheet('SINGLE_AD', {
    adId: openCommentsModal ? id : undefined,
    commentId,
  });
  return (
    <>
      <AdCard
        {...card}
        hasBoldLabels
        isExpanded={isExpanded}
        onToggleDetails={() => setIsExpanded(!isExpanded)}
        onImagePress={viewers.showImages}
        onVideoPress={viewers.showVideo}
        onOpenComments={comments.openComments}
      />
      {viewers.element}
      {comments.element}
    </>
  );
});
