import type { FlashListProps, FlashListRef } from '@shopify/flash-list';
import type { RefObject } from 'react';

type OnScroll = FlashListProps<unknown>['onScroll'];

/** On a phone a list beneath another screen stays as it is. */
export const useKeptPlace = <Item>(
  _list: RefObject<FlashListRef<Item> | null>,
  onScroll: OnScroll,
): OnScroll => onScroll;
