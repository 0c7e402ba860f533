import {
  FlashList,
  type FlashListProps,
  type FlashListRef,
  type ListRenderItemInfo,
} from '@shopify/flash-list';
import { useMemo, useState, type ReactElement, type ReactNode, type Ref } from 'react';
import {
  ActivityIndicator,
  RefreshControl,
  StyleSheet,
  Text,
  View,
  type ViewProps,
} from 'react-native';

import { recordErrorHandler } from '@/core/errors';
import { appStrings } from '@/core/strings';
import { appColors, appFonts, deviceDimensions, globalStyles, touchTarget } from '@/core/theme';

import { Touchable } from '../buttons/Touchable';
import { Error } from '../feedback/Error';
import { useFailureText } from '../feedback/useFailureText';
import { Whoops } from '../feedback/Whoops';
import { ZUDActivityIndicator } from '../feedback/ZUDActivityIndicator';
import { RowKey } from './CardPart';
import { RowGuard } from './RowGuard';
import type { NextPage } from './usePages';
import { Below, BelowRow, useRowsBelow } from './rowsBelow';

type OwnedByTheList =
  | 'data'
  | 'CellRendererComponent'
  | 'refreshing'
  | 'onRefresh'
  | 'refreshControl'
  | 'onEndReached'
  | 'ListEmptyComponent'
  | 'ListFooterComponent';

export interface ZUDListProps<Item> extends Omit<FlashListProps<Item>, OwnedByTheList> {
  /** For scrolling. */
  ref?: Ref<FlashListRef<Item>>;
  /** As it is, never a deferred value: the list loses rows when an unfinished drawing gave it more. */
  data: readonly Item[] | null | undefined;

  // What `useRead` and `usePages` tell of the rows: spread their result.
  isLoading?: boolean;
  hasFailed?: boolean;
  /** Tries again after a failure, and when the list is pulled down. */
  reload?: () => void;
  next?: NextPage;
  beginnings?: number;
  beginAgain?: unknown;
  change?: unknown;

  emptyText?: string;
  /** In place of the usual picture and `emptyText`. */
  emptyView?: ReactElement | null;
  errorText?: string;
  /**
   * What stands between this row, counted from 0, and the next, such as a promotion. The list draws it
   * by itself, so neither waits for the other; `renderItem`'s `index` counts it too.
   */
  renderBelow?: (row: number) => ReactNode;
  /** Stands below the last row. */
  footer?: ReactElement;
}

/**
 * The list of the app, upright or `horizontal`. It shows that it is loading, empty or has failed,
 * asks for further pages as the reader gets there, offers a failed one again, and is pulled to
 * refresh. An item that can't be drawn costs its own row. Rows should be memoised components.
 */
