/*
 * Draws one tab's ads as a paged list, with promotions below some of them and a single comment
 * sheet for all cards. The caller owns the pages; the list itself keeps only which cards are
 * unfolded.
 */
import { useCallback, useState, type ReactElement } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { floatingButtonRoom, ZUDList, type Pages } from '@/components';
import { useAppSelector } from '@/core/state';
import { drawFirstInsert } from '@/core/utils';
import { promotionsBelow } from '@/features/shop';

import type { AdData, TabContext } from '../types';
import { useAdCallbacks } from '../useAdCallbacks';
import { useCommentSheet } from '../useCommentSheet';
import { AdTile, type OpenAd } from './AdTile';

/**
 * Evaluated once, when the module loads, so a tab keeps its drawn position when its list is
 * mounted again.
 */
const banners: Record<TabContext, { from: string; firstAfter: number }> = {
  ALL_ADS: { from: 'ravkoBazaarAllAdsBanners', firstAfter: drawFirstInsert() },
  SAVED_ADS: { from: 'ravkoBazaarSavedAdsBanners', firstAfter: drawFirstInsert() },
  MY_ADS: { from: 'ravkoBazaarMyAdsBanners', firstAfter: drawFirstInsert() },
};

/**
 * The fallback covers null and undefined only. The loader of all ads and the promotions both read
 * the size here, which keeps them in step.
 */
export const useAdsPageSize = () =>
  useAppSelector(({ auth }) => auth.appSettings.adsPageSize ?? 10);

interface AdListProps {
  context: TabContext;
  pages: Pages<AdData>;
  onAdPress: OpenAd;
  /** Scrolls with the ads. */
  header?: ReactElement;
  emptyText: string;
}

/** The ads of a tab, with promotions between them. */
export function AdList({ context, pages, onAdPress, header, emptyText }: AdListProps) {
  const userId = useAppSelector(({ auth }) => auth.userId) ?? '';
  const pageSize = useAdsPageSize();
  const callbacks = useAdCallbacks(context);
  const comments = useCommentSheet(context);
  // Kept here, because a card that is scrolled away is drawn anew when it comes back.
  const [expanded, setExpanded] = useState<readonly string[]>([]);
  // The updater form needs no dependencies, so the function stays the same between renders and
  // does not defeat the memo of AdTile. With ["a", "b"] open, a press on "a" leaves ["b"].
  const onToggleDetails = useCallback(
    (adId: string) =>
      setExpanded((ids) => (ids.includes(adId) ? ids.filter((id) => id !== adId) : [...ids, adId])),
    [],
  );
  const { from, firstAfter } = banners[context];
  // Unfolding a card changes nothing in the pages, so extraData is what tells the list to draw its
  // rows again. The comment sheet stands outside the list and does not depend on a row staying
  // mounted.
  return (
    <>
      <ZUDList
        {...pages}
        extraData={expanded}
        onEndReachedThreshold={0.8}
        onScrollBeginDrag={Keyboard.dismiss}
        renderItem={({ item }) => (
          <AdTile
            {...callbacks}
            postData={item}
            userId={userId}
            commentContext={context}
            isExpanded={expanded.includes(item.id)}
            onToggleDetails={onToggleDetails}
            onOpenComments={comments.openComments}
            onAdPress={onAdPress}
          />
        )}
        renderBelow={promotionsBelow(firstAfter, pageSize, from)}
        ListHeaderComponent={header}
        footer={<View style={styles.footer} />}
        emptyText={emptyText}
      />
      {comments.element}
    </>
  );
}

const styles = StyleSheet.create({
  // The last ad can be scrolled above the sell button.
  footer: { height: floatingButtonRoom },
});
