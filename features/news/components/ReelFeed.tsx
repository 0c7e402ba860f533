/*
 * Shows the feed as a vertical list in which one entry fills the height of the page, and picks the
 * card for each kind of entry. useReels brings the entries page by page, and useLinkedReel reads
 * the one that a link has opened. The list reports which page is in sight; that id is kept as
 * viewableItem and handed to the cards, which start and stop by comparing it with their own. Likes
 * and open comments are dispatched to the store and come back to the cards with the entries.
 */
import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useState, type ReactNode } from 'react';
import { ActivityIndicator, FlatList, StyleSheet, Text, View, type ViewToken } from 'react-native';

import { ErrorBoundary, usePages, useRetryOnline, ZUDButton } from '@/components';
import { logUserEvent } from '@/core/analytics';
import { apiEndpoints } from '@/core/endpoints';
import { recordErrorHandler } from '@/core/errors';
import { useAppDispatch } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';

import { showHideComments } from '../actionTypes';
import { likeReel, useGetRavkoByteByMediaIdQuery, useGetRavkoBytesMutation } from '../api';
import { canBeDrawn, getFeed, isReel } from '../selectors';
import type { HeldEntry } from '../types';
import { NewsCard } from './NewsCard';
import { ProductAd } from './ProductAd';
import { ProductsCarousel } from './ProductsCarousel';
import { ReelCard } from './ReelCard';

/**
 * Used both for the request and for usePages. The two must agree, or a full page could be taken
 * for a short one.
 */
const PAGE_SIZE = 10;
/**
 * An entry is as high as the list, so at most one at a time can show 90 percent of itself. Halfway
 * through a swipe there is none.
 */
const viewabilityConfig = { itemVisiblePercentThreshold: 90 };

/** Reads what the service knows of a linked video; its reply takes the place of the stand-in. */
function useLinkedReel(linkedId: string | undefined): boolean {
  // A hook can't be called conditionally, so without a linkedId the query is skipped instead.
  const { isLoading, error, refetch } = useGetRavkoByteByMediaIdQuery(
    { mediaId: linkedId },
    { skip: !linkedId },
  );
  useRetryOnline(!!error, () => void refetch());
  // Recorded in an effect that hangs on the error, so one failure is noted once and not at each
  // render.
  useEffect(() => {
    if (!error) return;
    const call = `${apiEndpoints.getRavkoByteByMediaIdUrl} | mediaId: ${linkedId}`;
    recordErrorHandler(error, `getRavkoBytesByMediaID | API: ${call}`);
  }, [error, linkedId]);
  return isLoading;
}

function useReels() {
  const [getRavkoBytes] = useGetRavkoBytesMutation();
  const fetchRavkoBytes = async (pageNum: number) => {
    try {
      // unwrap makes a failed request throw, so that it reaches the catch.
      return (await getRavkoBytes({ pageNum, pageSize: PAGE_SIZE }).unwrap()) as HeldEntry[];
    } catch (error) {
      const address = `${apiEndpoints.getRavkoBytesUrl}?&pageNum=${pageNum}&pageSize=${PAGE_SIZE}`;
      recordErrorHandler(error, `ravkoBytesFetchAPI | API: ${address}`);
      // Thrown again after it is recorded; otherwise the page would resolve with nothing and the
      // list could not offer to try again.
      throw error;
    }
  };
  return usePages<HeldEntry>({
    question: 'reels',
    loadPage: fetchRavkoBytes,
    pageSize: PAGE_SIZE,
    quiet: true,
    select: getFeed,
    // There at once, and asked for again at each visit: new ones join them.
    held: 'show',
  });
}

/** Likes and comments of the cards. */
function useReactions() {
  const dispatch = useAppDispatch();
  // Both callbacks keep their identity while dispatch does, so they don't defeat the memo of
  // ReelCard. This one also returns what dispatch gives, so the card can wait for the outcome of a
  // like.
  const onLikePress = useCallback(
    ({ id, isLiked }: { id: string; isLiked: boolean }) => dispatch(likeReel(id, isLiked)),
    [dispatch],
  );
  const onCommentPress = useCallback(
    (change: { id: string; showComments: boolean }) => void dispatch(showHideComments(change)),
    [dispatch],
  );
  return { onLikePress, onCommentPress };
}

