import { useMemo } from 'react';

import { logUserEvent } from '@/core/analytics';
import { useAppDispatch } from '@/core/state';
import { showFailure } from '@/core/toasts';

import { updateAdBookmarkApi, updateAdClapApi, updateAdViewedUsersApi } from './actions/reactions';
import type { AdCallbacks } from './components/AdCard';
import type { ListContext } from './types';

/** Related ads tell of nothing. */
const eventContexts: Partial<Record<ListContext, string>> = {
  ALL_ADS: 'allads',
  SAVED_ADS: 'savedads',
  MY_ADS: 'myads',
  SINGLE_AD: 'singlead',
};

/** Claps, views and bookmarks for the copies of ads that one list or screen holds. */
export function useAdCallbacks(context: ListContext): AdCallbacks {
  const dispatch = useAppDispatch();
  return useMemo(() => {
    const log = (event: string, adId: string, action: string) => {
      const name = eventContexts[context];
      if (name) logUserEvent(event, adId, name, action);
    };
    return {
      onAdClap: (adId, isLike) => {
        log('ravko_bazaar_clap', adId, 'clap');
        dispatch(updateAdClapApi(adId, isLike, context)).catch(showFailure);
      },
      onViewAd: (adId) => {
        log('ravko_bazaar_ad_view_details', adId, 'view');
        dispatch(updateAdViewedUsersApi(adId, context)).catch(showFailure);
      },
      onAdBookmark: (adId, isBookmark) => {
        log('ravko_bazaar_bookmark', adId, 'bookmark');
        dispatch(updateAdBookmarkApi(adId, isBookmark, context)).catch(showFailure);
      },
    };
  }, [dispatch, context]);
}
