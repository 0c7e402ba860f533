/*
 * Shows the saved products in two columns, or an invitation to go shopping when there are none.
 * The query loads the list for the user, while the cards come from the store's wishlist record.
 * The query's state thus serves for loading, error and reload, not for the content.
 */
import { StyleSheet, Text, View } from 'react-native';

import { useOnceOnline, ZUDButton, ZUDList, ZUDScreen } from '@/components';
import { apiEndpoints } from '@/core/endpoints';
import type { ScreenProps } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { globalStyles } from '@/core/theme';

import { productsApiSlice } from '../api';
import { OfflinePanel } from '../components/OfflinePanel';
import { ZUDVerticalProductCard } from '../components/ZUDVerticalProductCard';
import { PRODUCTS_FROM } from '../constants';
import { logShopEvent } from '../productEvents';
import { useGetWishlistProducts } from '../selectors';
import type { WishlistProduct } from '../types';
import { useReportedFailure } from '../useReportedFailure';

/**
 * A list key must be a string, so the wishlist id, used when there is no product id, is converted.
 */
const getKey = ({ productId, wishListId }: WishlistProduct) => productId || String(wishListId);

/** The products that the farmer has put aside with the heart. */
export default function Wishlist({ navigation }: ScreenProps<'Wishlist'>) {
  const canAsk = useOnceOnline();
  // No user is the empty string, which also makes the query skip.
  const userId = useAppSelector(({ auth }) => auth.userId) ?? '';
  // The store keeps the wishlist as a record; an empty one gives an empty list and so the empty
  // view.
  const products = Object.values(useGetWishlistProducts());
  const query = productsApiSlice.useGetWishListProductsQuery(userId, {
    skip: !canAsk || !userId,
  });
  // isUninitialized is true as long as the query is skipped and has not begun.
  const { isLoading, isError, isUninitialized, refetch } = query;
  useReportedFailure(
    query,
    `wishListFetchAPI | API: ${apiEndpoints.getWishListProductsUrl}?userId=${userId}`,
  );

  const continueShopping = () => {
    logShopEvent('store_continue_shopping', 'wishlist empty', 'click');
    navigation.navigate('VivuDavedHome');
  };
  // A query not yet begun counts as loading if there is a user, so that the empty view does not
  // flash up before the first request. Without a user it will not begin, so the empty view is
  // shown at once. Reload is withheld until then, because RTK Query throws when a query that was
  // not started is refetched.
  return (
    <ZUDScreen errorTitle={appStrings.errorboundarywishlist}>
      {canAsk ? (
        <ZUDList
          data={products}
          numColumns={2}
          isLoading={isLoading || (isUninitialized && !!userId)}
          hasFailed={isError}
          reload={isUninitialized ? undefined : () => void refetch()}
          errorText={appStrings.errorwentwrong}
          keyExtractor={getKey}
          renderItem={({ item, index }) => (
            <View testID={`wishlistProductCardView-${index}`} style={styles.cell}>
              <ZUDVerticalProductCard productDetails={item} from={PRODUCTS_FROM.WISHLIST} />
            </View>
          )}
          emptyView={
            <View style={styles.empty}>
              <Text style={[globalStyles.titleStyle, styles.emptyText]}>
                {appStrings.emptywishlist}
              </Text>
              <ZUDButton
                id="ContinueShopifyBtn"
                title={appStrings.continueshopping}
                onSelect={continueShopping}
              />
            </View>
          }
          footer={<View style={styles.end} />}
        />
      ) : (
        <OfflinePanel />
      )}
    </ZUDScreen>
  );
}

const styles = StyleSheet.create({
  cell: { flex: 1, padding: 5 },
  empty: { alignItems: 'center', gap: 20, padding: 20 },
  emptyText: { textAlign: 'center' },
  end: { height: 20 },
});
