import { memo } from 'react';

import type { ListContext } from '../types';
import { AdCard, type AdCardProps } from './AdCard';

/** Opens an ad; related ads are shown only with somebody else's. */
export type OpenAd = (adId: string, navFrom: string, showRelatedAds: boolean) => void;

interface AdTileProps extends Omit<AdCardProps, 'onImagePress' | 'onVideoPress'> {
  /** Names who holds this copy of the ad. */
  commentContext: ListContext;
  onAdPress: OpenAd;
}

/** The card of an ad in a list. */
export const AdTile = memo(function AdTile({ commentContext, onAdPress, ...card }: AdTileProps) {
  const { postData, userId } = card;
  const open = () => onAdPress(postData.id, commentContext, postData.userId !== userId);
  return <AdCard {...card} onImagePress={open} onVideoPress={open} />;
});
