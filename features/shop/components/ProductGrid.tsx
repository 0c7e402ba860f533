/*
 * Draws a paged product list as a two-column grid, with a button back to the top once the shopper
 * has scrolled far enough. The caller owns the paging object; the grid sorts a copy of its data
 * and hands the rest to the list unchanged. One scroll handler feeds the button's visibility, its
 * style and the caller's own handler.
 */
import { useCallback, useMemo, useRef, useState, type ReactElement } from 'react';
import {
  StyleSheet,
  Text,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';
import type { FlashListRef } from '@shopify/flash-list';

import { floatingButtonRoom, ToTopButton, useStepAside, ZUDList, type Pages } from '@/components';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';

import { byPosition, getProductKey } from '../productLists';
import type { StoreProduct } from '../types';
import { ZUDVerticalProductCard } from './ZUDVerticalProductCard';

interface ProductGridProps {
  pages: Pages<StoreProduct>;
  /** Source of the list. */
  from: string;
  /** Begins the name of each cell. */
  label: string;
  /** How far down the way back to the top is offered. */
  topAfter?: number;
  header?: ReactElement;
  /** For a header that says itself why there are no products. */
  hidesEmpty?: boolean;
  onScroll?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
}

/** A paged list of products, two to a row, in the order of their positions. */
export function ProductGrid(props: ProductGridProps) {
  const { pages, from, label, topAfter = 1500, header, hidesEmpty = false } = props;
  const list = useRef<FlashListRef<StoreProduct>>(null);
  // Gates the mounting of the button, not just its look. React skips the re-render when the same
  // boolean is set again, so the frequent scroll events cost little.
  const [isFarDown, setIsFarDown] = useState(false);
  const top = useStepAside();
  // Sorting works in place, so it runs on a copy and leaves the caller's array alone. Data that is
  // still undefined stays undefined instead of turning into an empty list.
  const products = useMemo(() => pages.data && [...pages.data].sort(byPosition), [pages.data]);
  // Needs at least one product, so an empty list does not show the end line beside its empty text.
  const hasEnded = !!products?.length && pages.next.hasEnded;

  const onScroll = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    // The limit itself does not count: with the default of 1500, an offset of 1500 hides the
    // button and 1501 shows it.
    setIsFarDown(event.nativeEvent.contentOffset.y > topAfter);
    top.follow(event);
    props.onScroll?.(event);
  };

  // Kept stable until the label or source changes. A position of 0 is used in the name as it is;
  // the index steps in for null or undefined.
  const renderProduct = useCallback(
    ({ item, index }: { item: StoreProduct; index: number }) => (
      <View testID={`${label}-${item.position ?? index}`} style={styles.cell}>
        <ZUDVerticalProductCard productDetails={item} from={from} />
      </View>
    ),
    [label, from],
  );
  // The paging props are spread first, so the sorted data and the scroll handler below win over
  // fields of the same name.
  return (
    <View style={styles.page}>
      <ZUDList
        {...pages}
        ref={list}
        data={products}
        numColumns={2}
        keyExtractor={getProductKey}
        renderItem={renderProduct}
        ListHeaderComponent={header}
        onScroll={onScroll}
        scrollEventThrottle={100}
        contentContainerStyle={styles.list}
        emptyView={hidesEmpty ? null : undefined}
        emptyText={appStrings.noproducts}
        errorText={appStrings.errorboundaryproducts}
        footer={
          hasEnded ? (
            <Text style={[globalStyles.defaultText, styles.end]}>{appStrings.endreached}</Text>
          ) : undefined
        }
      />
      {isFarDown && (
        <ToTopButton
          style={top.style}
          onPress={() => list.current?.scrollToOffset({ offset: 0, animated: true })}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { paddingBottom: floatingButtonRoom },
  cell: { flex: 1, padding: 5 },
  end: { paddingVertical: 20, textAlign: 'center', color: appColors.nevada },
});
