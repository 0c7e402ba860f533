import { NavigationContext } from '@react-navigation/native';
import type { FlashListProps, FlashListRef } from '@shopify/flash-list';
import { useContext, useEffect, useRef, type RefObject } from 'react';

type OnScroll = FlashListProps<unknown>['onScroll'];

/** The row at the top, and how far it is scrolled out. */
interface Place {
  index: number;
  viewOffset: number;
}

function findPlace<Item>(list: FlashListRef<Item>): Place | undefined {
  const offset = list.getAbsoluteLastScrollOffset() - list.getFirstItemOffset();
  const index = list.getFirstVisibleIndex();
  const row = list.getLayout(index);
  return row?.height && offset > 0 ? { index, viewOffset: offset - row.y } : undefined;
}

/**
 * A browser draws nothing of a screen beneath another one, so a list there loses its measures and
 * its place. It goes back to the row that was at its top.
 */
export function useKeptPlace<Item>(
  list: RefObject<FlashListRef<Item> | null>,
  onScroll: OnScroll,
): OnScroll {
  const navigation = useContext(NavigationContext);
  const seen = useRef<Place>(undefined);

  useEffect(() => {
    if (!navigation) return;
    let left: Place | undefined;
    const stops = [
      navigation.addListener('blur', () => {
        left = seen.current;
      }),
      navigation.addListener('focus', () => {
        if (left) list.current?.scrollToIndex({ ...left, animated: false }).catch(() => undefined);
        left = undefined;
      }),
    ];
    return () => stops.forEach((stop) => stop());
  }, [list, navigation]);

  return (event) => {
    if (list.current) seen.current = findPlace(list.current);
    onScroll?.(event);
  };
}
