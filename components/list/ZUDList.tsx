import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { useImperativeHandle, useRef, type ReactElement, type Ref } from 'react';
import { ActivityIndicator, RefreshControl, StyleSheet, Text, View } from 'react-native';

import { appStrings } from '@/core/strings';
import { appColors, appFonts, deviceDimensions, globalStyles, touchTarget } from '@/core/theme';

import { Touchable } from '../buttons/Touchable';
import { Error } from '../feedback/Error';
import { Whoops } from '../feedback/Whoops';
import { ZUDActivityIndicator } from '../feedback/ZUDActivityIndicator';
import { usePaging, type LoadPage } from './usePaging';

export interface ZUDListRef<Item> {
  /** Starts again from page 1; the rows stay until the new ones are there. */
  reload: () => Promise<void>;
  /** For scrolling. */
  list: FlashListRef<Item> | null;
}

type OwnedByTheList =
  | 'data'
  | 'horizontal'
  | 'refreshing'
  | 'onRefresh'
  | 'refreshControl'
  | 'onEndReached'
  | 'ListEmptyComponent'
  | 'ListFooterComponent';

export interface ZUDListProps<Item> extends Omit<FlashListProps<Item>, OwnedByTheList> {
  ref?: Ref<ZUDListRef<Item>>;
  data: readonly Item[] | null | undefined;
  /** Without it the list shows what it is given and `isLoading` and `hasFailed` tell the rest. */
  loadPage?: LoadPage;
  /** A further page is asked for while every page so far was full. Without it there is only one. */
  pageSize?: number;
  /** Number of records among the rows, where other things stand between them. */
  recordCount?: number;
  /** Where the size of a page doesn't tell: whether more follows. */
  hasNextPage?: boolean;
  /** Search text, filter or language: the list starts again from page 1 when it changes. */
  query?: string | number;
  /** False where the first page is already there or somebody else loads it. */
  loadsAtMount?: boolean;
  isLoading?: boolean;
  hasFailed?: boolean;
  /** For lists without `loadPage`. */
  onTryAgain?: () => void;
  emptyText?: string;
  /** In place of the usual picture and `emptyText`. */
  emptyView?: ReactElement;
  errorText?: string;
  /** Stands below the last row. */
  footer?: ReactElement;
}

/**
 * The list of the app. It shows that it is loading, empty or has failed, asks for further pages as
 * the reader gets there, offers a failed one again, and is pulled to refresh. Rows should be
 * memoised components.
 */
export function ZUDList<Item>({
  ref,
  data,
  loadPage,
  pageSize,
  recordCount,
  hasNextPage,
  query,
  loadsAtMount = true,
  isLoading = false,
  hasFailed = false,
  onTryAgain,
  emptyText,
  emptyView,
  errorText,
  footer,
  keyExtractor = getItemKey,
  ...list
}: ZUDListProps<Item>) {
  const count = recordCount ?? data?.length ?? 0;
  const paging = usePaging({
    loadPage,
    loadsAtMount,
    query,
    canHaveNextPage: (pagesLoaded) =>
      count > 0 && (hasNextPage ?? (!!pageSize && count >= pagesLoaded * pageSize)),
  });
  const flashList = useRef<FlashListRef<Item>>(null);
  const { reload } = paging;
  useImperativeHandle(
    ref,
    () => ({
      reload,
      get list() {
        return flashList.current;
      },
    }),
    [reload],
  );

  const rows = paging.isOutdated ? none : (data ?? none);
  const renderState = () => {
    if (isLoading || paging.loading) return <ZUDActivityIndicator iconSize="large" />;
    if (hasFailed || paging.failed) {
      return <Error errorMsg={errorText} tryAgainHandler={loadPage ? reload : onTryAgain} />;
    }
    return emptyView ?? <Whoops title={emptyText} />;
  };

  return (
    <FlashList<Item>
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      onEndReachedThreshold={1}
      {...list}
      ref={flashList}
      data={rows as Item[]}
      keyExtractor={keyExtractor}
      onEndReached={paging.loadNext}
      refreshControl={
        loadPage && (
          <RefreshControl
            refreshing={paging.loading === 'refresh'}
            onRefresh={paging.refresh}
            colors={[appColors.sfPrimaryColor]}
            tintColor={appColors.sfPrimaryColor}
          />
        )
      }
      ListEmptyComponent={<View style={styles.state}>{renderState()}</View>}
      ListFooterComponent={
        <>
          {rows.length > 0 && paging.loading === 'next' && (
            <View style={styles.footer}>
              <ActivityIndicator color={appColors.sfPrimaryColor} />
            </View>
          )}
          {rows.length > 0 && paging.failed === 'next' && (
            <NextPageFailed text={errorText} onTryAgain={paging.retryNext} />
          )}
          {footer}
        </>
      }
    />
  );
}

function NextPageFailed({ text, onTryAgain }: { text?: string; onTryAgain: () => void }) {
  return (
    <View style={styles.footer} accessibilityLiveRegion="polite">
      <Text style={[globalStyles.defaultText, styles.failure]}>
        {text ?? appStrings.somethingwentwrong}
      </Text>
      <Touchable
        style={styles.again}
        onPress={onTryAgain}
        testID="tryagain"
        accessibilityLabel={appStrings.tryagain}
      >
        <Text style={[globalStyles.defaultText, styles.againText]}>{appStrings.tryagain}</Text>
      </Touchable>
    </View>
  );
}

const none: readonly never[] = [];

function getItemKey(item: unknown, index: number): string {
  const id = (item as { id?: string | number } | null)?.id;
  return id === undefined ? String(index) : String(id);
}

const styles = StyleSheet.create({
  // Loading, empty and failed stand in the same place, so one follows the other without a jump.
  state: { minHeight: deviceDimensions.deviceHeight / 2, justifyContent: 'center' },
  footer: {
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
