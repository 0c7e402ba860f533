/*
 * Runs the tab with everybody's ads: search by text or speech, category chips, the filter sheet
 * and the paged list. A new question is set only through ask, which replaces the old one and
 * raises a count. That count is what the paging watches, so an unchanged question still loads
 * again. Two store flags restart the list from outside, one after a new ad and one when the list
 * is out of date.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Icon, SpeechConverter, Touchable, usePages, useRead, ZUDSearchBar } from '@/components';
import { logUserEvent } from '@/core/analytics';
import { reportAs } from '@/core/errors';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles, touchTarget } from '@/core/theme';
import { UpdateNameModal } from '@/features/account';
import { useLatest } from '@/platform/useLatest';

import {
  fetchAdsByFilterApi,
  fetchAllAdsApi,
  fetchCategoriesApi,
  updateReloadAdsFlagToStore,
} from '../actions/lists';
import type { AdFilterCriteria } from '../types';
import { useReloadFlag } from '../useReloadFlag';
import { AdFilterModal } from './AdFilterModal';
import { AdList, useAdsPageSize } from './AdList';
import type { OpenAd } from './AdTile';
import { CategoryChips } from './CategoryChips';

/** What the list was last asked for: a search text, a category or a filter, never two of them. */
interface AdQuery {
  searchText: string;
  categoryId: string;
  /**
   * When set, it decides which request is made, and the text and category are not sent.
   */
  criteria?: AdFilterCriteria;
}

const everything: AdQuery = { searchText: '', categoryId: '' };

const log = (event: string, contextName: string, action: string) =>
  logUserEvent(event, null, contextName, action);

const nameOfferDelay = 1000;

/** After an ad is posted the list begins again, and a seller without a name is asked for one. */
function useNewAd(startAgain: () => void) {
  const dispatch = useAppDispatch();
  const hasNewAd = useAppSelector(({ ravkoBazaar }) => ravkoBazaar.reloadAdsFlag);
  // The caller passes a new function on each render. Read through a ref, it is up to date without
  // being a reason for the effect to run.
  const latestStart = useLatest(startAgain);
  const isNameless = useLatest(
    useAppSelector(({ auth }) => auth.userFirstname === auth.appSettings.defaultUserName),
  );
  const [isAsked, setIsAsked] = useState(false);
  useEffect(() => {
    if (!hasNewAd) return;
    // Reset at once, so that one new ad restarts the list once. The reset runs the effect again,
    // which then ends at the check above.
    dispatch(updateReloadAdsFlagToStore(false));
    // What is being loaded may have been asked for before the ad was there, which is to be seen first.
    latestStart.current();
    // Resetting the flag runs the effect again before the delay is over, so a cleanup that cleared
    // this timer would keep the question from appearing.
    if (isNameless.current) setTimeout(() => setIsAsked(true), nameOfferDelay);
  }, [hasNewAd, dispatch, isNameless, latestStart]);
  return [isAsked, setIsAsked] as const;
}

