/*
 * Builds the handlers that an ad card calls for claps, views and bookmarks. Each logs its event
 * first and then dispatches the change together with the context, which also selects the name used
 * in the log. Claps and bookmarks pass through `wish` under a name made from the ad's id, while a
 * view is dispatched directly.
 */
import { useMemo } from 'react';

import { wish } from '@/components';
import { logUserEvent } from '@/core/analytics';
import { useAppDispatch } from '@/core/state';
import { showFailure } from '@/core/toasts';

import { updateAdBookmarkApi, updateAdClapApi, updateAdViewedUsersApi } from './actions/reactions';
import type { AdCallbacks } from './components/AdCard';
import type { ListContext } from './types';
import { adClap, adStar } from './wishNames';

/** Related ads tell of nothing. */
const eventContexts: Partial<Record<ListContext, string>> = {
  ALL_ADS: 'allads',
  SAVED_ADS: 'savedads',
  MY_ADS: 'myads',
  SINGLE_AD: 'singlead',
};

/** Claps, views and bookmarks for the ads of one list or screen. */
export function useAdCallbacks(context: ListContext): AdCallbacks {
  const dispatch = useAppDispatch();
  // The handlers stay the same objects until the context or dispatch changes, so cards that
  // compare their props aren't drawn again for nothing.
  return useMemo(() => {
    const log = (event: string, adId: string, action: string) => {
      const name = eventContexts[context];
      // `RELATED_ADS` has no name in the table, so nothing is logged for it, but the change is
      // still dispatched.
      if (name) logUserEvent(event, adId, name, action);
    };
    return {
      onAdClap: (adId, isLike) => {
        log('ravko_bazaar_clap', adId, 'clap');
        // The request sends the `isWanted` that `wish` hands over, not the `isLike` of this tap.
        void wish(adClap(adId), isLike, (isWanted) =>
          dispatch(updateAdClapApi(adId, isWanted, context)),
        );
      },
      onViewAd: (adId) => {
        log('ravko_bazaar_ad_view_details', adId, 'view');
        dispatch(updateAdViewedUsersApi(adId, context)).catch(showFailure);
      },
      onAdBookmark: (adId, isBookmark) => {
        log('ravko_bazaar_bookmark', adId, 'bookmark');
        void wish(adStar(adId), isBookmark, (isWanted) =>
          dispatch(updateAdBookmarkApi(adId, isWanted, context)),
        );
      },
    };
  }, [dispatch, context]);
}
