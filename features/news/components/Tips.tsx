/*
 * Lists the tips page by page, filtered by language, and opens one in a popup. Pages are fetched
 * into the store and read back from there; a tip from a link is read on its own. The popup shows
 * whichever was pressed, or else the linked one, and its arrows walk through the pages loaded so
 * far.
 */
import { memo, useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CutText, Touchable, usePages, useRead, ZUDImage, ZUDList } from '@/components';
import { logUserEvent } from '@/core/analytics';
import { getDifferenceInDates } from '@/core/dates';
import { startAndForget } from '@/core/requests';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { getSession } from '@/core/state/session';
import { appStrings } from '@/core/strings';
import { appColors, appFonts, globalStyles, isNarrowPhone } from '@/core/theme';
import type { StoreProduct } from '@/features/shop';

import { fetchTipsApi, getTipDataByTipId, updateTivoranViewsApi } from '../actions';
import type { TipsData } from '../types';
import { useLanguageFilter } from '../useLanguageFilter';
import { Age } from './Age';
import { LanguageFilterButton, LanguageModal } from './LanguageModal';
import { TipPopup } from './TipPopup';

interface TipsProps {
  /** Opens this one. */
  tipId?: string | null;
  /**
   * Called after the popup has been closed.
   */
  onProductPress: (product: StoreProduct) => void;
}

export function Tips({ tipId, onProductPress }: TipsProps) {
  const dispatch = useAppDispatch();
  const pageSize = useAppSelector(({ auth }) => auth.appSettings.tipsPageSize);
  const { languages, openSheet, sheet } = useLanguageFilter();
  // The languages are part of the question as well as of the request, so another choice asks for
  // other pages.
  const pages = usePages({
    question: [...languages],
    loadPage: (page, signal) => dispatch(fetchTipsApi(page, pageSize, languages, signal)),
    pageSize,
    select: ({ ravkoOmbrel }) => ravkoOmbrel.tips,
    held: 'show',
  });

  // A missing or empty id becomes false. The token is taken when the read runs, not when the
  // component is drawn.
  const linked = useRead(tipId || false, (signal) =>
    getTipDataByTipId(tipId!, getSession().accessToken, signal),
  );
  /** The one that was pressed last; null after it was closed. Before that the linked one is shown. */
  const [pressed, setPressed] = useState<TipsData | null>();
  // Undefined and null differ here. Opened with a link, the state is undefined and the linked tip
  // shows; closing sets null, and it stays closed though its data is still held.
  const tip = pressed === undefined ? linked.data : pressed;

  // Used by rows and arrows alike. It depends on dispatch alone, so it stays the same between
  // renders and the memoised rows needn't be drawn again.
  const open = useCallback(
    (next: TipsData, action: 'view' | 'previous' | 'next') => {
      logUserEvent('tivoran_tips', next.id, next.title, action);
      setPressed(next);
      // Not waited for: the popup opens whether or not the view could be counted.
      startAndForget(dispatch(updateTivoranViewsApi(next.id, 'tips')));
    },
    [dispatch],
  );
  const onTipPress = useCallback((next: TipsData) => open(next, 'view'), [open]);

  // It is -1 when no tip is open, nothing is loaded, or a linked tip isn't in the loaded pages.
  const place = pages.data?.findIndex((other) => other.id === tip?.id) ?? -1;
  const previous = place > 0 ? pages.data?.[place - 1] : undefined;
  // Without the check a place of -1 would give -1 + 1 = 0 and offer the first tip as the next one.
  // At the last of three, place 2, index 3 is undefined and the arrow goes.
  const next = place >= 0 ? pages.data?.[place + 1] : undefined;

  return (
    <View style={styles.page}>
      <LanguageFilterButton onPress={openSheet} disabled={!pages.data && pages.isLoading} />
      <ZUDList
        {...pages}
        renderItem={({ item }) => <TipRow tip={item} onPress={onTipPress} />}
        emptyText={appStrings.notipsfound}
      />
      <LanguageModal {...sheet} />
      {!!tip && (
        <TipPopup
          tip={tip}
          onClose={() => setPressed(null)}
          onProductPress={(product) => {
            // Null, not undefined, or a linked tip would come up again.
            setPressed(null);
            onProductPress(product);
          }}
          onPreviousTipPress={previous && (() => open(previous, 'previous'))}
          onNextTipPress={next && (() => open(next, 'next'))}
        />
      )}
    </View>
  );
}

/**
 * Only the first picture is shown; a tip without any gives the whole row to its text. The memo
 * holds as long as the tip object and onPress stay the same.
 */
const TipRow = memo(function TipRow({
  tip,
  onPress,
}: {
  tip: TipsData;
  onPress: (tip: TipsData) => void;
}) {
  return (
    <Touchable onPress={() => onPress(tip)} testID="tipItem" style={styles.row}>
      {tip.imageUrls.length > 0 && (
        <ZUDImage imageUrl={tip.imageUrls[0]} resizeMode="cover" imageStyle={styles.picture} />
      )}
      <View style={styles.text}>
        <CutText numberOfLines={2} style={[globalStyles.defaultText, styles.title]}>
          {tip.title}
        </CutText>
        <Age>{getDifferenceInDates(tip.createdOn)}</Age>
        <CutText numberOfLines={2} style={[globalStyles.defaultText, styles.description]}>
          {tip.description}
        </CutText>
      </View>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 15,
    borderBottomWidth: 1,
    borderBottomColor: appColors.borderColor,
    backgroundColor: appColors.white,
  },
  picture: {
    ...(isNarrowPhone ? { width: 110, height: 70 } : { width: 120, height: 80 }),
    borderRadius: 8,
    backgroundColor: appColors.solitude1,
  },
  text: { flex: 1, gap: 4 },
  title: { fontFamily: appFonts.mediumFont },
  description: { color: appColors.nevada },
});
