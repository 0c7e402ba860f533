import type { FlashListProps, FlashListRef } from '@shopify/flash-list';
import type { RefObject } from 'react';

type Listeners = Pick<FlashListProps<unknown>, 'onScroll' | 'onLayout'>;

/** On a phone a list beneath another screen stays as it is. */
export const useKeptPlace = <Item>(
  _list: RefObject<FlashListRef<Item> | null>,
  { onScroll, onLayout }: Listeners,
): Listeners & { isHidden: boolean } => ({ onScroll, onLayout, isHidden: false });
