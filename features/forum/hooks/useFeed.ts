import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';

import { usePages } from '@/components';
import { logUserEvent } from '@/core/analytics';
import { reportAs } from '@/core/errors';
import { useAppDispatch, useAppSelector, type RootState } from '@/core/state';
import { getSearchUsersApi, resetFilterAppliedFlagToStore } from '@/features/account';

import { updatePageIndexFlagToStore, updateReloadPostsFlagToStore } from '../actions/flags';
import { fetchPostsApi } from '../actions/reading';
import { isFeedFiltered, toPostsRequest, type FeedQuery } from '../feedQueries';

/** The feed's posts, the search in them, and what other screens ask of both. */
export function useFeed(onReload: () => void) {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const pageSize = useAppSelector(({ auth }) => auth.appSettings.ravkoPranelPageSize);
  const isFilterApplied = useAppSelector(({ auth }) => auth.isFilterApplied);
  /** What the search box is to show now; what is typed there concerns nobody until it is searched. */
  const [boxText, setBoxText] = useState({ text: '' });
  /** Another number begins the list anew; another query alone only counts from the next page on. */
  const [{ query, run }, setAsked] = useState<{ query: FeedQuery; run: number }>({
    query: { kind: 'filtered', withOwn: true },
    run: 0,
  });
  const begin = (next: FeedQuery) => setAsked((last) => ({ query: next, run: last.run + 1 }));
  const goOnWith = (next: FeedQuery) => setAsked((last) => ({ ...last, query: next }));

  /**
   * A list keeps its place when rows come in above it. Whoever has just asked wants to see her
   * question there, so she gets a new list.
   */
  const [lists, setLists] = useState(0);

  const posts = usePages({
    question: run,
    loadPage: async (page, signal) => {
      const reading = dispatch(
        fetchPostsApi(page, pageSize, ...toPostsRequest(query, store.getState().auth), signal),
      );
      const isSearchEnded = query.kind === 'everything' && page === 1;
      const loaded = await (isSearchEnded
        ? reading.catch(reportAs('clearSearchCriteriaHandler'))
        : reading);
      const hasAsked = run > 0 && query.kind === 'filtered' && query.withOwn;
      if (hasAsked && page === 1) setLists(run);
      return loaded;
    },
    pageSize,
    select: ({ community }) => community.posts,
    // The last run's questions are there to be read until this one's have come.
    held: 'show',
  });
  const isSearch = query.kind === 'search';
  const people = usePages({
    question: isSearch && run,
    loadPage: (page, signal) =>
      dispatch(getSearchUsersApi(isSearch ? query.text : '', page, pageSize, signal)),
    pageSize,
    select: ({ auth }) => auth.searchedUsers,
  });

  // What other screens ask of the feed.
  const isReloadAsked = useAppSelector(({ community }) => community.reloadPostsFlag);
  const isResetAsked = useAppSelector(({ community }) => community.resetPageIndexFlag);
  const [answered, setAnswered] = useState({ isReloadAsked: false, isResetAsked: false });
  if (answered.isReloadAsked !== isReloadAsked || answered.isResetAsked !== isResetAsked) {
    setAnswered({ isReloadAsked, isResetAsked });
    if (isReloadAsked || isResetAsked) setBoxText({ text: '' });
    // A question was asked, changed or deleted.
    if (isReloadAsked) begin({ kind: 'filtered', withOwn: true });
    // Another part of the app has put a first page of its own into the store: the list goes on there,
    // unless it still waits for the answer to a search.
    else if (isResetAsked) {
      (posts.data ? goOnWith : begin)({ kind: 'filtered', withOwn: !isFilterApplied });
    }
  }
  useEffect(() => {
    if (isResetAsked) dispatch(updatePageIndexFlagToStore(false));
  }, [dispatch, isResetAsked]);
  useEffect(() => {
    if (!isReloadAsked) return;
    dispatch(updateReloadPostsFlagToStore(false));
    onReload();
  }, [dispatch, isReloadAsked, onReload]);

  const search = (text: string, how: 'text' | 'voice') => {
    if (!text.trim()) return;
    logUserEvent('ravko_pranel_search', null, text, how);
    setBoxText({ text });
    begin({ kind: 'search', text });
    dispatch(resetFilterAppliedFlagToStore());
  };
  const endSearch = () => {
    // A word that was typed and taken back has searched nothing yet.
    if (isSearch) begin({ kind: 'everything' });
  };

  const refresh = () => {
    if (isSearch) people.reload();
    else {
      goOnWith(
        isFeedFiltered(store.getState().auth)
          ? { kind: 'filtered', withOwn: !isFilterApplied }
          : { kind: 'ownCrops' },
      );
    }
    posts.reload();
  };

  /** The farmer has just given her name: she sees it above the question that she had asked. */
  const reloadWithOwn = () => {
    goOnWith({ kind: 'filtered', withOwn: true });
    posts.reload();
  };

  return {
    posts: { ...posts, reload: refresh },
    reloadWithOwn,
    listKey: lists,
    people,
    isSearch,
    /** The search whose results are shown. */
    searchedText: isSearch ? query.text : '',
    searchBox: { asked: boxText, search, endSearch },
  };
}
