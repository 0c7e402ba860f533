/*
 * Shows the farmer's bookmarked ads and posted ads as two paged lists. Each loads its pages
 * through a thunk into a store list of its own and reads them back with select. A counter in the
 * store serves as the list's version, and a reload flag goes to useReloadFlag together with the
 * function that begins the list again.
 */
import { usePages } from '@/components';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';

import { fetchMyAdsApi, fetchSavedAdsApi } from '../actions/lists';
import { useReloadFlag } from '../useReloadFlag';
import { AdList, useAdsPageSize } from './AdList';
import type { OpenAd } from './AdTile';

interface OwnAdsProps {
  onAdPress: OpenAd;
}

/** The ads that the farmer has bookmarked. */
export function SavedAds({ onAdPress }: OwnAdsProps) {
  const dispatch = useAppDispatch();
  const pageSize = useAdsPageSize();
  // The version, savedCount, rises when the bookmarks change on an ad that savedAds doesn't hold.
  // A change to one that it holds leaves the count alone.
  const pages = usePages({
    question: 'saved',
    loadPage: (page, signal) => dispatch(fetchSavedAdsApi(page, pageSize, signal)),
    pageSize,
    select: ({ ravkoBazaar }) => ravkoBazaar.savedAds,
    version: useAppSelector(({ ravkoBazaar }) => ravkoBazaar.savedCount),
    held: 'show',
  });
  const isOutdated = useAppSelector(({ ravkoBazaar }) => ravkoBazaar.reloadSavedAdsFlag);
  useReloadFlag(isOutdated, pages.isLoading, pages.beginAgain);
  return (
    <AdList
      context="SAVED_ADS"
      pages={pages}
      onAdPress={onAdPress}
      emptyText={appStrings.nosavedads}
    />
  );
}

/** The ads that the farmer has posted. */
export function MyAds({ onAdPress }: OwnAdsProps) {
  const dispatch = useAppDispatch();
  const pageSize = useAdsPageSize();
  // The version, postedCount, rises by one with each created ad.
  const pages = usePages({
    question: 'mine',
    loadPage: (page, signal) => dispatch(fetchMyAdsApi(page, pageSize, signal)),
    pageSize,
    select: ({ ravkoBazaar }) => ravkoBazaar.myAds,
    version: useAppSelector(({ ravkoBazaar }) => ravkoBazaar.postedCount),
    held: 'show',
  });
  // The reducer lowers this flag as soon as a page of these ads arrives.
  const isOutdated = useAppSelector(({ ravkoBazaar }) => ravkoBazaar.reloadMyAdsFlag);
  useReloadFlag(isOutdated, pages.isLoading, pages.beginAgain);
  return (
    <AdList context="MY_ADS" pages={pages} onAdPress={onAdPress} emptyText={appStrings.nomyads} />
  );
}
