import { useDeferredValue, useMemo, useState, type ReactNode } from 'react';
import { View, type LayoutChangeEvent } from 'react-native';

/** Stands among the items of a list for what is drawn below one of them. */
export class Below {
  constructor(
    readonly row: number,
    /** By row, as each was last in sight. The list keeps them when its items change. */
    private readonly heights: Map<number, number>,
  ) {}

  get height() {
    return this.heights.get(this.row);
  }

  readonly keepHeight = ({ nativeEvent }: LayoutChangeEvent) => {
    this.heights.set(this.row, nativeEvent.layout.height);
  };
}

/**
 * Draws it after the rows around it, without holding up a moving finger. Who scrolls back to it finds
 * its place kept free meanwhile.
 */
export function BelowRow({ place, children }: { place: Below; children: ReactNode }) {
  const drawn = useDeferredValue(children, null);
  return (
    <View style={drawn === null && { minHeight: place.height }} onLayout={place.keepHeight}>
      {drawn}
    </View>
  );
}

/** Weaves what `renderBelow` draws into the items, as rows of their own. */
export function useRowsBelow<Item>(
  items: readonly Item[] | undefined,
  renderBelow: ((row: number) => ReactNode) | undefined,
): readonly Item[] | undefined {
  const [heights] = useState(() => new Map<number, number>());
  // Compared by the places: the owner makes a new function whenever it is drawn.
  const places = renderBelow
    ? items?.flatMap((_, row) => (renderBelow(row) ? [row] : [])).join()
    : undefined;
  return useMemo(() => {
    if (!places) return items;
    const below = places.split(',').map(Number);
    const rows: unknown[] | undefined = items?.flatMap((item, row) =>
      below.includes(row) ? [item, new Below(row, heights)] : [item],
    );
    // They go to nobody but `ZUDList`, which tells them apart.
    return rows as Item[] | undefined;
  }, [items, places, heights]);
}
