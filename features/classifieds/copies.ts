import type { Saved } from '@/core/requests';

import type { AdData, RavkoBazaarState } from './types';

const lists = ['allAds', 'savedAds', 'myAds', 'subCatRelatedAds', 'homeLatestAds'] as const;

/** An ad can be in several lists and open besides. The open one was read last. */
const copiesOf = (state: RavkoBazaarState, adId: string): AdData[] =>
  [state.singleAd ? [state.singleAd] : [], ...lists.map((name) => state[name])].flatMap((list) =>
    list.filter(({ id }) => id === adId),
  );

/** The ad as it is known now. */
export const findAd = (state: RavkoBazaarState, adId: string): AdData | undefined =>
  copiesOf(state, adId)[0];

/** Changes every copy of an ad. A deleted one leaves its lists. */
export function changeAd(state: RavkoBazaarState, change: Saved<AdData>): void {
  for (const copy of copiesOf(state, change.id)) Object.assign(copy, change);
  if (!change.isDeleted) return;
  for (const name of lists) state[name] = state[name].filter(({ id }) => id !== change.id);
}

/** Counts comments that came or went, until they are read again. */
export function countComments(state: RavkoBazaarState, adId: string, more: number): void {
  for (const copy of copiesOf(state, adId)) copy.replyCount += more;
}
