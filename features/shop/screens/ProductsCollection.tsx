import { useCallback, useEffect, useMemo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Error, usePages, ZUDImage, ZUDList, ZUDScreen } from '@/components';
import type { ScreenProps } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { globalStyles, isNarrowPhone } from '@/core/theme';
import { showFailure } from '@/core/toasts';

import { CollectionTile } from '../components/CollectionTile';
import { emptyProductsCollection, fetchTrendingProductsWithTypeApi } from '../feedActions';
import { byPosition, getProductKey } from '../productLists';
import { tryAgainHandler } from '../tryAgainHandler';
import type { StoreProduct } from '../types';

const pageSize = 10;

/** Two products stand side by side. */
type Row = StoreProduct[];

const toRows = (products: readonly StoreProduct[]): Row[] =>
  [...products]
    .sort(byPosition)
    .flatMap((product, index, all) => (index % 2 ? [] : [all.slice(index, index + 2)]));

/** The collection that a push names, page by page. */
export default function ProductsCollection({
  route,
  navigation,
}: ScreenProps<'ProductsCollection'>) {
  const {
    productType = 'frontpage',
    campaignName = 'NOTIFICATION',
    notificationImage,
  } = route.params ?? {};
  const dispatch = useAppDispatch();
  const isOnline = useAppSelector(({ auth }) => auth.isConnectedToNetwork);
  const hasMore = useAppSelector(({ products }) => products.hasProductsCollectionData);

  useEffect(() => {
    dispatch(emptyProductsCollection());
    return () => {
      dispatch(emptyProductsCollection());
    };
  }, [dispatch]);

  const loadPage = async (page: number, signal: AbortSignal) => {
    try {
      return await dispatch(fetchTrendingProductsWithTypeApi(productType, page, pageSize, signal));
    } catch (error) {
      // Without a first page there is nothing to stay for.
      if (page === 1 && !signal.aborted) {
        showFailure(error);
        navigation.navigate('Home');
      }
      throw error;
    }
  };
  const pages = usePages({
    question: isOnline && productType,
    loadPage,
    select: ({ products }) => products.notificationProductsCollectionData,
    getKey: getProductKey,
    quiet: true,
  });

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
  const end = <Text style={[globalStyles.defaultText, styles.end]}>{appStrings.endreached}</Text>;

  return (
    <ZUDScreen errorTitle={appStrings.errorboundaryproducts} header="white">
      {!isOnline && !pages.data?.length ? (
        <View style={styles.offline}>
          <Error tryAgainHandler={() => void tryAgainHandler(dispatch)} />
        </View>
      ) : (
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
      )}
    </ZUDScreen>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-evenly', paddingVertical: 8 },
  offline: { flex: 1, justifyContent: 'center' },
  campaign: { width: '100%', height: isNarrowPhone ? 160 : 170, marginBottom: 10 },
  end: { paddingVertical: 20, textAlign: 'center' },
});
