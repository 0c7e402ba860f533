/*
 * Shows the forum feed under a search box, shortcuts and a filter button. `useFeed` supplies the
 * rows, the search box and the switch between feed and search; during a search the results replace
 * the whole list, with its crop chips, videos and promotions. `usePostCard` gives the tiles their
 * handlers and drives the report dialog through its `feedback` half. Flags in the store let other
 * code show the list as loading or ask it to scroll back to its start.
 */
import { useFocusEffect } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { floatingButtonRoom, IconButton, useRead, ZUDList, ZUDScreen } from '@/components';
import { navigate } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors } from '@/core/theme';
import { drawFirstInsert } from '@/core/utils';
import {
  FellowFarmerSection,
  fetchFellowFarmersApi,
  UpdateNameModal,
  useFarmerTypes,
} from '@/features/account';
import { fetchRPPromotionalBannerApi, useRowPromotions } from '@/features/shop';
import { hardwareBack } from '@/platform/hardwareBack';

import { updatePostsScrollToTopFlagToStore } from '../actions/flags';
import { AskButton } from '../components/AskButton';
import { CommunityTile } from '../components/CommunityTile';
import { CropChips } from '../components/CropChips';
import { FeedSearch } from '../components/FeedSearch';
import { FeedShortcuts } from '../components/FeedShortcuts';
import { FilterSheet } from '../components/FilterSheet';
import { ReportFeedbackModal } from '../components/ReportFeedbackModal';
import { SearchResults } from '../components/SearchResults';
import { ShortVideos } from '../components/ShortVideos';
import { useFeed } from '../hooks/useFeed';
import { useFeedFilter } from '../hooks/useFeedFilter';
import { usePostCard } from '../hooks/usePostCard';
import { usePrompts } from '../hooks/usePrompts';
import type { PostData } from '../types';

/**
 * Drawn once when the module loads, so each mount and rerender hands the same value to
 * `useRowPromotions`.
 */
const firstInsert = drawFirstInsert();

/**
 * The `true` follows React Native's convention for a back press that has been dealt with, so
 * nothing further happens to it.
 */
const goHome = () => {
  navigate('HomeTab', { screen: 'Home' });
  return true;
};

/** The forum's questions, newest first, with their search and their filter. */
export default function Community() {
  const dispatch = useAppDispatch();
  const language = useAppSelector(({ auth }) => auth.selectedLanguage);
  // One of three reasons for the list to show itself as loading, beside the feed's own reading and
  // a filter that is being applied.
  const isRefreshShown = useAppSelector(({ community }) => community.postsRefreshFlag);
  const prompts = usePrompts();
  const feed = useFeed(prompts.ask);
  const filter = useFeedFilter();
  const { card, feedback } = usePostCard('RavkoPranel');
  /** The button would lie over the menu's lower entry. */
  const [isMenuShown, setIsMenuShown] = useState(false);
  const renderPromotion = useRowPromotions(firstInsert, 'ravkoPranelHomeBanners');
  // The count is withheld during a search because the feed list isn't mounted then. A request to
  // scroll would otherwise be ticked off with no list to move; so it waits in the store until the
  // search ends.
  const list = useScrollToTop(feed.isSearch ? undefined : feed.posts.data?.length);

  // Bound to focus, not to mounting: the screen stays mounted under others, and their back presses
  // mustn't lead home. The empty dependency list keeps the callback the same, so rerenders don't
  // subscribe anew.
  useFocusEffect(useCallback(() => hardwareBack.subscribe(goHome), []));
  useRead('fellow farmers', () => dispatch(fetchFellowFarmersApi()));
  // Read under the language, so that another language asks for its own banners.
  useRead(language, (signal) => dispatch(fetchRPPromotionalBannerApi(signal)));

  return (
    <ZUDScreen errorTitle={appStrings.errorboundaryrpposts}>
      <View style={styles.searchRow}>
        <View style={styles.search}>
          <FeedSearch {...feed.searchBox} />
        </View>
        <IconButton
          icon={{ name: 'tune' }}
          label="applyFilter"
          testID="applyFilter"
          size={22}
          color={appColors.sfPrimaryColor}
          onPress={filter.toggleSheet}
          style={styles.filter}
        />
      </View>
      <FeedShortcuts />
      {feed.isSearch ? (
        <SearchResults {...feed} onPostClick={card.onPostClick} />
      ) : (
        <ZUDList
          {...feed.posts}
          key={feed.listKey}
          ref={list}
          isLoading={feed.posts.isLoading || filter.isApplying || isRefreshShown}
          emptyText={appStrings.nopostsfound}
          ListHeaderComponent={
            <>
              <CropChips {...filter.chips} />
              <ShortVideos />
            </>
          }
          ListHeaderComponentStyle={styles.head}
          renderItem={({ item }) => (
            <View style={styles.row}>
              <CommunityTile {...card} postData={item} onMenuShown={setIsMenuShown} />
            </View>
          )}
          renderBelow={(row) =>
            row === FELLOW_FARMERS_ROW ? (
              <>
                <FellowFarmers />
                {renderPromotion(row)}
              </>
            ) : (
              renderPromotion(row)
            )
          }
          footer={<View style={styles.underAskButton} />}
        />
      )}
      {!feed.isSearch && !isMenuShown && <AskButton />}
      <FilterSheet {...filter.sheet} />
      <UpdateNameModal
        {...prompts.nameSheet}
        reloadPostsAfterSave={feed.reloadWithOwn}
        updatedFrom="ravkoPranel"
      />
      {feedback.showFeedbackModal && <ReportFeedbackModal {...feedback} />}
    </ZUDScreen>
  );
}

/** Other screens ask the feed to show its beginning. It does so while it is short. */
function useScrollToTop(count: number | undefined) {
  const dispatch = useAppDispatch();
  const list = useRef<FlashListRef<PostData>>(null);
  const isAsked = useAppSelector(({ community }) => community.postsScrollFlag);
  // With the flag set, 10 rows or fewer let it scroll. With 25 rows this is false and the flag
  // stays set until the list is short again. An empty list counts as short; an undefined count
  // doesn't.
  const canScroll = isAsked && count !== undefined && count <= 10;
  useEffect(() => {
    if (!canScroll) return;
    list.current?.scrollToOffset({ offset: 0, animated: true });
    // Taking the flag back makes `canScroll` false again, so one request gives one scroll. Left
    // set, it would pull the list up once more whenever the feed shrank to ten rows.
    dispatch(updatePostsScrollToTopFlagToStore(false));
  }, [canScroll, dispatch]);
  return list;
}

/** The suggestions to follow stand behind the seventh question. */
const FELLOW_FARMERS_ROW = 6;

function FellowFarmers() {
  const farmers = useAppSelector(({ auth }) => auth.fellowFarmersData);
  const types = useFarmerTypes();
  // Stands after the hooks, which have to run in the same order on every render.
  if (!farmers.length) return null;
  return (
    <View style={styles.row}>
      <FellowFarmerSection fellowFarmers={farmers} defaultFarmerTypes={types} />
    </View>
  );
}

/**
 * `underAskButton` is empty space below the last question, so that it can be scrolled clear of the
 * floating button.
 */
const styles = StyleSheet.create({
  searchRow: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 10,
    paddingHorizontal: 15,
    backgroundColor: appColors.sfPrimaryColor,
  },
  search: { flex: 1, marginRight: 10 },
  filter: { borderRadius: 22, backgroundColor: appColors.white },
  head: { paddingBottom: 10 },
  row: { paddingBottom: 10 },
  underAskButton: { height: floatingButtonRoom },
});