/** Everybody's ads. */
export function AllAds({ onAdPress }: { onAdPress: OpenAd }) {
  const dispatch = useAppDispatch();
  const pageSize = useAdsPageSize();
  const language = useAppSelector(({ auth }) => auth.selectedLanguage);
  const categories = useAppSelector(({ ravkoBazaar }) => ravkoBazaar.categories);
  // Kept apart from the query, so that typing alone does not load anything.
  const [typedText, setTypedText] = useState('');
  // The same question can be asked anew: a press on a chip always loads.
  const [query, setQuery] = useState({ ...everything, count: 0 });
  /** She has just searched or chosen a category: a failure of that is known by a name of its own. */
  const isSearched = useRef(false);
  const [isFiltering, setIsFiltering] = useState(false);

  // Keyed by the language, so the categories are read again when it changes.
  const kinds = useRead(language, (signal) => dispatch(fetchCategoriesApi(signal)));
  const pages = usePages({
    question: query.count,
    loadPage: (page, signal) => {
      // Who asks for the ads again gets their chips too.
      if (kinds.hasFailed) kinds.reload();
      // Each page is asked for with the query of the current render, so later pages follow the
      // same search, category or filter as the first.
      const reading = dispatch(
        query.criteria
          ? fetchAdsByFilterApi(page, pageSize, query.criteria, signal)
          : fetchAllAdsApi(page, pageSize, query.searchText, query.categoryId, signal),
      );
      if (!isSearched.current) return reading;
      // Cleared by the first load after a search or a chip, so only a failure of that load is
      // reported under its own name; the pages after it fail in the ordinary way.
      isSearched.current = false;
      return reading.catch(reportAs('loadCustomFilterAds'));
    },
    pageSize,
    select: ({ ravkoBazaar }) => ravkoBazaar.allAds,
    held: 'show',
  });

  // Starts from an empty question, so whatever is not given is dropped. After a search for "cow"
  // with count 4, choosing category "7" gives no text, category "7", no criteria and count 5. The
  // search field follows, which also puts a spoken phrase into it.
  const ask = useCallback((next: Partial<AdQuery>) => {
    setTypedText(next.searchText ?? '');
    setQuery(({ count }) => ({ ...everything, ...next, count: count + 1 }));
  }, []);

  const search = (next: Partial<AdQuery>) => {
    // Set before asking, so that the load which follows finds it.
    isSearched.current = true;
    ask(next);
  };

  /** Shown again, the list begins without search and filter; what it holds stays until then. */
  const startAgain = () => {
    // A narrowed list has to change its question, and that already loads it anew; the return keeps
    // it from being started twice. An unnarrowed one keeps its question and begins again directly.
    if (query.searchText || query.categoryId || query.criteria) {
      ask(everything);
      return;
    }
    setTypedText('');
    pages.beginAgain();
  };
  const isOutdated = useAppSelector(({ ravkoBazaar }) => ravkoBazaar.reloadAllAdsFlag);
  const [isNameAsked, setIsNameAsked] = useNewAd(() => ask(everything));
  useReloadFlag(isOutdated, pages.isLoading, startAgain);

  const onSearchAdsWithTextHandler = () => {
    log('ravko_bazaar_search', typedText, 'search');
    // Text made only of spaces is logged but not searched for. Otherwise the text goes out as
    // typed, untrimmed.
    if (typedText.trim()) search({ searchText: typedText });
  };
  const onFilterIconPress = () => {
    log('ravko_bazaar_filter', 'filter', 'click');
    setIsFiltering(true);
  };
  const onFilterApplied = (criteria: AdFilterCriteria) => {
    log('ravko_bazaar_filter', 'apply', 'click');
    setIsFiltering(false);
    // Uses ask and not search, so a failed filter load does not get the name kept for searches and
    // chips.
    ask({ criteria });
  };

  // The filter sheet is mounted only while it is open, so each opening takes its draft from the
  // filter applied last. Emptying the search field loads all ads at once, whereas other typing
  // waits for the search to be sent.
  return (
    <View style={styles.page}>
      <View style={styles.bar}>
        <Touchable onPress={onFilterIconPress} testID="applyFilter" style={styles.filter}>
          <Icon name="filter-list" size={20} color={appColors.sfPrimaryColor} />
          <Text style={globalStyles.defaultSmallText}>{appStrings.filter}</Text>
        </Touchable>
        <View style={styles.search}>
          <ZUDSearchBar
            id="rbSearch"
            searchText={typedText}
            placeholder={appStrings.searchads}
            searchFilter={(text) => (text ? setTypedText(text) : search(everything))}
            clearSearch={() => search(everything)}
            onSearch={onSearchAdsWithTextHandler}
          />
        </View>
        <SpeechConverter
          speechContext="RavkoBazaarSearch"
          onSaveTextHandler={(phrase) => {
            // A recognised phrase is searched for right away, without a further press.
            if (phrase.trim()) search({ searchText: phrase });
          }}
        />
      </View>
      <AdList
        context="ALL_ADS"
        pages={pages}
        onAdPress={onAdPress}
        header={
          <CategoryChips
            categories={categories}
            chosenId={query.categoryId}
            onChoose={(categoryId) => search({ categoryId })}
          />
        }
        emptyText={appStrings.noallads}
      />
      {isFiltering && (
        <AdFilterModal
          categories={categories}
          showModal
          setShowModal={setIsFiltering}
          filterAppliedHandler={onFilterApplied}
        />
      )}
      <UpdateNameModal
        modalVisible={isNameAsked}
        setModalVisible={setIsNameAsked}
        reloadPostsAfterSave={pages.reload}
        updatedFrom="ravkoBazaar"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 8,
    paddingHorizontal: 10,
    backgroundColor: appColors.white,
  },
  filter: {
    minWidth: touchTarget,
    minHeight: touchTarget,
    alignItems: 'center',
    justifyContent: 'center',
  },
  search: { flex: 1 },
});