/** The short videos, one to a page; `linkedId` is the one that a link has opened. */
export function ReelFeed({ linkedId }: { linkedId?: string }) {
  const isFocused = useIsFocused();
  const isFetchingLinked = useLinkedReel(linkedId);
  // The name held stands for everything that has come, while the list below works with data, the
  // entries that can be drawn. Indexes such as currentIndex count in data.
  const { data: held, isLoading, reload, next } = useReels();
  // Left out only here: the pages are counted with all that has come.
  const data = useMemo(() => held?.filter(canBeDrawn), [held]);
  const { onLikePress, onCommentPress } = useReactions();
  // Zero until the page has been laid out, and the list waits for it. Paging and getItemLayout
  // both rest on this number: at a height of 700 the third entry begins at 1400.
  const [height, setHeight] = useState(0);
  /** The id of the page that is in sight. */
  const [viewableItem, setViewableItem] = useState('');

  // The empty dependency list holds because nothing is read from the render: the entry comes with
  // the event, and setViewableItem stays the same. Anything else used here would keep its first
  // value.
  const onViewableItemsChanged = useCallback(
    ({ viewableItems }: { viewableItems: ViewToken<HeldEntry>[] }) => {
      const entry = viewableItems[0]?.item;
      // Between two pages nothing is visible enough. The last id is kept then, so the card being
      // left plays until another has taken its place.
      if (!entry) return;
      // Ids are turned into strings here, in _id and in the keys, since the cards compare them
      // with ===.
      setViewableItem(String(entry.id));
      const title = 'title' in entry ? entry.title : '';
      logUserEvent('ravko_bytes_reel', entry.id, title ?? '', 'view');
    },
    [],
  );

  // It is -1 until a page has been reported, or if that entry is no longer in the list. The check
  // for isNext rules this out, because -1 + 1 would make the first card the next one. With the
  // page in sight at 4, the card at 5 loads ahead.
  const currentIndex = data?.findIndex(({ id }) => String(id) === viewableItem) ?? -1;
  const renderEntry = (entry: HeldEntry, index: number): ReactNode => {
    // Spread after the entry in the cards below, so the feed's height and viewableItem win over
    // fields of the same name.
    const shared = { height, viewableItem };
    if (isReel(entry)) {
      // Takes the first size that is there, in the order high, default, medium. With none of them
      // the address is undefined and the card gets no picture.
      const { high, default: usual, medium } = entry.thumbnail;
      return (
        <ReelCard
          {...shared}
          _id={String(entry.id)}
          videoId={entry.contentProps.contentId}
          pictureUrl={(high ?? usual ?? medium)?.url}
          title={entry.title}
          liked={entry.isLiked}
          likesCount={entry.activityStats.likes}
          showComments={entry.showComments}
          index={index}
          isNext={currentIndex >= 0 && index === currentIndex + 1}
          isFocused={isFocused}
          isFetching={isFetchingLinked && entry.id === linkedId}
          onLikePress={onLikePress}
          onCommentPress={onCommentPress}
        />
      );
    }
    if (entry.type === 'news') return <NewsCard {...entry} {...shared} />;
    if (entry.type === 'product-ad') return <ProductAd {...entry} {...shared} showImageBg />;
    if (entry.type === 'products-collection-ad') {
      return <ProductsCarousel {...entry} {...shared} _id={String(entry.id)} />;
    }
    // An entry of any other type leaves its page empty.
    return null;
  };

  // Entries already held are shown even if a later request fails; that failure appears in the
  // footer. With nothing to draw and nothing loading, the farmer gets the button to try again,
  // whether the request failed or brought no entries.
  if (!data?.length) {
    return isLoading ? <Waiting /> : <Failure onTryAgain={reload} />;
  }
  // The outer view is there from the start, because its layout gives the height the list waits
  // for. With a windowSize of 3 about one page on either side stays mounted, so a card further off
  // can lose what it holds in its own state.
  return (
    <View style={styles.page} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      {height > 0 && (
        <FlatList
          data={data}
          extraData={[viewableItem, isFocused, isFetchingLinked]}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item, index }) => (
            <View style={[styles.entry, { height }]}>
              <ErrorBoundary errorTitle={appStrings.errorboundaryravkoreels}>
                {renderEntry(item, index)}
              </ErrorBoundary>
            </View>
          )}
          getItemLayout={(_items, index) => ({ length: height, offset: height * index, index })}
          pagingEnabled
          disableIntervalMomentum
          decelerationRate={0.9}
          showsVerticalScrollIndicator={false}
          initialNumToRender={2}
          maxToRenderPerBatch={1}
          windowSize={3}
          viewabilityConfig={viewabilityConfig}
          onViewableItemsChanged={onViewableItemsChanged}
          // Soon enough for a slow network to have the next ones ready.
          onEndReachedThreshold={3}
          onEndReached={next.load}
          ListFooterComponent={
            next.hasFailed ? (
              <View style={{ height }}>
                <Failure onTryAgain={next.retry} />
              </View>
            ) : next.isLoading ? (
              <View style={styles.more}>
                <Waiting />
              </View>
            ) : null
          }
          testID="reels"
        />
      )}
    </View>
  );
}

const Waiting = () => (
  <View style={styles.middle}>
    <ActivityIndicator size="large" color={appColors.white} />
  </View>
);

/**
 * Stands for the whole feed or for its next page. In the footer it is wrapped in a view of full
 * height, so it gets a page of its own to swipe to.
 */
const Failure = ({ onTryAgain }: { onTryAgain: () => void }) => (
  <View style={styles.middle}>
    <Text style={[globalStyles.defaultText, styles.failure]}>
      {appStrings.errorboundaryinappnotification}
    </Text>
    <ZUDButton
      id="tryagain"
      title={appStrings.tryagain}
      disableLeafCurve
      buttonColor={appColors.sfSecondaryColor}
      onSelect={onTryAgain}
    />
  </View>
);

/**
 * An entry cuts off what reaches beyond it, so a card can't draw over its neighbour. The middle
 * style fills its parent, which is why the footer gives its wrappers a height.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  entry: { overflow: 'hidden' },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 10, padding: 20 },
  failure: { color: appColors.white, textAlign: 'center' },
  more: { height: 100 },
});
