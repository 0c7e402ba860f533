/*
 * Adapts CardRail to tiles of a fixed width by adding the gap and a stretching cell.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { CardRail } from '@/components';

/**
 * Counted into the rail's card width: tiles of 160 are placed 172 apart.
 */
const GAP = 12;

interface TileRailProps<Item> {
  items: readonly Item[];
  getId: (item: Item) => string;
  renderTile: (item: Item) => ReactNode;
  tileWidth: number;
  style?: StyleProp<ViewStyle>;
}

/** Tiles of one width side by side, all as high as the highest in sight. */
export function TileRail<Item>({
  items,
  getId,
  renderTile,
  tileWidth,
  style,
}: TileRailProps<Item>) {
  return (
    <CardRail
      items={items}
      getKey={getId}
      cardWidth={tileWidth + GAP}
      renderCard={(item) => <View style={styles.cell}>{renderTile(item)}</View>}
      style={style}
    />
  );
}

/**
 * In a row, children stretch vertically by default, so a tile fills the height of its cell while
 * keeping its own width.
 */
const styles = StyleSheet.create({ cell: { flexGrow: 1, flexDirection: 'row' } });
