/*
 * Finds the first few products for a typed or spoken text and reports how each search went. The
 * text and the settings' delay go into `useTypedQuery`, and the `query` that comes out of it
 * drives `useRead`, which sends the request and sorts the answer. `isVoiceBased` decides whether a
 * short phrase is searched and which source the event names.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';

import { useOnceOnline, useRead, useTypedQuery } from '@/components';
import { apiEndpoints } from '@/core/endpoints';
import { recordErrorHandler } from '@/core/errors';
import { useAppDispatch } from '@/core/state';
import { appStrings } from '@/core/strings';
import { showToaster } from '@/core/toasts';

import { productsApiSlice } from './api';
import { logShopEvent } from './productEvents';
import { byPosition } from './productLists';
import { useGetNativeStorefrontAppSettings } from './selectors';

const resultCount = 5;

/** The search while it is typed or spoken: the first few products for the latest text. */
export function useProductSearch(spokenBefore = '') {
  const dispatch = useAppDispatch();
  const canAsk = useOnceOnline();
  const settings = useGetNativeStorefrontAppSettings();
  const { searchDebounceDelayInMs = 600, minSearchCharacters = 2 } = settings;
  const { text, query, setText, searchAtOnce } = useTypedQuery(
    spokenBefore,
    searchDebounceDelayInMs,
  );
  const [isVoiceBased, setIsVoiceBased] = useState(spokenBefore !== '');

  // With 2 as the setting, "ur" is not searched and "ure" is; a spoken "ur" still is, through
  // `isVoiceBased` below.
  const isLong = query.length > minSearchCharacters;
  const results = useRead(
    canAsk && (isLong || (isVoiceBased && query !== '')) && query,
    async (signal) => {
      const call = dispatch(
        productsApiSlice.endpoints.getVivuDavedSearchProducts.initiate(
          { queryString: query, pageNum: 1, pageSize: resultCount, from: 'searchModalPopUp' },
          { track: false },
        ),
      );
      // With the setting off, an outdated request runs to its end and still logs its event.
      if (settings.isAbortPrevStrokeSearAPIEnabled) {
        signal.addEventListener('abort', () => call.abort());
      }
      try {
        const reply = await call.unwrap();
        logShopEvent('store_product_search_bar', query, isVoiceBased ? 'voice' : 'text');
        return Object.values(reply).sort(byPosition);
      } catch (error) {
        // Ending a request makes `unwrap` throw too; without this check, typing on could show an
        // error for a search that was merely replaced.
        if (!signal.aborted) {
          const address = `${apiEndpoints.getVivuDavedSearchProductsUrl}?query=${query}&pageNum=1&pageSize=${resultCount}&cursor=DEFAULT`;
          recordErrorHandler(error, `fetchProductsBasedOnSearchTerm | API: ${address}`);
          showToaster(appStrings.errorboundaryinappnotification, 'LONG', 'TOP', 'ERROR');
        }
        // Thrown on, so that `useRead` doesn't take the failure for an answer.
        throw error;
      }
    },
    { quiet: true },
  );

  return {
    text,
    query,
    isVoiceBased,
    results,
    /** The panel with the results covers the page. */
    showsResults: isLong,
    onSearchHandler: (phrase: string, typed: boolean) => {
      setIsVoiceBased(!typed);
      if (typed) {
        setText(phrase);
      } else {
        searchAtOnce(phrase);
        Keyboard.dismiss();
      }
    },
    searchAgain: (phrase: string) => {
      logShopEvent('store_product_search_bar', phrase, 'history');
      searchAtOnce(phrase);
    },
    forgetVoice: () => setIsVoiceBased(false),
  };
}
