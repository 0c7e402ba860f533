/*
 * Draws a titled grid with the first items of a list and, on demand, a bottom sheet with the whole
 * list. Both draw through the caller's renderTile; the sheet adds a close callback, with which a
 * tile can dismiss it before acting. The network, the number of items and the caller's failure
 * together decide between grid, error and nothing at all. Item ids serve as keys, so they must be
 * unique in the list.
 */
import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { BottomSheet, Error, IconButton, RowGuard } from '@/components';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';

import { tryAgainHandler } from '../tryAgainHandler';
import { RailHeader } from './ProductRail';

interface EntryGridProps<Item> {
  title: string;
  sheetTitle: string;
  items: readonly Item[];
  /** How many stand in the grid; the sheet has all. */
  count: number;
  hideViewAll: boolean;
  /** Stands in place of the grid. */
  failure?: ReactNode;
  onViewAll: () => void;
  /** Draws one tile; `close` is there in the sheet only. */
  renderTile: (item: Item, close?: () => void) => ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The first brands or categories in three columns, and a sheet with all of them. */
export function EntryGrid<Item extends { id: string }>({
  title,
  sheetTitle,
  items,
  count,
  hideViewAll,
  failure,
  onViewAll,
  renderTile,
  style,
}: EntryGridProps<Item>) {
  const dispatch = useAppDispatch();
  const isOnline = useAppSelector(({ auth }) => auth.isConnectedToNetwork);
  // The sheet is mounted only while this is true, so a long list costs nothing until it is opened.
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  // With a count of 9, a list of 9 offers no sheet and a list of 10 does.
  const hasMore = isOnline && items.length > count && !hideViewAll;

  const renderTiles = (shown: readonly Item[], closeSheet?: () => void) =>
    shown.map((item) => (
      <RowGuard key={item.id} item={item} render={() => renderTile(item, closeSheet)} />
    ));
  const renderBody = () => {
    // The order matters: the caller's failure wins even over items that are there, while the
    // offline error shows only when there are none. Items already loaded thus stay visible without
    // a network.
    if (failure) return failure;
    if (!isOnline && !items.length) {
      return <Error tryAgainHandler={() => void tryAgainHandler(dispatch)} />;
    }
    return <View style={styles.grid}>{renderTiles(items.slice(0, count))}</View>;
  };
  // Online with neither items nor failure the section vanishes, header included. This return must
  // stay below the hooks, which have to run in the same order on every render.
  if (isOnline && !items.length && !failure) return null;
  const openSheet = () => {
    onViewAll();
    setIsOpen(true);
  };
  return (
    <View style={[styles.section, style]}>
      <RailHeader title={title} onViewAll={hasMore ? openSheet : undefined} />
      {renderBody()}
      {isOpen && (
        <BottomSheet visible onClose={close} animation="slide" style={styles.sheet}>
          <View style={styles.bar}>
            <Text accessibilityRole="header" style={[globalStyles.titleStyle, styles.barTitle]}>
              {sheetTitle}
            </Text>
            <IconButton
              icon={{ name: 'close' }}
              label={appStrings.close}
              testID="closeViewAll"
              onPress={close}
            />
          </View>
          <ScrollView contentContainerStyle={styles.grid}>{renderTiles(items, close)}</ScrollView>
        </BottomSheet>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingBottom: 10, backgroundColor: appColors.white },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12, paddingHorizontal: 10 },
  sheet: { height: '90%' },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: 12,
    paddingLeft: 15,
    borderBottomWidth: 1,
    borderColor: appColors.borderColor,
  },
  barTitle: { flex: 1 },
});
