import type { FlashListProps, FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef, useState, type RefObject } from 'react';

type Listeners = Pick<FlashListProps<unknown>, 'onScroll' | 'onLayout'>;

/** The row at the top, and how far it is scrolled out. */
interface Place {
  index: number;
  viewOffset: number;
}

/** A list that is shown again measures its old rows first. */
const MEASURING_MS = 50;

function findPlace<Item>(list: FlashListRef<Item>): Place | undefined {
  const offset = list.getAbsoluteLastScrollOffset() - list.getFirstItemOffset();
  const index = list.getFirstVisibleIndex();
  const row = list.getLayout(index);
  return row?.height && offset > 0 ? { index, viewOffset: offset - row.y } : undefined;
}

/**
 * A browser draws nothing of a screen beneath another one, so a list there measures its rows as
 * nothing: with new rows it would come back empty, and at its beginning. So it waits with what is new
 * while it is hidden, and then goes back to the row that was at its top.
 */
export function useKeptPlace<Item>(
  list: RefObject<FlashListRef<Item> | null>,
  { onScroll, onLayout }: Listeners,
): Listeners & { isHidden: boolean } {
  const [isHidden, setIsHidden] = useState(false);
  const [hasSize, setHasSize] = useState(true);
  const seen = useRef<Place>(undefined);
  const left = useRef<Place>(undefined);

  useEffect(() => {
    if (!hasSize || !isHidden) return;
    const timer = setTimeout(() => {
      setIsHidden(false);
      if (left.current) {
        list.current?.scrollToIndex({ ...left.current, animated: false }).catch(() => undefined);
      }
    }, MEASURING_MS);
    return () => clearTimeout(timer);
  }, [hasSize, isHidden, list]);

  return {
    isHidden,
    onLayout: (event) => {
      const { width, height } = event.nativeEvent.layout;
      const isGone = width === 0 && height === 0;
      setHasSize(!isGone);
      if (isGone && !isHidden) {
        left.current = seen.current;
        setIsHidden(true);
      }
      onLayout?.(event);
    },
    onScroll: (event) => {
      if (!isHidden && list.current) seen.current = findPlace(list.current);
      onScroll?.(event);
    },
  };
}
