/*
 * Shows one collection of trending products in rows of two, loading further pages as the list is
 * scrolled. Pages are fetched by a store action and read back from the store, then sorted and
 * paired into rows. As that store list outlives the screen, it is emptied both on opening and on
 * leaving.
 */
import { useCallback, useEffect, useMemo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useOnceOnline, usePages, ZUDImage, ZUDList, ZUDScreen } from '@/components';
import type { ScreenProps } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { globalStyles, isNarrowPhone } from '@/core/theme';

import { CollectionTile } from '../components/CollectionTile';
import { OfflinePanel } from '../components/OfflinePanel';
import { emptyProductsCollection, fetchTrendingProductsWithTypeApi } from '../feedActions';
import { byPosition, getProductKey } from '../productLists';
import type { StoreProduct } from '../types';

/**
 * Sent with each page request; being even, a full page of 10 products makes five whole rows.
 */
const pageSize = 10;

/** Two products stand side by side. */
type Row = StoreProduct[];

/**
 * Sorting happens on a copy, because sort works in place and the products belong to the store.
 * Each even index then takes itself and its neighbour, and odd ones give nothing: [a, b, c]
 * becomes [[a, b], [c]]. An empty list gives no rows.
 */
const toRows = (products: readonly StoreProduct[]): Row[] =>
  [...products]
    .sort(byPosition)
    .flatMap((product, index, all) => (index % 2 ? [] : [all.slice(index, index + 2)]));

/** The collection that a push names, page by page. */
export default function ProductsCollection({ route }: ScreenProps<'ProductsCollection'>) {
  const {
    productType = 'frontpage',
    campaignName = 'NOTIFICATION',
    notificationImage,
  } = route.params ?? {};
  const dispatch = useAppDispatch();
  const canAsk = useOnceOnline();
  const hasMore = useAppSelector(({ products }) => products.hasProductsCollectionData);

  // Stands before usePages because React runs effects in order: the old collection is gone before
  // an effect of that hook can ask for the first page.
  useEffect(() => {
    dispatch(emptyProductsCollection());
    return () => {
      dispatch(emptyProductsCollection());
    };
  }, [dispatch]);

  // The question is false until asking is possible, then the collection's type.
  const pages = usePages({
    question: canAsk && productType,
    loadPage: (page, signal) =>
      dispatch(fetchTrendingProductsWithTypeApi(productType, page, pageSize, signal)),
    select: ({ products }) => products.notificationProductsCollectionData,
    getKey: getProductKey,
    quiet: true,
  });

  // Data that is still undefined stays so, which keeps "not loaded yet" apart from an empty list.
  const rows = useMemo(() => pages.data && toRows(pages.data), [pages.data]);
  const renderRow = useCallback(
    ({ item }: { item: Row }) => (
      <View style={styles.row}>
        {item.map((product) => (
          <CollectionTile
            key={product.productId}
            product={product}
            collection={productType}
            campaignName={campaignName}
          />
        ))}
      </View>
    ),
    [productType, campaignName],
  );
  // Serves as the view of an empty list and as the footer of a finished one. The footer needs at
  // least one product, so the text does not appear twice.
  const end = <Text style={[globalStyles.defaultText, styles.end]}>{appStrings.endreached}</Text>;

  // The pages are spread first, so that data={rows} replaces their flat product list. The key may
  // rely on row[0], since toRows starts each row at an existing product.
  return (
    <ZUDScreen errorTitle={appStrings.errorboundaryproducts} header="white">
      {canAsk ? (
        <ZUDList
          {...pages}
          data={rows}
          keyExtractor={(row) => row[0]!.productId}
          renderItem={renderRow}
          onEndReachedThreshold={0.8}
          errorText={appStrings.errorfetchproducts}
          emptyView={end}
          footer={pages.data?.length && !hasMore ? end : undefined}
          ListHeaderComponent={
            notificationImage ? (
              <ZUDImage
                imageUrl={notificationImage}
                imageStyle={styles.campaign}
                resizeMode="stretch"
              />
            ) : undefined
          }
        />
      ) : (
        <OfflinePanel />
      )}
    </ZUDScreen>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-evenly', paddingVertical: 8 },
  campaign: { width: '100%', height: isNarrowPhone ? 160 : 170, marginBottom: 10 },
  end: { paddingVertical: 20, textAlign: 'center' },
});