export function ZUDList<Item>({
  ref,
  data,
  isLoading = false,
  hasFailed = false,
  reload,
  next,
  beginnings = 0,
  beginAgain: _beginAgain,
  change: _change,
  emptyText,
  emptyView,
  errorText,
  footer,
  keyExtractor = getItemKey,
  renderItem,
  renderBelow,
  ...list
}: ZUDListProps<Item>) {
  const items = useMemo(() => data?.filter((item) => item !== null && item !== undefined), [data]);
  const rows = useRowsBelow(items, renderBelow);
  // Rows are drawn again when the owner gives another way to draw them.
  const renderRow = useMemo(
    () =>
      renderItem &&
      ((info: ListRenderItemInfo<Item>) => (
        <RowGuard
          item={info.item}
          render={() =>
            info.item instanceof Below ? (
              <BelowRow key={info.item.row} place={info.item}>
                {renderBelow?.(info.item.row)}
              </BelowRow>
            ) : (
              <RowKey value={keyExtractor(info.item, info.index)}>{renderItem(info)}</RowKey>
            )
          }
        />
      )),
    [renderItem, renderBelow, keyExtractor],
  );
  const isEmpty = !rows?.length;
  // The list stays at the row that was in front, wherever new rows have it. At its top she is to see
  // what comes in there, and what takes the place of an emptied list, such as another filter, is to be
  // read from its beginning: then its rows get new keys, so that none is known.
  const [isScrolled, setIsScrolled] = useState(false);
  const first = isEmpty ? undefined : keyExtractor(rows[0]!, 0);
  const [filling, setFilling] = useState({ first, count: 0 });
  if (filling.first !== first) {
    const isNew = !isScrolled || isEmpty || filling.first === undefined;
    setFilling({ first, count: filling.count + Number(isNew) });
  }
  // A new list stands at its top. One that is there already stays, and its header with it.
  const [begun, setBegun] = useState({ beginnings, lists: 0 });
  if (begun.beginnings !== beginnings) {
    setBegun({ beginnings, lists: begun.lists + Number(isScrolled) });
    setIsScrolled(false);
  }
  const isRail = !!list.horizontal;

  const getState = () => {
    if (isLoading) return <ZUDActivityIndicator iconSize="large" />;
    if (hasFailed && isRail) return <TryAgain text={errorText} onPress={reload} />;
    if (hasFailed) return <Error errorMsg={errorText} tryAgainHandler={reload} />;
    if (emptyView !== undefined) return emptyView;
    if (!isRail) return <Whoops title={emptyText} />;
    return <Text style={[globalStyles.defaultText, styles.railText]}>{emptyText}</Text>;
  };
  const state = isEmpty ? getState() : null;
  // A rail is as high as its cards, so without one it gives its state a place of its own.
  if (isRail && isEmpty) return <View style={styles.railState}>{state}</View>;

  return (
    <>
      {hasFailed && !isEmpty && <TryAgain text={errorText} onPress={reload} />}
      <FlashList<Item>
        key={begun.lists}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        onEndReachedThreshold={1}
        showsHorizontalScrollIndicator={false}
        {...list}
        ref={ref}
        CellRendererComponent={Cell}
        data={rows}
        renderItem={renderRow}
        keyExtractor={(item, index) =>
          `${filling.count} ${item instanceof Below ? `below ${item.row}` : keyExtractor(item, index)}`
        }
        getItemType={getRowType}
        onEndReached={next?.load}
        onScroll={(event) => {
          setIsScrolled(event.nativeEvent.contentOffset.y > 0);
          list.onScroll?.(event);
        }}
        refreshControl={
          reload && !isRail ? (
            <RefreshControl
              refreshing={isLoading && !isEmpty}
              onRefresh={reload}
              colors={[appColors.sfPrimaryColor]}
              tintColor={appColors.sfPrimaryColor}
            />
          ) : undefined
        }
        ListEmptyComponent={state && <View style={styles.state}>{state}</View>}
        ListFooterComponent={
          <>
            {!isEmpty && next?.isLoading && (
              <View style={styles.notice}>
                <ActivityIndicator color={appColors.sfPrimaryColor} />
              </View>
            )}
            {!isEmpty && next?.hasFailed && <TryAgain text={errorText} onPress={next.retry} />}
            {footer}
          </>
        }
      />
    </>
  );
}

/**
 * Holds a row. The last one can tell its size when the list has counted it out already, but not yet taken it
 * away: the list throws then, which would end the app.
 */
const Cell = ({ onLayout, ...view }: ViewProps & { ref?: Ref<View> }) => (
  <View
    {...view}
    onLayout={(event) => {
      try {
        onLayout?.(event);
      } catch (error) {
        // A row that goes needs no place. Anything else is to be known.
        recordErrorHandler(error, 'ZUDList');
      }
    }}
  />
);

/** A failure beside rows that are there. */
function TryAgain({ text, onPress }: { text?: string; onPress?: () => void }) {
  const usualText = useFailureText();
  return (
    <View style={styles.notice} accessibilityLiveRegion="polite">
      <Text style={[globalStyles.defaultText, styles.failure]}>{text ?? usualText}</Text>
      {onPress && (
        <Touchable
          style={styles.again}
          onPress={onPress}
          testID="tryagain"
          accessibilityLabel={appStrings.tryagain}
        >
          <Text style={[globalStyles.defaultText, styles.againText]}>{appStrings.tryagain}</Text>
        </Touchable>
      )}
    </View>
  );
}

/** Views are used again for their like. */
const getRowType = (item: unknown) => (item instanceof Below ? 'below' : 'item');

function getItemKey(item: unknown, index: number): string {
  const id = (item as { id?: string | number } | null)?.id;
  return String(id ?? '') || String(index);
}

const styles = StyleSheet.create({
  // Loading, empty and failed stand in the same place, so one follows the other without a jump.
  state: { minHeight: deviceDimensions.deviceHeight / 2, justifyContent: 'center' },
  railState: { minHeight: 120, justifyContent: 'center' },
  railText: { paddingHorizontal: 15, textAlign: 'center', color: appColors.nevada },
  notice: {
    minHeight: 60,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    justifyContent: 'center',
    paddingHorizontal: 15,
  },
  failure: { flexShrink: 1, color: appColors.nevada },
  again: { minHeight: touchTarget, justifyContent: 'center', paddingHorizontal: 12 },
  againText: { fontFamily: appFonts.mediumFont, color: appColors.sfPrimaryColor },
});
